import { useEffect, useState } from 'react';

import { SharedKeys } from '@/domain/appKeys';
import { captureCode } from '@/features/links/openingCode';
import { kept } from '@/lib/kept';

/** The logo of the partner who sent her, kept by an earlier start or come with this one's code. */
export function usePartnerLogo(): string {
  const [logo, setLogo] = useState('');

  useEffect(() => {
    let wanted = true;
    const show = (address: string) => wanted && setLogo(address);
    const read = async () => {
      show(await kept(SharedKeys.referal_imagee));
      await captureCode().catch(() => null);
      show(await kept(SharedKeys.referal_imagee));
    };
    void read();
    return () => {
      wanted = false;
    };
  }, []);

  return logo;
}
