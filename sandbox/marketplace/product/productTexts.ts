/*
 * Holds the texts of the product page that are the same for all packages and combines them with a
 * package's own. detailsOf makes the HTML sections and previewsOf the short lines. Each text is
 * given in English, Thai and Indonesian, and view.text turns it into the string to show.
 */
import type { Package } from '../../world/catalogue/types';
import { text } from '../../world/LocalText';
import type { View } from '../view';

/**
 * The titles are in the order in which detailsOf shows its sections.
 */
const TITLES = {
  includes: text('What is included', 'แพ็กเกจนี้รวม', 'Yang termasuk'),
  about: text('About the treatment', 'เกี่ยวกับบริการ', 'Tentang perawatan'),
  booking: text('How to use it', 'วิธีใช้บริการ', 'Cara menggunakan'),
};

/**
 * The markup is part of each translation, so a change to the list has to be made in all three.
 */
const BOOKING = text(
  '<ol><li>Pay in the app.</li><li>Choose a day. The branch confirms it.</li><li>Show your order at the desk.</li></ol>',
  '<ol><li>ชำระเงินในแอป</li><li>เลือกวันนัด สาขาจะยืนยันกลับ</li><li>แสดงคำสั่งซื้อที่เคาน์เตอร์</li></ol>',
  '<ol><li>Bayar di aplikasi.</li><li>Pilih hari. Cabang mengonfirmasi.</li><li>Tunjukkan pesanan di meja depan.</li></ol>',
);

/** HTML as on the shop's website, with a picture that the website marks as not for phones. */
export const detailsOf = (view: View, pkg: Package) => [
  {
    title: view.text(TITLES.includes),
    description: `<ul>${pkg.includes.map((item) => `<li>${view.text(item)}</li>`).join('')}</ul>`,
  },
  {
    title: view.text(TITLES.about),
    description: `<p><img class="desktop-element-things" src="${view.picture(`offer/${pkg.id}`)}"></p><p>${view.text(pkg.about)}</p>`,
  },
  { title: view.text(TITLES.booking), description: view.text(BOOKING) },
];

/** A summary of the package, line by line. */
export const previewsOf = (view: View, pkg: Package) =>
  [pkg.about, ...pkg.includes].map((line, index) => ({ id: pkg.id * 10 + index, description: view.text(line) }));

/**
 * In previewsOf above, the description comes first and the included items follow: package 12 gets
 * the ids 120, 121, 122. The ids of different packages stay distinct as long as a package includes
 * at most nine items.
 */
export const GIFT_TERMS = text(
  'Given at the branch on the day of your visit, while there are any left.',
  'รับที่สาขาในวันที่ใช้บริการ ของมีจำนวนจำกัด',
  'Diberikan di cabang pada hari kunjungan, selama persediaan ada.',
);
