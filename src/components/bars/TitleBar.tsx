import type { ReactNode } from 'react';
import {
  Image,
  Pressable,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native';

import { useSpoken } from '@/platform/spoken';
import { width_layout } from '@/theme';
import { StyleToolbar as styles } from '@/theme/sheets/StyleToolbar';

import { Text } from '../Text';

/** A missing picture draws nothing. */
export type Picture = ImageSourcePropType | '' | null;

/** A picture on the right of a bar; where there is one, its label says what a press on it does. */
export type Action<Which extends 'First' | 'Second'> = {
  [Handler in `onRight${Which}ImagePress`]?: (() => void) | null;
} & (
  | ({ [Image in `right${Which}Image`]?: '' | null } & { [Label in `right${Which}Label`]?: undefined })
  | ({ [Image in `right${Which}Image`]: Picture } & { [Label in `right${Which}Label`]: string })
);

export interface LeftProps {
  titleName?: string;
  /** As a rule the back arrow. */
  leftImage?: Picture;
  onLeftImagePress?: () => void;
}

interface BarImageProps {
  source?: Picture;
  label?: string;
  onPress?: (() => void) | null;
  style: StyleProp<ImageStyle>;
}

export function BarImage({ source, label, onPress, style }: BarImageProps) {
  if (!source) return null;
  return (
    <Pressable role="button" aria-label={label} disabled={!onPress} style={own.target} onPress={onPress}>
      <Image source={source} style={style} resizeMode="contain" />
    </Pressable>
  );
}

interface TitleBarProps extends LeftProps {
  /** Stands after the title in a lighter face. */
  subtitle?: string;
  isSubtitleBelow?: boolean;
  /** What stands on the right. */
  children?: ReactNode;
}

/** A white bar in three shares, so that the title stays in the middle whatever stands beside it. */
export function TitleBar({
  titleName,
  subtitle,
  isSubtitleBelow,
  leftImage,
  onLeftImagePress,
  children,
}: TitleBarProps) {
  const spoken = useSpoken();
  return (
    <View style={styles.containerView}>
      <View style={[styles.innerContainerStyle, own.row]}>
        <View style={[styles.drawerIconViewStyle, own.left]}>
          <BarImage
            source={leftImage}
            label={spoken('Back')}
            onPress={onLeftImagePress}
            style={styles.imageStyleMain}
          />
        </View>
        <View style={[styles.titleViewStyle, own.title, !isSubtitleBelow && own.oneLine]}>
          <Text style={[styles.titleTextStyle, { flexShrink: 1 }]} role="heading">
            {titleName}
          </Text>
          {!!subtitle && <Text style={[styles.titleTextStyleHomeSub, own.subtitle]}>({subtitle})</Text>}
        </View>
        <View style={[styles.searchSettingViewStyle, own.right]}>{children}</View>
      </View>
    </View>
  );
}

/** What a target of 44 has around a picture of 30; the bar gives it up, so that the pictures keep their places. */
const rim = 7;
const edge = width_layout(3) - rim;

const own = StyleSheet.create({
  target: { padding: rim },
  row: { paddingVertical: 15 - rim, paddingHorizontal: edge },
  left: { alignItems: 'flex-start' },
  title: { padding: rim },
  oneLine: { flexDirection: 'row', gap: 4 },
  subtitle: { flexShrink: 0, maxWidth: '100%' },
  right: { justifyContent: 'flex-end' },
});
