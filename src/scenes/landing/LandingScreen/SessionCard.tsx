import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Text } from '@/components/Text';
import { scale } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';

import { Badge, ButtonFace, When } from './pieces';

interface Props {
  title: string;
  date: string;
  hours: string;
  picture: ImageSourcePropType;
  badge?: string;
  button?: string;
  /** It tells of a whole series, not of one class. */
  isPromotion?: boolean;
  /** Of the whole card. A sample has none. */
  onPress?(): void;
  /** The lines under the title. */
  children: ReactNode;
}

/** A class on a white card, with its picture at the right. */
export function SessionCard({
  title,
  date,
  hours,
  picture,
  badge,
  button,
  isPromotion,
  onPress,
  children,
}: Props) {
  const face = (
    <>
      <View style={styles.texts}>
        <Text style={sheet.SessionName} numberOfLines={2}>
          {title}
        </Text>
        <Text style={sheet.SessionDetails} numberOfLines={3}>
          {children}
        </Text>
        <When sign="day" text={date} />
        <When sign="clock" text={hours} />
        {!!button && (
          <View style={styles.button}>
            <ButtonFace title={button} ground={isPromotion ? 'black' : 'pink'} />
          </View>
        )}
      </View>
      <View style={styles.picture}>
        <Image source={picture} style={sheet.SessionImage} />
      </View>
      <Badge text={badge} />
    </>
  );
  const style = [sheet.SessionsConatiner, styles.card];
  return onPress ? (
    <Pressable role="button" style={style} onPress={onPress}>
      {face}
    </Pressable>
  ) : (
    <View style={style}>{face}</View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: undefined,
    flexBasis: 'auto',
    flexGrow: 0,
    flexShrink: 0,
    width: scale(300),
    gap: 8,
    padding: 12,
  },
  texts: { flex: 1 },
  button: { marginTop: 'auto', paddingTop: 10 },
  picture: { justifyContent: 'center' },
});
