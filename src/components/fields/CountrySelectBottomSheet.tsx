/*
 * Shows a bottom sheet that lists countries with their dial codes, filters them by a search text
 * and reports one choice to the caller. `CountryList` holds the search text and hands it down, so
 * the filter and the highlighting in the rows work from the same words. A press on a country and a
 * submitted code of her own both end in `choose`, which drops the keyboard and then calls
 * `onSelect`. The sheet doesn't close itself after a choice: the caller does that through
 * `visible`.
 */
import { useState } from 'react';
import { FlatList, Image, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { Text, TextInput, type TextProps } from '@/components/Text';
import {
  countries,
  dialCodeOf,
  findCountries,
  matches,
  type Country,
  type DialCode,
} from '@/domain/dialCodes';
import { useSpoken } from '@/platform/spoken';
import { AppColors, AppFonts, height_layout, normalize as n, scale as w, verticalScale as h } from '@/theme';

interface Props {
  visible: boolean;
  /**
   * An empty `country` stands for a typed code and marks the "Other" entry as the chosen one.
   */
  selected: DialCode;
  onSelect(choice: DialCode): void;
  onClose(): void;
}

/** The countries with their dial codes, to be searched; a code that is not among them can be typed. */
export function CountrySelectBottomSheet({ visible, ...list }: Props) {
  const spoken = useSpoken();
  return (
    <ModalLayer label={spoken('Country')} visible={visible} onBack={list.onClose} animation="slide">
      <CountryList {...list} />
    </ModalLayer>
  );
}

/**
 * The entry whose `dial_code` is 'Other' becomes the form for a typed code, and the others become
 * plain rows. The chosen row is found by country code, not by dial code: the United States and
 * Canada share +1, and both would light up otherwise.
 */
function CountryList({ selected, onSelect, onClose }: Omit<Props, 'visible'>) {
  const [search, setSearch] = useState('');
  const spoken = useSpoken();
  const { top, bottom } = useSafeAreaInsets();
  // Both kinds of entry come through here, so the keyboard goes away whether it was up for the
  // search or for a typed code.
  const choose = (choice: DialCode) => {
    Keyboard.dismiss();
    onSelect(choice);
  };

  // The first `Pressable` fills the space behind the sheet, so a tap beside the sheet closes it;
  // screen readers have the Close button instead. With `keyboardShouldPersistTaps` set to
  // "handled", the first tap on a row counts while the keyboard is up, rather than only dismissing
  // it. List keys join both codes, so a country listed twice with different dial codes still has
  // two keys.
  return (
    <AboveKeyboard style={[styles.overlay, { paddingTop: top }]}>
      <Pressable style={StyleSheet.absoluteFill} aria-hidden tabIndex={-1} onPress={onClose} />
      <Pressable style={styles.close} role="button" aria-label={spoken('Close')} onPress={onClose}>
        <Image source={pictures.ic_close} style={styles.closeImage} />
      </Pressable>
      <View style={styles.sheet}>
        <View style={[styles.box, styles.searchBox]}>
          <LineIcon name="search" size={w(18)} color={soft} />
          <TextInput
            style={[styles.input, styles.searchInput]}
            value={search}
            onChangeText={setSearch}
            placeholder="Search code"
            aria-label="Search code"
            placeholderTextColor={soft}
            selectionColor={AppColors.THEME_PINK}
            autoCorrect={false}
            autoCapitalize="none"
            autoComplete="off"
          />
        </View>
        <FlatList
          data={findCountries(countries, search)}
          keyExtractor={({ code, dial_code }) => `${code}-${dial_code}`}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          initialNumToRender={12}
          contentContainerStyle={{ paddingBottom: bottom }}
          renderItem={({ item }) =>
            item.dial_code === 'Other' ? (
              <OtherCode search={search} isSelected={!selected.country} onSubmit={choose} />
            ) : (
              <View style={[styles.card, item.code === selected.country && styles.selectedCard]}>
                <Row
                  country={item}
                  subtitle={item.code}
                  search={search}
                  isSelected={item.code === selected.country}
                  onPress={() => choose(dialCodeOf(item))}
                />
              </View>
            )
          }
        />
      </View>
    </AboveKeyboard>
  );
}

interface RowProps {
  /**
   * Without `code`, so that the "Other" entry can pass an object of its own that isn't a country.
   */
  country: Pick<Country, 'name' | 'emoji' | 'dial_code'>;
  subtitle: string;
  search: string;
  isSelected: boolean;
  onPress(): void;
}

/**
 * One line of the list, shared by the countries and the "Other" entry. It doesn't know what a
 * press means: a country is chosen by it, while "Other" only opens its form.
 */
function Row({ country, subtitle, search, isSelected, onPress }: RowProps) {
  return (
    <Pressable style={styles.row} role="radio" aria-checked={isSelected} onPress={onPress}>
      <Text style={styles.flag} aria-hidden>
        {country.emoji}
      </Text>
      <View style={styles.names}>
        <Marked
          style={[styles.title, isSelected && styles.selectedTitle]}
          text={country.name}
          search={search}
        />
        <Marked style={styles.subtitle} text={subtitle} search={search} />
      </View>
      <Marked style={styles.dialCode} text={country.dial_code} search={search} />
    </Pressable>
  );
}

/** A text in which everything that she searches for stands out. */
function Marked({ text, search, style }: { text: string; search: string; style: TextProps['style'] }) {
  // `matches` cuts the text into pieces, found or not, and each is a `Text` inside the outer one,
  // so it inherits `style` and a found piece only adds its highlight. The index will do as a key
  // because the pieces hold no state.
  return (
    <Text style={style}>
      {matches(text, search).map((piece, i) => (
        <Text key={i} style={piece.found && styles.found}>
          {piece.text}
        </Text>
      ))}
    </Text>
  );
}

interface OtherCodeProps {
  search: string;
  isSelected: boolean;
  onSubmit(choice: DialCode): void;
}

/**
 * The last step of choosing is the submit, not the press on the row: the press opens the form, and
 * a second press leaves it open. What is typed stays here until `submit` passes it on, so an
 * unfinished code never reaches the caller.
 */
function OtherCode({ search, isSelected, onSubmit }: OtherCodeProps) {
  const [isOpen, setOpen] = useState(false);
  // Digits only, as the field strips everything else while she types: "4a9" is kept as "49". It
  // stays a text, so leading zeros survive until `submit`.
  const [code, setCode] = useState('');

  const submit = () => {
    // Leading zeros are dropped, so "0049" is submitted as "49". From "00" or an empty field
    // nothing is left, and then the snackbar asks for a code and `onSubmit` isn't called.
    const dial = code.replace(/^0+/, '');
    if (dial) onSubmit({ dial, country: '' });
    else fireSnackbar('Enter country dial code', AppColors.red_color);
  };

  // The keyboard's submit key and the button run the same `submit`. The field is mounted only once
  // the form opens, which is what makes `autoFocus` take effect at that moment and not when the
  // list appears.
  return (
    <View style={[styles.card, isSelected && styles.selectedCard]}>
      <Row
        country={{ name: 'Enter Country Dial Code', emoji: '🌍', dial_code: 'Other' }}
        subtitle="Didn't found country?"
        search={search}
        isSelected={isSelected}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <View style={styles.manual}>
          <View style={[styles.box, styles.plusBox]}>
            <Text style={styles.plus}>+</Text>
          </View>
          <TextInput
            autoFocus
            style={[styles.box, styles.input, styles.codeInput]}
            value={code}
            onChangeText={(typed) => setCode(typed.replace(/\D/g, ''))}
            maxLength={4}
            keyboardType="number-pad"
            placeholder="Enter dial code"
            aria-label="Enter dial code"
            placeholderTextColor={soft}
            onSubmitEditing={submit}
          />
          <Pressable style={styles.submit} role="button" onPress={submit}>
            <Text style={styles.submitText}>Submit</Text>
          </Pressable>
        </View>
      )}
    </View>
  );
}

