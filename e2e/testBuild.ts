/** The web app as the browser tests want it: without the animated splash. */
export const TEST_BUILD: string = process.env.WEB_ROOT ?? 'build/web-test';
