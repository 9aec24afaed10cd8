// Whom the guide helps to build up: one of the crew, or a hero who can still be drawn.
import { TRACES } from '../../core/content/traces.ts'
import type { Game } from '../game.ts'
import { guideState } from './record.ts'
import { type WarpSource, warpSources } from './warp-sources.ts'

/** Nothing when the chosen hero is neither in the crew nor to be drawn. */
export function guideTarget(game: Game): string | undefined {
  const key = game.state.guide?.target
  return key && (guideOwned(game, key) || guideIsWarp(key)) ? key : undefined
}

export function setGuideTarget(game: Game, key: string): void {
  guideState(game).target = key
}

/** A guest is not owned. */
export function guideOwned(game: Game, key: string): boolean {
  const entry = game.state.roster[key]
  return !!entry && !entry.guest
}

function guideIsWarp(key: string): boolean {
  return warpSources().has(key)
}

export function guideWarpHeroes(): string[] {
  return [...warpSources().keys()]
}

export function guideWarpInfo(key: string): WarpSource | undefined {
  return warpSources().get(key)
}

export function guideTargets(game: Game): string[] {
  const owned = Object.keys(game.state.roster).filter((key) => guideOwned(game, key) && TRACES[game.kitOf(key)])
  return [
    ...owned.filter((key) => guideIsWarp(key)),
    ...owned.filter((key) => !guideIsWarp(key)),
    ...guideWarpHeroes().filter((id) => !guideOwned(game, id)),
  ]
}
