/*
 * Pairs a character's card with a bottom sheet of its own: pressing the card opens the sheet, and
 * both render the same record, so items in a row keep separate sheets.
 */
import type { ChatCharacter } from '@/chat/chatRecords';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { WorldCharacterCard } from './WorldCharacterCard';
import { WorldCharacterDetail } from './WorldCharacterDetail';

/** One of a world's characters; a tap tells more of it. */
export function WorldCharacterItem({ character }: { character: ChatCharacter }) {
  const sheet = useBottomSheetV2({ isHandle: true });
  return (
    <>
      <WorldCharacterCard character={character} onPress={sheet.openSheet} />
      {sheet.renderBottomSheet({ children: <WorldCharacterDetail character={character} /> })}
    </>
  );
}
