// How long each thing that happens in a battle stays on show.
import type { EventKind } from '../events.ts'

/** Seconds at speed 1. Features add their own kinds (on-screen.ts). */
export const EV_TIME: Readonly<Record<string, number | undefined>> = {
  act: 0.55,
  dmg: 0.2,
  tough: 0,
  break: 0.75,
  heal: 0.2,
  shield: 0.12,
  status: 0.1,
  kill: 0.35,
  text: 1.1,
  mood: 1.2,
  summon: 0.45,
  wave: 0.9,
  lock: 1.1,
  recover: 0.3,
  revive: 0.7,
  leave: 0.45,
  flee: 0.8,
  fusion: 1,
  chaos: 0.55,
  turn: 0.05,
  win: 0.5,
  lose: 0.6,
  fled: 0.3,
  miss: 0.35,
} satisfies Partial<Record<EventKind, number>> & Record<string, number>

/** What the speed key goes through. */
export const BATTLE_SPEEDS: readonly number[] = [1, 2, 3]
