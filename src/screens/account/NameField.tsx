/*
 * The text field for a person's name, with its keyboard hints and its limit of 80 characters set
 * in one place.
 */
import { useT } from '@/i18n/useT';
import { Field } from '@/ui/controls/Field';

const MAX_NAME_LENGTH = 80;

interface NameFieldProps {
  value: string;
  readOnly: boolean;
  onChangeText: (name: string) => void;
  onSubmitEditing: () => void;
}

/**
 * The caller's props are spread first, so the fixed ones win.
 */
export function NameField(props: NameFieldProps) {
  const t = useT();
  return (
    <Field
      {...props}
      label={t.joinName}
      autoCapitalize="words"
      autoComplete="name"
      autoFocus
      maxLength={MAX_NAME_LENGTH}
    />
  );
}
