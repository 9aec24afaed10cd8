/*
 * Checks the trials by the rules alone, without a screen. `begin` starts a trial, `follow` does
 * one step by hand and `playOut` leaves the rest to auto-battle. `told` turns events into short
 * phrases, which are held against the promises in `LESSONS`. Other tests guard the player's state,
 * the search, the links between articles and trials, and the numbers that the articles quote from
 * the tuning.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import type { Battle } from '../../../battle/battle.ts'
import type { BattleEvent } from '../../../battle/events.ts'
import { tryToTalk } from '../../../battle/foes/contact.ts'
import { autoStep } from '../../../battle/turns/auto.ts'
import { availableFusions, useFusion } from '../../../battle/turns/commands.ts'
import { decideBattle, flee } from '../../../battle/turns/ending.ts'
import { CALYX } from '../../../core/content/calyx.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { TUNING as T } from '../../../core/tuning.ts'
import { Game } from '../../../world/game.ts'
import { MAX_LVL } from '../../../world/levels.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { TUTORIAL_ENTRIES } from './content/index.ts'
import { type TrialStep, TUTORIAL } from './content/records.ts'
import { TRAINING_TRIALS } from './content/trials.ts'
import { tutorialEntries, tutorialEntryOf, tutorialState } from './progress.ts'
import { startTutorialTrial, tutorialRetry, tutorialStepOf } from './trials.ts'

/** Does a step as a player would who changes the aim only where the coach says so. */
function follow(battle: Battle, { cmd, u, text, targetAlly }: TrialStep): boolean {
  if (u) expect(battle.current?.charId, text).toBe(u)
  // The aim is read from the step's wording: only this phrase moves it to the second living foe.
  // Rewording such a step changes who is hit here.
  const foe = battle.living[text.includes('выберите осколыша') ? 1 : 0]
  // Without `targetAlly` the index is -1, which finds nobody, so the foe is the target.
  if (cmd === 'basic' || cmd === 'skill') return battle.act(cmd, battle.allies[targetAlly ?? -1] ?? foe)
  if (cmd === 'contact') return tryToTalk(battle, 0, foe)
  if (cmd === 'fusion') return useFusion(battle, availableFusions(battle)[0].id, foe)
  // The last character is the caster's index, so `ult:2` means `allies[2]`. This holds for single
  // digits only.
  return battle.ult(battle.allies[Number(cmd?.at(-1))], foe)
}

function playOut(battle: Battle): void {
  // The limit of 200 keeps a battle that can't end from hanging the test; the checks that follow
  // would then fail.
  for (let n = 0; n < 200 && !battle.over; n++) autoStep(battle)
}

function begin(game: Game, id: string): Battle {
  const battle = startTutorialTrial(game, id)!
  // The step counter is attached before this, so events pushed by the start already pass through
  // it.
  battle.start()
  return battle
}

/**
 * Puts an event into one phrase and drops the parts it lacks: a skill used by hook becomes `act
 * hook skill`.
 */
const told = (e: BattleEvent): string => {
  const { u, kind, label, text, mood, extra } = e as { u?: { id: string } } & Record<string, unknown>
  return [e.t, u?.id, kind, label, mood, extra && 'extra', text].filter(Boolean).join(' ')
}

/** What the coach has promised to happen, in this order, by the end of the last step. */
const LESSONS: Record<string, string[]> = {
  sp: ['act grobrax basic', 'act hook skill'],
  ult: ['turn hook', 'act veklaith ult', 'act hook skill'],
  break: ['act grobrax skill', 'break trampler', 'act hook skill'],
  guard: ['heal veklaith', 'shield veklaith', 'dmg veklaith', 'act veklaith skill'],
  av_shift: ['act gabesku skill', 'act vegyx skill'],
  interrupt: ['break cannoneer', 'подготовка прервана'],
  break_cc: ['Заточение', 'Запутывание'],
  dispel: ['Усиление снято'],
  cleanse: ['status veklaith Очищение'],
  dot: ['act dashas basic', 'dmg vagrant Горение', 'act hook basic', 'dmg vagrant', 'dmg vagrant'],
  followup: ['act dashas follow', 'act kaiskyn skill', 'act kaiskyn follow'],
  contact: ['leave blyhynir happy'],
  fusion: ['fusion'],
  extra: ['kill reaver', 'turn vegyx extra'],
  glaiklor: ['act zibek basic', 'plolokStart', 'act pugrigre skill'],
}

