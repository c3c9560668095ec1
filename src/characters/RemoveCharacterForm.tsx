import { StyleSheet, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useOneAtATime } from '@/core/useOneAtATime';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { TypedConfirmForm } from '@/design/sheets/TypedConfirmForm';

const PICTURE = 40;

interface RemoveCharacterFormProps {
  /** A path of the media server. */
  profileImg?: string;
  /** Deletes the chat and closes the sheet; when it fails, the form stays for another try. */
  onRemove: () => Promise<void>;
  onClose: () => void;
}

/** Asks before a chat of the user's own is deleted. */
export function RemoveCharacterForm({ profileImg, onRemove, onClose }: RemoveCharacterFormProps) {
  const { t } = useTranslation();
  const removal = useOneAtATime(() => onRemove().catch(() => undefined));
  return (
    <TypedConfirmForm
      picture={
        profileImg && (
          <View style={styles.picture}>
            <ProfileImgLoadingComponent
              size={PICTURE}
              url={mediaUrl(profileImg, { width: PICTURE, height: PICTURE })}
            />
          </View>
        )
      }
      title={t('account.enterDeleteToConfirm')}
      description={t('world.deletedChatCannotBeRestored')}
      buttonTitle={t('chat.removeCharacter.delete')}
      isRunning={removal.isRunning}
      onConfirm={removal.run}
      onClose={onClose}
    />
  );
}

const styles = StyleSheet.create({ picture: { marginBottom: 12 } });
