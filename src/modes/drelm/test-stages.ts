// The stages as players meet them, on auto-battle. `npm run balance -- fiction` tells them.
import { playerWith } from '../../battle/test-story-fights.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { CONES } from '../../core/content/cones.ts'
import type { Game } from '../../world/game.ts'
import { MAX_LVL } from '../../world/levels.ts'
import { equipCone } from '../../world/roster/cones.ts'
import { autoEquip, rollRelic } from '../../world/roster/relics.ts'
import { drelmFight } from './fight.ts'
import { drelmBegin } from './run.ts'
import { drelm, drelmPeriod } from './season.ts'
import { SEASONS } from './seasons.ts'
import { TUN } from './tuning.ts'
import type { DrelmRecord, DrelmReport } from './types.ts'

/** The heroes of both nodes, and their cacophonies. */
type Teams = readonly [first: string, second: string, caco: readonly [number, number]]

/** Whom the story gives, with a few draws, in each season. */
const STORY: readonly Teams[] = [
  ['grobrax dashas hook plugris', 'pugrigre kaiskyn gamagyn vaiho', [0, 0]],
  ['bloklovar hook pugrigre zhiragan', 'kaiskyn gamagyn dashas grobrax', [0, 0]],
]
/** The level at which the story comes by the storyteller. */
const STORY_LVL = 48

/** Teams that were made for each stage. */
const MADE: readonly (readonly Teams[])[] = [
  [
    ['pazhaglyn flyhusi klidryfax plugris', 'greplek kaiskyn tregegli bloklovar', [1, 1]],
    ['brokefas rotodram zyzeth flyhusi', 'pazhaglyn bethoth bloklovar kaiskyn', [0, 1]],
    ['geglamain quavrol pazhaglyn skazhegy', 'gamagyn bredipal rotodram kaiskyn', [0, 1]],
    ['nefeth kaiskyn rotodram bethoth', 'pazhaglyn gamagyn fytry geglamain', [1, 2]],
  ],
  [
    ['shozhim flyhusi vegyx queblik', 'klidryfax geglamain grorax beplar', [1, 2]],
    ['fogor kaiskyn zyzeth beplar', 'gamagyn tregegli gladryn flyhusi', [0, 0]],
    ['nefeth beplar pazhaglyn gabesku', 'gamagyn flyhusi kaiskyn quavrol', [1, 2]],
    ['plagyl flyhusi zhiragan gamagyn', 'rotodram kaiskyn nefeth quainyk', [0, 0]],
  ],
]
/** How far they are above the foes, and the relics that each of them could choose from. */
const MADE_ABOVE = 15
const MADE_RELICS = 40

export type Build = 'story' | 'made'

/** The record of a season that has just begun: the clock goes on to it. */
export function toSeason(game: Game, season: number): DrelmRecord {
  const now = game.now() + ((drelmPeriod(game) + season) % SEASONS.length) * TUN.days * 86_400_000
  Object.assign(game, { clock: () => now })
  delete game.state.drelm
  return drelm(game)
}

/** A player before stage `n` of a season, with the teams and cacophonies chosen. */
export function playerBefore(season: number, n: number, build: Build, seed: number): Game {
  const [first, second, caco] = build === 'story' ? STORY[season] : MADE[season][n - 1]
  const teams = [first.split(' '), second.split(' ')]
  const keys = teams.flat()
  const lvl = Math.min(MAX_LVL, SEASONS[season].stages[n - 1].lvl + MADE_ABOVE)
  const game = build === 'story' ? playerWith(keys, STORY_LVL, 0.5, seed) : playerWith(keys, lvl, 1, seed)
  if (build === 'made') {
    for (const key of keys) {
      const own = Object.keys(CONES).find((id) => CONES[id].sig === key)
      if (own) equipCone(game, key, Object.assign(game.addCone(own), { lvl, asc: 6 }).uid)
    }
    for (let i = 0; i < MADE_RELICS * keys.length; i++) rollRelic(game, lvl)
    for (const key of keys) autoEquip(game, key)
  }
  game.state.flags.drelm_open = true
  const record = toSeason(game, season)
  for (let i = 1; i < n; i++) {
    record.st[i] = { best: 30_000, nodes: [], stars: [false, false, false], clear: true, quick: false, team: [], caco: [] }
  }
  record.plan[n] = { team: teams, caco: [...caco] }
  return game
}

/** Fights a stage to its end: the reports of its nodes. */
export function fightStage(game: Game, n: number): DrelmReport[] {
  const run = drelmBegin(game, n)!
  return run.team.map((_, node) => {
    run.node = node
    const battle = drelmFight(game, game.rng.int(1e9) + 1)!
    battle.start()
    while (!battle.over) autoStep(battle)
    return game.endBattle()!.drelm!
  })
}
