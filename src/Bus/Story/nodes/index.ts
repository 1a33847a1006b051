import { NodeID } from '#src/Its/StoryFile';
import { Node_Battle, Node_Bind, Node_Bubble, Node_Destroy, Node_Effect, Node_Hide } from './actorNodes';
import { Node_Animator } from './Node_Animator';
import type { Node_Base } from './Node_Base';
import { Node_Camera } from './Node_Camera';
import { Node_Model } from './Node_Model';
import { Node_Move } from './Node_Move';
import { Node_Time } from './Node_Time';
import { Node_TimeScale } from './Node_TimeScale';
import { Node_Variables } from './Node_Variables';
import { Node_Vibrate } from './Node_Vibrate';
import { Node_Dialog, Node_Mouse, Node_Transition, Node_Word } from './screenNodes';

/** Kinds of nodes that the player carries out himself. */
export type Own = typeof NodeID.END | typeof NodeID.OPENUI;

/** One for each kind, for all stories. */
export const createHandlers = () =>
  ({
    [NodeID.MODEL]: new Node_Model(),
    [NodeID.EFFECT]: new Node_Effect(),
    [NodeID.ANIMATOR]: new Node_Animator(),
    [NodeID.MOVE]: new Node_Move(),
    [NodeID.MOUSE]: new Node_Mouse(),
    [NodeID.BUBBLE]: new Node_Bubble(),
    [NodeID.DIALOG]: new Node_Dialog(),
    [NodeID.BATTLE]: new Node_Battle(),
    [NodeID.CAMERA]: new Node_Camera(),
    [NodeID.TIME]: new Node_Time(),
    [NodeID.DESTROY]: new Node_Destroy(),
    [NodeID.BIND]: new Node_Bind(),
    [NodeID.TRANSITION]: new Node_Transition(),
    [NodeID.TIMESCALE]: new Node_TimeScale(),
    [NodeID.VIBRATE]: new Node_Vibrate(),
    [NodeID.WORD]: new Node_Word(),
    [NodeID.VARIABLES]: new Node_Variables(),
    [NodeID.HIDEMODEL]: new Node_Hide(),
  }) satisfies { [K in Exclude<NodeID, Own>]: Node_Base<K> };
