/*
 * Runs the shared walk as `planner`, and adds no test of its own.
 */
import { walkAs } from './walk';

walkAs('planner');
