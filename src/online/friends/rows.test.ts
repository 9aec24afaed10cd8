import { expect, test } from 'vitest'
import '../../rules.ts'
import type { FriendRow } from '../../link/messages.ts'
import { chipsOf, sortRows } from './rows.ts'

const row = (name: string, fields: Partial<FriendRow>) => ({ name, on: true, tl: 1, fav: false, ...fields }) as FriendRow

test('favourites come first in every order, and equals keep theirs', () => {
  const list = [
    row('Яна', { tl: 5, on: false, ago: 9 }),
    row('Ёжик', { tl: 5 }),
    row('Аня', { tl: 7, on: false, ago: 3 }),
    row('Мира', { tl: 2, on: false, fav: true }),
  ]
  expect([0, 1, 2].map((sort) => sortRows(list, sort).map(({ name }) => name))).toEqual([
    ['Мира', 'Ёжик', 'Аня', 'Яна'],
    ['Мира', 'Аня', 'Яна', 'Ёжик'],
    ['Мира', 'Аня', 'Ёжик', 'Яна'],
  ])
})

test('chips tell of open modes only, and of none that nobody knows', () => {
  const merits = [
    { id: 'vusk', open: true, value: '24 / 36 ★' },
    { id: 'hd', open: true, value: 'Волна 20' },
    { id: 'yurm', open: false, value: 'Не открыто' },
    { id: 'toString', open: true, value: 'x' },
  ]
  expect(chipsOf({ merits })).toEqual(['Делот 24★', 'Рубеж В20'])
  expect(chipsOf({ merits: [{ id: 'hd', open: true, value: 'Нет записей' }] })).toEqual(['Рубеж Нет записей'])
})
