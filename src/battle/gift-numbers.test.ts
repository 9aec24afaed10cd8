// A card of a bonus ability or an eidolon tells what a fight with it shows.
import { beforeAll, expect, test } from 'vitest'
import '../rules.ts'
import { TRACES } from '../core/content/traces.ts'
import { useDummies } from './test-fights.ts'
import { unseen, watchBattles } from './test-gifts.ts'

useDummies()
beforeAll(watchBattles)

const BONUSES = ['a2', 'a4', 'a6']

/** What these fights can't show, and was compared with the rules by eye. A new line here needs the same. */
const UNSEEN: Record<string, number[]> = {
  'grobrax_p e2': [10],
  'dashas e1': [6],
  'dashas e2': [16],
  'kaiskyn e2': [5],
  'rotodram a6': [0.1, 0.06],
  'skofyblak a6': [3],
  'zhiragan e1': [8],
  'zhiragan e4': [0.3],
  'baifam e4': [0.03],
  'bloklovar e6': [0.08],
  'mitolar a2': [2.4],
  'taiplo e6': [60, 50],
  'klidryfax e4': [0.5],
  'gamagyn e1': [3],
  'tiboth a6': [2],
  'tiboth e6': [10, 5],
  'klehogyth e1': [0.25],
  'quavrol a4': [0.07],
  'quavrol e2': [0.25],
  'kusaith a2': [1],
  'ratio a2': [6],
  'ratio a6': [3, 0.1],
  'ratio e1': [10],
  'loplas a2': [42],
  'loplas a6': [0.01],
  'loplas e1': [15],
  'loplas e6': [4, 2.5],
  'rebozhyx a4': [0.09],
  'rebozhyx e1': [0.24],
}

/** Health from which or up to which something holds: a condition, and no effect. */
const LIMIT = /(?:здоровь[ея] не (?:больше|меньше)|(?:не больше|не меньше|выше)(?= \S+ (?:здоровья|HP))) (?:половины|(\d+)%)/

function giftsOf(id: string): { place: string; text: string; without: [string[], number]; having: [string[], number] }[] {
  const { bonus = [], eid = [] } = TRACES[id]
  return [
    ...bonus.map(([, text], i) => ({
      place: BONUSES[i],
      text,
      without: [BONUSES.slice(0, i), 0],
      having: [BONUSES.slice(0, i + 1), 0],
    })),
    ...eid.map(([, text], i) => ({ place: `e${i + 1}`, text, without: [BONUSES, i], having: [BONUSES, i + 1] })),
  ] as ReturnType<typeof giftsOf>
}

test.each(Object.getOwnPropertyNames(TRACES))('%s: every number of a bonus ability or an eidolon shows in a fight', (id) => {
  const absent = giftsOf(id).flatMap(({ place, text, without, having }) => {
    if (text.startsWith('Уровень ')) return []
    const [limit = '', at = 50] = LIMIT.exec(text) ?? []
    const told =
      text
        .replace(limit, '')
        .replace(/(\d),(\d)/g, '$1.$2')
        .match(/\d+(\.\d+)?%?/g) ?? []
    const known = UNSEEN[`${id} ${place}`] ?? []
    const numbers = told.map((n) => Number.parseFloat(n) / (n.endsWith('%') ? 100 : 1)).filter((n) => !known.includes(n))
    const share = limit ? Number(at) / 100 + (limit.includes('меньше') ? 0.01 : -0.01) : undefined
    return unseen(id, without, having, numbers, share).map((n) => `${id} ${place} ${n}: ${text}`)
  })
  expect(absent).toEqual([])
})
