/*
 * Turns a stored time zone into a dial code and builds the greeting and address for a support
 * chat. For the dial code, a zone name is first normalised, then looked up among the zones of each
 * code; the stored zone's offset and the phone's own zone serve as fallbacks, in that order. The
 * chat part stands apart: the text is chosen by language, and the address is built from a text and
 * a number reduced to its digits. The functions keep no state and answer unknown input with "",
 * English or null instead of throwing.
 */
import { asLanguage, type Language } from './language';
import type { OsName } from './osName';
import type { Num } from './records/envelope';

/**
 * Keys must be spelled exactly as here or, for the abbreviations, in capitals, since a lookup
 * tries the name as it stands and then in upper case. The values must be names found in
 * ZONES_OF_DIAL_CODE, or the alias leads nowhere.
 */
const ZONE_ALIASES = new Map([
  ['Asia/Calcutta', 'Asia/Kolkata'],
  ['IST', 'Asia/Kolkata'],
  ['JST', 'Asia/Tokyo'],
  ['PST', 'America/Los_Angeles'],
  ['EST', 'America/New_York'],
  ['CST', 'America/Chicago'],
  ['BST', 'Europe/London'],
]);

/**
 * Consulted only when the stored zone's name is unknown; an offset missing here, such as "+02:00",
 * passes the question on to the phone's zone.
 */
const DIAL_CODE_OF_OFFSET: Record<string, string> = { '+05:30': '91', '+09:00': '81', '+08:00': '65' };

/**
 * Each value lists zones separated by exactly one space, so a name with several words needs
 * underscores.
 */
const ZONES_OF_DIAL_CODE: Record<string, string> = {
  '1':
    'America/Chicago America/Denver America/Los_Angeles America/New_York America/Toronto America/Vancouver ' +
    'Pacific/Honolulu Pacific/Guam America/Indianapolis America/Barbados',
  '7': 'Asia/Almaty Europe/Moscow',
  '20': 'Africa/Cairo',
  '27': 'Africa/Johannesburg',
  '30': 'Europe/Athens',
  '31': 'Europe/Amsterdam',
  '33': 'Europe/Paris',
  '34': 'Europe/Madrid',
  '39': 'Europe/Rome',
  '41': 'Europe/Zurich',
  '44': 'Europe/London',
  '46': 'Europe/Stockholm',
  '47': 'Europe/Oslo',
  '48': 'Europe/Warsaw',
  '49': 'Europe/Berlin',
  '51': 'America/Lima',
  '52': 'America/Mexico_City',
  '54': 'America/Argentina/Buenos_Aires America/Argentina/Salta',
  '55': 'America/Sao_Paulo',
  '57': 'America/Bogota',
  '58': 'America/Caracas',
  '60': 'Asia/Kuala_Lumpur Asia/Kuching',
  '61': 'Australia/Adelaide Australia/Brisbane Australia/Melbourne Australia/Sydney',
  '62': 'Asia/Jakarta',
  '63': 'Asia/Manila',
  '64': 'Pacific/Auckland',
  '65': 'Asia/Singapore',
  '66': 'Asia/Bangkok',
  '81': 'Asia/Tokyo',
  '82': 'Asia/Seoul',
  '86': 'Asia/Chongqing',
  '91': 'Asia/Kolkata',
  '92': 'Asia/Karachi',
  '93': 'Asia/Kabul',
  '95': 'Asia/Yangon',
  '98': 'Asia/Tehran',
  '212': 'Africa/Casablanca',
  '213': 'Africa/Algiers',
  '221': 'Africa/Dakar',
  '223': 'Africa/Bamako',
  '225': 'Africa/Abidjan',
  '229': 'Africa/Porto-Novo',
  '233': 'Africa/Accra',
  '234': 'Africa/Lagos Africa/Abuja',
  '241': 'Africa/Libreville',
  '250': 'Africa/Kigali',
  '251': 'Africa/Addis_Ababa',
  '254': 'Africa/Nairobi',
  '291': 'Africa/Asmara',
  '351': 'Europe/Lisbon',
  '381': 'Europe/Belgrade',
  '420': 'Europe/Prague',
  '593': 'America/Guayaquil',
  '598': 'America/Montevideo',
  '679': 'Pacific/Fiji',
  '685': 'Pacific/Samoa',
  '852': 'Asia/Hong_Kong',
  '853': 'Asia/Macau',
  '880': 'Asia/Dhaka',
  '886': 'Asia/Taipei',
  '961': 'Asia/Beirut',
  '964': 'Asia/Baghdad',
  '965': 'Asia/Kuwait',
  '966': 'Asia/Riyadh',
  '971': 'Asia/Dubai',
  '972': 'Asia/Jerusalem',
  '973': 'Asia/Manama',
  '977': 'Asia/Kathmandu',
  '992': 'Asia/Dushanbe',
  '998': 'Asia/Tashkent',
};

