/*
 * Starts the demo build and returns its result for the caller to await.
 */
import { buildDemo } from '../../scripts/buildDemo';

export default () => buildDemo();
