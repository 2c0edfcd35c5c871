/** Creates an HTML element with properties and children. */
export const createDomElement = <Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  properties: Partial<HTMLElementTagNameMap[Name]>,
  ...children: (Node | string)[]
) => {
  const made = Object.assign(document.createElement(name), properties);
  made.append(...children);
  return made;
};
