/*
 * Builds keys from a prefix and sixteen hex digits of a UUID.
 */
import { randomUUID } from 'node:crypto';

export const newKey = (kind: string) => `${kind}_${randomUUID().replaceAll('-', '').slice(0, 16)}`;
