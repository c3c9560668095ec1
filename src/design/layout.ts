/*
 * Gathers fixed heights and flex presets that have no state or logic. Presets that name no
 * `flexDirection` count on React Native's default, the column, so laid over a row style they align
 * along the other axis. Some hold the same values under two names, such as `rowAiCenterEnd` and
 * `rowAiCenterJcEnd`, and a change to one does not reach the other. `rowSpaceBetweenRound` uses
 * `space-around`, which also leaves room outside the first and last child.
 */
import { StyleSheet } from 'react-native';

/**
 * The heights are plain numbers in layout points, so they can be added up as well as used in a
 * style: 48 + 56 leaves 104 for two bars.
 */
export const BottomTabHeight = 48;
export const ActionBarHeight = 56;
export const CreatorHeaderHeight = 330;

/** Flex presets that screens combine with their own styles. */
export const commonStyle = StyleSheet.create({
  row: { flexDirection: 'row' },
  rowAiCenter: { flexDirection: 'row', alignItems: 'center' },
  rowAiStart: { flexDirection: 'row', alignItems: 'flex-start' },
  rowAiCenterEnd: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  center: { justifyContent: 'center', alignItems: 'center' },
  rowCenter: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  rowSpaceBetween: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  rowStartSpaceBetween: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-start',
  },
  rowAiStartSpaceBetween: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-start',
  },
  rowSpaceBetweenRound: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignItems: 'center',
  },
  rowAiCenterJcEnd: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  column: { flexDirection: 'column' },
  columnCenter: { justifyContent: 'center', alignItems: 'center' },
  columnHorizontalCenter: { alignItems: 'center' },
  columnHorizontalEnd: { alignItems: 'flex-end' },
  columnHorizontalEndVtcBetween: { justifyContent: 'space-between', alignItems: 'flex-end' },
  columnVerticalCenter: { justifyContent: 'center' },
  columnVerticalEnd: { justifyContent: 'flex-end', alignItems: 'flex-end' },
  columnVerticalBetween: { justifyContent: 'space-between' },
  columnAiStartJcBetween: { justifyContent: 'space-between', alignItems: 'flex-start' },
  fullScreen: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
});
