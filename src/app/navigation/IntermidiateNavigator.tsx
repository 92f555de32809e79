/*
 * Stacks the step wizard and the plan screen without transitions.
 */
import { flow, still } from './flow';

export default flow({ routes: ['StepWizardScreen', 'GeneratingPlanScreen'], options: still });
