import assert from 'node:assert/strict';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { startAtPackage } from './support/packagePage';
import { button, signIn } from './support/steps';

const CLEANING = 200101;
const MINUTE = 60_000;

journey(
  'a question about a package is refused, corrected and answered',
  startAtPackage(CLEANING),
  async ({ page, sandbox, openLink }) => {
    const ask = button(page, 'Ask a Question');
    const field = page.getByPlaceholder('Type your question here...');
    const post = button(page, 'Post');

    await tap(ask, { times: 3, apart: 250 });
    await signIn(page);
    await ask.waitFor();
    assert.equal(await field.count(), 0);

    await ask.click();
    await page.getByText('0/550').waitFor();
    assert.ok(await post.isDisabled());
    await field.fill('Does it hurt? Call me: 081 234 5678');
    await tap(post, { times: 3, apart: 250 });
    await page.getByText('Please ask without a link or a phone number.').waitFor();
    assert.equal(await field.inputValue(), 'Does it hurt? Call me: 081 234 5678');

    const asked = 'Does it hurt & bleed?';
    await field.fill(asked);
    await sandbox.answerNext('askQuestion', { body: { status: 'closed' } });
    await tap(post);
    await page.getByText('Something went wrong.').waitFor();

    // The session has expired meanwhile: the question must still be there after the sign-in.
    await sandbox.revokeTokens();
    await tap(post, { times: 3, apart: 250 });
    await signIn(page);
    await tap(post, { times: 3, apart: 250 });
    await page.getByText(/We have received your question/).waitFor();
    await field.waitFor({ state: 'detached' });
    const texts = (await sandbox.requests('askQuestion')).map(({ query }) => query.text);
    assert.deepEqual(texts, ['Does it hurt? Call me: 081 234 5678', asked, asked, asked]);
    assert.equal(await page.getByText(asked).count(), 0);

    await sandbox.moveClock(new Date(Date.now() + MINUTE));
    await page.getByText(/^Frequently Asked Questions/).click();
    await page.getByText(asked).waitFor();
    // The form was opened from the list of questions: sending it closes the list, too.
    await button(page, 'Ask a Question').last().click();
    await eventually('an empty form', async () => (await field.inputValue()) === '');
    await field.fill('And afterwards?');
    await post.click();
    await page.getByText('Q&A').waitFor({ state: 'detached' });
    await page.getByText(/^Frequently Asked Questions/).waitFor();

    // A user who signs out while a question is being sent isn't asked to sign in again.
    await ask.click();
    await field.fill('How long does it take?');
    await sandbox.answerNext('askQuestion', { delay: 4000 });
    await post.click();
    await openLink('korvelle://profile/settings');
    await tap(button(page, 'Log out'));
    await page.waitForTimeout(4000);
    assert.ok(await page.getByRole('tab', { name: 'Home', selected: true }).isVisible());
  },
);
