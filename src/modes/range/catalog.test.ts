/*
 * Checks the ready-made line-ups and the texts that describe foes. A set is loaded into a new
 * game's range, and the rows, conditions, preview and undo are read back from there. The texts are
 * compared in Russian first, then a wide sweep of them is translated and searched for Cyrillic.
 * Encounter table and language are shared by the whole module, so the one is patched through
 * `useRows` and the other is set back at the end.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { ENCOUNTERS, type EncounterDef } from '../../core/content/encounters.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { setLang } from '../../core/english/switch.ts'
import { hasCyrillic, tr } from '../../core/english/translate.ts'
import { foeCount } from '../../world/battles/starting.ts'
import { Game } from '../../world/game.ts'
import { useRows } from '../../world/test-rows.ts'
import { rangeExtra, rangeLoadSet } from './catalog.ts'
import { rangeDossier } from './dossier.ts'
import { rangePreview } from './fight.ts'
import { skillText } from './foe-texts.ts'
import { actName, actsOf, labelOf, nameOf } from './foes.ts'
import { rangeOf } from './record.ts'
import { rangeRows } from './rows.ts'
import { rangeSets } from './sets.ts'
import { rangeUndo } from './setup.ts'
import { BG, TUN } from './tables.ts'
import { rangeOwnToggle, rangeUseOwn } from './team.ts'

// Made to lose something on loading: a background that no table row knows, a scripted end and
// story heroes. The boss stands second, so the lead cannot simply be the first foe.
useRows<EncounterDef>(ENCOUNTERS, {
  t_field: {
    ...{ enemies: ['reaver:150', 'doomsday:149'], boss: true, bg: 'nowhere', hpStart: 0.4, endAt: 0.3, trials: ['hook'] },
    field: { name: 'Печь', n: 'Жар', m: 1, at: [1] },
  },
})

test('a battle of the story is loaded with what lasts of it', () => {
  const game = new Game({ seed: 1 })
  // Sets are sorted by level, and 149 puts this one last among the bosses.
  const set = rangeSets('boss').at(-1)!
  expect(set).toMatchObject({ id: 't_field', lead: 'doomsday', lvl: 149, label: 'Большая Точка + Жнец Вома' })
  expect(set.dropped).toEqual(['Сюжетный конец на 30% HP убран', 'Сюжетные герои убраны, отряд ваш'])
  expect([rangeLoadSet(game, 't_none'), rangeLoadSet(game, 't_field')]).toEqual([false, true])
  // The encounter's 0.4 becomes 40 percent, and only the first foe of the first wave gets it.
  expect(rangeRows(game)).toEqual([
    { id: 'reaver', lvl: 150, hpStart: 40 },
    { id: 'doomsday', lvl: 149 },
  ])
  // The unknown background falls back to `auto`, while the field effect stays in force through the
  // id of the set.
  expect([rangeOf(game).cond.bg, rangeExtra(game), game.rangeFight()?.opts.field?.name]).toEqual(['auto', set, 'Печь'])
  // One undo takes back the rows and the field effect together.
  rangeUndo(game)
  expect([rangeRows(game)[0].lvl, rangeExtra(game)]).toEqual([1, null])
})

test('every set can be fought, and stands where it can be drawn', () => {
  const game = new Game({ seed: 1 })
  const sets = rangeSets()
  expect(sets.map(({ lvl }) => lvl)).toEqual(sets.map(({ lvl }) => lvl).sort((a, b) => a - b))
  for (const { id, waves } of sets) {
    // The id is part of the comparison so that a failure names the set.
    expect([id, waves.length <= TUN.maxWaves, waves.every(({ length }) => length && length <= TUN.maxRows)]).toEqual([
      id,
      true,
      true,
    ])
    rangeLoadSet(game, id)
    // As many foes must stand in the preview as the set has entries; a smaller number means that
    // one got lost on the way.
    expect(rangePreview(game).flat()).toHaveLength(waves.flat().length)
  }
  expect(
    rangeSets('echo')[0]
      .waves.flat()
      .map((entry) => entry.split(':')[1]),
  ).toContain('42')
})

test('a skill is told with everything that it does', () => {
  const fx = [{ k: 'freeze', chance: 0.3 }, { k: 'unknown' }]
  const skill = { n: 'Искра', t: 'single', m: 1.5, e: 'fire', splash: 0.5, fx } as const
  // The effect of an unknown kind is left out of the text and causes no error. Numbers get a
  // decimal comma, chances a percent sign.
  expect(skillText({ ...skill, fx }, ENEMIES.reaver)).toBe('Искра: одна цель, ×1,5, ОГН, соседи ×0,5, заморозка 30%')
})

test('a dossier is written once for a team, and knows whom the player has met', () => {
  const game = new Game({ seed: 1 })
  const dossier = rangeDossier(game, 'doomsday', 30)
  expect([dossier.known, dossier.origin]).toEqual([false, 'Сюжетный бой, Фахат'])
  foeCount(game, 'doomsday')
  // The very same object now answers true, so `known` follows the game even though the rest is
  // kept.
  expect([rangeDossier(game, 'doomsday', 30) === dossier, dossier.known]).toEqual([true, true])
  rangeOwnToggle(game, 'trial:hook')
  rangeUseOwn(game)
  // Another team needs another dossier, so the kept one must not be returned.
  expect(rangeDossier(game, 'doomsday', 30)).not.toBe(dossier)
})

test('whatever the catalog says has its English', () => {
  const game = new Game({ seed: 1 })
  const label = labelOf([
    [
      { id: 'hound', lvl: 7 },
      { id: 'doomsday', lvl: 40 },
    ],
    [{ id: 'reaver', lvl: 1 }],
  ])
  // The strongest foe leads, though it stands second. The +2 counts the other foes of both waves.
  expect(label).toBe('Большая Точка 40 ур. +2, волн 2')
  setLang('en')
  try {
    const said = Object.values(ENEMIES).flatMap((def) => {
      const { origin, skills, order, notes } = rangeDossier(game, def.id, 10)
      return [nameOf(def), origin, ...skills, order, ...notes, ...actsOf(def).map((act) => actName(def, act))]
    })
    const sets = rangeSets().flatMap((set) => [set.label, ...set.dropped])
    // Expecting an empty list, not a count, makes a failure print the very texts that lack
    // English.
    expect([...said, ...sets, label, ...BG.map((row) => row.label)].map(tr).filter(hasCyrillic)).toEqual([])
    expect(tr(label)).toMatch(/ Lv\. 40 \+2, 2 waves$/)
  } finally {
    // Done even after a failed check, or the tests that follow would read English.
    setLang('ru')
  }
})
