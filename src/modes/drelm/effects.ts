// What the whims and cacophonies do in a battle, at the moments that it tells them.
import type { Battle } from '../../battle/battle.ts'
import type { HitOptions } from '../../battle/hit-options.ts'
import { alive, leastHealthy, round3 } from '../../battle/stats.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { grow } from '../../core/growth.ts'
import { TUNING } from '../../core/tuning.ts'
import { drelmHeldHit, drelmShatAdd, drelmShatBlast } from './shatters.ts'
import { TUN } from './tuning.ts'
import type { DrelmEffectId } from './types.ts'

/** The moments, and what each of them tells. */
export interface DrelmMoments {
  /** An ally's ultimate or combo attack is about to hit a foe, for the first time in its action. */
  ult: { src: BattleUnit; tgt: BattleUnit }
  /** An ally has hit a foe, for the first time in its action. */
  strike: { src: BattleUnit; tgt: BattleUnit }
  /** Damage over time has struck a foe. */
  dot: { u: BattleUnit; src: BattleUnit; o: HitOptions }
  foeTurn: { u: BattleUnit }
  kill: { u: BattleUnit; src: BattleUnit | null }
  /** A foe has come in. */
  spawn: { u: BattleUnit }
}

type Effect = { readonly [M in keyof DrelmMoments]?: (this: Battle, ctx: DrelmMoments[M]) => void } & {
  /** Multiplies the damage of a hit. */
  readonly calc?: (this: Battle, src: BattleUnit, tgt: BattleUnit, o: HitOptions) => number
}

const RUPTURE = 'Раскалывание'

export const FX: Readonly<Record<DrelmEffectId, Effect>> = {
  shatter: {
    ult({ src, tgt }) {
      drelmShatAdd(this, tgt, src)
    },
    foeTurn({ u }) {
      drelmShatBlast(this, u)
    },
    kill({ u }) {
      drelmShatBlast(this, u)
    },
  },

  erupt: {
    ult({ src, tgt }) {
      drelmShatAdd(this, tgt, src)
    },
  },

  excite: {
    spawn({ u }) {
      if (this.rng.chance(TUN.exciteChance)) drelmShatAdd(this, u)
    },
  },

  rupture: {
    kill({ u, src }) {
      const state = this.drelm!
      if (!u.drelmShat || state.rupture >= TUN.ruptureMax) return
      state.rupture++
      const v = round3(state.rupture * TUN.ruptureStep)
      const allies = this.livingAllies
      for (const ally of allies) this.addBuff(ally, { s: 'ultP', v, turns: 999, perm: true, name: RUPTURE }, true)
      const told = src?.side === 'ally' && alive(src) ? src : allies[0]
      if (told) this.push({ t: 'status', u: told, text: `${RUPTURE} ×${state.rupture}` })
    },
  },

  sharp: {
    calc(src, tgt, o) {
      if (o.dot && tgt.side === 'enemy') return (1 + TUN.dotUp) * TUN.dotHp * (this.opts.foeHp ?? 1)
      return src.side === 'enemy' && src.dots.length ? 1 - TUN.dotFoeCut : 1
    },
    strike({ tgt }) {
      if (tgt.dots.length) this.advance(tgt, TUN.dotAdv)
    },
  },

  slander: {
    dot({ u, src, o }) {
      const echo = { fixed: (o.fixed ?? 0) * TUN.slander, e: o.e, isDot: true, dot: true, drelmEcho: true, label: 'Клевета' }
      for (const foe of this.living) {
        if (Math.abs(foe.drelmSlot - u.drelmSlot) === 1) drelmHeldHit(this, src, foe, echo)
      }
    },
  },

  rumor: {
    strike({ src, tgt }) {
      this.addDot(src, tgt, 'shear', TUN.rumor * TUNING.enemyHp * grow(tgt.lvl), TUN.rumorTurns)
    },
  },

  defame: {
    dot() {
      const u = leastHealthy(this.livingAllies)
      if (!u) return
      this.heal(null, u, u.maxHp * TUN.defameHeal)
      this.advance(u, TUN.defameAdv)
    },
  },
}
