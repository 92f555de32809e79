import { endpoints, type EndpointName } from '@/api/endpoints';
import type { UserInfo, UserRecord } from '@/domain/records/user';

import type { SentCode, WantedUser } from './control';
import type { RecordedCall, Rule } from './world';

export type { RecordedCall, Rule, WantedUser };

/** The server's controls for one world: a test's own users, codes, rules and calls. */
export function serverControl(server: string, world: string) {
  const headers = { 'x-world': world, 'content-type': 'application/json' };
  async function ask<T>(method: string, path: string, body?: object): Promise<T> {
    const answer = await fetch(`${server}/test/${path}`, {
      method,
      headers,
      body: body && JSON.stringify(body),
    });
    if (!answer.ok)
      throw new Error(`${method} /test/${path} answered ${answer.status}: ${await answer.text()}`);
    return (await answer.json()) as T;
  }
  const numbered = (path: string, number: string) => `${path}?number=${encodeURIComponent(number)}`;
  return {
    /** To be sent with every request of the app, so that it reaches this world. */
    headers: { 'x-world': world },
    /** A user in the given state, as the app stores her, with her token. */
    createUser: (wanted: WantedUser = {}) => ask<UserRecord>('POST', 'users', wanted),
    /** What the app is told about her, with these of its sections. */
    async infoOf({ token }: UserRecord, sections: string[] = []): Promise<UserInfo> {
      const answer = await fetch(server + new URL(endpoints.userinfo, server).pathname, {
        method: 'POST',
        headers: { ...headers, authorization: `Bearer ${token}` },
        body: JSON.stringify({ response_request: sections }),
      });
      return (await answer.json()).data;
    },
    /** Changes the next answer of an endpoint, or the next `times`. */
    nextAnswer: (endpoint: EndpointName, rule: Omit<Rule, 'endpoint'>) =>
      ask<object>('POST', 'rules', { endpoint, ...rule }),
    /** Changes all answers until `usualAnswers`. */
    everyAnswer: (rule: Omit<Rule, 'endpoint' | 'times'>) =>
      ask<object>('POST', 'rules', { ...rule, times: Number.MAX_SAFE_INTEGER }),
    /** Forgets the changes that have not been used. */
    usualAnswers: () => ask<object>('DELETE', 'rules'),
    /** The last one-time code sent to a number, "" without one. */
    codeFor: async (number: string) => (await ask<SentCode>('GET', numbered('codes', number))).code,
    expireCode: (number: string) => ask<object>('DELETE', numbered('codes', number)),
    /** What the app has sent to an endpoint, oldest first. */
    calls: (endpoint: EndpointName) => ask<RecordedCall[]>('GET', `calls?endpoint=${endpoint}`),
  };
}
