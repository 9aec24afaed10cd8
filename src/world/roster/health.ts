// Hit points and energy that heroes carry between battles.
import { CHARS } from '../../core/content/heroes.ts'
import { extend } from '../../core/extend.ts'
import { clamp } from '../../core/math.ts'
import { Game } from '../game.ts'

/** Keeps the hit points within a maximum that may have sunk. */
export function clampHp(game: Game, key: string): void {
  const entry = game.state.roster[key]
  if (entry && entry.hp !== null) entry.hp = Math.min(entry.hp, game.charStats(key).hp)
}

export function canCharge(game: Game, key: string): boolean {
  const { cur, max } = energyOf(game, key)
  return !!game.state.roster[key] && !isDown(game, key) && cur < max
}

export function charge(game: Game, key: string, amount: number): void {
  const { cur, max } = energyOf(game, key)
  game.state.roster[key].energy = Math.min(max, cur + amount)
}

export function isDown(game: Game, key: string): boolean {
  const hp = game.state.roster[key]?.hp ?? null
  return hp !== null && hp <= 0
}

/** `max` is 0 for heroes whose ultimate needs no energy. */
export function energyOf(game: Game, key: string): { cur: number; max: number } {
  const kit = CHARS[game.kitOf(key)]
  const max = !kit || kit.notes ? 0 : kit.energy
  return { cur: clamp(game.state.roster[key]?.energy ?? 0, 0, max), max }
}

/** Heals everybody. */
export function restParty(game: Game): void {
  for (const entry of Object.values(game.state.roster)) entry.hp = null
}

const health = extend(Game, {
  /** The health and the energy with which a hero would fight here. */
  hpHere(key: string): { cur: number; max: number } {
    const { hp: max } = this.charStats(key)
    return { cur: this.state.roster[key]?.hp ?? max, max }
  },
  energyHere(key: string): { cur: number; max: number } {
    return energyOf(this, key)
  },
})

type Health = typeof health
declare module '../game.ts' {
  interface Game extends Health {}
}
