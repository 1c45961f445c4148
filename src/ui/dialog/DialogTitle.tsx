/*
 * Draws a dialog's title as a level-two heading, or nothing at all when the title is missing or
 * empty.
 */
import { StyleSheet } from 'react-native';
import { Title } from '../text/Title';

interface DialogTitleProps {
  title?: string;
}

export function DialogTitle({ title }: DialogTitleProps) {
  if (!title) return null;
  return (
    <Title role="heading" aria-level={2} style={styles.title}>
      {title}
    </Title>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 26, lineHeight: 33 },
});
