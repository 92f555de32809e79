import { useRef, useState, type Ref } from 'react';
import {
  Keyboard,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import { getCityListBySearch } from '@/api';
import { Text, TextInput, type TextInputRef } from '@/components/Text';
import { useLater } from '@/lib/useLater';
import { AppColors, height_layout, lifted } from '@/theme';

interface Props extends Omit<TextInputProps, 'value' | 'onChangeText' | 'onSelect'> {
  ref?: Ref<TextInputRef>;
  value: string;
  /** What she typed or picked. */
  onSelect(city: string): void;
  styleMain?: StyleProp<ViewStyle>;
}

type Place = { maxHeight: number } & ({ top: '100%' } | { bottom: number });

/** Above and below the list some room stays free; the keyboard covers about two fifths of the window. */
const freeRoom = 70;
const keyboardTop = height_layout(60);

/** The list opens below its field, or above it where there is more room. */
function placeList(fieldTop: number, fieldHeight: number): Place {
  const above = fieldTop - freeRoom;
  const below = keyboardTop - fieldTop - fieldHeight - freeRoom;
  return above > below ? { bottom: fieldHeight, maxHeight: above } : { top: '100%', maxHeight: below };
}

const rowHeight = 44;
const mostRows = 5;

const holds = (city: string, typed: string) => city.toLowerCase().includes(typed.trim().toLowerCase());

/** A field for the city: any text will do, and from the third letter on it offers the cities that the server knows. */
export function AutoComplete({ value, onSelect, styleMain, ...input }: Props) {
  const [cities, setCities] = useState<string[]>([]);
  const [place, setPlace] = useState<Place>();
  const field = useRef<View>(null);
  const newest = useRef(0);
  const later = useLater();

  // No more than there is room for: Android doesn't scroll what reaches out of its parent.
  const rows = Math.min(mostRows, Math.floor((place?.maxHeight ?? Infinity) / rowHeight));
  const shown = cities.filter((city) => holds(city, value)).slice(0, rows);
  const hide = () => {
    newest.current++;
    setCities([]);
  };

  const change = async (text: string) => {
    onSelect(text);
    if (text.trim().length < 3) return hide();
    const asked = ++newest.current;
    const { status, data } = await getCityListBySearch(text.trim());
    if (asked !== newest.current || status !== 200) return;
    field.current?.measureInWindow((_x, y, _width, height) => setPlace(placeList(y, height)));
    setCities((data ?? []).flatMap(({ city_name }) => city_name || []));
  };

  const pick = (city: string) => {
    hide();
    onSelect(city);
    Keyboard.dismiss();
  };

  return (
    <View style={styles.place}>
      <View ref={field} style={styleMain}>
        <TextInput
          {...input}
          value={value}
          onChangeText={change}
          // A tap on a city takes the focus from the field before it is heard.
          onBlur={() => later(200, hide)}
        />
      </View>
      {shown.length > 0 && (
        <View style={[styles.list, place]}>
          {shown.map((city) => (
            <Pressable key={city} style={styles.item} role="button" onPress={() => pick(city)}>
              <Text style={[input.style, styles.city]} numberOfLines={1}>
                {city}
              </Text>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'stretch', zIndex: 1 },
  list: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderRadius: 12,
    backgroundColor: AppColors.white_pure,
    ...lifted(15),
  },
  item: { minHeight: rowHeight, justifyContent: 'center', paddingHorizontal: 14 },
  city: { flex: 0, alignSelf: 'auto', color: AppColors.BLACK },
});
