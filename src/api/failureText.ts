/*
 * Supplies the sentence shown when a request fails and the server sends no message of its own.
 * `failureText` reads the stored language, narrows it to one of the four in the table with
 * `asLanguage`, and picks the text by language and then by kind of failure.
 */
import { AppKeys } from '@/domain/appKeys';
import { asLanguage, type Language } from '@/domain/language';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';

/**
 * `unreachable` stands for no reply at all, a timeout included; `unanswered` for a reply that was
 * no success and brought no message text.
 */
type Failure = 'unreachable' | 'unanswered';

const TEXTS: Record<Language, Record<Failure, string>> = {
  english: {
    unreachable: 'Could not connect. Please check your internet and try again.',
    unanswered: 'Something went wrong on our side. Please try again in a little while.',
  },
  hindi: {
    unreachable: 'कनेक्ट नहीं हो सका। कृपया अपना इंटरनेट जाँचें और फिर से कोशिश करें।',
    unanswered: 'हमारी ओर से कुछ गड़बड़ी हुई है। कृपया थोड़ी देर बाद फिर से कोशिश करें।',
  },
  gujarati: {
    unreachable: 'કનેક્ટ થઈ શક્યું નહીં. કૃપા કરીને તમારું ઇન્ટરનેટ તપાસો અને ફરી પ્રયાસ કરો.',
    unanswered: 'અમારી બાજુએ કંઈક ભૂલ થઈ છે. કૃપા કરીને થોડી વાર પછી ફરી પ્રયાસ કરો.',
  },
  marathi: {
    unreachable: 'कनेक्ट होऊ शकले नाही. कृपया तुमचे इंटरनेट तपासा आणि पुन्हा प्रयत्न करा.',
    unanswered: 'आमच्या बाजूने काहीतरी चूक झाली आहे. कृपया थोड्या वेळाने पुन्हा प्रयत्न करा.',
  },
};

/** What to tell the user when the server says nothing itself: screens show it as it is. */
export async function failureText(failure: Failure): Promise<string> {
  // `exchange` awaits this inside its own `catch`, so a rejection here would escape to the callers
  // of the request. The language is read anew each time, so a change counts from the next failure.
  return TEXTS[asLanguage(await quietly(() => LocalStore.get(AppKeys.SELECTED_LANGUAGE)))][failure];
}
