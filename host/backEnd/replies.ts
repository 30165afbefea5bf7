import type {Replies} from './reply';
import {identityReplies} from './replies/identity';

/**
 * The sample replies of all features: a file in `replies/` and its line here for each. They are made afresh whenever
 * the host starts anew, so a file may keep what the app has changed in variables beside its replies.
 */
export const allReplies: (() => Replies)[] = [identityReplies];
