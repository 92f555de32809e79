/*
 * Brings users in by password, by a code sent to their mobile number, or as guests, and answers
 * with the user's record and a session token. Where a number still has to be proved, login and
 * register open a session with false and return its token. The client then calls send_otp and
 * verify_otp with that token, and verify_otp marks user and session as proven. Accounts and
 * sessions are shared through the world, and ownerOf decides which account a proved number leads
 * to.
 */
import { asLanguage } from '@/domain/language';
import type { Token } from '@/domain/records/token';
import type { PendingUser, UserRecord } from '@/domain/records/user';

import { digits, done, ok, refuse, text, type Call, type Handler } from '../call';
import { CITIES } from '../content/cities';
import { SUPPORT } from '../content/support';
import { asZone } from '../time';
import { newUser, onboardingWeeks, type User } from '../user';
import { checkCode, openSession, sendCode, userByMobile, type Session, type World } from '../world';

/**
 * The token is passed in rather than opened here, so the same record serves a new session and one
 * that verify_otp has just proved.
 */
export function recordOf(user: User, token: Token): UserRecord {
  return {
    user_key: user.key,
    full_name: user.name,
    email: user.email,
    mobile_number: user.mobile,
    user_type: user.type,
    user_lang: user.language,
    lmp_date: user.lmp,
    city_id: user.city,
    user_timezones: user.zone,
    desire_baby_activitys: user.qualityAreas,
    desire_baby_activitys_guns: user.qualities,
    token,
    noboarding_week_info: onboardingWeeks(user),
  };
}

/**
 * The mobile number is the session's, because that is the one send_otp sends to and verify_otp
 * checks.
 */
function pending(user: User, session: Session): PendingUser & { chat_number: string } {
  return {
    user_key: user.key,
    mobile_number: session.mobile,
    email: user.email,
    token: session.token,
    noboarding_week_info: onboardingWeeks(user),
    chat_number: SUPPORT.chat,
  };
}

/**
 * Status 101 comes with the token of a session opened with false. The token is what send_otp and
 * verify_otp need to find this session again.
 */
function proofNeeded(world: World, user: User) {
  const data = pending(user, openSession(world, user, false));
  return { status: 101, message: 'Please verify your number', data };
}

/**
 * Callers pass the result of digits(). Seven characters are refused, 8 to 17 pass, and a missing
 * number fails on its length as well.
 */
const isNumber = (mobile: string) => mobile.length >= 8 && mobile.length <= 17;

/** The way in of those who have chosen a password. */
function loginWithPassword(world: World, name: string, password: string) {
  // The mobile number must equal the name as typed. The check on name before the email keeps an
  // empty name from matching accounts that have no email.
  const user = [...world.users.values()].find(
    ({ email, mobile }) => name === mobile || (name && name === email),
  );
  // An unknown name, an account without a password and a wrong password all get the same answer.
  if (!user?.password || user.password !== password)
    return refuse('The name or the password is not right', 401);
  return user.proven ? ok(recordOf(user, openSession(world, user, true).token)) : proofNeeded(world, user);
}

const login: Handler = ({ world, body }) => {
  if (body.user_name) return loginWithPassword(world, text(body.user_name), text(body.password));
  const mobile = digits(body.mobile_number);
  if (!isNumber(mobile)) return refuse('Please enter a valid mobile number', 401);
  const user = userByMobile(world, mobile);
  // Nothing is stored for an unknown number; the account is made by register, once the name is
  // known.
  if (!user) return { ...done('Welcome! Please tell us your name'), is_newuser: 1 };
  // A zone that asZone does not accept leaves the stored one as it was.
  user.zone = asZone(body.user_timezones) ?? user.zone;
  // A proven user on a known device gets straight in. A new device has to go through a code first,
  // and verify_otp then adds it to user.devices, so the next login from it skips this step.
  if (!user.proven || !user.devices.has(text(body.device_id))) return proofNeeded(world, user);
  return ok(recordOf(user, openSession(world, user, true).token));
};

const register: Handler = ({ world, body }) => {
  const mobile = digits(body.mobile_number);
  const name = text(body.full_name);
  if (!isNumber(mobile)) return refuse('Please enter a valid mobile number', 401);
  if (!name) return refuse('Please enter your name', 401);
  const known = userByMobile(world, mobile);
  // A proven account must not be overwritten by a second registration, so its number has to be
  // proved again and the typed details are dropped.
  if (known?.proven) return proofNeeded(world, known);

  // The type counts only together with an lmp_date. A planner who sends no date is stored with an
  // empty type, and any other user_type with a date becomes pregnant.
  const type = body.user_type === 'planner' ? 'planner' : 'pregnant';
  // Passing on the key of a known but unproven account makes the set below replace that account.
  // Without it the number would belong to two users.
  const user = newUser({
    ...(known && { key: known.key }),
    name,
    mobile,
    countryCode: digits(body.country_code) || '91',
    city: text(body.city),
    email: text(body.email),
    password: text(body.password),
    language: asLanguage(body.user_lang),
    zone: asZone(body.user_timezones),
    lmp: text(body.lmp_date),
    type: text(body.lmp_date) ? type : '',
  });
  world.users.set(user.key, user);
  // Who chooses a password needs no code; she is asked for her language next.
  if (user.password) {
    user.proven = true;
    // Only the answer has an empty user_lang; the stored user keeps the language given above.
    return ok({ ...recordOf(user, openSession(world, user, true).token), user_lang: '' });
  }
  sendCode(world, mobile, user.countryCode);
  return ok(pending(user, openSession(world, user, false)));
};