test.each(TRAINING_TRIALS)('$id: the steps can be done in a row, show what they promise and lead to victory', ({ id, steps }) => {
  const game = new Game()
  const battle = begin(game, id)
  steps.forEach((step, idx) => {
    // Checked before every step, so each command must have moved the counter by exactly one,
    // neither skipping nor repeating.
    expect(tutorialStepOf(battle)).toMatchObject({ idx, done: false })
    expect(follow(battle, step), step.text).toBe(true)
  })
  expect(tutorialStepOf(battle)?.done).toBe(true)
  // The promises are joined with `.*`: they must come in this order, but anything may happen
  // between them.
  expect(battle.drain().map(told).join('; ')).toMatch(new RegExp(LESSONS[id].join('.*')))
  playOut(battle)
  // Keeps trials short: one with 3 steps has to be won in fewer than 10 actions.
  expect(battle.actions).toBeLessThan(steps.length + 7)
  expect(game.endBattle()).toMatchObject({ win: true, tutorial: { id, firstWin: true } })

  // The first battle has ended by now, so the retry must find the trial by the id that the game
  // remembers.
  const again = tutorialRetry(game)!
  again.start()
  playOut(again)
  // Nobody calls `follow` this time, so the steps can only be completed by the auto-battle's own
  // plan.
  expect(tutorialStepOf(again)?.done, 'auto-battle follows the coach').toBe(true)
  expect(game.endBattle()).toMatchObject({ win: true, items: [], tutorial: { firstWin: false, got: [] } })
})

test('another command, or the right one of another hero, is no step', () => {
  const game = new Game()
  const battle = begin(game, 'break')
  battle.act('skill', battle.living[0])
  battle.act('basic', battle.living[0])
  expect(tutorialStepOf(battle)?.idx).toBe(0)
})

test('trials leave nothing in the state but their marks and one reward each', () => {
  const game = richGame()
  const { state } = game
  // Values that an ordinary battle might use up or overwrite, so a leak from the trial would show.
  Object.assign(state, { pendingTechs: ['dashas'], nextAtk: 0.2 })
  Object.assign(state.roster.dashas, { hp: 7, energy: 3 })
  // Called before the copy is taken, because the marks are written into `expected.tutorial`
  // further down.
  tutorialState(game)
  const expected = structuredClone(state)
  // Escape and defeat must both leave the whole state equal to the copy, marks included.
  for (const leave of [(b: Battle) => flee(b), (b: Battle) => decideBattle(b, false)]) {
    leave(begin(game, 'fusion'))
    expect(game.endBattle()).toMatchObject({ win: false, tutorial: { firstWin: false } })
    expect([game.battle, game.battleCtx, state]).toEqual([null, null, expected])
  }
  for (const { id, reward } of TRAINING_TRIALS) {
    // Each trial is won twice while its reward is added to `expected` once, so a second payment
    // would break the final comparison.
    for (let n = 0; n < 2; n++) {
      playOut(begin(game, id))
      game.endBattle()
    }
    expected.jade += reward.jade
    expected.credits += reward.credits ?? 0
    for (const [item, count] of Object.entries(reward.items ?? {})) {
      expect(ITEMS).toHaveProperty(item)
      expected.inv.items[item] = (expected.inv.items[item] ?? 0) + count
    }
    expected.tutorial!.trials[id] = expected.tutorial!.claimed[id] = true
  }
  expect(state).toEqual(expected)
  expect(game.alerts().tutorial).toBe(false)
})

