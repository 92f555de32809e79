/*
 * Lets her pick one of four languages in a bottom sheet and apply it. A tap only marks a tile; the
 * language changes when she presses the button and `useLanguageChange` succeeds. The mark is held
 * twice: in `Content`, which shows it, and in `LanguageSheet`, which remembers it after the sheet
 * has closed. `open` and each tap go through `whenOnline` first.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { move, useValue } from '@/components/motion/motion';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { useGlobal } from '@/core/globalState';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage, type Language } from '@/domain/language';
import type { UserInfo } from '@/domain/records/user';
import { useSpoken } from '@/texts/spoken';
import { AppColors, facesOf, height_layout, lifted } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';

import * as icons from './LanguageIcons';
import { BetaChip, languageNames } from './languages';
import { useLanguageChange } from './useLanguageChange';

export interface LanguageSheetRef {
  open(): void;
}

/** A language tapped but not applied; it counts until the server next tells hers. */
interface Choice {
  language: Language;
  /**
   * The user information that was current at the tap, compared by identity. As soon as another
   * object takes its place, the choice no longer counts and the sheet opens on her language again.
   */
  over: UserInfo | null;
}

/** The four languages of the app; the one applied becomes hers on the server and on this phone. */
export function LanguageSheet({ ref }: { ref: Ref<LanguageSheetRef> }) {
  const info = useGlobal('userInfo');
  const sheet = useRef<BottomSheetRef>(null);
  // Kept here and not in `Content`, whose state is gone when the sheet closes.
  const [left, setLeft] = useState<Choice | null>(null);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({ open: () => void whenOnline(() => sheet.current?.show()) }));

  return (
    <BottomSheetNew
      label="SELECT YOUR LANGUAGE"
      ref={sheet}
      height={height_layout(58)}
      onRequestClose={close}
    >
      <Content
        current={info && asLanguage(info.user_lang)}
        chosen={left?.over === info ? left.language : null}
        onChoose={(language) => setLeft({ language, over: info })}
        onChanged={close}
      />
    </BottomSheetNew>
  );
}

interface ContentProps {
  /**
   * Null as long as no user information is there.
   */
  current: Language | null;
  /** What she had tapped when she last closed the sheet. */
  chosen: Language | null;
  onChoose(language: Language): void;
  onChanged(): void;
}

/** Lives as long as the sheet is open: an answer that comes meanwhile takes nothing out of her hand. */
function Content({ current, chosen, onChoose, onChanged }: ContentProps) {
  const spoken = useSpoken();
  // `chosen` is only the starting value. When new user information makes it null while the sheet
  // is open, the tapped tile stays marked.
  const [tapped, setTapped] = useState(chosen);
  // What she tapped comes first, then the language in use, then English. With Hindi in use and
  // nothing tapped, the Hindi tile is marked; with no user information the English one is, and it
  // can still be applied, since `current` is null.
  const selected = tapped ?? current ?? 'english';
  // One value for the four tiles; each tile decides by `selected` whether it turns with it.
  const turn = useValue(0);
  const { busy, change } = useLanguageChange();

  const select = (language: Language) =>
    void whenOnline(() => {
      // Both are needed: the first marks the tile now, the second lets the parent bring the mark
      // back when the sheet is opened again.
      setTapped(language);
      onChoose(language);
      // At 1 the letter has turned by 360 degrees and looks as it does at 0, so the jump back
      // can't be seen and the next tap starts from the beginning.
      move(turn, 1, 500).start(() => turn.setValue(0));
    });

  const apply = async () => {
    // Nothing is sent for the language already in use, and the sheet stays open for another
    // choice.
    if (selected === current) return fireSnackbar("You've already selected this language");
    // Closes only after a change that went through; otherwise her mark stays and she can press
    // again.
    if (await change(selected)) onChanged();
  };

  // Called as a function, not used as a tag: a component defined in here would be a new type at
  // each render, and React would build the tiles anew.
  const tile = (language: Language) => (
    <LanguageTile
      language={language}
      selected={language === selected}
      turn={turn}
      onPress={() => select(language)}
    />
  );

  return (
    <View>
      <View style={LanguageStyle.underLine} />
      <Text style={LanguageStyle.languageDialogTitle} role="heading">
        SELECT YOUR LANGUAGE
      </Text>
      <View style={LanguageStyle.languageBoxMainView} role="radiogroup" aria-label={spoken('Language')}>
        <View style={LanguageStyle.languageBoxFirst}>
          {tile('english')}
          {tile('hindi')}
        </View>
        <View style={LanguageStyle.languageBoxFirst}>
          {tile('gujarati')}
          {tile('marathi')}
        </View>
      </View>
      <BetaChip style={styles.beta} />
      <GradientButton title="Apply & Change" style={styles.apply} onPress={() => void apply()} />
      <Loader isLoading={busy} />
    </View>
  );
}

