// Whatever turns up in battles of the whole cast is explained in the details. A new hero is fought without a
// line here; one without an overlay.ts joins `SILENT`.
/// <reference types="vite/client" />
import { afterEach, expect, test } from 'vitest'
import '../../../load.ts'
import { randomBattle } from '../../../../test/random-battle.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { setLang } from '../../../core/english/switch.ts'
import { tr } from '../../../core/english/translate.ts'
import { useUi } from '../../../shell/test-ui.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Battle } from '../../battle.ts'
import { alive } from '../../stats.ts'
import type { BattleUnit } from '../../unit.ts'
import { foeTags, tagsOfAlly } from '../hud/conditions.ts'
import { isOnScreen, ownOf } from '../on-screen.ts'
import { DETAILS } from './model.ts'

/**
 * Fights random battles and reads the details of their units as they go, gathering whatever is
 * unexplained, badly worded or untrue. The texts come from DETAILS and from the tags of the battle
 * screen, and faultsOf compares the two. Faults go into sets that must end up empty, so a failure
 * lists each fault once, whatever number of battles showed it.
 */
const page = useUi()
// The last test compares with a Russian text, so the English run must not leave its language
// behind.
afterEach(() => void setLang('ru'))

const BATTLES = 400

/** Heroes of whom the screen has nothing to tell. */
const SILENT = 'bigar brokefas drahubrem grobrax kaiskyn lablun peretrain queblik trikeshal vaiho'.split(' ')

test('every hero says what the screen shows of it, or has nothing to show', () => {
  expect(
    Object.keys(CHARS)
      .filter((id) => !isOnScreen(id))
      .sort(),
    'without an overlay.ts',
  ).toEqual(SILENT)
})

/**
 * Only strings under these keys count as shown. Others, such as ids, may hold anything.
 */
const SHOWN = new Set(['text', 'right', 'name', 'label', 'plus', 'warn', 'tag'])

/** Every text that a record shows, however deep. */
function textsOf(value: unknown): string[] {
  // Bare strings in an array yield nothing, because their characters have indexes for keys. A text
  // is found only as a field of a record.
  if (Array.isArray(value)) return value.flatMap(textsOf)
  return Object.entries(value as object).flatMap(([key, one]) => {
    if (typeof one === 'string') return SHOWN.has(key) ? [one] : []
    // A record's u is the unit itself, and walking into it would collect battle data instead of
    // texts.
    return key !== 'u' && one && typeof one === 'object' ? textsOf(one) : []
  })
}

/** What is wrong with the details of a unit and with its tags. */
function* faultsOf(ui: UI, battle: Battle, u: BattleUnit, english: boolean): Generator<string> {
  const model = DETAILS.model(battle, u)
  const { buff, debuff, other } = model.statuses
  const rows = [...buff, ...debuff, ...other]
  for (const { name, s, text } of rows) if (!text) yield `no explanation: ${name} (${s})`

  const tags = u.side === 'enemy' ? foeTags(ui, u) : tagsOfAlly(ui, u)
  const { pips, gauge, card } = ownOf(u)
  const gauges = pips?.(u) || gauge || card ? 1 : 0
  // Two tags on the battle screen need at least two status rows, and a gauge without tags still
  // needs one. The dead are exempt.
  if (!model.dead && rows.length < Math.max(tags.length, gauges)) yield `${u.id} shows more than its details tell: ${tags}`

  // The first three words betray a value that was missing when a sentence was put together. In
  // English, a Cyrillic letter left after tr means that a translation is lacking.
  const flaw = english ? /undefined|NaN|null|[А-яЁё]/ : /undefined|NaN|null/
  const moves = u.data.skills.map((skill) => DETAILS.foeSkill(skill, u.data))
  for (const text of [...textsOf([model, moves]), ...tags]) {
    const shown = english ? tr(text) : text
    if (flaw.test(shown)) yield shown
  }
}

test.each(['ru', 'en'])('every buff, mark and state is told in whole sentences (%s)', (lang) => {
  const { ui } = page
  setLang(lang)
  const faults = new Set<string>()
  for (let seed = 1; seed <= BATTLES; seed++) {
    let n = 0
    // Looks at calls 0, 3, 6 and so on up to 87, so at most 30 moments of a battle are examined.
    randomBattle(seed, (battle) => {
      // Long battles bring little that is new.
      if (n++ % 3 || n > 90 || battle.over) return
      ui.lastBattle = battle
      for (const u of [...battle.allies, ...battle.enemies, ...battle.summons]) {
        for (const fault of faultsOf(ui, battle, u, lang === 'en')) faults.add(fault)
      }
    })
  }
  expect([...faults]).toEqual([])
})

test('what is said to last until the end of the battle does', () => {
  const broken = new Set<string>()
  for (let seed = 1; seed <= BATTLES; seed++) {
    const promised = new Map<BattleUnit, string[]>()
    randomBattle(seed, (battle) => {
      if (battle.over) return
      for (const u of [...battle.allies, ...battle.living]) {
        const { buff, debuff } = DETAILS.statuses(u, battle)
        const rows = [...buff, ...debuff]
        // Names promised at the previous call must still be there at this one. A unit that died
        // owes nothing.
        for (const name of promised.get(u) ?? []) if (alive(u) && !rows.some((row) => row.name === name)) broken.add(name)
        promised.set(
          u,
          rows.filter(({ right }) => right === 'до конца боя').map(({ name }) => name),
        )
      }
    })
  }
  expect([...broken]).toEqual([])
})
