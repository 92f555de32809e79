import { NamedAnimation } from '@/components/motion/NamedAnimation';

/** Something is live now. */
export const LiveMark = ({ size }: { size: number }) => (
  <NamedAnimation name="live" autoPlay loop style={{ width: size, height: size }} />
);
