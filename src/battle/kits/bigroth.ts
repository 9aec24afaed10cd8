// Bigroth: her robot takes part of every blow and answers it.
import { effects, kit, techniques } from '../kit.ts'
import { alive } from '../stats.ts'

kit('bigroth', {
  opening(battle, u) {
    battle.addBuff(u, { s: 'dr', v: 0.1, turns: 999, name: 'Руки Тресодрун' }, true)
  },

  /** A promised answer comes in any case, the usual one when she was struck herself. */
  counter(battle, u, foe, hit) {
    const strong = (u.flags.promise ?? 0) > 0
    const answers = strong || hit.includes(u) || (battle.kitFx(u, 'counterOthers') === true && battle.rng() < 0.5)
    if (answers) battle.tresodrunCounter?.(u, foe, strong)
  },
})

effects({
  /** Strikes the foes that the robot has marked, and takes the marks off. */
  tresodrunMarked(battle, { m = 0 }, src, { kind, hits }) {
    for (const foe of battle.living) {
      if (!alive(foe) || !foe.buffs.some(({ s }) => s === 'tresodrunMark')) continue
      foe.buffs = foe.buffs.filter(({ s }) => s !== 'tresodrunMark')
      hits.add(foe)
      battle.hit(src, foe, m, { kind, tough: 10 })
    }
  },
})

techniques({
  bigrothBait(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 0.8, { tough: 5, kind: 'tech', label: 'Тресодрун' })
    battle.addBuff(src, { s: 'aggro', v: 4, turns: 2, name: 'За спиной Тресодрун' })
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** Strong answers left. */
    promise?: number
  }
}
