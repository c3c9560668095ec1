/*
 * Shows a short survey form and answers it in two ways. Under `/forms` the answers go back to the
 * surrounding app through a script in the thank-you page; under `/site/survey` they are not read
 * at all, and what counts is the user and promotion in the address.
 */
import { Hono } from 'hono';

import type { ApiEnv } from './answers';
import { rowOf } from './json';
import { paySurvey } from './promotions';
import type { LocalServer } from './server';
import { pageHtml } from './site';

/**
 * These texts go into the markup unescaped, so a new one must not contain `<`, `&` or a double
 * quote.
 */
const QUESTIONS: [question: string, answers: string[]][] = [
  ['How did you like your first talk?', ['I forgot the time', 'It was fine', 'Not for me']],
  ['Who would you rather meet next?', ['Somebody kind', 'Somebody dangerous', 'Somebody odd']],
  ['Would you tell a friend?', ['Yes', 'Maybe', 'No']],
];

/**
 * Built once, on loading. The position of a question names its radio group, `q0` to `q2`, so one
 * answer can be picked in each. With no `action`, the form posts to the address it was opened at,
 * query included.
 */
const FORM = `<form method="post">${QUESTIONS.map(
  ([question, answers], index) =>
    `<fieldset><legend>${question}</legend>${answers
      .map(
        (answer) =>
          `<label><input type="radio" name="q${index}" value="${answer}" required> ${answer}</label>`,
      )
      .join('')}</fieldset>`,
).join('')}<button>Send</button></form>`;

/** Tells the app around it what has become of the form, as the service does. */
const report = (response: unknown) => `<script>
  const app = window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, '*') };
  const response = ${JSON.stringify(response).replaceAll('<', '\\u003c')};
  app.postMessage(JSON.stringify({ type: 'tally.submit', response }));
  app.postMessage(JSON.stringify({ type: 'tally.close' }));
</script>`;

/** Stands in for the outside form service, which tells our server who has answered. */
export function surveyRoutes({ state, touch }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/forms/:kind{r|embed}/:form', (c) => c.html(pageHtml('We would like to know', FORM)))
    .post('/forms/:kind{r|embed}/:form', async (c) => {
      const thanks = '<p>Every answer is read by somebody.</p>';
      return c.html(pageHtml('Thank you!', thanks + report(await c.req.parseBody())));
    })
    .get('/site/survey', (c) => c.html(pageHtml('Tell us how it is', FORM)))
    .post('/site/survey', (c) => {
      const { user_id = '', promotion_id = '' } = c.req.query();
      // An unknown user ends the expression before `paySurvey` is called, and missing parameters
      // count as empty text.
      const isPaid = rowOf(state.users, user_id) && paySurvey(state, user_id, promotion_id);
      if (isPaid) touch();
      const text = isPaid
        ? 'Your reward is waiting in the app.'
        : 'You have answered before, so there is no further reward.';
      return c.html(pageHtml('Thank you!', `<p>${text}</p>`));
    });
}
