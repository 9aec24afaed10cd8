import { expect, test } from 'vitest'
import { labPut } from './lab.ts'

test('hidden entries are found by id and left out of lists', () => {
  const table: Record<string, number> = {}
  labPut(table, 'loplas', 1)
  labPut(table, 'signature', 2, 'loplas')
  labPut(table, 'plain', 3)
  expect([table.loplas, table.signature]).toEqual([1, 2])
  expect(Object.keys(table)).toEqual(['plain'])
})
