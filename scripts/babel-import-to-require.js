module.exports = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      Import(path) {
        const call = path.parentPath;
        call.replaceWith(load({ SOURCE: call.node.arguments[0] }));
      },
    },
  };
};
