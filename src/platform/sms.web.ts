interface OneTimeCode {
  code: string;
}

/** Hears a one-time code where the browser can read it from a text message. */
export function onCodeMessage(listener: (text: string) => void): () => void {
  const waiting = new AbortController();
  if ('OTPCredential' in window) {
    const request = { otp: { transport: ['sms'] }, signal: waiting.signal } as CredentialRequestOptions;
    navigator.credentials.get(request).then(
      (found) => found && listener((found as unknown as OneTimeCode).code),
      () => undefined,
    );
  }
  return () => waiting.abort();
}
