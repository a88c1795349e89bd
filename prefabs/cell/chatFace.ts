/*
 * Pairs ChatFace with a portrait that also names two VIP nodes.
 */
import { prefab } from '~/engine';
import ChatFace from '~/social/ChatFace';
import { portrait } from '~/ui/kit/faces';

export default prefab(ChatFace, portrait('heroIcon', { vip: ['flame', 'vipNode'] }));
