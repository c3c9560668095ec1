/*
 * Shows tags on one line and cuts them to the width at hand. Tags first draws every tag, and the
 * layout callbacks report the width of the row and of each chip. Once all are known, countFitting
 * decides how many stay, and a last chip counts the others.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { colors } from '@/design/colors';
import { Tag } from '@/design/controls/Tag';

const GAP = 2;

/** How many chips fit, each with a little air. */
function countFitting(widths: readonly number[], room: number): number {
  let total = 0;
  // The predicate adds to total as it goes, so the index found is the number of chips before the
  // first that overflows. Widths 40, 50, 60 in a room of 120 sum to 44, 98, 162: the index is 2,
  // and two chips fit.
  const end = widths.findIndex((width) => (total += width + 4) > room);
  return end < 0 ? widths.length : end;
}

interface TagsProps {
  tags: readonly string[];
  style?: StyleProp<ViewStyle>;
  tagContainerStyle?: StyleProp<ViewStyle>;
  tagTextStyle?: StyleProp<TextStyle>;
  /** Room besides the row's own. */
  propsContainerWidth?: number;
}

/** One line of tags: as many as fit, and the number of the others. */
export function Tags(props: TagsProps) {
  const { tags, style, tagContainerStyle, tagTextStyle, propsContainerWidth = 0 } = props;
  const [rowWidth, setRowWidth] = useState(0);
  // Keyed by the tag's text, so equal tags share one entry. A width stays here after its chip is
  // cut, which keeps the count stable without drawing that chip again.
  const [widths, setWidths] = useState<Partial<Record<string, number>>>({});

  // A tag without a width yields an empty array and drops out, so the lengths differ until every
  // tag is measured.
  const measured = tags.flatMap((tag) => widths[tag] ?? []);
  const isMeasured = rowWidth > 0 && measured.length === tags.length;
  const room = rowWidth - 16 + propsContainerWidth;
  // A new tag has no width yet, so all are drawn again until it has reported one.
  const count = isMeasured ? countFitting(measured, room) : tags.length;
  const chip = { style: tagContainerStyle, textStyle: tagTextStyle };

  return (
    <View
      style={[styles.row, style]}
      onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
    >
      {tags.length === 0 && <Tag style={[tagContainerStyle, styles.empty]}> </Tag>}
      {tags.slice(0, count).map((tag, index) => (
        <View
          key={`${tag}-${index}`}
          onLayout={({ nativeEvent: { layout } }) =>
            setWidths((all) => (all[tag] === layout.width ? all : { ...all, [tag]: layout.width }))
          }
        >
          <Tag {...chip}>{tag}</Tag>
        </View>
      ))}
      {count < tags.length && <Tag {...chip}>{`+${tags.length - count}`}</Tag>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, overflow: 'hidden' },
  empty: { backgroundColor: colors.gray[8] },
});
