/*
 * Runs the shared walk as `pregnant`, and adds no test of its own.
 */
import { walkAs } from './walk';

walkAs('pregnant');
