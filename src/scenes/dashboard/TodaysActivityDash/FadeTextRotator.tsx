import { useEffect, useState } from 'react';

import { Fade } from '@/components/motion/Fade';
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
  // Odd steps show a text, the even ones between them let it go.
  const [step, setStep] = useState(0);
  const isShown = step % 2 === 1;
  const stays = isShown && data.length < 2;

  useEffect(() => {
    if (stays) return;
    const wait = step === 0 ? 0 : isShown ? fade + duration : fade;
    const timer = setTimeout(() => setStep(step + 1), wait);
    return () => clearTimeout(timer);
  }, [step, stays, isShown, duration]);

  const text = data[Math.floor(Math.max(step - 1, 0) / 2) % data.length];
  return (
    <Fade shown={isShown} duration={fade} style={sheet.newActivityLabelView}>
      <Text style={sheet.newActivityLabelText}>{text}</Text>
    </Fade>
  );
}
