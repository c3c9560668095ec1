/*
 * Offers buttons that cause errors on purpose, to see whether they arrive at the crash-report
 * service. Two of them send a report and the app goes on; the other two crash the script or the
 * native side, and only after a confirmation.
 */
import { Typography } from '@/design/Typography';
import { alerts } from '@/platform/alerts';
import { clock } from '@/platform/clock';
import { crashReports } from '@/platform/crashReports';

import { LabButton } from './LabButton';

const title = '실험실';

/**
 * The time tells one press from the next among the reports.
 */
const stamped = (text: string) => `${text} ${new Date(clock.now()).toISOString()}`;

function report(text: string, message: string): void {
  crashReports.report(stamped(text));
  void alerts.ask({ title, message, confirm: '확인' });
}

async function confirmCrash(message: string, crash: () => void): Promise<void> {
  if (await alerts.ask({ title, message, cancel: '취소', confirm: '크래시' })) crash();
}

/** Outside of everything that could catch it. */
function throwLater(): void {
  // Thrown straight away, the error would only reject the promise of confirmCrash. From a timer it
  // has no caller left to catch it and reaches the global handler.
  setTimeout(() => {
    throw new Error(stamped('SENTRY_LAB_CRASH'));
  }, 0);
}

/** Shows whether the crash-report service hears of what goes wrong. */
export function CrashTab() {
  return (
    <>
      <Typography variant="heading3">Sentry 이벤트 발생</Typography>
      <LabButton
        label="스크립트 오류 발생"
        onPress={() => report('SENTRY_LAB_ERROR', '스크립트 오류 이벤트를 전송했습니다.')}
      />
      <LabButton
        label="스크립트 크래시 발생"
        isHarmful
        onPress={() => void confirmCrash('스크립트 크래시를 발생시킬까요?', throwLater)}
      />
      <LabButton
        label="네트워크 드랍 확인"
        onPress={() =>
          report('SENTRY_LAB_DROP Network request failed', '드랍될 네트워크 오류를 전송했습니다.')
        }
      />
      <LabButton
        label="네이티브 크래시 발생"
        isHarmful
        onPress={() =>
          void confirmCrash('네이티브 크래시를 발생시킬까요?', () => crashReports.crash())
        }
      />
    </>
  );
}
