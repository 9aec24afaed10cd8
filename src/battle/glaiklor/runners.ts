// How Glaiklor skills are played. A hero's skill names its routine; without a name its steps are taken one by one.
import { addRules } from '../../core/add-rules.ts'
import type { GlaiklorSkill, GlaiklorStep } from '../../core/content/heroes.ts'
import type { Battle } from '../battle.ts'
import { alive, healthiest } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { glaiklorHit } from './damage.ts'
import { gainPunch } from './humour.ts'

type Runner = (battle: Battle, u: BattleUnit, skill: GlaiklorSkill) => void

export const goesOn = (battle: Battle): boolean => !battle.over && battle.enemies.some(alive)

function step(battle: Battle, u: BattleUnit, f: GlaiklorStep): void {
  switch (f.k) {
    case 'glaiklorAll':
      for (const foe of battle.living) glaiklorHit(battle, u, foe, f.m, { tough: f.tough ?? 0 })
      return
    case 'glaiklorOne': {
      const foe = healthiest(battle)
      if (foe) glaiklorHit(battle, u, foe, f.m, { tough: f.tough ?? 0 })
      return
    }
    case 'glaiklorBounce':
      for (let n = 0; n < f.n && goesOn(battle); n++) {
        glaiklorHit(battle, u, battle.rng.pick(battle.living), f.m, { tough: f.tough ?? 0 })
      }
      return
    case 'punch':
      gainPunch(battle, f.v, u)
  }
}

export const GLAIKLOR_RUN: Record<string, Runner> = {
  fx(battle, u, { fx = [] }) {
    for (const f of fx) if (goesOn(battle)) step(battle, u, f)
  },
}

/** Adds the routines of single heroes. */
export function glaiklorRuns(runners: Record<string, Runner>): void {
  addRules('Glaiklor routine', GLAIKLOR_RUN, runners)
}
