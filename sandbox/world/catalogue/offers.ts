/*
 * Lists what each brand sells, as compact offers that name a treatment by key and add only what is
 * particular to the sale. Small helpers build the entries: sell assembles an offer, surgery wraps
 * it for operations with a price range, and byQr and byAgent supply the fields for a cheaper way
 * of buying. Shared texts for units, labels and gifts keep the wording the same across brands. The
 * helpers and texts are constants that the table uses while the module loads, so they have to be
 * defined above it. Order within a brand matters, as package ids used elsewhere in the catalogue
 * match an offer's place in its list.
 */
import { type LocalText, text } from '../LocalText';
import { addonGroups } from './addons';
import { VUDUZA } from './brands';
import { serviceSteps } from './steps';
import type { TreatmentKey } from './treatments/treatments';
import type { Package } from './types';

/**
 * Takes the optional fields from Package but replaces two of them: treatment is given as a key in
 * Offer, and campaign as the short deal pair. The second part of deal may be missing: ['flash',
 * 38] means that 38 percent of the stock is left, while the care_month deals state no stock at
 * all. In the table an offer with a deal also has the visualType 'Campaign', which no helper adds,
 * so set both together. The topSeller numbers run from 1 to 12 across all brands without a repeat;
 * pick a free one for a new entry.
 */
type Extras = Partial<Omit<Package, 'campaign' | 'treatment'>> & {
  /** A running campaign, and how much of its stock is left, in percent. */
  deal?: ['flash' | 'payday' | 'care_month', number?];
};

/**
 * A missing priceWithRebate means that the offer has no rebate, so code that reads it has to fall
 * back to price. In the table prices step down: price is the highest, priceWithRebate is lower,
 * and cashPriceWithRebate, where there is one, is lower still, as in 1200, 790 and 750 for scaling
 * at brand 2001. The types do not enforce this order.
 */
export type Offer = { treatment: TreatmentKey; price: number; priceWithRebate?: number } & Extras;

/**
 * Leaves the key priceWithRebate out when there is no rebate, instead of setting it to undefined;
 * an undefined value would overwrite a default if the offer were later spread over one. Thus
 * sell('filling', 800, undefined, { unit }) gives treatment, price and unit, and nothing else. The
 * explicit undefined is needed there to reach the fourth argument. Extras are spread last and win
 * over the fields before them. In a call such as sell('scaling', 1200, 790, { ...byQr(750),
 * topSeller: 1 }), byQr adds buying 'qr' and cashPriceWithRebate 750 beside the two prices,
 * without changing either of them.
 */
const sell = (treatment: TreatmentKey, price: number, priceWithRebate?: number, extras: Extras = {}): Offer => ({
  treatment,
  price,
  ...(priceWithRebate === undefined ? {} : { priceWithRebate }),
  ...extras,
});

/** Cheaper when it is paid by QR code. */
const byQr = (cashPriceWithRebate: number): Extras => ({ buying: 'qr', cashPriceWithRebate });
/** Cheaper if the user asks the shop's agent. */
const byAgent = (cashPriceWithRebate: number): Extras => ({ buying: 'cart_or_agent', cashPriceWithRebate });

/**
 * What one price buys, for the unit field. The arguments of text come in the order English, Thai,
 * Indonesian. Offers that use the same unit refer to one shared value, so a changed wording
 * reaches all of them. Rarer units, such as the piece for a retainer or the couple for a
 * premarital check, are written directly in their offers.
 */
const units = {
  tooth: text('tooth', 'ซี่', 'gigi'),
  visit: text('visit', 'ครั้ง', 'kunjungan'),
  person: text('person', 'ท่าน', 'orang'),
};

/**
 * Short promises shown with an offer. The labels field takes a list, so an offer can have several,
 * as the basic check-up of brand 2009 does with resultsToday and noWaiting. A label is only text
 * at this point: labels.weekdays sets no other field of the offer, and labels.atHome does not
 * change its branches. An offer that is limited to some branches states them in branchIds.
 */
const labels = {
  newPatients: text('New patients', 'ลูกค้าใหม่', 'Pasien baru'),
  weekdays: text('Weekdays', 'เฉพาะวันธรรมดา', 'Hari kerja'),
  resultsToday: text('Results today', 'รู้ผลวันนี้', 'Hasil hari ini'),
  noWaiting: text('No waiting', 'ไม่ต้องรอคิว', 'Tanpa antre'),
  doctor: text('By a doctor', 'ทำโดยแพทย์', 'Oleh dokter'),
  atHome: text('At your home', 'บริการถึงบ้าน', 'Di rumah Anda'),
};

