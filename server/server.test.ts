/*
 * Tests the server over real HTTP, from its start on a free port to its close. One server serves
 * all the tests, but each test calls phone() with a world name of its own, so the users, codes,
 * rules and recorded calls of one test stay out of the others. A phone sends requests to the app's
 * endpoints and carries the controls beside them, with which a test makes users, reads one-time
 * codes and changes the answers to come.
 */
import { endpoints, type EndpointName } from '@/api/endpoints';

import { startServer, type Running } from './server';
import { serverControl, type Rule } from './testClient';

let server: Running;
beforeAll(async () => {
  server = await startServer({ port: 0 });
  // sendCode prints each one-time code with console.log, which would fill the output of the tests.
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
});
afterAll(() => server.close());

/**
 * The JSON body of an answer. Its status is a field in that body and not the HTTP status, which
 * call() doesn't look at.
 */
type Answer = { status: number; message?: string; data: Record<string, unknown> };

/** A phone in a world of its own. */
function phone(world: string) {
  const control = serverControl(server.url, world);
  // Keeps only the path of the endpoint's address and puts it behind the test server's own. A
  // body, even an empty {}, makes the request a POST; without one it is a GET.
  async function call(endpoint: EndpointName, body?: object, token = ''): Promise<Answer> {
    const answer = await fetch(server.url + new URL(endpoints[endpoint]).pathname, {
      method: body ? 'POST' : 'GET',
      headers: { ...control.headers, authorization: `Bearer ${token}`, 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    return (await answer.json()) as Answer;
  }
  return { ...control, call };
}

const mobile_number = '919876543210';

test('a new user proves her number; the same phone is let in later, another one is not', async () => {
  const { call, codeFor, expireCode } = phone('sign-in');
  expect(await call('login', { mobile_number })).toMatchObject({ status: 200, is_newuser: 1 });

  const registered = await call('register', { mobile_number, full_name: 'Asha', lmp_date: '2025-01-01' });
  const token = String(registered.data.token);
  // Registering opens a session that isn't proven yet, and the server gives a route no user for
  // such a token.
  expect((await call('userinfo', {}, token)).status).toBe(401);

  const right = await codeFor(mobile_number);
  // Any code from 0000 to 9999 may have been drawn, so the wrong one has to be chosen to differ
  // from it.
  const wrong = right === '0000' ? '1111' : '0000';
  const verify = (otp_number: string) => call('verify_otp', { otp_number, device_id: 'phone-1' }, token);
  expect((await verify(wrong)).message).toMatch(/not right/);
  // From here on even the right code is refused, so a new one must be sent and read before she can
  // get in.
  await expireCode(mobile_number);
  expect((await verify(right)).message).toMatch(/no longer valid/);
  await call('send_otp', { mobile_number, send_to: 'sms' }, token);
  expect(await verify(await codeFor(mobile_number))).toMatchObject({
    status: 200,
    data: { full_name: 'Asha' },
  });

  expect((await call('userinfo', {}, token)).data.full_name).toBe('Asha');
  expect((await call('login', { mobile_number, device_id: 'phone-1' })).status).toBe(200);
  expect((await call('login', { mobile_number, device_id: 'phone-2' })).status).toBe(101);
});

test('her day can be changed once; a date that comes with another change leaves her that', async () => {
  const { call, createUser } = phone('lmp');
  const { token } = await createUser({ day: 57 });
  const change = async (daysAgo: number, also?: object) => {
    const lmp_date = new Date(Date.now() - daysAgo * 86_400_000).toISOString().slice(0, 10);
    return (await call('change_lmp_date_api', { lmp_date, ...also }, token)).status;
  };
  const withAnother = { is_change_free_app_lmp: 0 };
  // The awaits run one after the other, and the result depends on it: 70 comes with another change
  // and leaves her own untouched, 80 uses it up, 90 is refused with 400, and 100 passes because it
  // comes with another change again.
  expect([
    await change(70, withAnother),
    await change(80),
    await change(90),
    await change(100, withAnother),
  ]).toEqual([200, 200, 400, 200]);
});

const story = { current_day: 57, module_key: 'story', key: 'story_1', isLoveIt: '1', is_done: '1' };

test('what she has finished and liked stays so; another world knows nothing of her', async () => {
  const { call, createUser } = phone('course');
  const { token } = await createUser({ day: 57 });
  await call('complete_activity', story, token);
  // Sending the same activity again with both flags at '0' must not undo the first call.
  await call('complete_activity', { ...story, isLoveIt: '0', is_done: '0' }, token);

  const isDone = async (current_day: number) => {
    const { data } = await call('appmoduleapi', { current_day }, token);
    return (data as unknown as { module_key: string; is_done: number }[])
      .filter(({ is_done }) => is_done)
      .map(({ module_key }) => module_key);
  };
  expect(await isDone(57)).toEqual(['story']);
  expect(await isDone(58)).toEqual([]);
  // A token is looked up among the sessions of one world, so a phone in another world is refused
  // with it.
  expect((await phone('other').call('appmoduleapi', {}, token)).status).toBe(401);
});

test('a seat is booked once, and only while there are any; so is a time for the recorded workshop', async () => {
  const { call, createUser } = phone('seats');
  const { token } = await createUser();
  const book = async (event_key: string) => (await call('bookseatapi', { event_key }, token)).message;
  expect(await book('workshop_bond')).toMatch(/is booked/);
  expect(await book('workshop_bond')).toMatch(/already booked/);
  expect(await book('workshop_calm')).toMatch(/are taken/);

  const slot_date = new Date(Date.now() + 86_400_000).toISOString().slice(0, 10);
  const slot = { event_key: 'workshop_recorded', slot_date, slot_time: '10:00 PM', recorded_event_key: '' };
  expect((await call('book_event_slot', slot, token)).status).toBe(200);
  expect((await call('book_event_slot', slot, token)).message).toMatch(/already booked/);
});

test('a test can fail, change, delay and drop the next answers, and read what was sent', async () => {
  const { call, createUser, nextAnswer, calls } = phone('rules');
  const { token } = await createUser();
  const info = () => call('userinfo', { ref_code: '' }, token);

  // Rules are used up in the order in which they were set: two answers with 302, then a late one
  // with a changed day, then a cut connection, then the usual answer.
  await nextAnswer('userinfo', { status: 302, message: 'Over', times: 2 });
  await nextAnswer('userinfo', { merge: { data: { current_day: 281 } }, delay: 50 });
  await nextAnswer('userinfo', { drop: true });
  expect([await info(), await info()]).toMatchObject([{ status: 302 }, { status: 302, message: 'Over' }]);
  const asked = Date.now();
  expect((await info()).data).toMatchObject({ current_day: 281, full_name: 'Asha Patel' });
  // One millisecond less than the delay, as Date.now() counts whole milliseconds only.
  expect(Date.now() - asked).toBeGreaterThanOrEqual(49);
  await expect(info()).rejects.toThrow();
  expect((await info()).data.current_day).toBe(57);
  // Two with 302, one merged, one dropped and one usual. The dropped one counts because a call is
  // recorded before its rule is applied.
  expect(await calls('userinfo')).toHaveLength(5);
});

test('a test can spoil every answer, which still claims success', async () => {
  const { call, createUser, everyAnswer, usualAnswers } = phone('distortions');
  const { token } = await createUser();
  const under = async (distort: Rule['distort']) => {
    // A rule from everyAnswer practically never runs out, and the first rule that fits is taken,
    // so the former one has to go before the next can show.
    await usualAnswers();
    await everyAnswer({ distort });
    return [await call('userinfo', { ref_code: '' }, token), await call('notification_list_api', {}, token)];
  };

  expect((await under('nulls'))[0]).toMatchObject({ status: 200, data: { full_name: null } });
  expect((await under('numbers'))[0]).toMatchObject({ status: 200, data: { full_name: 108 } });
  expect(JSON.stringify(await under('listsAsObjects'))).toContain('{"0":');
  expect(JSON.stringify(await under('listsAsTexts'))).not.toContain(':[');
});

test('the controls answer no page of another site', async () => {
  const statusFor = async (origin: string) =>
    (await fetch(`${server.url}/test/calls?endpoint=login`, { headers: { origin } })).status;
  expect([await statusFor('https://other.example'), await statusFor(server.url)]).toEqual([403, 200]);
});
