/*
 * Wraps the single `ProblemSeletion` screen in a stack without transitions.
 */
import { flow, still } from './flow';

export default flow({ routes: ['ProblemSeletion'], options: still });
