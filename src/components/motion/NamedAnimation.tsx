import { useEffect, useState, type ComponentProps } from 'react';

import { animations, type AnimationName } from '@/assets/animations';
import { useIsInFront } from '@/lib/useIsInFront';
import { Animation } from '@/platform/Animation';

type AnimationProps = ComponentProps<typeof Animation>;

/** One of the app's own animations; it appears when it has been loaded, and its place is kept by its container. */
export function NamedAnimation({ name, ...props }: Omit<AnimationProps, 'source'> & { name: AnimationName }) {
  const [source, setSource] = useState<AnimationProps['source']>();
  const isInFront = useIsInFront();

  useEffect(() => {
    let wanted = true;
    animations[name]().then(
      (loaded) => wanted && setSource(loaded),
      () => undefined,
    );
    return () => {
      wanted = false;
    };
  }, [name]);

  return source ? <Animation source={source} isResting={!!props.loop && !isInFront} {...props} /> : null;
}
