import type { ComponentType } from 'react';

import type { Kind } from '@/domain/liveClasses';
import type { BatchClass } from '@/domain/records/user';

export interface CardProps {
  kind: Kind;
  name: string;
  /** " (07:00 AM - 07:45 AM)" of its first class, kept on one line; "" where they are unknown. */
  hours: string;
  classes: BatchClass[];
  isOwn: boolean;
  isTicked: boolean;
  onPress(): void;
}

/** What each of the two choices of a batch draws in its own way. */
export interface BatchLook {
  titles: Record<Kind, string>;
  Heading: ComponentType<{ title: string }>;
  Card: ComponentType<CardProps>;
  Footer: ComponentType<{ onSubmit(): void }>;
}
