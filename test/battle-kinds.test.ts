// Every kind of battle, fought at different moments of the game to each of its ends: it changes what its record says, and nothing
// else. A new kind needs a line in `begin` and `own`; whatever it leaks into another feature is named here.

import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import '../src/rules.ts'
import type { Battle } from '../src/battle/battle.ts'
import { decideBattle, flee } from '../src/battle/turns/ending.ts'
import { drelmFight } from '../src/modes/drelm/fight.ts'
import { drelmBegin } from '../src/modes/drelm/run.ts'
import { drelm } from '../src/modes/drelm/season.ts'
import { quovFight } from '../src/modes/quov/battles.ts'
import { quovStart } from '../src/modes/quov/begin.ts'
import { rangeOf } from '../src/modes/range/record.ts'
import { vuskBegin, vuskFight } from '../src/modes/vusk/run.ts'
import { yurmFight } from '../src/modes/yurm/run/fight.ts'
import { yurmNew } from '../src/modes/yurm/run/lifecycle.ts'
import { stand } from '../src/modes/yurm/test-run.ts'
import { startTutorialTrial } from '../src/screens/databank/tutorial/trials.ts'
import { replayGame } from '../src/screens/navigation/atlas/replay/rewind.ts'
import { invSnap } from '../src/screens/relics/domains/rules/gains.ts'
import { setPet } from '../src/screens/supply/pet/owning.ts'
import { readSaveFile } from '../src/shell/saves/slot-records.ts'
import { giveUpBattle, retryBattle } from '../src/world/battles/ending.ts'
import { allKinds, type BattleKind, type BattleKindId } from '../src/world/battles/kinds.ts'
import { Game } from '../src/world/game.ts'
import { setGuest } from '../src/world/scenes/party.ts'
import type { GameState } from '../src/world/state.ts'

const NOW = Date.UTC(2026, 11, 28)

function load(save: string): Game {
  const text = readFileSync(new URL(`saves/${save}.json`, import.meta.url), 'utf8')
  const { state } = Object.values(readSaveFile(text)!)[0]
  const game = new Game({ seed: 1, clock: () => NOW, state: state as GameState })
  Object.assign(game, { script: null, pending: null })
  return game
}

/** Moments of the game. */
const MOMENTS: Record<string, () => Game> = {
  'on the station': () => load('2026-12-27-cabinets'),
  'on the snow planet': () => load('2026-12-26-snow-planet'),
  'on the train': () => load('2026-12-26-train'),
  'on the train in the third world'() {
    const game = load('2026-12-27-ship-city')
    game.state.flags.ks_land = true
    return game
  },
  'in the ship-city'() {
    const game = load('2026-12-27-ship-city')
    game.loadMap('lf_fair')
    return game
  },
  'during the exchange': () => load('2026-12-27-exchange'),
  'with a mage on the back'() {
    const game = load('2026-12-27-exchange')
    game.state.flags.ks_carry = true
    return game
  },
  'with guests'() {
    const game = load('2026-12-26-train')
    setGuest(game, ['queblik'], { lvl: 11, add: true })
    return game
  },
  'with a pet'() {
    const game = load('2026-12-26-snow-planet')
    game.state.pets.push('tolim')
    setPet(game, 'tolim')
    return game
  },
  'at a screen that a scene opened'() {
    const game = load('2026-12-26-train')
    game.runScript('exp_lab_range')
    while (game.pending?.type === 'say') game.resume()
    return game
  },
  'in a replay'() {
    const home = load('2026-12-26-snow-planet')
    return home.state.recaps.flatMap((beat) => replayGame(home, beat.split(':')[0]) ?? [])[0] ?? home
  },
}

/** How each kind begins. What the mode itself notes down before the fight is no matter here. */
const BEGIN: Record<BattleKindId, (game: Game) => () => Battle | null | undefined> = {
  field: (game) => () => game.startBattle({ kind: 'field', enemies: ['reaver:5'], lvl: 5 }),
  scene: (game) => () => game.startBattle({ kind: 'scene', encId: 'tresodrun' }),
  domain: (game) => () => {
    const calyx = { id: 'cx_exp', tier: 0, cost: 10, before: invSnap(game) }
    return game.startBattle({ kind: 'domain', enemies: ['reaver:5'], lvl: 5, calyx })
  },
  trial: (game) => () => startTutorialTrial(game, 'guard'),
  range(game) {
    rangeOf(game).waves[0] = [{ id: 'reaver', lvl: 5 }]
    return () => game.rangeFight()
  },
  yurm(game) {
    const run = yurmNew(game, { seed: 7 })
    stand(run, 'on', 'hook')
    return () => yurmFight(game)
  },
  quov(game) {
    game.state.flags.quov_open = true
    game.state.quovPaths = ['glaiqua']
    quovStart(game, 1, 'glaiqua')
    return () => (game.state.quov ? quovFight(game, 'dazazar') : null)
  },
  vusk(game) {
    game.state.flags.vusk_met = true
    vuskBegin(game, 1)
    return () => vuskFight(game)
  },
  drelm(game) {
    game.state.flags.drelm_open = true
    const keys = Object.keys(game.state.roster)
    drelm(game).plan[1] = { team: [keys.slice(0, 1), keys.slice(1, 2)], caco: [] }
    drelmBegin(game, 1)
    return () => drelmFight(game)
  },
}

