/*
 * Turns the teaching state into at most one question and draws it as a banner with its answers. A
 * running lesson picks the question by its step, and an offered code is asked about only when
 * there is no lesson. The answers call back into the same teaching state, so a press leads to the
 * next question or removes the banner.
 */
import { StyleSheet, View } from 'react-native';
import type { StringTable } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { TextButton } from '@/ui/controls/TextButton';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space } from '@/ui/theme/tokens';
import type { Lesson, Teaching } from './useTeaching';

interface Question {
  testID: string;
  title: string;
  body: string;
  /**
   * Each entry is spread onto a TextButton, and its testID doubles as the React key, so it must be
   * unique within one question.
   */
  answers: { testID: string; label: string; color?: string; onPress: () => void }[];
}

function offerQuestion(code: string, { teach, dismiss }: Teaching, t: StringTable): Question {
  return {
    testID: 'teach-offer',
    title: t.teachOfferTitle(code),
    body: t.teachOfferBody,
    answers: [
      { testID: 'teach-offer-yes', label: t.teachOfferYes, onPress: () => teach(code) },
      { testID: 'teach-offer-no', label: t.teachNotNow, onPress: () => dismiss(code) },
    ],
  };
}

function lessonQuestion({ code, step }: Lesson, { setLesson, dismiss, report }: Teaching, t: StringTable): Question {
  // Shared by the relink and drop steps, so title and testID stay the same while the body and
  // answers change.
  const relink = { testID: 'relink-banner', title: t.relinkTitle(code) };
  switch (step) {
    case 'teach':
      return {
        testID: 'teach-banner',
        title: t.teachTitle(code),
        body: t.teachBody,
        answers: [{ testID: 'teach-not-now', label: t.teachNotNow, onPress: () => dismiss(code) }],
      };
    // Keeping the link ends the lesson with nothing proposed; not finding the product only moves
    // on to the drop step.
    case 'relink':
      return {
        ...relink,
        body: t.relinkBody,
        answers: [
          { testID: 'relink-keep', label: t.relinkKeep, onPress: () => setLesson(null) },
          { testID: 'relink-cant-find', label: t.relinkCantFind, onPress: () => setLesson({ code, step: 'drop' }) },
        ],
      };
    // Only the yes answer reports the link. The other returns to relink with the same code, so the
    // lesson goes on.
    case 'drop':
      return {
        ...relink,
        body: t.relinkDropAsk,
        answers: [
          { testID: 'relink-drop-yes', label: t.relinkDropYes, color: colors.clay, onPress: () => report(code) },
          { testID: 'relink-drop-no', label: t.relinkKeep, onPress: () => setLesson({ code, step: 'relink' }) },
        ],
      };
  }
}

interface TeachBannerProps {
  teaching: Teaching;
}

export function TeachBanner({ teaching }: TeachBannerProps) {
  const t = useT();
  const { lesson, offered } = teaching;
  // With neither a lesson nor an offered code this is null, and nothing is drawn.
  const question = lesson ? lessonQuestion(lesson, teaching, t) : offered && offerQuestion(offered, teaching, t);
  if (!question) return null;

  return (
    <View role="status" style={styles.banner} testID={question.testID}>
      <Text style={styles.title}>{question.title}</Text>
      <Muted style={styles.body}>{question.body}</Muted>
      <View style={styles.answers}>
        {question.answers.map((answer) => (
          <TextButton key={answer.testID} {...answer} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    gap: space.xxs,
    marginVertical: space.xs,
    padding: 16,
    borderRadius: radius.md,
    backgroundColor: colors.oliveSoft,
  },
  title: { ...sans(17, 'bold'), lineHeight: 22 },
  body: { color: colors.inkSoft },
  answers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.lg, rowGap: space.md, paddingTop: space.xs },
});
