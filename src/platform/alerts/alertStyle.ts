/**
 * Styles the browser's alerts. The dialog itself is invisible and fills the window, so a click
 * beside the box hits the dialog element. Its `display` is set only under `[open]`, as it would
 * otherwise show a closed dialog. The box is at most 312px wide and leaves 48px free: a window of
 * 340px gives 292px. `pre-line` keeps the line breaks of a message.
 */
export const alertStyle = `
.alert { border: 0; padding: 0; background: none; max-width: none; max-height: none; width: 100%; height: 100%; }
.alert[open] { display: grid; place-items: center; }
.alert::backdrop { background: rgb(22 25 26 / .5); }
.alert-box {
  box-sizing: border-box; width: min(312px, 100vw - 48px); max-height: 90vh; overflow-y: auto; padding: 24px 24px 16px;
  border-radius: 16px; background: #fff; color: #16191a; font: 400 14px/1.5 NotoSansThai-Regular, sans-serif;
  box-shadow: 0 12px 40px rgb(22 25 26 / .25);
}
.alert-box h2 { margin: 0; font-size: 18px; font-weight: 600; line-height: 1.4; }
.alert-box p { margin: 12px 0 0; color: #5b666c; white-space: pre-line; }
.alert-buttons { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin: 20px -8px 0; }
.alert-buttons button {
  min-height: 48px; min-width: 64px; padding: 0 12px; border: 0; border-radius: 24px; background: none;
  color: #338bff; font: inherit; font-weight: 600; cursor: pointer;
}
.alert-buttons button:hover, .alert-buttons button:focus-visible { background: #eef5ff; outline: none; }
.alert-buttons button[data-style=cancel] { color: #5b666c; }
.alert-buttons button[data-style=destructive] { color: #d92d20; }
`;
