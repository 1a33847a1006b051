import { Image, Label, set } from '#engine';
import { ChartChanelLabel, chatChannelType } from '#src/Const/chatChannels';

/** The name of a channel on its colour, before a line. */
export function channelPlate(channel: number, colorOf = channel): Image {
  const plate = set(new Image(), {
    skin: `uiRes/chat/lab_chat_channel_${colorOf || chatChannelType.nation}.png`,
    grid: '9,9,9,9',
    width: 64,
    height: 25,
  });
  set(plate.addChild(new Label()), {
    text: ChartChanelLabel[channel] ?? '',
    fontSize: 20,
    color: '#FFFFFF',
    centerX: 2,
    centerY: 0,
  });
  return plate;
}