const soft = '#8F7E87';
const { THEME_PINK, LIGHT_GRAY, black_new, white_pure } = AppColors;
const { FONT_FAMILY_EN_500, FONT_FAMILY_REGULAR } = AppFonts;

/**
 * The sheet has a fixed height but may shrink, so it still fits when less room is left above the
 * keyboard. `minWidth: 0` lets an input become narrower than its natural width, so that it doesn't
 * push its neighbours out of the row. The plus box, the code field and the button share a minimum
 * height of 48 to line up.
 */
const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'flex-end', backgroundColor: AppColors.veil },
  close: { alignSelf: 'center', padding: 2, marginBottom: h(6) },
  closeImage: { width: 40, height: 40 },
  sheet: {
    height: height_layout(72),
    flexShrink: 1,
    paddingHorizontal: w(14),
    paddingTop: h(12),
    gap: h(12),
    backgroundColor: white_pure,
    borderTopLeftRadius: w(20),
    borderTopRightRadius: w(20),
  },
  box: { borderWidth: 0.6, borderColor: '#E3DAE1', borderRadius: w(12), backgroundColor: '#F8F6F7' },
  searchBox: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: w(12),
    gap: w(8),
  },
  input: { minWidth: 0, fontFamily: FONT_FAMILY_EN_500, fontSize: n(14), color: black_new },
  searchInput: { flex: 1, alignSelf: 'stretch' },
  card: {
    marginBottom: h(8),
    borderWidth: 0.6,
    borderColor: '#E3DAE1',
    borderRadius: w(12),
    backgroundColor: '#F8F6F7',
  },
  selectedCard: { borderColor: THEME_PINK, backgroundColor: '#FFF3F7' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: w(12),
    paddingVertical: h(12),
    paddingHorizontal: w(12),
  },
  flag: { fontFamily: FONT_FAMILY_REGULAR, fontSize: n(20) },
  names: { flex: 1, gap: 2 },
  title: { fontFamily: FONT_FAMILY_REGULAR, fontSize: n(14), color: black_new },
  selectedTitle: { fontFamily: FONT_FAMILY_EN_500, color: THEME_PINK },
  subtitle: { fontFamily: FONT_FAMILY_REGULAR, fontSize: n(11), color: LIGHT_GRAY },
  dialCode: { fontFamily: FONT_FAMILY_EN_500, fontSize: n(13), color: THEME_PINK },
  found: { fontFamily: FONT_FAMILY_EN_500, color: THEME_PINK, backgroundColor: '#FDE8EF' },
  manual: {
    flexDirection: 'row',
    gap: w(8),
    marginHorizontal: w(12),
    paddingVertical: h(12),
    borderTopWidth: 0.6,
    borderTopColor: '#E8E0E5',
  },
  plusBox: { width: w(40), minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  plus: { fontFamily: FONT_FAMILY_EN_500, fontSize: n(16), color: THEME_PINK },
  codeInput: { flex: 1, minHeight: 48, paddingHorizontal: w(12) },
  submit: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: w(16),
    borderRadius: w(12),
    backgroundColor: THEME_PINK,
  },
  submitText: { fontFamily: FONT_FAMILY_EN_500, fontSize: n(13), color: white_pure },
});