/** The session that a code is sent to or checked for. */
const sessionOf = ({ world, token }: Call) => world.sessions.get(token);
const noSession = () => refuse('Please sign in again', 401);

const send_otp: Handler = (call) => {
  const { world, body } = call;
  const session = sessionOf(call);
  const user = session && world.users.get(session.userKey);
  if (!session || !user) return noSession();
  // A number in the body corrects the one in the session. It must be remembered there, since
  // verify_otp checks the code against session.mobile. The user's own number stays unchanged until
  // ownerOf runs.
  const mobile = digits(body.mobile_number) || session.mobile;
  if (!isNumber(mobile)) return refuse('Please enter a valid mobile number');
  session.mobile = mobile;
  sendCode(world, mobile, user.countryCode);
  const way = body.send_to === 'whatsapp' ? 'on WhatsApp' : 'by SMS';
  return { ...done(`We have sent you a code ${way}`), chat_number: SUPPORT.chat };
};

/**
 * Whose account a proved number opens: the one it belongs to. A number that nobody has replaces the mistyped one of
 * a new user, and starts an account of its own for a session that was opened on somebody else's number.
 */
function ownerOf(world: World, session: Session): User {
  const owner = userByMobile(world, session.mobile);
  if (owner) return owner;
  const user = world.users.get(session.userKey);
  // The stored user is changed in place, so her key stays valid and world.users needs no new
  // entry.
  if (user && !user.proven) return Object.assign(user, { mobile: session.mobile });
  // Reached when the session's user is already proven under another number, or no longer exists.
  // In the second case country code and language are undefined.
  const fresh = newUser({ mobile: session.mobile, countryCode: user?.countryCode, language: user?.language });
  world.users.set(fresh.key, fresh);
  return fresh;
}

const verify_otp: Handler = (call) => {
  const { world, body } = call;
  const session = sessionOf(call);
  if (!session) return noSession();
  const result = checkCode(world, session.mobile, text(body.otp_number));
  if (result === 'wrong') return refuse('This code is not right. Please check it and try again.');
  if (result === 'expired') return refuse('This code is no longer valid. Please ask for a new one.');

  // This has to wait until the code is found right, because ownerOf may change a user's number or
  // create an account.
  const user = ownerOf(world, session);
  user.proven = true;
  user.zone = asZone(body.user_timezones) ?? user.zone;
  // An empty id must not be stored, or later logins without a device id would count as coming from
  // a known device.
  if (text(body.device_id)) user.devices.add(text(body.device_id));
  // The session may have been opened for another user. Pointing it at the owner lets the client go
  // on with the token it already holds.
  Object.assign(session, { userKey: user.key, proven: true });
  return ok(recordOf(user, session.token));
};

const guest_register: Handler = ({ world, body }) => {
  // A guest has no mobile number and gets a session opened with true at once; is_verify 0 in the
  // answer marks that no number was proved.
  const user = newUser({
    name: 'Guest',
    language: asLanguage(body.user_lang),
    type: body.user_type === 'planner' ? 'planner' : 'pregnant',
    lmp: text(body.lmp_date),
    zone: asZone(body.user_timezones),
  });
  world.users.set(user.key, user);
  return ok({ ...recordOf(user, openSession(world, user, true).token), is_verify: 0 });
};

const search_city: Handler = ({ rest }) => {
  // The search ignores case and matches anywhere in the name. With nothing typed the whole list
  // comes back, since every string includes an empty one.
  const typed = text(rest[0]).toLowerCase();
  const found = CITIES.filter((city) => city.toLowerCase().includes(typed));
  return ok(found.map((city_name) => ({ city_name })));
};

const language: Handler = () =>
  ok([
    { alies_name: 'english', display_language: 'English', language_name: 'English' },
    { alies_name: 'hindi', display_language: 'हिंदी', language_name: 'Hindi' },
    { alies_name: 'gujarati', display_language: 'ગુજરાતી', language_name: 'Gujarati' },
    { alies_name: 'marathi', display_language: 'मराठी', language_name: 'Marathi' },
  ]);

const check_username_api: Handler = ({ world, body }) =>
  userByMobile(world, digits(body.mobile_number))
    ? refuse('This number is already registered')
    : done('This number is free');

const send_forgot_otp_api: Handler = ({ world, body }) => {
  const user = world.users.get(text(body.user_key));
  if (!user) return refuse('We do not know this account');
  // The code goes to the number stored with the account; a number in the request is not read.
  sendCode(world, user.mobile, user.countryCode);
  return done('We have sent you a code');
};

const forgot_verify_otp_api: Handler = ({ world, body }) => {
  const user = world.users.get(text(body.user_key));
  // An unknown account is treated like a wrong code, and an expired code gets the same refusal.
  const result = user ? checkCode(world, user.mobile, text(body.otp_number)) : 'wrong';
  if (!user || result !== 'right') return refuse('This code is not right. Please ask for a new one.');
  return ok({ user_key: user.key, token: openSession(world, user, true).token });
};

const check_device_id_exist: Handler = ({ world, body }) => {
  const known = [...world.users.values()].some((user) => user.devices.has(text(body.device_id)));
  return ok({ is_exist: known ? 1 : 0 });
};

export const signInRoutes = {
  login,
  register,
  send_otp,
  verify_otp,
  guest_register,
  search_city,
  language,
  check_username_api,
  send_forgot_otp_api,
  forgot_verify_otp_api,
  check_device_id_exist,
};
