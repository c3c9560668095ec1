/*
 * Draws the menu as a scrolling column of rows, with the language sheet beside it. The rows hold
 * no logic of their own: texts, the current language and the press handlers come from useMoreMenu,
 * and the rows bind them. That hook also decides which optional rows appear, through a flag or a
 * handler that is undefined. Language is the exception among the entries, as it opens a sheet on
 * the spot instead of another screen or page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Cell } from '@/design/controls/Cell';
import { Tag } from '@/design/controls/Tag';
import { IcProfileSelectedFill24 } from '@/design/icons/account';
import { IcAnnouncementOutline24 } from '@/design/icons/announcement';
import { IcBubbleOutline24 } from '@/design/icons/bubble';
import { IcDiscordFill24 } from '@/design/icons/discord';
import { IcFollowersOutline24 } from '@/design/icons/followers';
import { IcGiftOutline24 } from '@/design/icons/gift';
import { IcHeartOutline24 } from '@/design/icons/heart';
import { IcImageOutline24 } from '@/design/icons/image';
import { IcSettingsOutline24 } from '@/design/icons/settings';
import { IcTranslateOutline24 } from '@/design/icons/translate';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { Typography } from '@/design/Typography';
import { font } from '@/design/typographyStyles';
import { openChannelTalk } from '@/engagement/customerChat/channelTalk';
import { AppLanguageBottomSheet } from '@/profiles/language/AppLanguageBottomSheet';

import { useMoreMenu } from './useMoreMenu';

/**
 * Gives the rows one text style, so that a new row looks like its neighbours.
 */
const label = (text: string) => <Typography variant="listCell">{text}</Typography>;

/**
 * The sheet is a sibling of the scroll view, not a child, so that it does not belong to the
 * content that scrolls. The fragment lets both sit directly in the frame that the page or the tab
 * provides.
 */
export function MoreTemplate() {
  // The translator is taken out and the rest stays together as menu. An undefined openNotice or
  // openDiscord both hides its row and keeps a dead press handler from being bound.
  const { t, ...menu } = useMoreMenu();
  // One object ties the sheet together: the language row opens it, its content closes it through
  // onClose, and renderBottomSheet below puts it on the screen. Without that last call there would
  // be nothing to open.
  const languageSheet = useBottomSheetV2({ isHandle: true });

  // A row draws the line under itself, so the last one goes without. Help is last when there is no
  // community page, which is why its border depends on openDiscord. A row added at the end has to
  // take over this rule.
  return (
    <>
      <ScrollView>
        <Cell
          icon={<IcImageOutline24 size={20} />}
          label={label(t('more.generationImages'))}
          onPress={menu.navigateToGeneratedImages}
          isBottomBorder
        />
        <Cell
          icon={<IcHeartOutline24 size={20} />}
          label={label(t('more.likedCharacters'))}
          subLabel={
            <Tag style={styles.new} textStyle={styles.newText}>
              {t('more.new')}
            </Tag>
          }
          onPress={menu.navigateToLikedCharacters}
          isBottomBorder
        />
        <Cell
          icon={<IcFollowersOutline24 size={20} />}
          label={label(t('more.following'))}
          onPress={menu.navigateToFollowing}
          isBottomBorder
        />
        <Cell
          icon={<IcProfileSelectedFill24 size={20} />}
          label={label(t('more.editPersona'))}
          onPress={menu.navigateToPersonas}
          isBottomBorder
        />
        {menu.isPayUser && (
          <Cell
            icon={<IcGiftOutline24 size={20} />}
            label={label(t('referral.earnUpTo'))}
            subLabel={
              <Typography variant="caption" color={colors.white[60]} style={styles.perFriend}>
                {t('more.perFriend')}
              </Typography>
            }
            direction="column"
            onPress={menu.navigateToReferral}
            isBottomBorder
          />
        )}
        {menu.openNotice && (
          <Cell
            icon={<NoticeIcon />}
            label={label(t('more.notice'))}
            onPress={menu.openNotice}
            isBottomBorder
          />
        )}
        <Cell
          icon={<IcTranslateOutline24 size={20} />}
          label={label(t('more.language'))}
          subLabel={
            <Typography variant="caption" color={colors.white[60]} style={styles.language}>
              {menu.currentLanguageFlag} {menu.currentLanguageName}
            </Typography>
          }
          onPress={languageSheet.openSheet}
          isBottomBorder
        />
        <Cell
          testID="more-settings-item"
          icon={<IcSettingsOutline24 size={20} />}
          label={label(t('more.setting'))}
          onPress={menu.navigateToSettings}
          isBottomBorder
        />
        <Cell
          icon={<IcBubbleOutline24 size={20} />}
          label={label(t('more.helpCenter'))}
          onPress={() => void openChannelTalk()}
          isBottomBorder={menu.openDiscord !== undefined}
        />
        {menu.openDiscord && (
          <Cell
            icon={<IcDiscordFill24 size={20} />}
            label={label(t('more.discord'))}
            onPress={menu.openDiscord}
          />
        )}
      </ScrollView>
      {languageSheet.renderBottomSheet({
        children: (
          <AppLanguageBottomSheet showToast onClose={() => void languageSheet.closeSheet()} />
        ),
      })}
    </>
  );
}

/**
 * The outer View is there for the marker, which is placed absolutely against it and so stays at
 * the icon's corner wherever the row puts the icon. The marker takes no condition: it shows
 * whenever the row does, read or unread.
 */
function NoticeIcon() {
  return (
    <View>
      <IcAnnouncementOutline24 size={20} />
      <View style={styles.marker} />
    </View>
  );
}

/**
 * Start and end are used instead of left and right, so the tag's gap and the marker change sides
 * in a right-to-left layout. The marker is 9 wide with its border inside, which leaves a red dot
 * of 7 within a black ring; a radius of 5 is more than half of 9, so it is round. In newText the
 * size comes after the spread font, so 12 wins over a size the font might bring.
 */
const styles = StyleSheet.create({
  new: { marginStart: 8, paddingVertical: 0, backgroundColor: colors.primary.pink },
  newText: { ...font('PlusJakartaSans-Bold'), fontSize: 12 },
  language: { marginHorizontal: 16 },
  perFriend: { marginTop: 8 },
  marker: {
    position: 'absolute',
    top: -1,
    end: -1,
    width: 9,
    height: 9,
    borderWidth: 1,
    borderColor: colors.black[100],
    borderRadius: 5,
    backgroundColor: colors.primary.red,
  },
});
