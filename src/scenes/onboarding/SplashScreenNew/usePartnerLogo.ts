import { useEffect, useState } from 'react';

import { SharedKeys } from '@/domain/appKeys';
import { captureCode } from '@/features/links/openingCode';
import { LocalStore } from '@/platform/stores';

const stored = () => LocalStore.get(SharedKeys.referal_imagee).catch(() => '');

/** The logo of the partner who sent her, kept by an earlier start or come with this one's code. */
export function usePartnerLogo(): string {
  const [logo, setLogo] = useState('');

  useEffect(() => {
    let wanted = true;
    const show = (address: string) => wanted && setLogo(address);
    const read = async () => {
      show(await stored());
      await captureCode().catch(() => null);
      show(await stored());
    };
    void read();
    return () => {
      wanted = false;
    };
  }, []);

  return logo;
}
