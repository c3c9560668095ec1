/*
 * Serves the static pages below /site: terms, privacy, notices, questions and the checkout. Apart
 * from the checkout, which is sent as it stands, a page is a title with pairs of heading and text,
 * which are turned into HTML and put into one shared shell. The path after /site/ is the key into
 * a table of pages. The routes with a fixed shape have to be registered before the catch-all,
 * since Hono tries handlers in the order of registration.
 */
import { Hono } from 'hono';

import type { ApiEnv } from './answers';
import { CHECKOUT_PAGE } from './checkoutPage';
import { rowOf } from './json';

interface Page {
  /**
   * Used twice, as the title of the document and as its top heading.
   */
  title: string;
  /** Headings with their texts. */
  parts: [string, string][];
}

const TERMS: Page = {
  title: 'Terms of Service',
  parts: [
    ['Who may use Vantrel', 'You must be at least 18 years old. One person, one account.'],
    [
      'Characters are not people',
      'Everything that a character says is made up by a machine. Do not rely on it for advice about health, money or the law.',
    ],
    [
      'What you write',
      'Your texts and pictures stay yours. What you publish may be shown to other people until you take it down. Nothing that harms or sexualizes minors, no threats, no hatred, nobody else’s private life.',
    ],
    [
      'Keps',
      'Keps pay for extras inside the app. They cannot be turned back into money, and they end with your account.',
    ],
    [
      'Leaving',
      'You can delete your account in the settings at any time. The same person can sign up again after 30 days.',
    ],
  ],
};

const PRIVACY: Page = {
  title: 'Privacy Policy',
  parts: [
    [
      'What we keep',
      'Your name and e-mail address from the sign-in, what you write to characters, what you buy, and which device you use.',
    ],
    [
      'What for',
      'To run your conversations, to suggest characters, and to find out why something broke.',
    ],
    ['Who sees it', 'Nobody reads your conversations unless you report one. We sell nothing.'],
    ['How long', 'Until you delete your account. Then all of it is removed at once.'],
  ],
};

const FAQ: Page = {
  title: 'Questions and answers',
  parts: [
    [
      'How do I earn bonus keps?',
      'Check in every day, watch an ad, invite a friend: all of it stands in the shop under “Rewards”.',
    ],
    [
      'Why is my purchase not there?',
      'The store may still be waiting for your payment. The arrow at the top of the shop looks for purchases that are not finished.',
    ],
  ],
};

/**
 * The keys are whole paths below /site/, slashes included, so a translated page is an entry of its
 * own and not a variant of the English one. The questions are missing here because their route
 * takes any language.
 */
const PAGES: Readonly<Record<string, Page>> = {
  'terms-of-service': TERMS,
  'privacy-policy': PRIVACY,
  notice: {
    title: 'Notice',
    parts: [['Welcome', 'New characters arrive every Friday.']],
  },
  community: {
    title: 'Community',
    parts: [['Come in', 'The invitation to the community opens here.']],
  },
  'ja/terms': {
    title: '利用規約',
    parts: [
      ['ご利用いただける方', '18歳以上の方に限ります。アカウントはお一人様一つです。'],
      ['キャラクターについて', 'キャラクターの発言はすべて機械が作ったものです。'],
      ['退会', '設定からいつでもアカウントを削除できます。'],
    ],
  },
  'ja/privacy': {
    title: 'プライバシーポリシー',
    parts: [
      ['取得する情報', 'お名前、メールアドレス、会話の内容、購入履歴、端末の情報です。'],
      ['保存期間', 'アカウントを削除するまで保存し、削除と同時にすべて消去します。'],
    ],
  },
  'ja/notice': {
    title: 'お知らせ',
    parts: [['ようこそ', '毎週金曜日に新しいキャラクターが登場します。']],
  },
};

/**
 * Goes inline into every page that pageHtml builds, so these pages need no second request for
 * their look.
 */
const STYLE = `body { max-width: 640px; margin: 0 auto; padding: 8px 20px 48px; color: #ffffffcc;
  background: #0f0f0f; font: 15px/1.6 system-ui, sans-serif; }
h1 { color: #fcfcfc; font-size: 26px; line-height: 1.3; } h2 { margin: 28px 0 4px; color: #fcfcfc; font-size: 17px; }
p { margin: 0; } fieldset { margin: 24px 0 0; padding: 0; border: 0; } legend { color: #fcfcfc; font-weight: 600; }
label { display: flex; gap: 10px; align-items: center; min-height: 44px; }
button { width: 100%; height: 46px; margin-top: 24px; border: 0; border-radius: 20px; color: #fcfcfc;
  background: #ff3a56; font: 600 16px system-ui, sans-serif; }`;

/** A page in the look of the web site. */
export function pageHtml(title: string, body: string, language = 'en'): string {
  // Title, body and language are inserted as they are. The body must be finished HTML, and a title
  // with & or < must already be written as HTML.
  return `<!doctype html><html lang="${language}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${title}</title><style>${STYLE}</style>
<h1>${title}</h1>${body}</html>`;
}

/**
 * Keeps the order of the parts; an empty list gives an empty string, which leaves a page with its
 * title alone.
 */
const partsHtml = ({ parts }: Page) =>
  parts.map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`).join('');

/** Stands in for the product's web site: the pages that the app shows or opens. */
export function siteRoutes() {
  // The language in the address of the questions is matched but not used: /site/ja/faq gives the
  // same English text as /site/en/faq, marked as English.
  return new Hono<ApiEnv>()
    .get('/site/purchase', (c) => c.html(CHECKOUT_PAGE))
    .get('/site/:language/faq', (c) => c.html(pageHtml(FAQ.title, partsHtml(FAQ))))
    .get('/site/*', (c) => {
      // Cuts the prefix and one slash at the end, so /site/ja/terms/ becomes ja/terms. Without the
      // g flag only the prefix would go, and an address with a slash at the end would find no
      // page.
      const name = c.req.path.replace(/^\/site\/|\/$/g, '');
      const page = rowOf(PAGES, name);
      if (!page) return c.notFound();
      // The prefix of the key decides the lang attribute, so Japanese pages have to be filed under
      // ja/.
      return c.html(pageHtml(page.title, partsHtml(page), name.startsWith('ja/') ? 'ja' : 'en'));
    });
}
