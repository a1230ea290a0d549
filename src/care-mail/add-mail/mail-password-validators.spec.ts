import { FormControl } from '@angular/forms';
import { validators } from './mail-password-validators';
import { newMailValidator } from './new-mail.component';
import { PASSWORD_BLACKLIST } from './password-blacklist';

const errorsOf = (password: string, mail = 'box7@mail.example') =>
  Object.keys(new FormControl(password, validators(mail)).errors ?? {});

describe('the rules for a new mailbox', () => {
  it.each([
    ['', ['required', 'invalid_length', 'insufficient_character_sets']],
    ['kqzmwpxv', ['insufficient_character_sets']],
    ['kqzmwp4', ['invalid_length']],
    ['k4'.repeat(16), []],
    ['k4'.repeat(16) + 'k', ['invalid_length']],
    ['4711-0815', []],
    ['kqzm\\wpxv', []],
    ['k4 z', ['invalid_length', 'invalid_characters']],
    ['grün-box7-x', ['invalid_characters', 'mail_in_password']],
    ['my-BOX7-key', []],
    ['PassWord123', ['password_blacklisted']],
    ['password123x', []],
    ...['123456789a', 'a1234567', '1q2w3e4r5t', 'abc12345', 'test1234', 'Gruezi123'].map(
      (common): [string, string[]] => [common, ['password_blacklisted']],
    ),
  ])('find in the password "%s" %j', (password, errors) => expect(errorsOf(password)).toEqual(errors));

  it('know only common passwords that would otherwise pass, but for one', () => {
    const refusedAnyway = PASSWORD_BLACKLIST.filter((password) => errorsOf(password).join() !== 'password_blacklisted');
    expect(refusedAnyway).toEqual(['abc123']);
    expect(new Set(PASSWORD_BLACKLIST).size).toBe(6924);
  });

  it.each([
    [true, ['a', '7', 'Ab.Cd', 'a..b%+_-', 'a'.repeat(64)]],
    [false, ['', '.a', '_a', '+a', 'a b', 'a@b', 'é', 'a'.repeat(65)]],
  ])('call these names valid: %s', (isValid, names) => {
    expect(names.filter((name) => new FormControl(name, newMailValidator).valid !== isValid)).toEqual([]);
  });
});
