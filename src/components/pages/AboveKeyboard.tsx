import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Keyboard, Platform, View, type KeyboardEvent, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  /** Gives it its height, as `flex: 1` does: what the keyboard covers becomes its padding. */
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A page, or a part of one, whose content ends above the keyboard, wherever in the window it stands. */
export function AboveKeyboard({ style, children }: Props) {
  const page = useRef<View>(null);
  const keyboardTop = useRef(Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined);
  const [covered, setCovered] = useState(0);

  const giveWay = () => {
    const top = keyboardTop.current;
    if (!top) return setCovered(0);
    // A layout's own event tells only where it stands in its parent.
    page.current?.measureInWindow((_x, y, _width, height) => setCovered(Math.max(y + height - top, 0)));
  };

  const follow = useEffectEvent((event: KeyboardEvent, isUp: boolean) => {
    keyboardTop.current = isUp ? event.endCoordinates.screenY : undefined;
    Keyboard.scheduleLayoutAnimation(event);
    giveWay();
  });
  useEffect(() => {
    // iOS tells it beforehand, so that the page moves with the keyboard.
    const moment = Platform.OS === 'ios' ? 'Will' : 'Did';
    const subscriptions = [
      Keyboard.addListener(`keyboard${moment}Show`, (event) => follow(event, true)),
      Keyboard.addListener(`keyboard${moment}Hide`, (event) => follow(event, false)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  return (
    <View ref={page} style={[style, covered > 0 && { paddingBottom: covered }]} onLayout={giveWay}>
      {children}
    </View>
  );
}