/** Where a feature keeps its own. */
const OWN: Record<BattleKindId, RegExp | null> = {
  field: null,
  scene: null,
  domain: /^power/,
  trial: /^(tutorial|inv|jade|credits)/,
  range: /^range/,
  yurm: /^yurm/,
  quov: /^(quov|kaiskynShop)/,
  vusk: /^(vusk|inv|credits|jade)/,
  drelm: /^drelm/,
}

function mayChange({ wounds, meals, pays, counts }: BattleKind): RegExp[] {
  return [
    wounds && /^roster\.\w+\.(hp|energy)$/,
    // The way back from a defeat leads to an anchor.
    wounds && /^(map|x|y)$/,
    meals && /^(nextAtk|nextCrit|pendingTechs)/,
    pays && /^(credits|inv|starlight|tl|roster\.\w+\.(exp|lvl)|flags\.(tr_)?first_|profile)/,
    pays === 'all' && /^jade$/,
    (counts.includes('seen') || counts.includes('beaten')) && /^bank/,
    counts.includes('training') && /^daily/,
    counts.includes('story') && /^ks(\.stats|$)/,
  ].filter((rule) => rule instanceof RegExp)
}

/** The paths at which two states differ. */
function differences(a: unknown, b: unknown, path = ''): string[] {
  if (JSON.stringify(a) === JSON.stringify(b)) return []
  const both = [a, b].every((value) => typeof value === 'object' && value && !Array.isArray(value))
  if (!both) return [path.slice(1)]
  const [left, right] = [a as Record<string, unknown>, b as Record<string, unknown>]
  return [...new Set([...Object.keys(left), ...Object.keys(right)])].flatMap((key) =>
    differences(left[key], right[key], `${path}.${key}`),
  )
}

/** A defeat is answered in both ways. */
const ENDS = ['win', 'flight', 'second try', 'way back'] as const

test.each(Object.keys(MOMENTS))('%s every battle changes what its kind may change', (moment) => {
  const leaks = [...allKinds()].flatMap(([id, kind]) =>
    ENDS.flatMap((end) => {
      const game = MOMENTS[moment]()
      const [first] = game.state.party
      Object.assign(game.state, { nextAtk: 0.2, pendingTechs: [game.kitOf(first)] })
      game.state.roster[first].hp = 7
      const begin = BEGIN[id](game)
      game.alerts()
      const before = structuredClone(game.serialize())
      const battle = begin()
      if (!battle) return [`${id} does not begin`]
      battle.start()
      const rules = [...mayChange(kind), OWN[id]]
      const found: string[] = []
      const look = (when: string): void => {
        const leaks = differences(before, game.serialize()).filter((path) => !rules.some((rule) => rule?.test(path)))
        found.push(...leaks.map((path) => `${id}, ${when}: ${path}`))
      }
      look('left in the middle')
      const lost = end === 'second try' || end === 'way back'
      for (const u of battle.allies) u.hp = lost ? 0 : 3
      if (end !== 'flight') decideBattle(battle, end === 'win')
      else if (!flee(battle)) return found
      game.endBattle()
      expect(game.fighting(), `${id} after "${end}"`).toBe(lost && !!kind.defeat)
      look(lost ? 'defeat' : end)
      const again = end === 'second try' && retryBattle(game)
      if (end === 'way back') giveUpBattle(game)
      // Nothing but another try leads on from a lost scene.
      if (game.battle && (again || id === 'scene')) decideBattle(game.battle, true)
      game.endBattle()
      expect(game.fighting(), `${id} after "${end}"`).toBe(false)
      game.afterBattle()
      look(end)
      return found
    }),
  )
  expect([...new Set(leaks)]).toEqual([])
})