/**
 * Free extras for the freebie field, which holds a single text rather than a list like labels. In
 * the table the toothbrush comes with whiteningLight, the sunscreen with acneCourse and the
 * breakfast with checkupFull, though nothing ties a gift to a treatment.
 */
const gifts = {
  toothbrush: text('Electric toothbrush', 'แปรงสีฟันไฟฟ้า', 'Sikat gigi elektrik'),
  sunscreen: text('Sunscreen SPF 50', 'ครีมกันแดด SPF 50', 'Tabir surya SPF 50'),
  breakfast: text('Breakfast after the blood test', 'อาหารเช้าหลังเจาะเลือด', 'Sarapan setelah tes darah'),
};

/**
 * Builds the couponLabel from an amount in baht. The amount ends up in the text alone: scaling at
 * brand 2001 has collect(100) and still keeps its priceWithRebate of 790. A change to the discount
 * therefore leaves the prices as they are.
 */
const collect = (amount: number): LocalText => {
  // Naming the locale keeps the text independent of the machine's own settings. It groups
  // thousands with a comma, so 1500 would become 1,500, and the same string goes into all three
  // languages.
  const baht = amount.toLocaleString('en');
  return text(`Collect ${baht} baht off`, `เก็บโค้ดลด ${baht} บาท`, `Ambil diskon ${baht} baht`);
};

/**
 * Builds an offer whose final price is open within a range. The lower bound doubles as price, and
 * undefined is passed for the rebate, so surgery('hernia', 69000, 95000) has price 69000,
 * surgeryPrices [69000, 95000] and no priceWithRebate. The caller has to give the lower amount
 * first, as the two are not compared. Extras come last and can replace the visualType, the way of
 * buying or the steps. Operations with a fixed price and a rebate, such as thyroidNodule at 65000
 * and 55000, cannot be expressed this way; they call sell and repeat the fields that they need.
 */
const surgery = (treatment: TreatmentKey, from: number, to: number, extras: Extras = {}) =>
  sell(treatment, from, undefined, {
    visualType: 'QX care',
    buying: 'agent',
    surgeryPrices: [from, to],
    steps: serviceSteps.surgery,
    ...extras,
  });

