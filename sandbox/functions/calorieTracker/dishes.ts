type Dish = {
  en: string;
  th: string;
  id: string;
  /** A usual portion: kilocalories, then grams of carbohydrates, protein, fats and sugar. */
  plate: readonly [calories: number, carbs: number, protein: number, fats: number, sugar: number];
};

export const dishes: Dish[] = [
  { en: 'Pad Thai', th: 'ผัดไทย', id: 'Pad Thai', plate: [512.5, 60.2, 21.5, 20.4, 12.1] },
  { en: 'Basil Chicken with Rice', th: 'ข้าวกะเพราไก่', id: 'Nasi Ayam Kemangi', plate: [580, 64, 31, 21.5, 5.2] },
  { en: 'Green Curry with Rice', th: 'ข้าวแกงเขียวหวาน', id: 'Nasi Kari Hijau', plate: [640, 68.5, 26, 29, 8.4] },
  { en: 'Papaya Salad', th: 'ส้มตำ', id: 'Salad Pepaya', plate: [160, 24.3, 5.1, 5, 15.8] },
  { en: 'Tom Yum Soup', th: 'ต้มยำกุ้ง', id: 'Sup Tom Yum', plate: [185, 11.2, 19.4, 7.1, 4.6] },
  { en: 'Chicken Rice', th: 'ข้าวมันไก่', id: 'Nasi Ayam Hainan', plate: [605, 72, 28.4, 22, 2.1] },
  { en: 'Mango Sticky Rice', th: 'ข้าวเหนียวมะม่วง', id: 'Ketan Mangga', plate: [420, 78.5, 5.6, 10.2, 38.4] },
  { en: 'Boat Noodles', th: 'ก๋วยเตี๋ยวเรือ', id: 'Mi Kuah Thailand', plate: [330, 38, 20.5, 10.4, 6.3] },
  { en: 'Fried Rice', th: 'ข้าวผัด', id: 'Nasi Goreng', plate: [560, 72.4, 17.2, 21.8, 4.8] },
  { en: 'Chicken Satay', th: 'สะเต๊ะไก่', id: 'Sate Ayam', plate: [390, 18.6, 34.2, 20.1, 9.7] },
  { en: 'Beef Rendang with Rice', th: 'ข้าวเรนดังเนื้อ', id: 'Nasi Rendang', plate: [690, 62.5, 33.8, 34, 5.9] },
  { en: 'Vegetables with Peanut Sauce', th: 'สลัดผักซอสถั่ว', id: 'Gado-Gado', plate: [365, 29.4, 16.3, 21.2, 10.6] },
  { en: 'Meatball Soup', th: 'ซุปลูกชิ้น', id: 'Bakso', plate: [340, 32.2, 21.7, 13.6, 3.4] },
  { en: 'Rice Porridge', th: 'โจ๊ก', id: 'Bubur Ayam', plate: [290, 39.8, 15.2, 7.5, 1.3] },
  { en: 'Fruit Plate', th: 'ผลไม้รวม', id: 'Buah Potong', plate: [145, 35.6, 1.8, 0.6, 27.9] },
  { en: 'Omelette with Rice', th: 'ข้าวไข่เจียว', id: 'Nasi Telur Dadar', plate: [520, 55.3, 16.9, 25.7, 1.6] },
];
