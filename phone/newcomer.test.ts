import { walkAs } from './walk';

walkAs('newcomer');
