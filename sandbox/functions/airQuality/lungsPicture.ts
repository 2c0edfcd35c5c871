/** The assistant's face between two smiling lungs. */
export const lungsPicture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120" width="360" height="360">
<circle cx="60" cy="62" r="54" fill="#EAF4FF"/>
<path d="M60 18v34M60 52l-13 12M60 52l13 12" stroke="#7CB8F5" stroke-width="7" stroke-linecap="round" fill="none"/>
<path d="M50 44c-5-8-14-6-19 3-8 13-13 30-11 43 1 8 9 10 17 6 9-4 14-9 14-18z" fill="#FF9FB2"/>
<path d="M70 44c5-8 14-6 19 3 8 13 13 30 11 43-1 8-9 10-17 6-9-4-14-9-14-18z" fill="#FF9FB2"/>
<g fill="#5B2A3A"><circle cx="31" cy="68" r="2.600"/><circle cx="42" cy="68" r="2.600"/><circle cx="78" cy="68" r="2.600"/><circle cx="89" cy="68" r="2.600"/></g>
<path d="M32 75c2 4 7 4 9 0M79 75c2 4 7 4 9 0" stroke="#5B2A3A" stroke-width="2.400" stroke-linecap="round" fill="none"/>
<circle cx="60" cy="94" r="17" fill="#338BFF" stroke="#fff" stroke-width="3"/>
<path d="M60 85c-7 0-11 4-11 9 0 3 1 5 3 7l-1 4 5-2c1 .4 3 .6 4 .6 7 0 11-4 11-9.600s-4-9-11-9z" fill="#fff"/>
<circle cx="56.500" cy="93" r="1.600" fill="#143866"/><circle cx="63.500" cy="93" r="1.600" fill="#143866"/>
</svg>`;
