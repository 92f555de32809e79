/*
 * Saves what she drinks, lists it, fetches advice for the day and deletes an entry. The calls go
 * through the tool requests, which turn a body `status` from 200 to 299, or a missing one, into
 * 200, so callers need to compare with that value only.
 */
import type { Num } from '@/domain/records/envelope';
import { list, withData } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';
import { waterInfo, waterRecord } from '@/domain/water';

import { endpoints } from './endpoints';
import { path } from './request';
import { getTool, postTool, removeTool } from './toolRequest';

/**
 * Both values go out as given; the form of `water_drink_time` is up to the caller.
 */
export const save_water_count_api = (water_ml: number, water_drink_time: string, token: Token) =>
  postTool(endpoints.save_water_count_api, token, { water_ml, water_drink_time });

/** What she has drunk, as far back as the server keeps it. */
export const water_count_report_api = (offset: number, limit: number, token: Token) =>
  postTool(endpoints.water_count_report_api, token, { type: 'day', offset, limit }).then(
    withData(list(waterRecord)),
  );

/** A tip and a suggestion for her day. */
export const water_counter_info_api = (token: Token) =>
  getTool(endpoints.water_counter_info_api, token).then(withData(waterInfo));

/**
 * `removeTool` builds the bearer headers from the token itself, so it takes the token where
 * `remove` takes headers.
 */
export const delete_water_count_api = (water_counter_key: Num, token: Token) =>
  removeTool(path(endpoints.delete_water_count_api, water_counter_key), token);
