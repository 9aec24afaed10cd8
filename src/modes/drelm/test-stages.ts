// The stages as players meet them, on auto-battle. `npm run balance -- fiction` tells them.
import { playerWith } from '../../battle/test-story-fights.ts'
import { CHARS } from '../../core/content/heroes.ts'
import type { ElementId } from '../../core/elements.ts'
import type { Game } from '../../world/game.ts'
import { MAX_LVL, PARTY } from '../../world/levels.ts'
import { SEASONS } from './seasons.ts'
import type { DrelmReport, DrelmStage } from './types.ts'
import { recOf } from './waves.ts'

/** Whom the story leaves, and whom its draws bring along. */
const STORY = ['grobrax', 'vaiho', 'dashas', 'veklaith', 'plagyl', 'bloklovar', 'zhiragan', 'hook']

const heals = (id: string): boolean => CHARS[id].path === 'gadrates'

/** Paths that serve a season's whim, the best first. */
const FITTING: readonly (readonly string[])[] = [
  ['nyden', 'shyhax', 'sasil'],
  ['zebrath', 'nyden', 'shyhax'],
]

/** For each node a healer and those who fit its foes and the whim, the rarest first. */
function chosen({ nodes }: DrelmStage, season: number): string[][] {
  const worth = (id: string, rec: readonly ElementId[]): number => {
    const path = FITTING[season].indexOf(CHARS[id].path)
    return CHARS[id].rarity + (rec.includes(CHARS[id].elem) ? 2 : 0) + (path < 0 ? 0 : 3 - path)
  }
  const free = Object.keys(CHARS).filter((id) => !id.startsWith('grobrax_'))
  const take = (n: number, fits: (id: string) => boolean, rec: readonly ElementId[]): string[] => {
    const taken = free
      .filter(fits)
      .sort((a, b) => worth(b, rec) - worth(a, rec))
      .slice(0, n)
    for (const id of taken) free.splice(free.indexOf(id), 1)
    return taken
  }
  return nodes.map((node) => {
    const rec = recOf(node)
    return [...take(1, heals, rec), ...take(PARTY - 1, (id) => !heals(id), rec)]
  })
}

/** How a player comes to a stage: the share of the equipment of their level that they have, and how far they are above the foes. */
export const BUILDS = {
  /** As the story leaves them. */
  story: { gear: 0.3, above: 0 },
  /** With teams that were picked for the foes. */
  picked: { gear: 0.6, above: 0 },
  /** With such teams, and everything that can be had. */
  built: { gear: 1, above: 12 },
}
export type Build = keyof typeof BUILDS

/** A player before stage `n` of a season. */
export function playerBefore(season: number, n: number, build: Build, seed: number): Game {
  const stage = SEASONS[season].stages[n - 1]
  const { gear, above } = BUILDS[build]
  const teams = build === 'story' ? [STORY.slice(0, PARTY), STORY.slice(PARTY)] : chosen(stage, season)
  const game = playerWith(teams.flat(), Math.min(MAX_LVL, stage.lvl + above), gear, seed)
  game.state.flags.drelm_open = true
  const record = game.drelm()
  record.period += (record.period + season) % SEASONS.length
  for (let i = 1; i < n; i++) {
    record.st[i] = { best: 30_000, nodes: [], stars: [false, false, false], clear: true, quick: false, team: [], caco: [] }
  }
  game.drelmTeams(n).splice(0, teams.length, ...teams)
  return game
}

/** Fights a stage to its end: the reports of its nodes. */
export function fightStage(game: Game, n: number, caco = 0): DrelmReport[] {
  for (const node of game.drelmTeams(n).keys()) game.drelmSetCaco(n, node, caco)
  const run = game.drelmBegin(n)!
  return run.team.map((_, node) => {
    run.node = node
    const battle = game.drelmFight(game.rng.int(1e9) + 1)!
    battle.start()
    while (!battle.over) battle.autoStep()
    return game.endBattle()!.drelm!
  })
}