function zoneOf(name: string): string {
  const zone = name.trim();
  // The exact name goes first because "Asia/Calcutta" in capitals would miss its key, while "ist"
  // needs the capitals. Other names only get underscores for spaces: "America/New York" becomes
  // "America/New_York".
  return ZONE_ALIASES.get(zone) ?? ZONE_ALIASES.get(zone.toUpperCase()) ?? zone.replace(/\s+/g, '_');
}

/**
 * Splitting compares whole names. A plain substring test would let an empty zone match the first
 * entry and give an unknown country a code.
 */
const dialCodeAt = (zone: string) =>
  Object.entries(ZONES_OF_DIAL_CODE).find(([, zones]) => zones.split(' ').includes(zone))?.[0];

/** The dial code, without "+", where she signed up, else where the phone is; "" for an unknown country. */
export function dialCodeOfZone(stored: string | null | undefined, device: string): string {
  const zone = zoneOf(stored ?? '');
  // The last six characters: "GMT+08:00" gives "+08:00". For a named zone this is just a piece of
  // the name, which matches no key.
  const offset = zone.slice(-'+00:00'.length);
  return dialCodeAt(zone) ?? DIAL_CODE_OF_OFFSET[offset] ?? dialCodeAt(zoneOf(device)) ?? '';
}

/**
 * Typed by Language, so a new language doesn't compile until it has a text here.
 */
const SUPPORT_TEXTS: Record<Language, (name: string, type: string) => string> = {
  english: (name, type) => `Hi, I am ${name}, and I have some query related to Tavomi app. I am ${type}`,
  hindi: (name, type) => `नमस्ते, मेरा नाम ${name} है, मुझे Tavomi एप के बारेमे जानना है। में ${type} हूँ।`,
  gujarati: (name, type) => `નમસ્તે. મારુ નામ ${name} છે, અને મારે Tavomi એપ વિષે સમજવું છે. હું ${type} છું.`,
  marathi: (name, type) => `नमस्कार, माझे नाव ${name} आहे, मला Tavomi ॲपबद्दल जाणून घ्यायचे आहे. मी ${type} आहे.`,
};

/** The first message of a chat with support. */
export const supportText = (language: string | undefined, name = '', type = ''): string =>
  SUPPORT_TEXTS[asLanguage(language)](name, type);

/** The address that opens a chat with this number; null without a number or a text. Only Android wants a "+". */
export function chatAddress(number: Num | null | undefined, text: string, os: OsName): string | null {
  // A missing number becomes "" and ends as null below, as does one without any digit.
  const digits = String(number ?? '').replace(/\D/g, '');
  if (!digits || !text) return null;
  const phone = os === 'ios' ? digits : `+${digits}`;
  // Encoding keeps an "&" in the text from ending the parameter, and turns "+" into "%2B", since a
  // bare plus in a query may be read as a space.
  return `whatsapp://send?text=${encodeURIComponent(text)}&phone=${encodeURIComponent(phone)}`;
}
