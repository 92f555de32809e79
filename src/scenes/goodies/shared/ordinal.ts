/** "1st", "12th", "22nd" */
export function ordinal(number: number): string {
  // 112 gives 11, then 1: a teen, hence "112th".
  const isTeen = Math.floor(number / 10) % 10 === 1;
  return number + ((!isTeen && ['th', 'st', 'nd', 'rd'][number % 10]) || 'th');
}
