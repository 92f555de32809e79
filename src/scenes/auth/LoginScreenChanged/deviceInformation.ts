import { Dimensions, PixelRatio } from 'react-native';

import { SharedKeys } from '@/domain/appKeys';
import { keep } from '@/lib/kept';
import { advertisingId, deviceFacts, locale } from '@/platform/device';
import { quietly } from '@/platform/quietly';

type Fact = keyof typeof SharedKeys;

const NO_ID = '00000000-0000-0000-0000-000000000000';

/** At most two decimals; empty for what is no number above 0. */
const rounded = (value = 0) =>
  value > 0 && Number.isFinite(value) ? String(Math.round(value * 100) / 100) : '';
const gigabytes = (bytes = 0) => rounded(bytes / 1024 ** 3);

/** Keeps the phone's advertising id and whether it may be used; a service that fails leaves the id as it was. */
export async function logAdvertisingId() {
  const found = await quietly(advertisingId);
  const id = found?.trim();
  const isUsable = !!id && id !== NO_ID;
  if (found !== undefined) await keep(SharedKeys.pn_advertising_id, isUsable ? id : '');
  await keep(SharedKeys.application_tracking_enabled, '0');
  await keep(SharedKeys.advertiser_tracking_enabled, isUsable ? '1' : '0');
}

/** Keeps what the check of the code tells the server about the phone. */
export async function collectAndStoreDeviceInfo() {
  const { width, height } = Dimensions.get('window');
  const facts = await quietly(deviceFacts);
  const values: Partial<Record<Fact, string>> = {
    os_version: facts?.osVersion,
    model_name: facts?.modelName,
    locale: await quietly(locale),
    screen_width: rounded(width),
    screen_height: rounded(height),
    screen_density: rounded(PixelRatio.get()),
    external_storage_gb: gigabytes(facts?.totalBytes),
    free_space_external_storage: gigabytes(facts?.freeBytes),
  };
  await Promise.all(
    Object.entries(values).map(([fact, value]) => keep(SharedKeys[fact as Fact], value ?? '')),
  );
}
