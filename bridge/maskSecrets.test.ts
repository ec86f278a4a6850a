import { maskSecrets } from './maskSecrets';

it('masks credentials and personal data, however deep and in whatever notation, and nothing else', () => {
  const masked = maskSecrets({
    name: 'updateRefreshAuthToken',
    address: { street: 'Elm Road 4' },
    week: '2027-W01',
    payload: JSON.stringify({ username: 'a@b.c', password: 'pass"word', plan: 7 }),
    broken: '{"repository":"auth","authToken":{"access_token":"abc123',
    data: ['Bearer abc123.def', 'No plan for a@b.co'],
    escaped: '"{\\"access_token\\":\\"abc123\\"',
  });
  const text = JSON.stringify(masked);
  for (const secret of ['Elm Road', 'a@b.c', 'pass', 'abc123']) {
    expect(text.replace(/password/g, '')).not.toContain(secret);
  }
  expect(masked).toMatchObject({ name: 'updateRefreshAuthToken', week: '2027-W01' });
  expect(JSON.parse(masked.payload)).toMatchObject({ plan: 7 });
});

it.each(['token', 'eyJ-'])('is soon done with a link that repeats "%s" for pages', (part) => {
  const start = performance.now();
  maskSecrets(part.repeat(100_000));
  expect(performance.now() - start).toBeLessThan(3000);
});
