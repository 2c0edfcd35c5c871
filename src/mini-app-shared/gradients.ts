/** Colours for items that have neither a picture nor a colour of their own. */
export const GRADIENTS = [
  ['#F63FBC', '#FF65A8'],
  ['#FF338B', '#FF7C3F'],
  ['#0ECC4A', '#64D110'],
  ['#338BFF', '#33BEFF'],
  ['#FF5D12', '#FFAC3F'],
  ['#905DFF', '#B18DFF'],
] as const;
