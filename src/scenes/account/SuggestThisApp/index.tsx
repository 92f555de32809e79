/*
 * Offers one card for each audience in `data`, and pressing a card shares the message written for
 * that audience. The card's `tag` picks the text from `messages`, which goes to `shareText` and,
 * if that doesn't succeed, to the clipboard. The page keeps no state of its own; a new audience
 * needs an entry in `messages` and one in `data`.
 */
import { Image, Pressable, ScrollView, View } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { MenuIcon } from '@/components/illustrations/MenuIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { messages } from '@/features/support/invitations';
import { copyText } from '@/platform/clipboard';
import { shareText } from '@/platform/share';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';

import { SuggestThisAppStyle as styles } from './SuggestThisAppStyle';
import { Page } from '../shared/Page';

interface Card {
  /**
   * Picks the message and serves as the React key, so no two cards may share a tag.
   */
  tag: keyof typeof messages;
  Subheader: string;
  /**
   * A key of `pictures`, not the picture itself; `ShareCard` looks it up.
   */
  Image: PictureName;
}

/**
 * The order matters for the layout: cards at odd places are mirrored, so here only `friend`, at
 * place 1, has its picture on the other side.
 */
const data: Card[] = [
  { tag: 'doctor', Subheader: 'DOCTORS', Image: 'sh_First' },
  { tag: 'friend', Subheader: 'FRIENDS', Image: 'sh_Secound' },
  { tag: 'family', Subheader: 'FAMILY', Image: 'sh_Thired' },
];

/** She tells others of the app, in words that suit them. */
export default function SuggestThisApp({ navigation }: ScreenProps<'SuggestThisApp'>) {
  return (
    <Page toolbar={<ToolBarNew titleName="Suggest This App" onLeftImagePress={() => navigation.goBack()} />}>
      <ScrollView contentContainerStyle={styles.MainConatiner}>
        <View style={styles.HeaderTextConatiner}>
          <Text style={styles.HeaderText}>SHARE THE JOY OF</Text>
          <Text style={[styles.HeaderText, styles.name]} role="heading">
            DODADOR
          </Text>
        </View>
        <Text style={styles.DescriptionText}>
          Recommend this app to your friends, family, or healthcare professionals.
        </Text>
        {data.map((card, place) => (
          <ShareCard key={card.tag} card={card} isMirrored={place % 2 === 1} />
        ))}
      </ScrollView>
    </Page>
  );
}

const ShareCard = ({ card, isMirrored }: { card: Card; isMirrored: boolean }) => {
  const spoken = useSpoken();
  // The promise is dropped with `void`, so the press handler returns at once and nothing waits for
  // the sharing to end.
  const shareMessage = (tag: Card['tag']) =>
    void whenOnline(async () => {
      const message = messages[tag];
      // The clipboard is tried only when `shareText` resolves to something falsy. The snackbar
      // follows a successful copy alone: after successful sharing, or when both fail, no message
      // appears here.
      if (!(await shareText(message)) && (await copyText(message))) fireSnackbar(spoken('Message copied'));
    });
  return (
    <Pressable
      role="button"
      onPress={() => shareMessage(card.tag)}
      style={({ pressed }) => [styles.Conatiner, isMirrored && styles.mirrored, pressed && { opacity: 0.8 }]}
    >
      <Image source={pictures[card.Image]} style={styles.Image} resizeMode="cover" />
      <View style={styles.TextConatiner}>
        <Text style={styles.Texts}>SHARE WITH</Text>
        <Text style={[styles.Texts, { color: AppColors.LinerSecound }]}>{card.Subheader}</Text>
        <View style={styles.IconConatiner}>
          <MenuIcon name="telegram" size={styles.Icons.width} color={AppColors.LIGHT_BLUE} />
          <Image source={pictures.ic_whatsapp} style={styles.Icons} />
          <MenuIcon name="instagram" size={styles.Icons.width} color={AppColors.GOODIES_PHOTO_PINK} />
        </View>
      </View>
    </Pressable>
  );
};
