/*
 * Shows the edit title with a delete button, which opens the confirmation sheet. The header owns
 * the sheet, and passes its closeSheet down as onCancel, so the sheet's content can close it both
 * on cancel and after a deletion.
 */
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { IcTrashOutline24 } from '@/design/icons/trash';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { CharacterDeleteBottomSheet } from './CharacterDeleteBottomSheet';

interface CharacterDeleteHeaderProps {
  chatId: string;
  characterId: string;
}

/** Above the form of someone who can leave their world. */
export function CharacterDeleteHeader({ chatId, characterId }: CharacterDeleteHeaderProps) {
  const { t } = useTranslation();
  const sheet = useBottomSheetV2({ isHandle: true });
  // The sheet is rendered beside the header and not inside it. The icon's colour gets E5 appended
  // as alpha, about 90 % (229 of 255), which works only while the base colour is written with six
  // hex digits.
  return (
    <>
      <BackButtonHeader title={t('character.create.editCharacter')}>
        <Touchable
          accessibilityLabel={t('common.delete')}
          onPress={sheet.openSheet}
          style={{ padding: 10 }}
        >
          <IcTrashOutline24 color={`${colors.additional.negativeNoti}E5`} />
        </Touchable>
      </BackButtonHeader>
      {sheet.renderBottomSheet({
        children: (
          <CharacterDeleteBottomSheet
            chatId={chatId}
            characterId={characterId}
            onCancel={sheet.closeSheet}
          />
        ),
      })}
    </>
  );
}
