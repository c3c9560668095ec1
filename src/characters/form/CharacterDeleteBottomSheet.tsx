/*
 * Asks for confirmation and then deletes the character from its chat. A success closes the sheet
 * first and leaves the form behind it afterwards, while a failure changes nothing on the screen.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { useDeleteChatCharacter } from '@/chat/chatQueries';
import { markHere } from '@/core/navigation/here';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Typography } from '@/design/Typography';

interface CharacterDeleteBottomSheetProps {
  chatId: string;
  characterId: string;
  onCancel: () => Promise<void>;
}

export function CharacterDeleteBottomSheet({
  chatId,
  characterId,
  onCancel,
}: CharacterDeleteBottomSheetProps) {
  const { mutateAsync: deleteCharacter } = useDeleteChatCharacter();
  const deletion = useOneAtATime(() => {
    // Marked before the request starts, so that the step back later refers to the screen the user
    // was on when pressing the button.
    const here = markHere();
    return deleteCharacter({ chatId, characterId }).then(
      async () => {
        // The closing is awaited, so router.back runs after the sheet has finished with it and not
        // in the middle.
        await onCancel();
        here.whenBack(() => router.back());
      },
      () => undefined, // the sheet stays for another try
    );
  });

  return (
    <View style={styles.sheet}>
      <Typography variant="heading3" role="heading">
        Are you sure you want to delete your character?
      </Typography>
      <Radius100Button disabled={deletion.isRunning} onPress={deletion.run}>
        Delete character
      </Radius100Button>
      <Radius100Button
        backgroundColor="transparent"
        textColor={colors.white[60]}
        onPress={() => void onCancel()}
      >
        Cancel
      </Radius100Button>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 8, paddingTop: 8, paddingHorizontal: 16 } });
