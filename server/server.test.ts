import { endpoints, type EndpointName } from '@/api/endpoints';

import { startServer, type Running } from './server';
import { serverControl } from './testClient';

let server: Running;
beforeAll(async () => {
  server = await startServer({ port: 0 });
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
});
afterAll(() => server.close());

type Answer = { status: number; message?: string; data: Record<string, unknown> };

/** A phone in a world of its own. */
function phone(world: string) {
  const control = serverControl(server.url, world);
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
  expect((await call('userinfo', {}, token)).status).toBe(401);

  const right = await codeFor(mobile_number);
  const wrong = right === '0000' ? '1111' : '0000';
  const verify = (otp_number: string) => call('verify_otp', { otp_number, device_id: 'phone-1' }, token);
  expect((await verify(wrong)).message).toMatch(/not right/);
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