/**
 * The keys must match `Language`, since `LanguageTile` looks its two icons up by it.
 */
const tiles = {
  english: { plain: icons.LanguageIconEnglish, chosen: icons.LanguageIconEnglishSelected },
  hindi: { plain: icons.LanguageIconHindi, chosen: icons.LanguageIconHindiSelected },
  gujarati: {
    plain: icons.LanguageIconGujarati,
    chosen: icons.LanguageIconGujaratiSelected,
  },
  marathi: { plain: icons.LanguageIconMarathi, chosen: icons.LanguageIconMarathiSelected },
};

interface TileProps {
  language: Language;
  selected: boolean;
  /** From 0 to 1 while the chosen letter turns once. */
  turn: Animated.Value;
  onPress(): void;
}

function LanguageTile({ language, selected, turn, onPress }: TileProps) {
  // Renamed with capitals because JSX takes a lower-case tag for a built-in element.
  const { plain: Plain, chosen: Chosen } = tiles[language];
  const label = languageNames[language];
  // The icons are fitted into a square. The English letter is taller than wide, so at 34 it is 34
  // high, while the Hindi one is wider than high and at 38 stays 30 high; an equal size would make
  // the English letter stand out even more.
  const size = language === 'english' ? 34 : 38;
  // Told to stand still, not let go: a letter let go while it turns would stay slanted.
  const rotate = turn.interpolate({
    inputRange: [0, 1],
    outputRange: ['0deg', selected ? '360deg' : '0deg'],
  });
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={label}
      onPress={onPress}
      style={[styles.tile, selected && styles.raised]}
    >
      <LinearGradient
        colors={
          selected ? [AppColors.accent23, AppColors.todayText] : [AppColors.accent22, AppColors.accent22]
        }
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[LanguageStyle.languageBoxViewHomeSelected, styles.face]}
      >
        <Text
          style={[
            LanguageStyle.langaugeBoxTextMain,
            { fontFamily: facesOf(language).w500 },
            !selected && styles.plainLabel,
          ]}
        >
          {label}
        </Text>
        <Animated.View style={[styles.letter, { transform: [{ rotate }] }]}>
          {selected ? <Chosen width={size} height={size} /> : <Plain width={size} height={size} />}
        </Animated.View>
      </LinearGradient>
    </Pressable>
  );
}

/**
 * The box of the letter is 38 square, as large as the largest icon, and centres what it holds, so
 * a letter turns around its own middle and does not move the label.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, margin: 8, borderRadius: 12 },
  raised: lifted(8, AppColors.todayText),
  face: { margin: 0, paddingLeft: 14 },
  plainLabel: { color: AppColors.textColorS },
  letter: {
    position: 'absolute',
    right: 10,
    bottom: 5,
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
  },
  beta: {
    alignSelf: 'flex-end',
    marginTop: -16,
    marginRight: 18,
  },
  apply: { marginTop: 16, marginBottom: 0 },
});
