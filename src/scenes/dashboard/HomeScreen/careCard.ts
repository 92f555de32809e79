/** The event with which a link asks the extra care hub to open one of its cards and to scroll the page there. */
export const openCareCard = 'open_care_card';
export interface CareCardRequest {
  route: 'ProblemLanding' | 'SmartTools';
}
