// What the tools keep on the phone and a session's end has to find, though a tool's code may never have been loaded then.

export const WalkKeys = {
  seconds: 'timer',
  start: 'startTime',
  steps: 'steps',
  distance: 'distance',
} as const;

/** Her glasses of today, which the server has too. */
export const WaterKeys = { records: 'waterRecords', goalShown: 'goalReachedShown' } as const;

/** They say that a reminder is set. */
export const ReminderKeys = {
  water: 'reminderSwitchState',
  hourlyWater: 'WATER_NOTIFICATION_STATUS',
  ovulation: 'ovulationNotificationScheduled',
  walk: 'selectedReminder',
} as const;
