import { toMailLink } from './sendEmail';

test.each([
  [{ to: 'ann@example.com', body: 'Hi' }, 'mailto:ann@example.com?body=Hi'],
  [
    { to: 'a@b.c?bcc=eve@d.e', subject: 'Us & you', body: 'x&bcc=eve@d.e\n' },
    'mailto:a@b.c%3Fbcc%3Deve%40d.e?subject=Us%20%26%20you&body=x%26bcc%3Deve%40d.e%0A',
  ],
])('encodes the texts of a mail, so that they can’t add recipients', (email, link) => {
  expect(toMailLink(email)).toBe(link);
});
