// Small content rows for tests of the world's rules. They stand in the tables only while a test file runs.
import { afterAll, beforeAll } from 'vitest'
import type { AbilityDef } from '../core/content/abilities.ts'
import type { ConeDef } from '../core/content/cones.ts'
import type { CharDef } from '../core/content/heroes.ts'
import type { ItemDef } from '../core/content/items.ts'

/** Lays rows over a table and puts back what stood there. */
export function useRows<T>(table: Record<string, T>, rows: Readonly<Record<string, T>>): void {
  const before = new Map<string, PropertyDescriptor | undefined>()
  beforeAll(() => {
    for (const [id, row] of Object.entries(rows)) {
      before.set(id, Object.getOwnPropertyDescriptor(table, id))
      Object.defineProperty(table, id, { value: row, configurable: true, enumerable: true, writable: true })
    }
  })
  afterAll(() => {
    for (const [id, row] of before) {
      if (row) Object.defineProperty(table, id, row)
      else delete table[id]
    }
  })
}

const hit: AbilityDef = { name: 'Удар', target: 'single', fx: [{ k: 'dmg', m: 1 }] }

export const heroRow = (row: Partial<CharDef> = {}): CharDef => ({
  name: 'Проба',
  rarity: 5,
  elem: 'fire',
  path: 'sasil',
  energy: 100,
  base: { hp: 100, atk: 50, def: 40, spd: 100 },
  look: {} as CharDef['look'],
  basic: hit,
  skill: hit,
  ult: hit,
  talent: '',
  tech: { name: 'Приём', text: '', fx: 'atkUp' },
  contact: [],
  ...row,
})

export const coneRow = (row: Partial<ConeDef> = {}): ConeDef => ({
  name: 'Карточка',
  path: 'sasil',
  rarity: 5,
  ref: 0,
  stats: { hp: 10, atk: 10, def: 10 },
  text: '',
  bonus: {},
  fx: '',
  ...row,
})

export const itemRow = (row: Partial<ItemDef> = {}): ItemDef => ({
  name: 'Вещь',
  kind: 'mat',
  rar: 3,
  price: 100,
  text: '',
  ...row,
})
