/*
 * Leads from a floating pill or button to a WhatsApp chat. If her own counsellor is reachable, a
 * press goes to the chat at once; otherwise it opens a sheet with ConcernForm. Connecting asks the
 * server, connectionOf turns the answer into lines or an error, StatusLines shows the lines, and
 * after statusLasts the sheet is closed and the chat opened. The state statusLines decides which
 * of the two the sheet holds and also holds off closing by hand.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { connectWithCounsellor, type CounsellorAnswer } from '@/api';
import { pictures } from '@/assets/pictures';
import { useRounds } from '@/components/motion/motion';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { chatAddress } from '@/domain/contact';
import { asLanguage } from '@/domain/language';
import type { Counsellor } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import { useIsInFront } from '@/lib/useIsInFront';
import { useLater } from '@/lib/useLater';
import { useOpening } from '@/lib/useOpening';
import { osName } from '@/platform/device';
import { openOutside } from '@/platform/links';
import { scale } from '@/theme';

import { ConcernForm, type FormTexts } from './ConcernForm';
import { connectionOf, isReachable } from './connection';
import { Fab } from './Fab';
import { IntroPill } from './IntroPill';
import { StatusLines, statusLasts } from './StatusLines';

interface Props extends FormTexts {
  token?: Token;
  full_name_user?: string;
  user_type?: string;
  user_lang?: string;
  /** Her own counsellor, where she has one. */
  agent_info?: Counsellor | null;
  /** Of our support, which answers when no counsellor does. */
  defualt_chat_number?: Num | null;
  /** Name and picture where her counsellor has none. */
  counsellorName?: string;
  iconSource?: ImageSourcePropType;
  /** Half a pulse of the badge. */
  blinkDurationMs?: number;
  /** One turn of the button, and how long it turns at first; 0 for ever. */
  flipDurationMs?: number;
  flipTotalDurationMs?: number;
  onConnectSuccess?(envelope: CounsellorAnswer['data']): void;
  onCancel?(): void;
}

/** In the chat app, else on its web page. Tells whether either opened, and says why not. */
async function _openWhatsAppTo(number: Num | null | undefined, text: string) {
  // The web page is tried only when the chat app did not open. Its address takes digits alone, so
  // '91 98' becomes '9198'. A falsy address skips both tries and picks the message about a missing
  // number.
  const address = chatAddress(number, text, osName);
  const webPage = `https://wa.me/${String(number).replace(/\D/g, '')}?text=${encodeURIComponent(text)}`;
  if (address && ((await openOutside(address)) || (await openOutside(webPage)))) return true;
  fireSnackbar(address ? 'Unable to open WhatsApp. Please try again.' : 'WhatsApp number not available.');
  return false;
}

/** From 0 to 1 with each turn, while the button turns. */
function useSpin(turn: number, lasts: number) {
  // useOpening here and useIsInFront below stand to the left of their operators, so they run on
  // every render, as hooks must; swapped, a short circuit could skip them.
  const isFlipActive = useOpening(lasts) || lasts <= 0;
  const spin = useRounds(useIsInFront() && isFlipActive, turn);
  // Null makes Fab draw one resting face instead of two turning sides.
  return isFlipActive ? spin : null;
}

