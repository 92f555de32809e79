// A Babel plugin: `import('x')` as a phone has it, where all code lies in one bundle.
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      const { callee, arguments: given } = path.node;
      if (callee.type !== 'Import') return;
      path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${given[0]}))`);
    },
  },
});
