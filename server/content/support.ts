/**
 * Holds the support contacts that infoOf copies into the user information; only the call number
 * starts with a plus.
 */
export const SUPPORT = {
  chat: '919000000001',
  call: '+919000000002',
  email: 'care@tavomi.example',
  counsellor: '919000000003',
};
