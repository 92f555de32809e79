/*
 * Shows one doctor with contact details and two icon buttons, for deleting and editing. The card
 * changes nothing itself: both presses go to the parent, which knows the doctor's key. Most fields
 * may be absent, so the optional parts are drawn only when filled, and the name falls back to an
 * empty string because the labels need one.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { IconButton } from '@/components/IconButton';
import { LineIcon, Outline } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { Doctor } from '@/domain/records/healthHub';
import { AppColors } from '@/theme';

import { grey, sheet } from './sheet';
import { useHubTexts } from './useHubTexts';

/**
 * Two shapes in one path: the drop-shaped outline, then a circle made of two half arcs. The circle
 * runs from y 7.6 to y 12, which is 4.4, twice its radius of 2.2; moving one end means moving the
 * other.
 */
const pin =
  'M12 21C8 16.5 5.5 13.2 5.5 9.8A6.5 6.5 0 0 1 18.5 9.8C18.5 13.2 16 16.5 12 21M12 7.6A2.2 2.2 0 1 1 12 12A2.2 2.2 0 1 1 12 7.6';

interface Props {
  doctor: Doctor;
  onDelete: () => void;
  onEdit: () => void;
}

export function DoctorCard({ doctor, onDelete, onEdit }: Props) {
  const { say, faces } = useHubTexts();
  const { doctor_name, doctor_designation, hospital_name, website_name, email, description } = doctor;
  // Used as the title, as the group's label and inside both button labels, so that a screen reader
  // can tell one doctor's bin and pencil from another's.
  const name = doctor_name ?? '';
  const text = [sheet.text, { fontFamily: faces.regular }];
  // Website and email appear as a pair, when both are filled. The double negation turns an empty
  // string into false, since React Native does not allow a bare string outside a Text.
  return (
    <View style={sheet.card} role="group" aria-label={name}>
      <View style={styles.head}>
        <Image source={pictures.lan_healthhub} style={styles.picture} />
        <View style={styles.names}>
          <Text style={[sheet.title, { fontFamily: faces.bold }]}>{name}</Text>
          <Text style={text}>{`${doctor_designation ?? ''} At ${hospital_name ?? ''}`}</Text>
        </View>
        <View style={styles.corner}>
          {!!website_name && !!email && (
            <>
              <Text style={[text, styles.small]}>{website_name}</Text>
              <Text style={[text, styles.small]}>{email}</Text>
            </>
          )}
          <IconButton
            color={AppColors.THEME_PINK}
            icon="bin"
            label={say('delete', { name })}
            onPress={onDelete}
          />
        </View>
      </View>
      {!!description && <Text style={text}>{description}</Text>}
      <View style={styles.contact}>
        <LineIcon name="phone" size={18} color={grey} />
        <Text style={text}>{doctor.contact_no}</Text>
        <Outline d={pin} size={18} color={grey} />
        <Text style={[text, styles.city]}>{doctor.city}</Text>
        <IconButton
          color={AppColors.THEME_PINK}
          icon="pencil"
          label={say('edit', { name })}
          onPress={onEdit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 10 },
  picture: { width: 44, height: 44 },
  names: { flex: 1 },
  corner: { maxWidth: '38%', alignItems: 'flex-end' },
  small: { fontSize: 11, lineHeight: 16, textAlign: 'right' },
  contact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 12,
    borderRadius: 12,
    backgroundColor: '#F4F4F6',
  },
  city: { flex: 1 },
});
