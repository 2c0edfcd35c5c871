/** Stands in for every missing picture. */
export const noItemImage: number = require('../../assets/images/bg/no_item_image.png');
