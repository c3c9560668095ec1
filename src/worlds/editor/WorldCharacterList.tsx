/*
 * Lists a world's characters as a row of cards below their count, with a control for adding more
 * while there is room. Adding and tapping a card lead to the same form, told apart by whether a
 * characterId goes along. Once publishing has been tried, an empty world also shows the required
 * message.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { type Chat, ChatType } from '@/chat/chatRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { useAppSyncStatus } from '@/core/sync/syncQueries';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcPlusOutline24 } from '@/design/icons/plus';
import { LtrHorizontalScrollView } from '@/design/tabs/LtrHorizontalScrollView';
import { Typography } from '@/design/Typography';
import { WorldCharacterCard } from '@/worlds/characters/WorldCharacterCard';

import { RequiredMessage } from './fields/WorldEditTypography';

interface WorldCharacterListProps {
  chat: Chat;
  /** The author has tried to publish. */
  isSubmitClicked: boolean;
}

/** Who lives in the world; a tap opens a character's own form. */
export function WorldCharacterList({ chat, isSubmitClicked }: WorldCharacterListProps) {
  const { t } = useTranslation();
  const { id: chatId, type, characters = [] } = chat;
  // Until the sync status has loaded, or if it lacks this setting, the limit is 0 and a multi chat
  // offers no adding.
  const mostOfWorld = useAppSyncStatus().data?.config?.multi_chat_max_character_count ?? 0;
  // With a limit of 5, a multi chat with four characters can still add and one with five cannot.
  // Any other type has room for one.
  const most = type === ChatType.MULTI ? mostOfWorld : 1;
  // The add control calls this through an arrow function, so the press event is not taken for a
  // characterId.
  const openForm = (characterId?: string) =>
    router.push({ pathname: SCREENS.CREATE_CHARACTER, params: { chatId, characterId } });

  return (
    <View>
      <View style={styles.title}>
        <Typography variant="heading3">{t('world.characters')}</Typography>
        <Typography variant="caption" color={colors.white[60]}>
          {characters.length}
        </Typography>
        {characters.length < most && (
          <Touchable onPress={() => openForm()} style={styles.add}>
            <IcPlusOutline24 size={12} />
            <Typography variant="button2">{t('world.add')}</Typography>
          </Touchable>
        )}
      </View>
      {isSubmitClicked && characters.length === 0 && <RequiredMessage />}
      <LtrHorizontalScrollView
        showsHorizontalScrollIndicator={false}
        style={styles.cards}
        contentContainerStyle={styles.row}
      >
        {characters.map((character) => (
          <WorldCharacterCard
            key={character.id}
            character={character}
            isEdit
            onPress={() => openForm(character.id)}
          />
        ))}
      </LtrHorizontalScrollView>
    </View>
  );
}

/**
 * The list reaches 16 points beyond its container on both sides, and the row's padding of 16
 * brings the first card back in line with the title.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  add: { flexDirection: 'row', alignItems: 'center', gap: 4, marginStart: 'auto', padding: 8 },
  cards: { marginTop: 12, marginHorizontal: -16 },
  row: { gap: 8, paddingHorizontal: 16 },
});