/** What each brand sells, and at which price. */
export const offers: Record<number, Offer[]> = {
  2001: [
    sell('scaling', 1200, 790, { ...byQr(750), topSeller: 1, labels: [labels.newPatients], couponLabel: collect(100) }),
    sell('scalingAirflow', 2000, 1490, { ...byQr(1440), labels: [labels.noWaiting] }),
    sell('filling', 1200, 900, { unit: units.tooth }),
    sell('wisdomSurgery', 5500, 3900, { ...byQr(3750), addonGroups: addonGroups.wisdomTooth, topSeller: 4 }),
    sell('whiteningLight', 9900, 5900, { visualType: 'Campaign', deal: ['flash', 38], freebie: gifts.toothbrush }),
    sell('whiteningHome', 4500, 3600),
    sell('bracesMetal', 42000, 35900, { depositFee: 0, addonGroups: addonGroups.braces, steps: serviceSteps.braces }),
    sell('retainer', 4500, 3500, { ...byQr(3400), unit: text('piece', 'ชิ้น', 'buah') }),
    sell('veneer', 12000, 9900, { unit: units.tooth, visualType: 'Exclusive' }),
  ],
  2002: [
    sell('scaling', 900, 690, { visualType: 'One Price', topSeller: 3 }),
    sell('filling', 800, undefined, { unit: units.tooth }),
    sell('wisdomPulled', 1500, 1200, { unit: units.tooth }),
    sell('wisdomSurgery', 4500, 3500, { addonGroups: addonGroups.wisdomTooth }),
    sell('rootFront', 6000, 5200, { unit: units.tooth }),
    sell('retainer', 3500, 2900, { labels: [labels.newPatients] }),
    sell('whiteningHome', 3900),
    sell('implant', 55000, 45000, { depositFee: 5000, labels: [labels.doctor] }),
    sell('bracesMetal', 38000, 32000, { depositFee: 1000, steps: serviceSteps.braces }),
  ],
  2003: [
    sell('aligners', 95000, 79000, { depositFee: 3000, visualType: 'Exclusive', topSeller: 7 }),
    sell('veneer', 15000, 13500, { ...byAgent(12500), unit: units.tooth }),
    sell('whiteningLight', 12000, 7900, { ...byQr(7600), freebie: gifts.toothbrush }),
    sell('implant', 69000, 59000, { ...byAgent(56000) }),
    sell('scalingAirflow', 2500, 1990),
    sell('rootFront', 9000, 7900, { unit: units.tooth }),
    sell('filling', 1500, 1350, { unit: units.tooth }),
    sell('retainer', 5500, 4900, { unit: text('piece', 'ชิ้น', 'buah') }),
    sell('bracesMetal', 48000, 45000, { isVisible: false }),
  ],
  2004: [
    sell('deepFacial', 1800, 990, {
      ...byQr(940),
      topSeller: 2,
      labels: [labels.newPatients],
      couponLabel: collect(150),
    }),
    sell('vitaminFacial', 2500, 1490, { visualType: 'Campaign', deal: ['payday', 64] }),
    sell('acneCourse', 9500, 6900, { labels: [labels.doctor], freebie: gifts.sunscreen }),
    sell('scarLaser', 5500, 3990, { ...byAgent(3700), unit: units.visit }),
    sell('hairUnderarms', 1500, 490, { visualType: 'Campaign', deal: ['flash', 12], topSeller: 6 }),
    sell('hairLegs', 4500, 2500),
    sell('skinBooster', 9900, 6500, { labels: [labels.doctor] }),
    sell('foreheadLines', 5900, 4500, { ...byQr(4350) }),
    sell('lipFiller', 12000, 9900, { visualType: 'Exclusive' }),
  ],
  2005: [
    sell('ultrasoundLift', 39000, 24900, { ...byAgent(22900), addonGroups: addonGroups.lift, visualType: 'Exclusive' }),
    sell('threadLift', 25000, 18900, { ...byAgent(17500) }),
    sell('lipFiller', 15000, 11900, { ...byQr(11500), labels: [labels.doctor] }),
    sell('chinFiller', 15000, 11900, { ...byQr(11500), labels: [labels.doctor] }),
    sell('jawSlimming', 9900, 6900, { topSeller: 8 }),
    sell('foreheadLines', 7900, 5900),
    sell('skinBooster', 14000, 9900, { couponLabel: collect(500) }),
    sell('fatFreezing', 12000, 8900, { buying: 'agent', cashPriceWithRebate: 7900 }),
  ],
  2006: [
    sell('deepFacial', 1200, 590, { visualType: 'One Price', labels: [labels.noWaiting] }),
    sell('vitaminFacial', 1500, 790, { ...byQr(750) }),
    sell('acneCourse', 6500, 4900, { freebie: gifts.sunscreen }),
    sell('hairUnderarms', 990, 390, { deal: ['payday', 71], visualType: 'Campaign' }),
    sell('hairLegs', 3500, 1990, { labels: [labels.weekdays] }),
    sell('scarLaser', 4500, 2990),
    sell('jawSlimming', 6900, 4990, { buying: 'agent_or_qr' }),
    sell('skinBooster', 7900, 4990, { couponLabel: collect(200) }),
    sell('fatFreezing', 8900, 5990, { hasPicture: false }),
  ],
  2007: [
    sell('thaiMassage', 900, 750, { addonGroups: addonGroups.massage, labels: [labels.weekdays] }),
    sell('aromaMassage', 1200, 950, { ...byQr(900), addonGroups: addonGroups.massage }),
    sell('aromaMassage', 2400, 1700, {
      name: text('Aroma oil massage for two', 'นวดน้ำมันอโรมาสำหรับ 2 ท่าน', 'Pijat minyak aroma untuk berdua'),
      visualType: 'Campaign',
      deal: ['care_month'],
    }),
    sell('thaiMassage', 4500, 3400, {
      name: text('Thai massage, 5 visits', 'นวดแผนไทย 5 ครั้ง', 'Pijat Thai, 5 kunjungan'),
    }),
    sell('deepFacial', 1500, undefined, {
      name: text('Herbal facial', 'ทรีตเมนต์หน้าสมุนไพร', 'Facial herbal'),
      hasPicture: false,
    }),
  ],
  2008: [
    sell('checkupFull', 12000, 8900, {
      ...byQr(8700),
      addonGroups: addonGroups.checkup,
      topSeller: 5,
      freebie: gifts.breakfast,
    }),
    sell('checkupBasic', 3500, 2490, { addonGroups: addonGroups.checkup, labels: [labels.resultsToday] }),
    sell('checkupSenior', 15000, 11900, { unit: units.person }),
    sell('heartTest', 5500, 4500),
    sell('heartEcho', 4500, 3900, { labels: [labels.resultsToday] }),
    sell('cancerMarkers', 4200, 2990, { deal: ['care_month'], visualType: 'Campaign' }),
    sell('colonoscopy', 22000, 17900, { depositFee: 2000, labels: [labels.doctor] }),
    sell('premarital', 5900, 4200),
    sell('breastScan', 4500, 3500),
    sell('lasik', 65000, 49000, { depositFee: 5000, branchIds: [171] }),
    sell('fluVaccine', 900, undefined),
    sell('hpvVaccine', 24000, 19900, { ...byQr(19500) }),
    sell('shinglesVaccine', 7200, 6200),
    sell('eyeCheck', 1800, 1450),
    sell('papTest', 2500, 1950, { labels: [labels.doctor] }),
  ],
  2009: [
    sell('checkupBasic', 1990, 990, {
      ...byQr(940),
      addonGroups: addonGroups.checkup,
      labels: [labels.resultsToday, labels.noWaiting],
      topSeller: 9,
      couponLabel: collect(50),
    }),
    sell('checkupBasic', 150, undefined, {
      name: text('Build your own blood test', 'จัดชุดตรวจเลือดเอง', 'Susun tes darah sendiri'),
      about: text(
        'One needle, only the tests that you want. The price is that of taking the sample.',
        'เจาะเลือดครั้งเดียว เลือกเฉพาะรายการที่ต้องการ ราคานี้คือค่าเจาะเลือด',
        'Satu jarum, hanya tes yang Anda mau. Harga ini untuk pengambilan sampel.',
      ),
      addonGroups: addonGroups.ownCheckup,
      needsAddon: true,
      isStartingPrice: true,
    }),
    sell('cancerMarkers', 2900, 1990),
    sell('premarital', 3900, 2490, { unit: text('couple', 'คู่', 'pasangan') }),
    sell('allergyFood', 6500, 4900),
    sell('allergySkin', 2500, 1900, { branchIds: [181] }),
    sell('fluVaccine', 790, 590, { visualType: 'One Price' }),
    sell('hepatitisVaccine', 2700, 1990),
    sell('hpvVaccine', 21500, 18200),
  ],
  2010: [
    sell('eyeCheck', 1500, 990, { labels: [labels.doctor] }),
    sell('eyeCheck', 1200, 890, {
      name: text('Eye check for children', 'ตรวจตาเด็ก', 'Pemeriksaan mata anak'),
      labels: [labels.weekdays],
    }),
    sell('lasik', 59000, 42000, { depositFee: 3000, visualType: 'Exclusive', topSeller: 10 }),
    sell('lasik', 99000, 85000, {
      ...byAgent(82000),
      name: text('Lens implants for strong glasses', 'ใส่เลนส์เสริมสำหรับสายตาสั้นมาก', 'Lensa tanam untuk minus tinggi'),
    }),
  ],
  2011: [
    sell('officeSyndrome', 1500, 890, { ...byQr(850), labels: [labels.newPatients], couponLabel: collect(100) }),
    sell('officeSyndrome', 7500, 5900, {
      name: text('Office syndrome therapy, 5 visits', 'กายภาพออฟฟิศซินโดรม 5 ครั้ง', 'Terapi sindrom kantor, 5 kunjungan'),
    }),
    sell('kneeTherapy', 8500, 6900),
    sell('shockwave', 2500, 1800, { unit: units.visit }),
    sell('shockwave', 10000, 7500, {
      name: text('Shockwave for heel pain, 5 visits', 'ช็อกเวฟรองช้ำ 5 ครั้ง', 'Gelombang kejut tumit, 5 kunjungan'),
    }),
    sell('thaiMassage', 1200, undefined, {
      name: text('Sports massage, 60 minutes', 'นวดนักกีฬา 60 นาที', 'Pijat olahraga, 60 menit'),
      branchIds: [202],
    }),
  ],
  2012: [
    sell('papTest', 2900, 1990, { ...byQr(1900), labels: [labels.doctor] }),
    sell('breastScan', 3900, 2990),
    sell('hepatitisVaccine', 2900, 2300),
    sell('hpvVaccine', 22500, 18500, { visualType: 'Campaign', deal: ['care_month'] }),
    sell('premarital', 4900, 3500),
    sell('checkupFull', 9900, 7500, {
      name: text('Full check-up for women', 'ตรวจสุขภาพผู้หญิงแบบครบ', 'Check-up lengkap wanita'),
      addonGroups: addonGroups.checkup,
      freebie: gifts.breakfast,
    }),
    sell('papTest', 1800, undefined, {
      name: text('Talk with a gynecologist', 'ปรึกษาสูตินรีแพทย์', 'Konsultasi dengan ginekolog'),
    }),
  ],
  2013: [
    sell('fluVaccine', 750, 550, { ...byQr(520), labels: [labels.noWaiting], topSeller: 11 }),
    sell('fluVaccine', 2800, 1990, {
      name: text('Flu vaccine for a family of four', 'วัคซีนไข้หวัดใหญ่ครอบครัว 4 คน', 'Vaksin flu untuk empat orang'),
      visualType: 'Campaign',
      deal: ['payday', 45],
    }),
    sell('hpvVaccine', 21000, 17900, { ...byQr(17500) }),
    sell('hepatitisVaccine', 2400, 1750),
    sell('shinglesVaccine', 6500, 5500),
    sell('shinglesVaccine', 13000, 10900, {
      name: text('Shingles vaccine, 2 doses', 'วัคซีนงูสวัด 2 เข็ม', 'Vaksin herpes zoster, 2 dosis'),
      isVisible: false,
    }),
  ],
  2014: [
    sell('fluVaccine', 1200, 990, {
      name: text('Flu vaccine at home', 'ฉีดวัคซีนไข้หวัดใหญ่ถึงบ้าน', 'Vaksin flu di rumah'),
      labels: [labels.atHome],
    }),
    sell('checkupBasic', 2900, 1990, {
      name: text('Blood test at home', 'เจาะเลือดถึงบ้าน', 'Tes darah di rumah'),
      labels: [labels.atHome],
      addonGroups: addonGroups.checkup,
    }),
    sell('officeSyndrome', 1800, 1400, {
      name: text('Physiotherapy at home', 'กายภาพบำบัดถึงบ้าน', 'Fisioterapi di rumah'),
      labels: [labels.atHome],
      unit: units.visit,
    }),
    sell('checkupSenior', 4900, 3900, {
      name: text('A day with a nurse', 'พยาบาลดูแล 1 วัน', 'Sehari bersama perawat'),
      labels: [labels.atHome],
      hasPicture: false,
    }),
  ],
  2015: [
    sell('scaling', 1000, 850, {
      name: text('First visit for children', 'ตรวจฟันเด็กครั้งแรก', 'Kunjungan pertama untuk anak'),
      labels: [labels.newPatients],
    }),
    sell('filling', 1000, 850, { unit: units.tooth }),
    sell('retainer', 4000, 3300),
    sell('bracesMetal', 45000, 39000, { depositFee: 2000, steps: serviceSteps.braces }),
  ],
  2016: [
    sell('scaling', 800, undefined, { visualType: 'One Price' }),
    sell('filling', 700, undefined, { visualType: 'One Price', unit: units.tooth }),
    sell('wisdomPulled', 1000, undefined, { visualType: 'One Price', unit: units.tooth }),
    sell('wisdomSurgery', 3900, 2900, { ...byQr(2800), addonGroups: addonGroups.wisdomTooth }),
    sell('whiteningLight', 6900, 4500),
  ],
  2017: [
    sell('scalingAirflow', 1800, 1290, { ...byQr(1250), labels: [labels.noWaiting] }),
    sell('filling', 1300, 990, { unit: units.tooth }),
    sell('whiteningLight', 8900, 5500, { visualType: 'Campaign', deal: ['payday', 52] }),
    sell('veneer', 11000, 8900, { unit: units.tooth }),
    sell('retainer', 4200, 3200, { labels: [labels.resultsToday] }),
  ],
  [VUDUZA]: [
    surgery('gallbladder', 89000, 129000, { topSeller: 12 }),
    surgery('gallbladderSingle', 119000, 149000),
    surgery('hernia', 69000, 95000),
    surgery('herniaKeyhole', 99000, 139000),
    surgery('haemorrhoids', 39000, 59000),
    surgery('haemorrhoidsLaser', 49000, 69000, { branchIds: [232] }),
    surgery('thyroid', 139000, 189000),
    sell('thyroidNodule', 65000, 55000, { visualType: 'QX care', buying: 'agent', steps: serviceSteps.surgery }),
    sell('cataract', 35000, 29000, { visualType: 'QX care', ...byQr(28000), steps: serviceSteps.surgery }),
    surgery('cataractMultifocal', 69000, 85000, { branchIds: [231] }),
    sell('eyelids', 25000, 19900, { visualType: 'QX care', ...byQr(19000) }),
    surgery('nose', 45000, 79000),
  ],
};
