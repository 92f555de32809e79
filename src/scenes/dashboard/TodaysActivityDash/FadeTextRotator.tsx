import { Fade } from '@/components/motion/Fade';
import { useRotation } from '@/components/motion/useRotation';
import { Text } from '@/components/Text';
import { HomeScreenStyle as sheet } from '@/theme/sheets/HomeScreenStyle';

const fade = 600;

interface Props {
  data?: string[];
  /** How long a text stands between coming and going, in milliseconds. */
  duration?: number;
}

/** Shows one text after the other; a single one comes and stays. */
export function FadeTextRotator({ data = [], duration = 3000 }: Props) {
  const { position, isShown } = useRotation(data.length, {
    period: duration + 2 * fade,
    fade,
    fadesIn: true,
    rests: data.length < 2,
  });
  return (
    <Fade shown={isShown} duration={fade} style={sheet.newActivityLabelView}>
      <Text style={sheet.newActivityLabelText}>{data[position]}</Text>
    </Fade>
  );
}
