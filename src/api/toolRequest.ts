import type { Answer } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';

import { bearerHeaders, exchange } from './request';

/**
 * A call of the tools' services, which tell the outcome by any `status` from 200 to 299, or by none. Its success has the
 * `status` 200, like that of every other call.
 */
const toolRequest =
  (method: 'GET' | 'POST' | 'DELETE') =>
  async (url: string, token: Token, data?: object): Promise<Answer> => {
    const { answer, success, response } = await exchange(method, url, bearerHeaders(token), data);
    if (!success) return answer;
    const status = Number((response?.data as { status?: unknown }).status ?? 200);
    return status >= 200 && status < 300 ? { ...answer, status: 200 } : answer;
  };

export const getTool = toolRequest('GET');
export const postTool = toolRequest('POST');
export const removeTool = toolRequest('DELETE');
