/*
 * Lets her choose one of five cup sizes or type her own amount. The chosen cup and the typed text
 * are separate states, so switching between cups doesn't lose what she typed. Pressing Set picks
 * the value that counts, checks it with glassError, and either shows the message or hands the
 * amount to onSet. Closing is left to the caller.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { ErrorLine } from '@/components/fields/ErrorLine';
import { Dialog } from '@/components/overlays/Dialog';
import { Text } from '@/components/Text';
import { glassError } from '@/domain/water';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { MlInput } from './MlInput';
import { WaterColors } from '../shared/water/colors';

/**
 * null marks the cup with an amount of her own. The same null in the cup state opens the input.
 */
const cups = [
  { ml: 100, picture: pictures.Cup100 },
  { ml: 150, picture: pictures.Cup150 },
  { ml: 200, picture: pictures.Cup200 },
  { ml: 250, picture: pictures.Cup250 },
  { ml: 300, picture: pictures.Cup300 },
  { ml: null, picture: pictures.CupCustomize },
];

interface Props {
  glass: number;
  onSet: (ml: number) => void;
  onClose: () => void;
}

/** How much her glass holds. */
export function GlassDialog({ glass, onSet, onClose }: Props) {
  const spoken = useSpoken();
  // A glass of 200 starts with that cup chosen. A glass of 180 matches none, so it starts at null
  // with 180 already in the input.
  const [cup, setCup] = useState(cups.some(({ ml }) => ml === glass) ? glass : null);
  const [custom, setCustom] = useState(String(glass));
  const [error, setError] = useState('');

  const set = () => {
    // Only null falls through to the typed text. A chosen cup wins even if the input holds another
    // number, and an emptied input counts as 0.
    const ml = cup ?? Number(custom);
    const wrong = glassError(ml);
    if (wrong) setError(wrong);
    else onSet(ml);
  };
  return (
    <Dialog visible title="Glass size" onClose={onClose} actions={[{ label: 'Set', onPress: set }]}>
      <View style={styles.cups} role="radiogroup" aria-label="Glass size">
        {cups.map(({ ml, picture }) => {
          const isChosen = ml === cup;
          // The label is also the React key, so two cups must not have the same amount.
          const label = ml ? `${ml} ml` : 'customize';
          return (
            <Pressable
              key={label}
              role="radio"
              aria-label={label}
              aria-checked={isChosen}
              style={[styles.cup, isChosen && styles.chosen]}
              onPress={() => {
                setCup(ml);
                // The message belonged to the earlier choice, so it goes when she picks a cup.
                setError('');
              }}
            >
              <Image source={picture} style={styles.picture} resizeMode="contain" />
              <Text style={[styles.label, isChosen && { color: AppColors.white_pure }]}>{label}</Text>
            </Pressable>
          );
        })}
      </View>
      {cup === null && (
        <MlInput label={spoken('Glass size in ml')} value={custom} step={50} onChange={setCustom} />
      )}
      {!!error && <ErrorLine text={error} fontFamily={AppFonts.FONT_FAMILY_REGULAR} />}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  cups: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10, marginTop: 12 },
  cup: {
    width: '30%',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: WaterColors.tertiary,
  },
  chosen: { backgroundColor: WaterColors.primary },
  picture: { width: 44, height: 44 },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 13, color: AppColors.DARL_GRAY },
});