/** Floats over a screen and connects her with a counsellor. No screen of the app places it. */
export default function CounsellorConnectWidget({
  token,
  full_name_user = '',
  user_type = '',
  user_lang,
  agent_info,
  defualt_chat_number,
  counsellorName = 'Tavomi Counsellor',
  iconSource = pictures.counsellor,
  blinkDurationMs = 700,
  flipDurationMs = 6000,
  flipTotalDurationMs = 3000,
  onConnectSuccess,
  onCancel,
  ...texts
}: Props) {
  const sheet = useRef<BottomSheetRef>(null);
  // Turns false when the pill has gone and is not set back, so the pill comes once per mount.
  const [showIntroPill, setIntroPill] = useState(true);
  const [message, setMessage] = useState('');
  const [error, setError] = useState('');
  const [isSubmitting, setSubmitting] = useState(false);
  const [statusLines, setStatusLines] = useState<string[] | null>(null);
  const spin = useSpin(flipDurationMs, flipTotalDurationMs);
  const later = useLater();

  const language = asLanguage(user_lang);
  // An empty object counts as no counsellor, just like null.
  const isHers = Object.keys(agent_info ?? {}).length > 0;
  const uri = agent_info?.profile_image?.trim();
  // A picture address of nothing but spaces is trimmed to '' and gives way to iconSource, as an
  // empty name does to counsellorName.
  const counsellor = { name: agent_info?.full_name || counsellorName, picture: uri ? { uri } : iconSource };
  // Without a counsellor of her own it shows as online, since support answers then. isReachable is
  // still false in that case, so a press opens the sheet and not a chat.
  const isOnline = !isHers || isReachable(agent_info);
  // The outer trim removes the line break that would be left at the end when she has written
  // nothing, as can happen on the direct way to a chat.
  const chatWith = (number: Num | null | undefined) =>
    _openWhatsAppTo(number, `Hi, I am ${full_name_user}, and I am ${user_type}.\n${message.trim()}`.trim());

  const _onFabPress = () => {
    if (isReachable(agent_info)) return void chatWith(agent_info?.mobile_number);
    setError('');
    sheet.current?.show();
  };

  const _closeSheet = () => {
    // While the status lines show, the chat is about to open, so neither closing by hand nor
    // onCancel goes through. The timer in _handleConnectPress closes the sheet through its ref and
    // so does not stop here.
    if (statusLines) return;
    sheet.current?.close();
    onCancel?.();
  };

  const _handleConnectPress = async () => {
    if (!message.trim()) return setError('Please write your concern before continuing.');
    if (!token) return setError('Session expired. Please login again and try.');
    setError('');
    setSubmitting(true);
    // A rejected request becomes null, so setSubmitting(false) runs either way and the buttons can
    // be pressed again.
    const answer = await connectWithCounsellor(token).catch(() => null);
    setSubmitting(false);
    if (!answer) return setError('Something went wrong. Please try again in a moment.');
    const connection = connectionOf(answer, language, counsellorName);
    if ('error' in connection) return setError(connection.error);

    setStatusLines(connection.lines);
    // connectionOf gives no number when support is to answer, and ?? then takes
    // defualt_chat_number. It also turns an empty number into undefined, which matters because ??
    // would keep ''.
    later(statusLasts, async () => {
      sheet.current?.close();
      // What she wrote stays until a chat has taken it.
      if (!(await chatWith(connection.number ?? defualt_chat_number))) return;
      // Reached only once the app or the web page has opened, so onConnectSuccess is not called
      // for a chat that failed to open.
      setMessage('');
      onConnectSuccess?.(answer.data);
    });
  };

  return (
    <>
      <View style={styles.corner}>
        {showIntroPill ? (
          <IntroPill
            {...counsellor}
            {...{ isHers, language }}
            onPress={_onFabPress}
            onGone={() => setIntroPill(false)}
          />
        ) : (
          <Fab {...counsellor} {...{ isOnline, blinkDurationMs, spin }} onPress={_onFabPress} />
        )}
      </View>
      <BottomSheetNew
        ref={sheet}
        label={counsellor.name}
        height={380}
        radius={24}
        backgroundColor="#00000073"
        showCloseIcon={false}
        scrollContentContainerStyle={styles.sheet}
        onClose={_closeSheet}
        onRequestClose={_closeSheet}
        closeFunction={() => setStatusLines(null)}
      >
        {statusLines ? (
          <StatusLines lines={statusLines} language={language} />
        ) : (
          <ConcernForm
            {...counsellor}
            {...texts}
            {...{ isOnline, language, message, error, isSubmitting }}
            onMessage={setMessage}
            onConnect={() => void _handleConnectPress()}
            onCancel={_closeSheet}
          />
        )}
      </BottomSheetNew>
    </>
  );
}

/**
 * With 'box-none' the corner itself takes no touches, and those beside the pill or button reach
 * the screen below. The limits of the drag in Fab count on this place at the bottom right, from
 * which the button can go left and up.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', right: scale(10), bottom: scale(5), pointerEvents: 'box-none' },
  sheet: { padding: 18 },
});
