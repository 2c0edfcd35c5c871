/** The assistant's own mug, which everybody has. The service knows it by this id and keeps no record of it. */
export const DEFAULT_CUP = { id: 'default-love-my-job-mug', name: "Ruvo's Mug", amountMl: 350 };

/** Millilitres. */
export const POPULAR_CUP_SIZES = [150, 200, 250, 300, 350, 500];

/** Behind cups without a picture, by their place in the grid. */
export const CUP_GRADIENTS = [
  ['#F63FBC', '#FF65A8'],
  ['#FF338B', '#FF7C3F'],
  ['#0ECC4A', '#64D110'],
  ['#338BFF', '#33BEFF'],
  ['#FF5D12', '#FFAC3F'],
  ['#905DFF', '#B18DFF'],
] as const;
