import { addTexts, type TextsOf } from '@/base/texts/table';

/** A random one is shown below the chart. */
const tips = [
  {
    en: 'Start the day with a glass of water: you have not drunk anything all night.',
    th: 'เริ่มวันด้วยน้ำสักแก้ว เพราะตลอดคืนคุณยังไม่ได้ดื่มอะไรเลย',
    id: 'Awali hari dengan segelas air: sepanjang malam Anda belum minum apa pun.',
  },
  {
    en: 'Keep a bottle where you can see it; what stands on the desk gets drunk.',
    th: 'วางขวดน้ำไว้ในที่ที่มองเห็น น้ำที่ตั้งอยู่บนโต๊ะมักถูกดื่มจนหมด',
    id: 'Taruh botol di tempat yang terlihat; yang ada di meja pasti terminum.',
  },
  {
    en: 'Small sips all day do you more good than a liter at once.',
    th: 'จิบทีละน้อยทั้งวันดีกว่าดื่มรวดเดียวเป็นลิตร',
    id: 'Seteguk demi seteguk sepanjang hari lebih baik daripada seliter sekaligus.',
  },
  {
    en: 'More than half of an adult’s body is water.',
    th: 'ร่างกายผู้ใหญ่มีน้ำมากกว่าครึ่งหนึ่ง',
    id: 'Lebih dari separuh tubuh orang dewasa adalah air.',
  },
  {
    en: 'Pale yellow urine is a good sign that you drink enough.',
    th: 'ปัสสาวะสีเหลืองอ่อนเป็นสัญญาณที่ดีว่าคุณดื่มน้ำพอ',
    id: 'Urine berwarna kuning pucat adalah tanda baik bahwa Anda cukup minum.',
  },
  {
    en: 'Dark urine is often the body’s way to ask for a glass of water.',
    th: 'ปัสสาวะสีเข้มมักเป็นวิธีที่ร่างกายบอกว่าอยากได้น้ำสักแก้ว',
    id: 'Urine yang pekat sering kali cara tubuh meminta segelas air.',
  },
  {
    en: 'Drink a glass with every meal, and three of the day’s glasses are done.',
    th: 'ดื่มน้ำหนึ่งแก้วทุกมื้ออาหาร เท่านี้ก็ได้สามแก้วต่อวันแล้ว',
    id: 'Minum segelas setiap kali makan, dan tiga gelas hari ini sudah beres.',
  },
  {
    en: 'A slice of lime makes plain water taste like a treat.',
    th: 'ใส่มะนาวสักแว่น น้ำเปล่าก็อร่อยขึ้นทันที',
    id: 'Seiris jeruk nipis membuat air putih terasa istimewa.',
  },
  {
    en: 'Watermelon is more than nine tenths water.',
    th: 'แตงโมมีน้ำมากกว่าเก้าในสิบส่วน',
    id: 'Lebih dari sembilan per sepuluh semangka adalah air.',
  },
  {
    en: 'Cucumber holds about as much water as any food can: some 95 percent.',
    th: 'แตงกวามีน้ำราว 95 เปอร์เซ็นต์ แทบจะมากที่สุดในบรรดาอาหาร',
    id: 'Mentimun mengandung sekitar 95 persen air, hampir yang terbanyak di antara makanan.',
  },
  {
    en: 'Soup counts too: a bowl gives you almost a glass of water.',
    th: 'ซุปก็นับด้วย หนึ่งชามให้น้ำเกือบเท่าน้ำหนึ่งแก้ว',
    id: 'Sup juga dihitung: semangkuk memberi hampir segelas air.',
  },
  {
    en: 'Coffee and tea count toward your day’s water, in moderation.',
    th: 'กาแฟและชานับเป็นน้ำของวันนี้ได้ ถ้าดื่มแต่พอดี',
    id: 'Kopi dan teh ikut dihitung sebagai asupan air, asal secukupnya.',
  },
  {
    en: 'In hot weather you lose water before you notice that you sweat.',
    th: 'วันที่อากาศร้อน ร่างกายเสียน้ำก่อนที่คุณจะรู้สึกว่าเหงื่อออก',
    id: 'Saat cuaca panas, tubuh kehilangan air sebelum Anda merasa berkeringat.',
  },
  {
    en: 'Drink a glass half an hour before you go for a run.',
    th: 'ดื่มน้ำหนึ่งแก้วก่อนออกไปวิ่งครึ่งชั่วโมง',
    id: 'Minum segelas air setengah jam sebelum berlari.',
  },
  {
    en: 'After sport, drink a little more than your thirst asks for.',
    th: 'หลังออกกำลังกาย ดื่มให้มากกว่าที่รู้สึกกระหายอีกนิด',
    id: 'Setelah olahraga, minumlah sedikit lebih banyak daripada rasa haus Anda.',
  },
  {
    en: 'Weigh yourself before and after sport: what is missing is nearly all water.',
    th: 'ชั่งน้ำหนักก่อนและหลังออกกำลังกาย ส่วนที่หายไปแทบทั้งหมดคือน้ำ',
    id: 'Timbang badan sebelum dan sesudah olahraga: yang berkurang hampir semuanya air.',
  },
  {
    en: 'A headache in the afternoon? Try a glass of water first.',
    th: 'ปวดหัวตอนบ่ายหรือเปล่า ลองดื่มน้ำสักแก้วก่อน',
    id: 'Sakit kepala di siang hari? Coba segelas air dulu.',
  },
  {
    en: 'Tired after lunch? You may simply be thirsty.',
    th: 'ง่วงหลังมื้อเที่ยง บางทีคุณอาจแค่หิวน้ำ',
    id: 'Mengantuk setelah makan siang? Mungkin Anda hanya haus.',
  },
  {
    en: 'Thirst can feel like hunger: drink first, then see whether you still want the snack.',
    th: 'ความกระหายบางครั้งคล้ายความหิว ดื่มน้ำก่อน แล้วดูว่ายังอยากกินขนมอยู่ไหม',
    id: 'Haus bisa terasa seperti lapar: minum dulu, lalu lihat apakah masih ingin camilan.',
  },
  {
    en: 'A glass of water before a meal helps you notice when you are full.',
    th: 'น้ำหนึ่งแก้วก่อนอาหารช่วยให้รู้ตัวว่าอิ่มเร็วขึ้น',
    id: 'Segelas air sebelum makan membantu Anda sadar kapan sudah kenyang.',
  },
  {
    en: 'Swap one sweet drink a day for water, and you save several spoons of sugar.',
    th: 'เปลี่ยนน้ำหวานวันละแก้วเป็นน้ำเปล่า ลดน้ำตาลได้หลายช้อน',
    id: 'Ganti satu minuman manis sehari dengan air, dan Anda hemat beberapa sendok gula.',
  },
  {
    en: 'Water has no calories at all.',
    th: 'น้ำเปล่าไม่มีแคลอรีเลย',
    id: 'Air putih sama sekali tidak berkalori.',
  },
  {
    en: 'Your brain is about three quarters water.',
    th: 'สมองของคุณเป็นน้ำราวสามในสี่',
    id: 'Sekitar tiga perempat otak Anda adalah air.',
  },
  {
    en: 'Even a slight lack of water can make it harder to concentrate.',
    th: 'แค่ขาดน้ำนิดเดียวก็ทำให้จดจ่อได้ยากขึ้นแล้ว',
    id: 'Kekurangan air sedikit saja bisa membuat Anda sulit berkonsentrasi.',
  },
  {
    en: 'Your blood is mostly water; it carries what every cell needs.',
    th: 'เลือดส่วนใหญ่คือน้ำ ซึ่งพาสิ่งที่ทุกเซลล์ต้องการไปส่ง',
    id: 'Darah sebagian besar adalah air; ia membawa kebutuhan setiap sel.',
  },
  {
    en: 'Water cushions your joints.',
    th: 'น้ำช่วยรองรับแรงกระแทกที่ข้อต่อ',
    id: 'Air menjadi bantalan bagi sendi Anda.',
  },
  {
    en: 'Your kidneys clean your blood many times a day, and they need water for it.',
    th: 'ไตกรองเลือดวันละหลายสิบรอบ และต้องใช้น้ำในการทำงาน',
    id: 'Ginjal menyaring darah berkali-kali sehari, dan untuk itu mereka butuh air.',
  },
  {
    en: 'Drinking enough lowers the risk of kidney stones.',
    th: 'ดื่มน้ำให้พอช่วยลดความเสี่ยงเป็นนิ่วในไต',
    id: 'Cukup minum menurunkan risiko batu ginjal.',
  },
  {
    en: 'Fiber works best with plenty to drink.',
    th: 'ใยอาหารทำงานได้ดีที่สุดเมื่อดื่มน้ำมากพอ',
    id: 'Serat bekerja paling baik bila Anda banyak minum.',
  },
  {
    en: 'Sweat cools you, and it is made of the water that you drink.',
    th: 'เหงื่อช่วยให้ร่างกายเย็นลง และมาจากน้ำที่คุณดื่ม',
    id: 'Keringat mendinginkan tubuh, dan terbuat dari air yang Anda minum.',
  },
  {
    en: 'Dry lips may tell you that it is time for a glass.',
    th: 'ริมฝีปากแห้งอาจกำลังบอกว่าถึงเวลาดื่มน้ำแล้ว',
    id: 'Bibir kering bisa berarti sudah waktunya minum.',
  },
  {
    en: 'Air conditioning dries the air: drink a little more at the office.',
    th: 'เครื่องปรับอากาศทำให้อากาศแห้ง อยู่ออฟฟิศควรดื่มเพิ่มอีกนิด',
    id: 'AC membuat udara kering: minumlah sedikit lebih banyak di kantor.',
  },
  {
    en: 'On a long flight, ask for water each time that the trolley comes.',
    th: 'ขึ้นเครื่องบินนาน ๆ ขอน้ำทุกครั้งที่รถเข็นผ่านมา',
    id: 'Dalam penerbangan panjang, mintalah air setiap kali troli lewat.',
  },
  {
    en: 'Take a bottle along in the car; traffic lasts longer than you think.',
    th: 'พกน้ำไว้ในรถ เพราะรถมักติดนานกว่าที่คิด',
    id: 'Bawa botol di mobil; macet selalu lebih lama dari perkiraan.',
  },
  {
    en: 'Children forget to drink while they play: offer them water often.',
    th: 'เด็ก ๆ เล่นเพลินจนลืมดื่มน้ำ ชวนให้ดื่มบ่อย ๆ',
    id: 'Anak-anak lupa minum saat bermain: sering-seringlah menawari mereka air.',
  },
  {
    en: 'Older people feel thirst less: a glass at fixed times helps.',
    th: 'ผู้สูงอายุรู้สึกกระหายน้อยลง การดื่มน้ำเป็นเวลาช่วยได้',
    id: 'Orang lanjut usia kurang merasa haus: segelas pada jam tetap akan membantu.',
  },
  {
    en: 'With a fever the body needs more water than usual.',
    th: 'เวลามีไข้ ร่างกายต้องการน้ำมากกว่าปกติ',
    id: 'Saat demam tubuh butuh lebih banyak air daripada biasanya.',
  },
  {
    en: 'When you have diarrhea, drink oral rehydration solution (ORS), not just water.',
    th: 'เมื่อท้องเสีย ให้จิบผงเกลือแร่โออาร์เอส (ORS) ละลายน้ำ อย่าดื่มแค่น้ำเปล่า',
    id: 'Saat diare, minumlah oralit, jangan hanya air putih.',
  },
  {
    en: 'Mothers who breastfeed need some three glasses more a day.',
    th: 'คุณแม่ที่ให้นมลูกต้องการน้ำเพิ่มราววันละสามแก้ว',
    id: 'Ibu menyusui butuh sekitar tiga gelas lebih banyak sehari.',
  },
  {
    en: 'During pregnancy, one or two glasses more a day are a good idea.',
    th: 'ช่วงตั้งครรภ์ ดื่มเพิ่มวันละหนึ่งถึงสองแก้วเป็นเรื่องดี',
    id: 'Selama hamil, tambahkan satu atau dua gelas sehari.',
  },
  {
    en: 'If you have heart or kidney disease, ask your doctor how much you may drink.',
    th: 'ถ้ามีโรคหัวใจหรือโรคไต ควรถามแพทย์ว่าดื่มน้ำได้วันละเท่าไร',
    id: 'Bila Anda punya penyakit jantung atau ginjal, tanyakan kepada dokter berapa banyak Anda boleh minum.',
  },
  {
    en: 'Too much water at once is no good either: give your kidneys time.',
    th: 'ดื่มน้ำรวดเดียวมากเกินไปก็ไม่ดี ให้ไตมีเวลาทำงานบ้าง',
    id: 'Terlalu banyak air sekaligus juga tidak baik: beri ginjal waktu.',
  },
  {
    en: 'Fill a jug in the morning and empty it by the evening.',
    th: 'เติมน้ำเต็มเหยือกตอนเช้า แล้วดื่มให้หมดก่อนค่ำ',
    id: 'Isi teko di pagi hari dan habiskan sebelum malam.',
  },
  {
    en: 'Mark the hours on your bottle, and you’ll see at a glance whether you’re on track.',
    th: 'ขีดเวลาไว้บนขวด แล้วจะรู้ทันทีว่าดื่มทันไหม',
    id: 'Tulis jam di botol Anda, dan sekilas terlihat apakah Anda tepat waktu.',
  },
  {
    en: 'Drink after each visit to the bathroom: one out, one in.',
    th: 'เข้าห้องน้ำเสร็จแล้วดื่มน้ำหนึ่งแก้ว ออกหนึ่ง เข้าหนึ่ง',
    id: 'Minumlah setiap selesai dari kamar kecil: satu keluar, satu masuk.',
  },
  {
    en: 'Let each phone call end with a sip.',
    th: 'วางสายโทรศัพท์เมื่อไร จิบน้ำเมื่อนั้น',
    id: 'Akhiri setiap panggilan telepon dengan seteguk air.',
  },
  {
    en: 'A straw makes people drink more without noticing.',
    th: 'ใช้หลอดแล้วมักดื่มได้มากขึ้นโดยไม่รู้ตัว',
    id: 'Dengan sedotan orang minum lebih banyak tanpa sadar.',
  },
  {
    en: 'Cold or warm? Whichever you like best is the one that you will drink.',
    th: 'น้ำเย็นหรือน้ำอุ่นดี แบบที่คุณชอบคือแบบที่คุณจะดื่ม',
    id: 'Dingin atau hangat? Yang paling Anda sukai adalah yang akan Anda minum.',
  },
  {
    en: 'Warm water in the evening helps many people to wind down.',
    th: 'น้ำอุ่นตอนเย็นช่วยให้หลายคนผ่อนคลาย',
    id: 'Air hangat di malam hari membantu banyak orang rileks.',
  },
  {
    en: 'Drink your last big glass an hour before bed, and sleep through the night.',
    th: 'ดื่มน้ำแก้วใหญ่แก้วสุดท้ายก่อนนอนหนึ่งชั่วโมง จะได้หลับยาวทั้งคืน',
    id: 'Minum gelas besar terakhir satu jam sebelum tidur agar tidur tidak terganggu.',
  },
  {
    en: 'A few mint leaves and an hour in the fridge: your own flavored water.',
    th: 'ใส่ใบสะระแหน่สองสามใบ แช่ตู้เย็นหนึ่งชั่วโมง ก็ได้น้ำกลิ่นหอมฝีมือคุณเอง',
    id: 'Beberapa daun mint dan satu jam di kulkas: jadilah air beraroma buatan sendiri.',
  },
  {
    en: 'Frozen berries cool your water and sweeten it a little.',
    th: 'เบอร์รีแช่แข็งช่วยให้น้ำเย็นและหวานขึ้นนิด ๆ',
    id: 'Buah beri beku mendinginkan air dan membuatnya sedikit manis.',
  },
  {
    en: 'Pandan leaves give water a lovely scent without any sugar.',
    th: 'ใบเตยทำให้น้ำหอมชื่นใจโดยไม่ต้องเติมน้ำตาล',
    id: 'Daun pandan memberi air aroma sedap tanpa gula.',
  },
  {
    en: 'Coconut water refreshes, but it has sugar: a glass is enough.',
    th: 'น้ำมะพร้าวสดชื่น แต่มีน้ำตาล ดื่มแก้วเดียวก็พอ',
    id: 'Air kelapa menyegarkan, tetapi mengandung gula: segelas sudah cukup.',
  },
  {
    en: 'Ginger in warm water is a good companion on a rainy day.',
    th: 'น้ำขิงอุ่น ๆ เป็นเพื่อนที่ดีในวันฝนตก',
    id: 'Jahe dalam air hangat adalah teman baik di hari hujan.',
  },
  {
    en: 'Oranges are mostly water, and bring vitamin C along.',
    th: 'ส้มมีน้ำเป็นส่วนใหญ่ แถมยังได้วิตามินซี',
    id: 'Jeruk sebagian besar air, dan membawa vitamin C.',
  },
  {
    en: 'Tomatoes hold more than 90 percent water.',
    th: 'มะเขือเทศมีน้ำมากกว่า 90 เปอร์เซ็นต์',
    id: 'Tomat mengandung lebih dari 90 persen air.',
  },
  {
    en: 'About a fifth of your water comes from food.',
    th: 'น้ำราวหนึ่งในห้าที่คุณได้รับมาจากอาหาร',
    id: 'Sekitar seperlima asupan air Anda berasal dari makanan.',
  },
  {
    en: 'Salty food makes you thirsty because the body wants to thin the salt.',
    th: 'กินเค็มแล้วหิวน้ำ เพราะร่างกายอยากเจือจางเกลือ',
    id: 'Makanan asin membuat haus karena tubuh ingin mengencerkan garam.',
  },
  {
    en: 'A glass of water between two glasses of wine is kind to your morning.',
    th: 'ดื่มน้ำเปล่าสลับกับไวน์ แล้วตื่นเช้ามาจะขอบคุณตัวเอง',
    id: 'Segelas air di antara dua gelas anggur akan meringankan pagi Anda.',
  },
  {
    en: 'Alcohol makes the body lose water.',
    th: 'แอลกอฮอล์ทำให้ร่างกายเสียน้ำ',
    id: 'Alkohol membuat tubuh kehilangan air.',
  },
  {
    en: 'You breathe out a glass or more of water every day.',
    th: 'ทุกวันคุณเสียน้ำไปกับลมหายใจอย่างน้อยหนึ่งแก้ว',
    id: 'Setiap hari Anda mengembuskan segelas air atau lebih.',
  },
  {
    en: 'In the mountains you lose more water with each breath.',
    th: 'บนภูเขาสูง ทุกลมหายใจทำให้เสียน้ำมากขึ้น',
    id: 'Di pegunungan, Anda kehilangan lebih banyak air setiap bernapas.',
  },
  {
    en: 'You can get dehydrated in the pool too: you sweat while you swim.',
    th: 'อยู่ในสระก็ขาดน้ำได้ เพราะว่ายน้ำก็เหงื่อออก',
    id: 'Di kolam renang pun Anda bisa kekurangan air: berenang juga berkeringat.',
  },
  {
    en: 'Cyclists sip every quarter of an hour: do the same on a long walk.',
    th: 'นักปั่นจิบน้ำทุกสิบห้านาที เดินไกลก็ทำแบบเดียวกันได้',
    id: 'Pesepeda minum setiap seperempat jam: lakukan juga saat jalan jauh.',
  },
  {
    en: 'Is your skin dry? Cream helps from outside, water from inside.',
    th: 'ผิวแห้งใช่ไหม ครีมช่วยจากภายนอก น้ำช่วยจากภายใน',
    id: 'Kulit kering? Krim membantu dari luar, air dari dalam.',
  },
  {
    en: 'Water rinses your mouth and helps against bad breath.',
    th: 'น้ำช่วยล้างช่องปากและลดกลิ่นปาก',
    id: 'Air membilas mulut dan membantu mengurangi bau mulut.',
  },
  {
    en: 'A sip of water after something sweet is good for your teeth.',
    th: 'กินของหวานแล้วจิบน้ำตาม ฟันจะขอบคุณคุณ',
    id: 'Seteguk air setelah makan manis baik untuk gigi Anda.',
  },
  {
    en: 'Saliva is nearly all water; without it nothing would taste of much.',
    th: 'น้ำลายแทบทั้งหมดคือน้ำ ถ้าไม่มี อาหารก็แทบไม่มีรสชาติ',
    id: 'Air liur hampir semuanya air; tanpanya makanan terasa hambar.',
  },
  {
    en: 'Tears are water with a little salt, and keep your eyes clear.',
    th: 'น้ำตาคือน้ำกับเกลือนิดหน่อย ช่วยให้ดวงตาใสสะอาด',
    id: 'Air mata adalah air dengan sedikit garam, dan menjaga mata tetap jernih.',
  },
  {
    en: 'Long hours at a screen? Look up, drink, and blink a few times.',
    th: 'นั่งหน้าจอนาน ๆ เงยหน้าขึ้น ดื่มน้ำ แล้วกะพริบตาสักหน่อย',
    id: 'Lama di depan layar? Angkat kepala, minum, lalu berkedip beberapa kali.',
  },
  {
    en: 'A large bottle saves you many walks; a small glass gives you many breaks. Both are fine.',
    th: 'ขวดใหญ่ช่วยให้ไม่ต้องลุกบ่อย แก้วเล็กช่วยให้ได้พักบ่อย ดีทั้งคู่',
    id: 'Botol besar menghemat langkah, gelas kecil memberi banyak jeda. Keduanya baik.',
  },
  {
    en: 'A bottle that you like is a bottle that you use.',
    th: 'ขวดที่ชอบคือขวดที่ได้ใช้',
    id: 'Botol yang Anda sukai adalah botol yang Anda pakai.',
  },
  {
    en: 'Wash your bottle every day: what tastes fresh gets drunk.',
    th: 'ล้างขวดน้ำทุกวัน น้ำที่รสชาติสดใหม่ชวนให้ดื่ม',
    id: 'Cuci botol setiap hari: yang terasa segar pasti diminum.',
  },
  {
    en: 'Don’t leave a plastic bottle in a hot car.',
    th: 'อย่าทิ้งขวดพลาสติกไว้ในรถที่ร้อนจัด',
    id: 'Jangan tinggalkan botol plastik di mobil yang panas.',
  },
  {
    en: 'Refill your bottle instead of buying one: good for your purse and for the sea.',
    th: 'เติมน้ำใส่ขวดเดิมแทนการซื้อใหม่ ดีต่อกระเป๋าและทะเล',
    id: 'Isi ulang botol daripada membeli: baik untuk dompet dan laut.',
  },
  {
    en: 'Order water with your coffee.',
    th: 'สั่งกาแฟเมื่อไร ขอน้ำเปล่าด้วยสักแก้ว',
    id: 'Pesan air putih bersama kopi Anda.',
  },
  {
    en: 'Have a glass ready on your bedside table for the morning.',
    th: 'วางน้ำไว้ข้างเตียงสักแก้วสำหรับตอนเช้า',
    id: 'Siapkan segelas air di samping tempat tidur untuk pagi hari.',
  },
  {
    en: 'Drink while the kettle boils.',
    th: 'ระหว่างรอน้ำเดือด ดื่มน้ำสักแก้ว',
    id: 'Minumlah sambil menunggu air mendidih.',
  },
  {
    en: 'Drink together: a colleague who drinks along is the best reminder.',
    th: 'ชวนเพื่อนร่วมงานดื่มด้วยกัน เพื่อนคือตัวเตือนที่ดีที่สุด',
    id: 'Minum bersama: rekan kerja yang ikut minum adalah pengingat terbaik.',
  },
  {
    en: 'New habits like old ones: tie your glass to brushing your teeth.',
    th: 'นิสัยใหม่ชอบอยู่กับนิสัยเก่า ดื่มน้ำทุกครั้งหลังแปรงฟัน',
    id: 'Kebiasaan baru suka menempel pada yang lama: minumlah sehabis menyikat gigi.',
  },
  {
    en: 'Missed yesterday’s goal? Today’s first glass is a new start.',
    th: 'เมื่อวานดื่มไม่ถึงเป้าใช่ไหม แก้วแรกของวันนี้คือการเริ่มใหม่',
    id: 'Target kemarin terlewat? Gelas pertama hari ini adalah awal baru.',
  },
  {
    en: 'Log each drink at once: nobody remembers them in the evening.',
    th: 'ดื่มแล้วบันทึกทันที พอตกเย็นไม่มีใครจำได้',
    id: 'Catat setiap minuman langsung: malam hari tidak ada yang ingat.',
  },
  {
    en: 'Half of the goal by noon makes for a relaxed afternoon.',
    th: 'ดื่มให้ได้ครึ่งเป้าก่อนเที่ยง แล้วช่วงบ่ายจะสบาย',
    id: 'Separuh target sebelum siang membuat sore lebih santai.',
  },
  {
    en: 'A glass each hour from nine to five, and the day’s goal is met.',
    th: 'ดื่มชั่วโมงละแก้วตั้งแต่เก้าโมงถึงห้าโมงเย็น ก็ครบเป้าของวันแล้ว',
    id: 'Segelas setiap jam dari pukul sembilan sampai lima, dan target hari ini tercapai.',
  },
  {
    en: 'How much you need depends on your body, your work and the weather.',
    th: 'ควรดื่มน้ำเท่าไรขึ้นอยู่กับร่างกาย งาน และอากาศ',
    id: 'Kebutuhan air bergantung pada tubuh, pekerjaan, dan cuaca.',
  },
  {
    en: 'Muscles hold more water than fat does.',
    th: 'กล้ามเนื้อมีน้ำมากกว่าไขมัน',
    id: 'Otot menyimpan lebih banyak air daripada lemak.',
  },
  {
    en: 'Muscle cramps may come from too little water and salt.',
    th: 'ตะคริวอาจเกิดจากการขาดน้ำและเกลือแร่',
    id: 'Kram otot bisa berasal dari kurangnya air dan garam.',
  },
  {
    en: 'Dizzy when you stand up? Sit down, and drink a glass slowly.',
    th: 'ลุกแล้วหน้ามืดใช่ไหม นั่งลงก่อน แล้วค่อย ๆ ดื่มน้ำ',
    id: 'Pusing saat berdiri? Duduklah dan minum segelas perlahan.',
  },
  {
    en: 'You can live for weeks without food, but only days without water.',
    th: 'คนเราอดอาหารได้เป็นสัปดาห์ แต่อดน้ำได้ไม่กี่วัน',
    id: 'Orang bisa bertahan berminggu-minggu tanpa makan, tetapi hanya beberapa hari tanpa air.',
  },
  {
    en: 'A newborn baby is about three quarters water.',
    th: 'ทารกแรกเกิดมีน้ำราวสามในสี่ของร่างกาย',
    id: 'Sekitar tiga perempat tubuh bayi baru lahir adalah air.',
  },
  {
    en: 'Babies under six months need only breast milk or formula, and no water.',
    th: 'ทารกอายุต่ำกว่าหกเดือนกินแค่นมแม่หรือนมผงสำหรับทารก ไม่ต้องดื่มน้ำ',
    id: 'Bayi di bawah enam bulan hanya butuh ASI atau susu formula, tanpa air putih.',
  },
  {
    en: 'Your cat and your dog like fresh water every day as well.',
    th: 'แมวและสุนัขของคุณก็ชอบน้ำสะอาดใหม่ทุกวันเหมือนกัน',
    id: 'Kucing dan anjing Anda juga suka air segar setiap hari.',
  },
  {
    en: 'Even your bones hold water: about a fifth of them.',
    th: 'แม้แต่กระดูกก็มีน้ำอยู่ราวหนึ่งในห้า',
    id: 'Bahkan tulang mengandung air: sekitar seperlimanya.',
  },
  {
    en: 'Sparkling water counts just as still water does.',
    th: 'น้ำโซดาไม่หวานก็นับเหมือนน้ำเปล่า',
    id: 'Air soda tawar dihitung sama seperti air putih.',
  },
  {
    en: 'Energy drinks are no substitute for water.',
    th: 'เครื่องดื่มชูกำลังใช้แทนน้ำเปล่าไม่ได้',
    id: 'Minuman berenergi bukan pengganti air.',
  },
  {
    en: 'Eating something spicy? Milk soothes the burn; have your water afterward.',
    th: 'กินเผ็ดใช่ไหม นมช่วยลดความเผ็ด ส่วนน้ำเปล่าค่อยดื่มตาม',
    id: 'Makan pedas? Susu meredakan pedasnya, air putih menyusul kemudian.',
  },
  {
    en: 'A short walk to the water dispenser is good for your back, too.',
    th: 'เดินไปกดน้ำแป๊บเดียว หลังก็ได้ยืดด้วย',
    id: 'Jalan sebentar ke dispenser juga baik untuk punggung Anda.',
  },
  {
    en: 'You are doing this for yourself: enjoy the next sip.',
    th: 'คุณกำลังทำสิ่งนี้เพื่อตัวเอง ดื่มอึกต่อไปให้ชื่นใจ',
    id: 'Anda melakukan ini untuk diri sendiri: nikmati tegukan berikutnya.',
  },
  {
    en: 'A bowl of yogurt or a glass of milk counts toward your water, too.',
    th: 'โยเกิร์ตหนึ่งถ้วยหรือนมหนึ่งแก้วก็ให้น้ำแก่ร่างกายด้วย',
    id: 'Semangkuk yoghurt atau segelas susu juga membawa air.',
  },
];

const texts = addTexts({
  'drink_water_reminder.tips': {
    en: tips.map(({ en }) => en),
    th: tips.map(({ th }) => th),
    id: tips.map(({ id }) => id),
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
