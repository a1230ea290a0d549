/*
 * Checks that each look-up finds its record by every kind of id tried here, and what happens when
 * nothing fits: the others end in 404, while customerOf falls back to customer 100.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { customerOf, customerOfAccount, homeOf, homeOfAccount, lineOf } from './customers.ts';

test('a line is found by its number in any form and by its ids', () => {
  const numbers = ['41790010023', '+41790010023', '+41 79 001 00 23', '0041790010023', '079 001 00 23'];
  for (const text of [...numbers, 'MB101-23', 'MI101-23', 'MS101-23', '8941000000010100231']) {
    assert.equal(lineOf(text).key, '101-23', text);
  }
  assert.equal(lineOf('+423 790 00 02').key, '111-2');
  assert.equal(lineOf('8941000000010000012').key, '100-1');
});

test('a home is found by its numbers and by the ids of its parts', () => {
  const ids = ['BI102-1', 'II102-1', 'TI102-1', 'VI102-1', 'V102-1', 'ACC102-1', 'Z102-1', 'A1B2C3$$$RL3$$$SN102-1'];
  for (const text of ['41440020011', '044 002 00 11', ...ids]) assert.equal(homeOf(text).key, '102-1', text);
  // The ending 0093 is 10 × 9 + 3: home 9, third number.
  assert.equal(homeOf('41440020093').key, '102-9');
  // Ids are compared whole; a match on the beginning would stop at home 102-1.
  assert.equal(homeOf('BI102-10').key, '102-10');
  assert.equal(homeOfAccount('9100000002').key, '100-2');
});

test('a customer is found by number and by account, also without a home', () => {
  assert.equal(customerOfAccount('9102000010').number, '102');
  assert.equal(customerOfAccount('9103000001').number, '103');
  assert.equal(customerOf('111').number, '111');
  // Every object inherits toString, so this name shows that only customers' own entries count.
  for (const number of ['105', '202', '999', 'toString', undefined]) assert.equal(customerOf(number).number, '100');
});

test('what nobody has is not found', () => {
  for (const find of [lineOf, homeOf, homeOfAccount, customerOfAccount]) {
    for (const text of ['', 'INS100-1', '41790009999', undefined]) assert.throws(() => find(text), { status: 404 });
  }
});
