import { expect, test } from 'vitest'
import { fmt } from './format.ts'

test('numbers group their thousands', () => {
  expect([999.5, -1234, -2.5, -0.2, 1234567].map(fmt)).toEqual(['1 000', '-1 234', '-2', '0', '1 234 567'])
})
