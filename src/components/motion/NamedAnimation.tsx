/*
 * Loads an animation by name and plays it, with an empty view of the same style until then, or for
 * good if loading fails.
 */
import { useEffect, useState, type ComponentProps } from 'react';
import { View } from 'react-native';

import { animations, type AnimationName } from '@/assets/animations';
import { useIsInFront } from '@/lib/useIsInFront';
import { Animation } from '@/platform/Animation';

type AnimationProps = ComponentProps<typeof Animation>;

/** One of the app's own animations; its place is kept until it has been loaded. */
export function NamedAnimation({ name, ...props }: Omit<AnimationProps, 'source'> & { name: AnimationName }) {
  const [source, setSource] = useState<AnimationProps['source']>();
  const isInFront = useIsInFront();

  useEffect(() => {
    // Keeps a load that ends after unmounting or a change of name from setting its source.
    let wanted = true;
    animations[name]().then(
      (loaded) => wanted && setSource(loaded),
      () => undefined,
    );
    return () => {
      wanted = false;
    };
  }, [name]);

  if (!source) return <View style={props.style} />;
  // Only looping animations rest when the screen isn't in front.
  return <Animation source={source} isResting={!!props.loop && !isInFront} {...props} />;
}
