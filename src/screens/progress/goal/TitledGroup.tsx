/*
 * Puts content under a title that is announced as a level 2 heading, both inside one Group.
 */
import type { ReactNode } from 'react';
import { Group } from '@/ui/page/Group';
import { SectionLabel } from '@/ui/text/SectionLabel';

interface TitledGroupProps {
  title: string;
  children: ReactNode;
}

export function TitledGroup({ title, children }: TitledGroupProps) {
  return (
    <Group>
      <SectionLabel role="heading" aria-level={2}>
        {title}
      </SectionLabel>
      {children}
    </Group>
  );
}