test('no trial takes the place of a real battle, and none is called for before the train', () => {
  const game = richGame()
  const battle = game.startBattle({ kind: 'field', enemies: ['reaver:3'] })
  // The refused start must also leave the field battle in its place.
  expect([startTutorialTrial(game, 'sp'), game.battle]).toEqual([undefined, battle])
  expect([game.alerts().tutorial, new Game().alerts().tutorial]).toEqual([true, false])
})

test('the search reads through the marks, within the category', () => {
  const found = (cat: string, query: string) => tutorialEntries(cat, query).map(({ id }) => id)
  // Capitals and outer spaces don't matter. The same phrase finds nothing below, where the
  // category is another one.
  expect(found('all', '  ЭТО ПРОБИТИЕ ')).toEqual(['break'])
  expect(found('sys', 'это пробитие')).toEqual([])
  expect(found('all', 'orange')).toEqual([])
})

test('articles and trials lead to each other', () => {
  // Articles without a trial drop out through the empty array. Sets are compared, so several
  // articles may share a trial, but no trial may lack an article.
  const practised = new Set(TUTORIAL_ENTRIES.flatMap(({ trialId }) => trialId ?? []))
  expect(practised).toEqual(new Set(TRAINING_TRIALS.map(({ id }) => id)))
})

/**
 * Rounds to a tenth and writes a decimal comma: 0.125 becomes `12,5%` and 0.2 becomes `20%`.
 */
const pct = (share: number): string => `${Math.round(share * 1000) / 10}%`.replace('.', ',')
/**
 * A reward without a domain gives undefined, which ends up in the expected phrase and makes the
 * test fail.
 */
const costOf = (reward: string): number | undefined => CALYX.find((domain) => domain.reward === reward)?.cost

// The phrases are built from the live rules, so changing a number without its article fails here.
// An article may have several rows.
test.each([
  ['sp', [`с ${T.spStart} очками`, `больше ${T.spMax}`]],
  ['ult', [`даёт ${T.energyBasic}, навык ${T.energySkill}, полученный удар ${T.energyHit}`, `ещё ${T.energyKill}`]],
  [
    'break',
    [`на ${T.toughBasic}, навык на ${T.toughSkill}`, `техника на ${T.toughUlt}`, `откладывается на ${pct(T.brokenDelay)}`],
  ],
  ['break', [`на ${pct(1 - T.unbrokenMult)} слабее`]],
  ['elements', [`другая теряет ${pct(T.defaultRes)}`, `, теряет ${pct(T.resistRes)}`]],
  ['order', [`равно ${T.avBase}`]],
  ['cleanse', [`сопротивление ${pct(T.enemyEffectRes)}`]],
  ['technique', [`не больше ${T.tpMax}`]],
  ['saves', [`${T.saveSlots} слота`]],
  ['levels', [`${MAX_LVL} уровня`]],
  [
    'warp',
    [`${T.warpCost} нефрита`, pct(T.rate5), `позже ${T.pity5}`, `${pct(T.coneRate5)} и ${T.conePity5}`, `в ${T.pity4} поп`],
  ],
  ['power', [`каждые ${T.powerRegenSec}`, `до ${T.powerMax}`, `до ${T.powerReserveMax}`, `даёт ${T.powerPack}`]],
  ['calyx', [`стоит ${costOf('path')}`]],
  ['caverns', [`стоят ${costOf('echo')}`]],
  ['contact', [`${T.contactThreshold} очка`]],
  ['glaiklor', [`по ${T.mishapHumour} за`, `не больше ${T.mishapHumourMax}`, `на ${T.bangerTurns} хода`]],
])('the article %s gives the numbers of the rules', (id, phrases) => {
  // The article is flattened into one string so that a phrase is found in any of its fields. Tags
  // are removed first, as one inside a phrase would split it.
  const text = TUTORIAL.stripTags(JSON.stringify(tutorialEntryOf(id)))
  for (const phrase of phrases) expect(text).toContain(phrase)
})
