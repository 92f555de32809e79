/*
 * Draws the chat as a list of bubbles with a text field and a send button below it. The messages
 * come in from outside, and the panel itself keeps just the text that is still being written.
 * Return and the button both run submit, which hands that text to send; the panel adds nothing to
 * the list itself. Each bubble asks linkOf where a touch on it leads and linkParts which pieces of
 * its text to mark as links.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo, useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Outline } from '@/components/illustrations/LineIcon';
import { Text, TextInput } from '@/components/Text';
import { openOutside } from '@/platform/links';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { linkOf, linkParts, type ChatMessage } from './chat';

interface Props {
  messages: ChatMessage[];
  /** Whether the text was taken. */
  send(text: string): boolean;
  /**
   * Changes just the colour of the send sign here; whether a text is taken is decided by send.
   */
  canWrite: boolean;
  style: StyleProp<ViewStyle>;
}

export function ChatPanel({ messages, send, canWrite, style }: Props) {
  const spoken = useSpoken();
  const list = useRef<FlatList>(null);
  const [text, setText] = useState('');
  // The field is emptied only when send returns true, so a refused text stays there and can be
  // sent again.
  const submit = () => void (send(text) && setText(''));
  // Whenever the height of the content changes, the list scrolls to its end, which brings a new
  // bubble into sight. A link in the list can be touched while the keyboard is open, with no first
  // tap to close it, and submitBehavior "submit" keeps the field focused after Return.
  return (
    <View role="region" aria-label={spoken('Chat')} style={[styles.panel, style]}>
      <FlatList
        ref={list}
        data={messages}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <Bubble message={item} />}
        onContentSizeChange={() => list.current?.scrollToEnd({ animated: true })}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={styles.messages}
      />
      <View style={styles.row}>
        <TextInput
          aria-label={spoken('Message')}
          placeholder="Type here.."
          placeholderTextColor={AppColors.headerColorP}
          value={text}
          onChangeText={setText}
          onSubmitEditing={submit}
          submitBehavior="submit"
          returnKeyType="send"
          style={styles.input}
        />
        <Pressable role="button" aria-label={spoken('Send')} onPress={submit}>
          <LinearGradient colors={[AppColors.LinerFirst, AppColors.LinerSecound]} style={styles.send}>
            <Outline
              d="M20.5 3.5L10.5 13.5M20.5 3.5L14 20.5L10.5 13.5L3.5 10L20.5 3.5"
              size={20}
              color={canWrite ? AppColors.white_pure : '#F3B6C8'}
            />
          </LinearGradient>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * Typing changes the panel's state and renders the list again. memo spares the bubbles whose
 * message is still the same object, so a message has to be replaced, not changed in place, for its
 * bubble to follow.
 */
const Bubble = memo(function Bubble({ message }: { message: ChatMessage }) {
  const spoken = useSpoken();
  const { replyTo, self, isClickable } = message;
  const sender = message.sender || message.name || 'User';
  const link = linkOf(message);
  const parts = linkParts(message.text);
  const beginsWithLink = parts.length > 1 && !parts[0];
  // With isClickable each link in the text opens itself, and the inner touch wins over the
  // bubble's. Without it a touch on a link falls through to the bubble, which opens what linkOf
  // found, the first address in the text.
  return (
    <Pressable
      role={link ? 'link' : undefined}
      disabled={!link}
      onPress={() => void (link && openOutside(link))}
      style={[styles.bubble, self && styles.own]}
    >
      {replyTo && (
        <Text style={styles.quote}>{`[ @${replyTo.sender || 'User'}: ${replyTo.text ?? ''} ]`}</Text>
      )}
      <View style={styles.sender}>
        <Text style={styles.name}>{sender}</Text>
        {sender === 'Tavomi' && (
          <View role="img" aria-label={spoken('Host')} style={styles.badge}>
            <Outline d="M5 12.5L10 17.5L19.5 7" size={10} strokeWidth={3.5} color={AppColors.white_pure} />
          </View>
        )}
      </View>
      <Text style={[styles.text, beginsWithLink && styles.link]}>
        {parts.map((part, i) =>
          i % 2 ? (
            <Text
              key={i}
              style={isClickable || beginsWithLink ? styles.link : styles.plainLink}
              onPress={isClickable ? () => void openOutside(part) : undefined}
            >
              {part}
            </Text>
          ) : (
            part
          ),
        )}
      </Text>
    </Pressable>
  );
});

/**
 * flexGrow with flex-end keeps a few messages at the bottom of the list. own comes after bubble in
 * the style array, so it moves the bubble to the right and swaps the sharp corner.
 */
const styles = StyleSheet.create({
  panel: { overflow: 'hidden', backgroundColor: AppColors.white_pure },
  list: { flex: 1 },
  messages: { flexGrow: 1, justifyContent: 'flex-end', gap: 10, paddingHorizontal: 16, paddingVertical: 16 },
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '85%',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderBottomLeftRadius: 4,
    backgroundColor: AppColors.WHITE,
  },
  own: {
    alignSelf: 'flex-end',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 4,
    backgroundColor: '#FFE8EF',
  },
  quote: { padding: 6, marginBottom: 4, borderRadius: 6, fontSize: 12, backgroundColor: '#e0e0df' },
  sender: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 13, color: AppColors.BLACK },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 14,
    height: 14,
    borderRadius: 7,
    backgroundColor: AppColors.THEME_PINK,
  },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 14, lineHeight: 20, color: AppColors.BLACK },
  link: { color: '#1e90ff', textDecorationLine: 'underline' },
  plainLink: { color: '#555' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: '#F1EDF2',
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    color: AppColors.BLACK,
    backgroundColor: AppColors.WHITE,
  },
  send: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, borderRadius: 22 },
});
