/*
 * Puts a mark before a task's row: a filled checkmark in the number mark's size once the task is
 * done, and its number until then.
 */
import { NUMBER_MARK_SIZE, NumberMark } from '@/ui/figures/NumberMark';
import { RoundMark } from '@/ui/figures/RoundMark';
import { type Task, TaskRow } from './TaskRow';

interface StepRowProps {
  step: Task;
  number: number;
  next?: boolean;
}

export function StepRow({ step, number, next }: StepRowProps) {
  const mark = step.done ? (
    <RoundMark icon="checkmark" size={NUMBER_MARK_SIZE} tone="filled" />
  ) : (
    <NumberMark number={number} next={next} />
  );
  return <TaskRow task={step} mark={mark} />;
}
