const { transformSync } = require('@babel/core');

/**
 * The React compiler leaves out what it can't read, without a word, and then the function does all
 * its work at each drawing. This rule asks the compiler that the build uses.
 */
module.exports = {
  meta: { type: 'problem', schema: [] },
  create: (context) => ({
    Program() {
      const report = ({ kind, fnLoc, detail }) => {
        if (kind !== 'CompileError') return;
        const { reason, description, loc } = detail.options ?? detail;
        const message = `The React compiler skips this function: ${reason ?? description}`;
        context.report({ loc: fnLoc ?? loc ?? { line: 1, column: 0 }, message });
      };
      transformSync(context.sourceCode.text, {
        filename: context.filename,
        babelrc: false,
        configFile: false,
        code: false,
        parserOpts: { plugins: ['typescript', ...(/x$/.test(context.filename) ? ['jsx'] : [])] },
        plugins: [
          [
            'babel-plugin-react-compiler',
            { target: '19', logger: { logEvent: (_, e) => report(e) } },
          ],
        ],
      });
    },
  }),
};
