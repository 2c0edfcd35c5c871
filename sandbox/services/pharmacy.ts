import { page } from '../http/page';
import { html } from '../http/responses';
import { route } from '../http/router';

const style = `
  body { background: #eef5f1; height: 100vh; display: flex; flex-direction: column }
  section { flex: 1; overflow: auto; padding: 16px; display: flex; flex-direction: column; gap: 8px }
  p { max-width: 82%; padding: 10px 14px; border-radius: 16px; background: #fff; overflow-wrap: anywhere }
  p.mine { align-self: flex-end; background: #1f7a5a; color: #fff }
  form { display: flex; gap: 8px; padding: 12px; background: #fff }
  input { flex: 1; min-width: 0; padding: 10px 14px; border: 1px solid #c7d5ce; border-radius: 22px }
  button { font-weight: 600; border: 0; border-radius: 22px; padding: 0 18px; background: #1f7a5a; color: #fff }
`;

/** A pharmacist who recognises a few words, and otherwise asks a question. */
const script = `
  const th = document.documentElement.lang === 'th';
  const ANSWERS = [
    [/fever|ไข้|ตัวร้อน/i, 'Drink a lot and rest. Have you taken anything yet? See a doctor if it lasts over two days.', 'ดื่มน้ำมาก ๆ และพักผ่อนนะคะ ทานยาอะไรไปแล้วบ้าง หากไข้ไม่ลดใน 2 วันควรพบแพทย์ค่ะ'],
    [/cough|throat|ไอ|เจ็บคอ/i, 'Do you bring anything up? Does it hurt to swallow?', 'มีเสมหะด้วยไหมคะ เจ็บเวลากลืนหรือเปล่า'],
    [/allerg|rash|แพ้|ผื่น/i, 'Please stop what you took last. Is your breathing normal? If not, call 1669 now.', 'หยุดยาตัวล่าสุดก่อนนะคะ หายใจปกติไหม หากหายใจไม่สะดวกโทร 1669 ทันทีค่ะ'],
    [/./, 'Thank you. How old are you, and do you take any medicine every day?', 'ขอบคุณค่ะ อายุเท่าไร และมียาประจำไหมคะ'],
  ];
  const list = document.querySelector('section');
  const say = (text, kind) => {
    const line = document.createElement('p');
    line.textContent = text;
    line.className = kind;
    list.append(line);
    line.scrollIntoView({ behavior: 'smooth' });
  };
  document.querySelector('input').placeholder = th ? 'พิมพ์ข้อความ' : 'Write a message';
  document.querySelector('button').textContent = th ? 'ส่ง' : 'Send';
  say(th ? 'สวัสดีค่ะ เภสัชกรพร้อมให้คำปรึกษา มีอาการอย่างไรบ้างคะ' : 'Hello, this is your pharmacist. What can I help you with?', '');
  document.querySelector('form').addEventListener('submit', (event) => {
    event.preventDefault();
    const text = event.target.message.value.trim();
    if (!text) return;
    event.target.reset();
    say(text, 'mine');
    const [, english, thai] = ANSWERS.find(([words]) => words.test(text));
    setTimeout(() => say(th ? thai : english, ''), 900);
  });
`;

const body = `
<section class="panel-primary sub-term" aria-live="polite"></section>
<form><input name="message" autocomplete="off"><button></button></form>
<script>${script}</script>`;

/** Another name for the same machine. For a browser that is another site. */
const OTHER_NAME: Record<string, string> = { localhost: '127.0.0.1', '127.0.0.1': 'localhost' };

/** The URL from the marketplace leads to the partner's chat page, on another site. */
export const pharmacyRoutes = [
  route('GET', '/pharmacy/:session', ({ world, url }) => {
    const address = new URL('/pharmacist', url);
    address.hostname = OTHER_NAME[url.hostname] ?? url.hostname;
    const lead = `location.replace('${address}?lang=' + (localStorage.getItem('lang') ?? '${world.country}'))`;
    return html(`<!doctype html><title>Pellivo</title><script>onload = () => setTimeout(() => ${lead})</script>`);
  }),
  route('GET', '/pharmacist', ({ world, url }) =>
    page({ title: 'Pellivo by Merolin', language: url.searchParams.get('lang') ?? world.country, style, body }),
  ),
];
