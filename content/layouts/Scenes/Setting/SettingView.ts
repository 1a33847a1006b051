import type { LayoutNode } from '#engine';
import { caption, divider, groupTitle, label, onOffBox, page, panel, slider } from '../../kit';

/** Upper edge of a line in a panel, under the name of the group. */
const lineAt = (line: number) => 88 + 84 * line;

/** What a control is for, at the left of its line. */
const named = (text: string, line: number, control: LayoutNode): LayoutNode[] => [
  ...(line > 0 ? [divider({ left: 32, right: 32, top: lineAt(line) - 6 })] : []),
  label('', text, { left: 36, top: lineAt(line) + 20 }),
  control,
];

const group = (title: string, top: number, lines: number, children: readonly LayoutNode[]): LayoutNode =>
  panel('', { left: 24, right: 24, top, height: lineAt(lines) + 14 }, [
    groupTitle(title, { left: 32, right: 32, top: 30 }),
    ...children,
  ]);

const switchAt = (ref: string, line: number) => onOffBox(ref, { right: 36, top: lineAt(line) });
const sliderAt = (ref: string, line: number) =>
  slider(ref, { right: 36, top: lineAt(line) + 14, width: 420, min: 0, max: 100, step: 1 });
const valueAt = (ref: string, line: number) =>
  caption(ref, '无', { right: 36, top: lineAt(line) + 22, fontSize: 24 });

/** How the game sounds and looks on this device, and who plays. */
export default page([
  group('音量设置', 108, 3, [
    ...named('一键开关', 0, switchAt('audioSettingBox', 0)),
    ...named('背景音乐', 1, sliderAt('hslider_bg', 1)),
    ...named('音效', 2, sliderAt('hslider_effect', 2)),
  ]),
  group('效果设置', 482, 3, [
    ...named('开启高帧率', 0, switchAt('effect_triggle_1', 0)),
    ...named('开启阴影', 1, switchAt('effect_triggle_2', 1)),
    ...named('全屏适配', 2, switchAt('effect_triggle_4', 2)),
  ]),
  group('角色信息', 856, 3, [
    ...named('服务器名：', 0, valueAt('lab_server', 0)),
    ...named('角色名：', 1, valueAt('lab_player', 1)),
    ...named('账号ID：', 2, valueAt('lab_id', 2)),
  ]),
]);
