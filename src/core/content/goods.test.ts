import { afterEach, expect, test } from 'vitest'
import '../../rules.ts'
import { setLang } from '../english/switch.ts'
import { CONES } from './cones.ts'
import { CHARS } from './heroes.ts'
import { CAVERN_SETS, RELIC_SETS } from './relics.ts'

afterEach(() => void setLang('ru'))

const cones = Object.getOwnPropertyNames(CONES).map((id) => [id, CONES[id]] as const)
const marks = (text = ''): number[] => [...new Set([...text.matchAll(/#(\d)/g)].map(([, n]) => Number(n)))].sort()

test('a cone tells all that it does, in both languages', () => {
  const faults: string[] = []
  const told = new Map(cones.map(([id, { tpl }]) => [id, marks(tpl)]))
  for (const [id, { p = [], bonus }] of cones) {
    const columns = p[0]?.map((_, i) => i + 1)
    if (p.length !== 5 || p.some((row) => row.length !== columns.length)) faults.push(`${id}: not five rows alike`)
    if (`${told.get(id)}` !== `${columns}`) faults.push(`${id}: its text names ${told.get(id)} of ${columns}`)
    for (const [stat, n] of Object.entries(bonus)) if (!columns.includes(n)) faults.push(`${id}: no parameter for ${stat}`)
  }
  setLang('en')
  for (const [id, { tpl }] of cones)
    if (`${marks(tpl)}` !== `${told.get(id)}`) faults.push(`${id}: the English names ${marks(tpl)}`)
  expect(faults).toEqual([])
})

test('signature cones work for their heroes', () => {
  const foreign = cones.filter(([, { sig, path }]) => sig && CHARS[sig] && CHARS[sig].path !== path)
  expect(foreign.map(([id]) => id)).toEqual([])
})

test('four pieces of a relic set double what two give', () => {
  const shares = (text = '') => [...text.matchAll(/(\d+)%/g)].map(([, n]) => Number(n))
  for (const id of CAVERN_SETS) {
    const { bonus, desc2, desc4 } = RELIC_SETS[id]
    const two = Object.values(bonus).map((value) => Math.round(100 * value))
    expect([shares(desc2), shares(desc4)], id).toEqual([two, two.map((n) => 2 * n)])
  }
})
