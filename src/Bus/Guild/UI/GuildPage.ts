import type { Node } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { LiveView } from '../../Common/pages/LiveView';
import { guildPictures } from '../guildPictures';

/** A page of the guild's window. */
export abstract class GuildPage<L extends Node> extends LiveView<L> {
  static readonly ress = guildPictures;
  override layerType = LayerType.UseCommonTabViewLayer;

  protected get model() {
    return m.guild_m.model;
  }
}
