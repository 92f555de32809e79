/** The phone's system. A rule that differs between the two is told which one it is. */
export type OsName = 'android' | 'ios';
