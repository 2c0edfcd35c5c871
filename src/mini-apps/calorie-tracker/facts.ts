import { addTexts, type TextsOf } from '@/base/texts/table';

/** The feed shows one of these facts below the newest meal. Amounts are for usual servings. */
const facts = [
  {
    en: 'One gram of fat holds 9 kcal, more than twice as much as a gram of carbs or protein.',
    th: 'ไขมัน 1 กรัมให้พลังงาน 9 kcal มากกว่าคาร์บหรือโปรตีน 1 กรัมถึงสองเท่า',
    id: 'Satu gram lemak menyimpan 9 kcal, lebih dari dua kali lipat satu gram karbo atau protein.',
  },
  {
    en: 'A gram of carbs and a gram of protein give the same energy: about 4 kcal.',
    th: 'คาร์บ 1 กรัมและโปรตีน 1 กรัมให้พลังงานเท่ากัน คือราว 4 kcal',
    id: 'Satu gram karbo dan satu gram protein memberi energi yang sama: sekitar 4 kcal.',
  },
  {
    en: 'A gram of alcohol holds 7 kcal, almost as much as fat.',
    th: 'แอลกอฮอล์ 1 กรัมให้พลังงาน 7 kcal เกือบเท่าไขมัน',
    id: 'Satu gram alkohol mengandung 7 kcal, hampir sebanyak lemak.',
  },
  {
    en: 'One kilocalorie warms a liter of water by one degree Celsius.',
    th: 'พลังงาน 1 kcal ทำให้น้ำ 1 ลิตรอุ่นขึ้น 1 องศาเซลเซียส',
    id: 'Satu kilokalori menghangatkan satu liter air sebanyak satu derajat Celsius.',
  },
  {
    en: 'The “calories” that people count are really kilocalories.',
    th: '“แคลอรี” ที่เรานับกันทุกวัน จริง ๆ แล้วคือกิโลแคลอรี',
    id: '“Kalori” yang biasa dihitung orang sebenarnya adalah kilokalori.',
  },
  {
    en: 'Water has no calories at all.',
    th: 'น้ำเปล่าไม่มีแคลอรีเลย',
    id: 'Air putih sama sekali tidak mengandung kalori.',
  },
  {
    en: 'At rest, your brain uses about a fifth of your energy.',
    th: 'ขณะพัก สมองใช้พลังงานราวหนึ่งในห้าของร่างกาย',
    id: 'Saat istirahat, otak memakai sekitar seperlima energi Anda.',
  },
  {
    en: 'Most of the energy you use in a day just keeps you alive: heartbeat, breath and warmth.',
    th: 'พลังงานส่วนใหญ่ในแต่ละวันใช้เพื่อให้เรามีชีวิตอยู่ ทั้งหัวใจเต้น หายใจ และรักษาความอบอุ่น',
    id: 'Sebagian besar energi harian Anda dipakai untuk hidup: detak jantung, napas, dan panas tubuh.',
  },
  {
    en: 'Your body spends more energy on digesting protein than on carbs or fat.',
    th: 'ร่างกายใช้พลังงานย่อยโปรตีนมากกว่าย่อยคาร์บหรือไขมัน',
    id: 'Tubuh memakai lebih banyak energi untuk mencerna protein daripada karbo atau lemak.',
  },
  {
    en: 'Even at rest, muscle burns more than the same weight of fat.',
    th: 'แม้ขณะพัก กล้ามเนื้อก็เผาผลาญมากกว่าไขมันที่หนักเท่ากัน',
    id: 'Bahkan saat istirahat, otot membakar lebih banyak daripada lemak dengan berat yang sama.',
  },
  {
    en: 'A medium banana has about 105 kcal.',
    th: 'กล้วยหอมลูกกลางมีราว 105 kcal',
    id: 'Satu pisang ukuran sedang mengandung sekitar 105 kcal.',
  },
  {
    en: 'A boiled egg has about 75 kcal and 6 g of protein.',
    th: 'ไข่ต้ม 1 ฟองมีราว 75 kcal และโปรตีน 6 กรัม',
    id: 'Sebutir telur rebus mengandung sekitar 75 kcal dan 6 g protein.',
  },
  {
    en: 'Cucumber is about 95% water: 100 g have only 15 kcal.',
    th: 'แตงกวามีน้ำราว 95% และ 100 กรัม มีแค่ 15 kcal',
    id: 'Mentimun terdiri dari sekitar 95% air: 100 g hanya 15 kcal.',
  },
  {
    en: 'A hundred grams of watermelon have just 30 kcal.',
    th: 'แตงโม 100 กรัม มีเพียง 30 kcal',
    id: 'Seratus gram semangka hanya mengandung 30 kcal.',
  },
  {
    en: 'A medium apple has about 95 kcal and more than 4 g of fiber.',
    th: 'แอปเปิลลูกกลางมีราว 95 kcal และใยอาหารกว่า 4 กรัม',
    id: 'Satu apel ukuran sedang mengandung sekitar 95 kcal dan lebih dari 4 g serat.',
  },
  {
    en: 'One tablespoon of cooking oil adds about 120 kcal to a dish.',
    th: 'น้ำมัน 1 ช้อนโต๊ะเพิ่มพลังงานให้อาหารราว 120 kcal',
    id: 'Satu sendok makan minyak goreng menambah sekitar 120 kcal pada masakan.',
  },
  {
    en: 'A teaspoon of sugar has about 16 kcal.',
    th: 'น้ำตาล 1 ช้อนชามีราว 16 kcal',
    id: 'Satu sendok teh gula mengandung sekitar 16 kcal.',
  },
  {
    en: 'A can of cola holds about 35 g of sugar, or almost nine teaspoons.',
    th: 'โคล่า 1 กระป๋องมีน้ำตาลราว 35 กรัม หรือเกือบ 9 ช้อนชา',
    id: 'Sekaleng cola mengandung sekitar 35 g gula, hampir sembilan sendok teh.',
  },
  {
    en: 'A cup of cooked white rice has about 200 kcal.',
    th: 'ข้าวสวย 1 ถ้วยมีราว 200 kcal',
    id: 'Semangkuk kecil nasi putih mengandung sekitar 200 kcal.',
  },
  {
    en: 'A cup of black coffee has about 2 kcal. The rest comes from milk and sugar.',
    th: 'กาแฟดำ 1 แก้วมีราว 2 kcal ที่เหลือมาจากนมและน้ำตาล',
    id: 'Secangkir kopi hitam hanya sekitar 2 kcal. Sisanya dari susu dan gula.',
  },
  {
    en: 'Coconut water has about 20 kcal in 100 ml; thick coconut milk has ten times as much.',
    th: 'น้ำมะพร้าว 100 มล. มีราว 20 kcal แต่หัวกะทิมีมากกว่าถึงสิบเท่า',
    id: 'Air kelapa mengandung sekitar 20 kcal per 100 ml; santan kental sepuluh kali lipatnya.',
  },
  {
    en: 'Half an avocado has about 160 kcal, most of them from healthy fats.',
    th: 'อะโวคาโดครึ่งลูกมีราว 160 kcal ส่วนใหญ่มาจากไขมันดี',
    id: 'Setengah alpukat mengandung sekitar 160 kcal, sebagian besar dari lemak sehat.',
  },
  {
    en: 'Durian is rich for a fruit: about 150 kcal in 100 g.',
    th: 'ทุเรียนให้พลังงานสูงสำหรับผลไม้ ราว 150 kcal ต่อ 100 กรัม',
    id: 'Durian padat energi untuk ukuran buah: sekitar 150 kcal per 100 g.',
  },
  {
    en: 'Ripe mango has about 60 kcal in 100 g.',
    th: 'มะม่วงสุก 100 กรัม มีราว 60 kcal',
    id: 'Mangga matang mengandung sekitar 60 kcal per 100 g.',
  },
  {
    en: 'Papaya has just over 40 kcal in 100 g.',
    th: 'มะละกอสุก 100 กรัม มีแค่ 40 กว่า kcal',
    id: 'Pepaya hanya mengandung 40-an kcal per 100 g.',
  },
  {
    en: 'Pineapple has about 50 kcal in 100 g.',
    th: 'สับปะรด 100 กรัม มีราว 50 kcal',
    id: 'Nanas mengandung sekitar 50 kcal per 100 g.',
  },
  {
    en: 'Guava has several times as much vitamin C as an orange, for about 70 kcal in 100 g.',
    th: 'ฝรั่งมีวิตามินซีมากกว่าส้มหลายเท่า และมีราว 70 kcal ต่อ 100 กรัม',
    id: 'Jambu biji punya vitamin C beberapa kali lipat jeruk, dengan sekitar 70 kcal per 100 g.',
  },
  {
    en: 'A handful of almonds, about 23 of them, has 160 kcal.',
    th: 'อัลมอนด์ 1 กำมือ หรือราว 23 เม็ด มี 160 kcal',
    id: 'Segenggam almond, sekitar 23 butir, mengandung 160 kcal.',
  },
  {
    en: 'Tempeh has almost 20 g of protein in 100 g.',
    th: 'เทมเป้ 100 กรัม มีโปรตีนเกือบ 20 กรัม',
    id: 'Tempe mengandung hampir 20 g protein per 100 g.',
  },
  {
    en: 'A hundred grams of cooked chicken breast hold about 30 g of protein.',
    th: 'อกไก่สุก 100 กรัม มีโปรตีนราว 30 กรัม',
    id: 'Seratus gram dada ayam matang mengandung sekitar 30 g protein.',
  },
  {
    en: 'Much of a chicken’s fat is in its skin: taking it off saves calories.',
    th: 'ไขมันไก่ส่วนมากอยู่ที่หนัง ลอกหนังออกก็ลดแคลอรีได้',
    id: 'Banyak lemak ayam ada di kulitnya: melepasnya mengurangi kalori.',
  },
  {
    en: 'Food that is fried soaks up oil. Steamed, it keeps the calories it had.',
    th: 'อาหารทอดดูดน้ำมันเข้าไป ส่วนอาหารนึ่งมีแคลอรีเท่าเดิม',
    id: 'Makanan yang digoreng menyerap minyak. Jika dikukus, kalorinya tetap.',
  },
  {
    en: 'Half an hour of brisk walking burns about 100 to 150 kcal in most adults.',
    th: 'เดินเร็วครึ่งชั่วโมงเผาผลาญราว 100–150 kcal ในผู้ใหญ่ส่วนใหญ่',
    id: 'Jalan cepat setengah jam membakar sekitar 100–150 kcal pada kebanyakan orang dewasa.',
  },
  {
    en: 'Running burns about 1 kcal per kilogram of body weight for each kilometer you run.',
    th: 'การวิ่งใช้พลังงานราว 1 kcal ต่อน้ำหนักตัว 1 กก. ต่อระยะทาง 1 กม.',
    id: 'Berlari membakar sekitar 1 kcal per kilogram berat badan per kilometer.',
  },
  {
    en: 'A minute of climbing stairs burns more than a minute of walking on flat ground.',
    th: 'ขึ้นบันไดหนึ่งนาทีเผาผลาญมากกว่าเดินทางราบหนึ่งนาที',
    id: 'Semenit naik tangga membakar lebih banyak daripada semenit berjalan di tempat datar.',
  },
  {
    en: 'You burn energy while you sleep, too: about 50 to 70 kcal an hour.',
    th: 'ตอนหลับเราก็ใช้พลังงาน ราว 50–70 kcal ต่อชั่วโมง',
    id: 'Saat tidur pun Anda membakar energi: sekitar 50–70 kcal per jam.',
  },
  {
    en: 'Standing uses a little more energy than sitting.',
    th: 'การยืนใช้พลังงานมากกว่านั่งเล็กน้อย',
    id: 'Berdiri memakai energi sedikit lebih banyak daripada duduk.',
  },
  {
    en: 'Shivering warms you by burning energy in your muscles.',
    th: 'การหนาวสั่นช่วยให้อุ่น เพราะกล้ามเนื้อเผาผลาญพลังงาน',
    id: 'Menggigil menghangatkan tubuh dengan membakar energi di otot.',
  },
  {
    en: 'Fiber gives at most about 2 kcal a gram, half as much as other carbs.',
    th: 'ใยอาหารให้พลังงานไม่เกินราว 2 kcal ต่อกรัม แค่ครึ่งเดียวของคาร์บอื่น',
    id: 'Serat memberi paling banyak sekitar 2 kcal per gram, setengah dari karbo lain.',
  },
  {
    en: 'Dark chocolate has no fewer calories than milk chocolate, but usually less sugar.',
    th: 'ดาร์กช็อกโกแลตแคลอรีไม่น้อยกว่าช็อกโกแลตนม แต่มักมีน้ำตาลน้อยกว่า',
    id: 'Kalori cokelat hitam tidak lebih sedikit dari cokelat susu, tetapi gulanya biasanya lebih rendah.',
  },
  {
    en: 'A cup of popcorn made with hot air has only about 30 kcal.',
    th: 'ป๊อปคอร์นอบลมร้อน 1 ถ้วยมีแค่ราว 30 kcal',
    id: 'Semangkuk kecil popcorn yang dibuat dengan udara panas hanya sekitar 30 kcal.',
  },
  {
    en: 'Broccoli has about 35 kcal in 100 g, and nearly 3 g of protein.',
    th: 'บรอกโคลี 100 กรัม มีราว 35 kcal และโปรตีนเกือบ 3 กรัม',
    id: 'Brokoli mengandung sekitar 35 kcal per 100 g, dan hampir 3 g protein.',
  },
  {
    en: 'A hundred grams of tomatoes have less than 20 kcal.',
    th: 'มะเขือเทศ 100 กรัม มีไม่ถึง 20 kcal',
    id: 'Seratus gram tomat mengandung kurang dari 20 kcal.',
  },
  {
    en: 'A tablespoon of honey has about 60 kcal.',
    th: 'น้ำผึ้ง 1 ช้อนโต๊ะมีราว 60 kcal',
    id: 'Satu sendok makan madu mengandung sekitar 60 kcal.',
  },
  {
    en: 'A tablespoon of mayonnaise has about 90 to 100 kcal.',
    th: 'มายองเนส 1 ช้อนโต๊ะมีราว 90–100 kcal',
    id: 'Satu sendok makan mayones mengandung sekitar 90–100 kcal.',
  },
  {
    en: 'Fish sauce has hardly any calories, but a lot of salt.',
    th: 'น้ำปลาแทบไม่มีแคลอรี แต่เกลือสูงมาก',
    id: 'Kecap ikan hampir tanpa kalori, tetapi sangat asin.',
  },
  {
    en: 'A tablespoon of butter has about 100 kcal.',
    th: 'เนย 1 ช้อนโต๊ะมีราว 100 kcal',
    id: 'Satu sendok makan mentega mengandung sekitar 100 kcal.',
  },
  {
    en: 'A glass of whole milk has about 150 kcal, one of skimmed milk about 85.',
    th: 'นมสด 1 แก้วมีราว 150 kcal ส่วนนมขาดมันเนยมีราว 85 kcal',
    id: 'Segelas susu murni sekitar 150 kcal, susu skim sekitar 85 kcal.',
  },
  {
    en: 'A hundred grams of salmon have about 200 kcal and plenty of omega-3.',
    th: 'แซลมอน 100 กรัม มีราว 200 kcal และโอเมกา 3 สูง',
    id: 'Seratus gram salmon mengandung sekitar 200 kcal dan kaya omega-3.',
  },
  {
    en: 'Shrimp are almost pure protein: about 100 kcal in 100 g, with hardly any fat.',
    th: 'กุ้งแทบเป็นโปรตีนล้วน 100 กรัม มีราว 100 kcal และไขมันน้อยมาก',
    id: 'Udang hampir seluruhnya protein: sekitar 100 kcal per 100 g, nyaris tanpa lemak.',
  },
  {
    en: 'Your body takes about 20 minutes to notice that it is full. Eat slowly.',
    th: 'ร่างกายใช้เวลาราว 20 นาทีกว่าจะรู้ว่าอิ่ม ลองกินให้ช้าลง',
    id: 'Tubuh perlu sekitar 20 menit untuk merasa kenyang. Makanlah perlahan.',
  },
  {
    en: 'Sweet potatoes have about 85 kcal in 100 g.',
    th: 'มันเทศ 100 กรัม มีราว 85 kcal',
    id: 'Ubi jalar mengandung sekitar 85 kcal per 100 g.',
  },
  {
    en: 'An ear of corn has about 90 kcal.',
    th: 'ข้าวโพด 1 ฝักมีราว 90 kcal',
    id: 'Satu tongkol jagung mengandung sekitar 90 kcal.',
  },
  {
    en: 'A hundred grams of lettuce have about 15 kcal. The dressing may have ten times as much.',
    th: 'ผักกาดหอม 100 กรัม มีราว 15 kcal แต่น้ำสลัดอาจมีมากกว่าสิบเท่า',
    id: 'Seratus gram selada sekitar 15 kcal. Sausnya bisa sepuluh kali lipat.',
  },
  {
    en: 'Mushrooms have little more than 20 kcal in 100 g.',
    th: 'เห็ด 100 กรัม มีแค่ 20 กว่า kcal',
    id: 'Jamur hanya mengandung 20-an kcal per 100 g.',
  },
  {
    en: 'A hundred grams of strawberries have only about 32 kcal.',
    th: 'สตรอว์เบอร์รี 100 กรัม มีแค่ราว 32 kcal',
    id: 'Seratus gram stroberi hanya sekitar 32 kcal.',
  },
  {
    en: 'Raisins have four times as many calories as the same weight of grapes: the water is gone.',
    th: 'ลูกเกดมีแคลอรีมากกว่าองุ่นที่หนักเท่ากันสี่เท่า เพราะน้ำหายไปแล้ว',
    id: 'Kismis punya kalori empat kali lipat anggur dengan berat yang sama: airnya sudah hilang.',
  },
  {
    en: 'A glass of orange juice takes about three oranges, and leaves most of their fiber behind.',
    th: 'น้ำส้มหนึ่งแก้วใช้ส้มราวสามลูก แต่ทิ้งใยอาหารส่วนใหญ่ไป',
    id: 'Segelas jus jeruk perlu sekitar tiga jeruk, dan sebagian besar seratnya tertinggal.',
  },
  {
    en: 'A packet of instant noodles has about 350 to 400 kcal.',
    th: 'บะหมี่กึ่งสำเร็จรูปซองใหญ่มีราว 350–400 kcal',
    id: 'Sebungkus mi instan mengandung sekitar 350–400 kcal.',
  },
  {
    en: 'Peanuts hold more than 550 kcal in 100 g.',
    th: 'ถั่วลิสง 100 กรัม มีพลังงานกว่า 550 kcal',
    id: 'Kacang tanah mengandung lebih dari 550 kcal per 100 g.',
  },
  {
    en: 'Two tablespoons of peanut butter have about 190 kcal.',
    th: 'เนยถั่ว 2 ช้อนโต๊ะมีราว 190 kcal',
    id: 'Dua sendok makan selai kacang mengandung sekitar 190 kcal.',
  },
  {
    en: 'A small can of beer has about 140 kcal.',
    th: 'เบียร์กระป๋องเล็กมีราว 140 kcal',
    id: 'Sekaleng kecil bir mengandung sekitar 140 kcal.',
  },
  {
    en: 'A glass of wine has about 125 kcal, nearly all from alcohol.',
    th: 'ไวน์ 1 แก้วมีราว 125 kcal เกือบทั้งหมดมาจากแอลกอฮอล์',
    id: 'Segelas anggur mengandung sekitar 125 kcal, hampir semuanya dari alkohol.',
  },
  {
    en: 'A kilogram of body fat stores about 7,700 kcal.',
    th: 'ไขมันในร่างกาย 1 กก. เก็บพลังงานไว้ราว 7,700 kcal',
    id: 'Satu kilogram lemak tubuh menyimpan sekitar 7.700 kcal.',
  },
  {
    en: 'For their weight, children need more energy than adults.',
    th: 'เมื่อเทียบตามน้ำหนักตัว เด็กต้องการพลังงานมากกว่าผู้ใหญ่',
    id: 'Dibanding berat badannya, anak-anak butuh lebih banyak energi daripada orang dewasa.',
  },
  {
    en: 'As people grow older, their bodies need less energy.',
    th: 'เมื่ออายุมากขึ้น ร่างกายต้องการพลังงานน้อยลง',
    id: 'Semakin bertambah usia, tubuh semakin sedikit membutuhkan energi.',
  },
  {
    en: 'Breastfeeding takes about 500 kcal a day.',
    th: 'การให้นมลูกใช้พลังงานราว 500 kcal ต่อวัน',
    id: 'Menyusui memerlukan sekitar 500 kcal sehari.',
  },
  {
    en: 'Hummingbirds burn energy so fast that they must eat every few minutes by day.',
    th: 'นกฮัมมิงเบิร์ดเผาผลาญเร็วมากจนต้องกินทุกไม่กี่นาทีในตอนกลางวัน',
    id: 'Burung kolibri membakar energi begitu cepat sehingga harus makan setiap beberapa menit di siang hari.',
  },
  {
    en: 'A giant panda may eat more than 12 kg of bamboo a day, as it draws little energy from it.',
    th: 'แพนด้ายักษ์กินไผ่ได้กว่า 12 กก. ต่อวัน เพราะได้พลังงานจากไผ่น้อย',
    id: 'Panda raksasa bisa makan lebih dari 12 kg bambu sehari, karena energinya sedikit.',
  },
  {
    en: 'In a long race over mountains, a cyclist may burn more than 6,000 kcal a day.',
    th: 'ในการแข่งจักรยานทางไกลบนภูเขา นักปั่นอาจใช้พลังงานกว่า 6,000 kcal ต่อวัน',
    id: 'Dalam balapan panjang di pegunungan, pesepeda bisa membakar lebih dari 6.000 kcal sehari.',
  },
  {
    en: 'A marathon burns about 3,000 kcal in a runner of 70 kg.',
    th: 'วิ่งมาราธอนใช้พลังงานราว 3,000 kcal สำหรับคนหนัก 70 กก.',
    id: 'Maraton membakar sekitar 3.000 kcal pada pelari dengan berat 70 kg.',
  },
  {
    en: '“Calorie” comes from the Latin word for heat.',
    th: 'คำว่า “แคลอรี” มาจากภาษาละตินที่แปลว่าความร้อน',
    id: 'Kata “kalori” berasal dari kata Latin yang berarti panas.',
  },
  {
    en: 'Some labels give kilojoules: 1 kcal is about 4.2 kJ.',
    th: 'ฉลากบางแบบใช้กิโลจูล โดย 1 kcal เท่ากับราว 4.2 kJ',
    id: 'Sebagian label memakai kilojoule: 1 kcal sekitar 4,2 kJ.',
  },
  {
    en: 'Scientists first measured the energy of foods by burning them in a closed vessel under water.',
    th: 'นักวิทยาศาสตร์เริ่มวัดพลังงานในอาหารด้วยการเผาในภาชนะปิดใต้น้ำ',
    id: 'Ilmuwan mula-mula mengukur energi makanan dengan membakarnya dalam wadah tertutup di dalam air.',
  },
  {
    en: 'Chili makes your body burn a little more, but only for a short while.',
    th: 'พริกทำให้ร่างกายเผาผลาญมากขึ้นเล็กน้อย แต่แค่ชั่วครู่',
    id: 'Cabai membuat tubuh membakar sedikit lebih banyak, tetapi hanya sebentar.',
  },
  {
    en: 'Tea without milk and sugar has almost no calories.',
    th: 'ชาที่ไม่ใส่นมและน้ำตาลแทบไม่มีแคลอรี',
    id: 'Teh tanpa susu dan gula hampir tidak mengandung kalori.',
  },
  {
    en: 'A large iced milk tea can have more than 300 kcal.',
    th: 'ชานมเย็นแก้วใหญ่อาจมีกว่า 300 kcal',
    id: 'Segelas besar es teh susu bisa mengandung lebih dari 300 kcal.',
  },
  {
    en: 'A tablespoon of sweetened condensed milk has about 60 kcal.',
    th: 'นมข้นหวาน 1 ช้อนโต๊ะมีราว 60 kcal',
    id: 'Satu sendok makan susu kental manis mengandung sekitar 60 kcal.',
  },
  {
    en: 'Health experts advise that less than a tenth of your energy should come from added sugar.',
    th: 'ผู้เชี่ยวชาญแนะนำให้พลังงานจากน้ำตาลที่เติมไม่เกินหนึ่งในสิบของทั้งหมด',
    id: 'Pakar kesehatan menyarankan kurang dari sepersepuluh energi Anda berasal dari gula tambahan.',
  },
  {
    en: 'Five portions of fruit and vegetables a day make about 400 g.',
    th: 'ผักและผลไม้ห้าส่วนต่อวันรวมแล้วราว 400 กรัม',
    id: 'Lima porsi buah dan sayur sehari setara dengan sekitar 400 g.',
  },
  {
    en: 'Salt has no calories, yet more than a teaspoon a day is too much.',
    th: 'เกลือไม่มีแคลอรี แต่เกินวันละ 1 ช้อนชาก็มากไป',
    id: 'Garam tidak berkalori, tetapi lebih dari satu sendok teh sehari terlalu banyak.',
  },
  {
    en: 'Adults should move briskly for at least 150 minutes a week.',
    th: 'ผู้ใหญ่ควรขยับร่างกายให้เหนื่อยพอควรอย่างน้อย 150 นาทีต่อสัปดาห์',
    id: 'Orang dewasa sebaiknya bergerak cukup giat setidaknya 150 menit seminggu.',
  },
  {
    en: 'Cooking lets your body draw more energy from the same food.',
    th: 'การปรุงสุกช่วยให้ร่างกายได้พลังงานจากอาหารเดิมมากขึ้น',
    id: 'Memasak membuat tubuh menyerap lebih banyak energi dari makanan yang sama.',
  },
  {
    en: 'When cooked rice cools, some of its starch becomes harder to digest.',
    th: 'เมื่อข้าวสุกเย็นลง แป้งบางส่วนจะย่อยยากขึ้น',
    id: 'Saat nasi mendingin, sebagian patinya menjadi lebih sulit dicerna.',
  },
  {
    en: 'Your heart beats about 100,000 times a day, and each beat takes energy.',
    th: 'หัวใจเต้นราววันละ 100,000 ครั้ง และทุกครั้งใช้พลังงาน',
    id: 'Jantung berdetak sekitar 100.000 kali sehari, dan setiap detak butuh energi.',
  },
  {
    en: 'At rest, your liver uses about as much energy as your brain.',
    th: 'ขณะพัก ตับใช้พลังงานพอ ๆ กับสมอง',
    id: 'Saat istirahat, hati memakai energi kira-kira sebanyak otak.',
  },
  {
    en: 'Half an hour of housework can burn about 100 kcal.',
    th: 'ทำงานบ้านครึ่งชั่วโมงอาจเผาผลาญราว 100 kcal',
    id: 'Setengah jam pekerjaan rumah bisa membakar sekitar 100 kcal.',
  },
  {
    en: 'Dancing for half an hour burns as much as a brisk walk, or more.',
    th: 'เต้นครึ่งชั่วโมงเผาผลาญเท่าเดินเร็วหรือมากกว่า',
    id: 'Menari setengah jam membakar sebanyak jalan cepat, atau lebih.',
  },
  {
    en: 'A hundred grams of spinach have about 23 kcal.',
    th: 'ผักโขม 100 กรัม มีราว 23 kcal',
    id: 'Seratus gram bayam mengandung sekitar 23 kcal.',
  },
  {
    en: 'Bean sprouts have about 30 kcal in 100 g.',
    th: 'ถั่วงอก 100 กรัม มีราว 30 kcal',
    id: 'Taoge mengandung sekitar 30 kcal per 100 g.',
  },
  {
    en: 'A bowl of porridge from 40 g of oats has about 150 kcal, before the milk.',
    th: 'ข้าวโอ๊ต 40 กรัม ต้มได้หนึ่งชาม มีราว 150 kcal ยังไม่รวมนม',
    id: 'Semangkuk bubur dari 40 g oat sekitar 150 kcal, belum termasuk susu.',
  },
  {
    en: 'Fruit yogurt often has twice as much sugar as plain yogurt.',
    th: 'โยเกิร์ตรสผลไม้มักมีน้ำตาลเป็นสองเท่าของรสธรรมชาติ',
    id: 'Yoghurt buah sering mengandung gula dua kali lipat yoghurt tawar.',
  },
  {
    en: 'A 30 g slice of hard cheese has about 120 kcal.',
    th: 'ชีสแข็ง 30 กรัม มีราว 120 kcal',
    id: 'Sepotong keju keras 30 g mengandung sekitar 120 kcal.',
  },
  {
    en: 'A hundred grams of pumpkin have only about 26 kcal.',
    th: 'ฟักทอง 100 กรัม มีแค่ราว 26 kcal',
    id: 'Seratus gram labu kuning hanya sekitar 26 kcal.',
  },
  {
    en: 'With each degree of fever, your body uses about a tenth more energy.',
    th: 'เมื่อมีไข้ ทุก 1 องศาที่เพิ่มขึ้นร่างกายใช้พลังงานเพิ่มราวหนึ่งในสิบ',
    id: 'Setiap derajat demam membuat tubuh memakai energi sekitar sepersepuluh lebih banyak.',
  },
  {
    en: 'In the cold, your body burns more to keep warm.',
    th: 'เมื่ออากาศหนาว ร่างกายเผาผลาญมากขึ้นเพื่อให้อุ่น',
    id: 'Saat dingin, tubuh membakar lebih banyak agar tetap hangat.',
  },
  {
    en: 'Carrying a heavy bag makes every step cost more energy.',
    th: 'สะพายกระเป๋าหนักทำให้ทุกก้าวใช้พลังงานมากขึ้น',
    id: 'Membawa tas berat membuat setiap langkah memakan lebih banyak energi.',
  },
  {
    en: 'Soup fills you well: its water adds volume without calories.',
    th: 'ซุปช่วยให้อิ่ม เพราะน้ำเพิ่มปริมาณโดยไม่เพิ่มแคลอรี',
    id: 'Sup mengenyangkan: airnya menambah volume tanpa kalori.',
  },
  {
    en: 'Protein and fiber keep you full for longer than sugar does.',
    th: 'โปรตีนและใยอาหารทำให้อิ่มนานกว่าน้ำตาล',
    id: 'Protein dan serat mengenyangkan lebih lama daripada gula.',
  },
  {
    en: 'People eat more from large plates, often without noticing.',
    th: 'คนเรามักกินมากขึ้นเมื่อใช้จานใหญ่ โดยไม่รู้ตัว',
    id: 'Orang cenderung makan lebih banyak dari piring besar, sering tanpa sadar.',
  },
  {
    en: 'Too little sleep makes people hungrier the next day.',
    th: 'นอนน้อยทำให้วันรุ่งขึ้นหิวมากขึ้น',
    id: 'Kurang tidur membuat orang lebih lapar keesokan harinya.',
  },
  {
    en: 'Your muscles and liver keep a store of sugar that lasts for about a day without food.',
    th: 'กล้ามเนื้อและตับเก็บน้ำตาลสำรองไว้ พอให้อยู่ได้ราวหนึ่งวันหากไม่กินอาหาร',
    id: 'Otot dan hati menyimpan cadangan gula yang cukup untuk sekitar sehari tanpa makan.',
  },
  {
    en: 'Brown rice has about as many calories as white rice, but more fiber.',
    th: 'ข้าวกล้องมีแคลอรีพอ ๆ กับข้าวขาว แต่ใยอาหารมากกว่า',
    id: 'Kalori beras merah hampir sama dengan beras putih, tetapi seratnya lebih banyak.',
  },
  {
    en: 'A slice of bread has about 80 kcal.',
    th: 'ขนมปัง 1 แผ่นมีราว 80 kcal',
    id: 'Selembar roti mengandung sekitar 80 kcal.',
  },
  {
    en: 'The riper a banana is, the more of its starch has turned into sugar.',
    th: 'ยิ่งกล้วยสุก แป้งก็ยิ่งกลายเป็นน้ำตาล จึงหวานขึ้น',
    id: 'Semakin matang pisang, semakin banyak patinya berubah menjadi gula.',
  },
  {
    en: 'Half an hour of swimming burns about 200 kcal.',
    th: 'ว่ายน้ำครึ่งชั่วโมงเผาผลาญราว 200 kcal',
    id: 'Berenang setengah jam membakar sekitar 200 kcal.',
  },
  {
    en: 'Light cycling for half an hour burns about 140 kcal.',
    th: 'ปั่นจักรยานเบา ๆ ครึ่งชั่วโมงเผาผลาญราว 140 kcal',
    id: 'Bersepeda santai setengah jam membakar sekitar 140 kcal.',
  },
  {
    en: 'People who write down what they eat find it easier to reach their target weight.',
    th: 'คนที่จดบันทึกสิ่งที่กินมักไปถึงน้ำหนักที่ตั้งใจได้ง่ายกว่า',
    id: 'Orang yang mencatat makanannya lebih mudah mencapai berat badan yang diinginkan.',
  },
  {
    en: 'A hundred grams of tofu hold about 8 g of protein for 80 kcal.',
    th: 'เต้าหู้ 100 กรัม มีโปรตีนราว 8 กรัม และ 80 kcal',
    id: 'Seratus gram tahu mengandung sekitar 8 g protein dengan 80 kcal.',
  },
  {
    en: 'A hundred grams of cooked lentils have about 115 kcal and 9 g of protein.',
    th: 'ถั่วเลนทิลต้มสุก 100 กรัม มีราว 115 kcal และโปรตีน 9 กรัม',
    id: 'Seratus gram lentil matang mengandung sekitar 115 kcal dan 9 g protein.',
  },
];

export const FACT_COUNT = facts.length;

const texts = addTexts({
  'calories.facts': {
    en: facts.map(({ en }) => en),
    th: facts.map(({ th }) => th),
    id: facts.map(({ id }) => id),
  },
});

declare module '@/base/texts/table' {
  interface TextTable extends TextsOf<typeof texts> {}
}
