/*
 * Shows the finished plan: a title, four feature tiles, a banner and the button that leads on. It
 * is laid out from the start but stays transparent, hidden from screen readers and closed to touch
 * until isReady, while the caller animates shown from 0 to 1.
 */
import { Animated, Image, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { OnboardingStoryStyle as sheet } from '@/theme/sheets/OnboardingStoryStyle';

import { Greeting } from './Greeting';
import { StoryButton } from './StoryButton';

export interface Result {
  title: string;
  /** Four items, separated by bars, each with a mark of its own. */
  list: string;
  footer: string;
  button: string;
  /** A last word that comes and goes. */
  greeting?: string;
  onPress(): void;
}

interface Props extends Result {
  isReady: boolean;
  shown: Animated.Value;
}

/** The items of a list as its tiles show them: each tile draws the mark itself. */
const features = (list: string): string[] => {
  const items = list.split('|');
  // Fills exactly four tiles: missing items become empty text and a fifth is dropped. "✅ Sleep | ✅
  // Food" gives "Sleep", "Food", "" and "".
  return [0, 1, 2, 3].map((tile) => (items[tile] ?? '').replace('✅', '').trim());
};

export function PlanResult({ title, list, footer, button, greeting, onPress, isReady, shown }: Props) {
  // Isn't clamped, so a caller's easing that runs past 1 lets the box swell a little beyond its
  // size before it settles. The Greeting below is mounted only once isReady, because its animation
  // starts on mounting.
  const scale = shown.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] });
  return (
    <Animated.View
      style={[sheet.resultBox, { opacity: shown, transform: [{ scale }] }]}
      aria-hidden={!isReady}
      pointerEvents={isReady ? 'auto' : 'none'}
    >
      <View style={sheet.divider} />
      <Text style={sheet.resultTitle} role="heading">
        {title}
      </Text>
      <View style={sheet.resultFeaturesGrid}>
        {features(list).map((feature, tile) => (
          <View key={tile} style={sheet.featureBox}>
            <Image source={pictures.story_check} style={sheet.featureIcon} />
            <Text style={sheet.featureText}>{feature}</Text>
          </View>
        ))}
      </View>
      <View style={sheet.workshopBanner}>
        <Text style={sheet.workshopText}>{footer}</Text>
      </View>
      <StoryButton title={button} isFull highlight disabled={!isReady} onPress={onPress} />
      {greeting && isReady ? <Greeting text={greeting} /> : null}
    </Animated.View>
  );
}
