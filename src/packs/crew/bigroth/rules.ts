// Bigroth: her robot takes part of every blow, answers it and remembers who struck.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { cleanse, curable } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import type { BattleUnit } from '../../../battle/unit.ts'

const MARK = 'tresodrunMark'

/** The robot answers a foe; `strong` as it has promised, and the foe's neighbours too. */
function tresodrunCounter(battle: Battle, u: BattleUnit, foe: BattleUnit, strong: boolean): void {
  const { flags } = u
  if (strong) flags.promise = (flags.promise ?? 1) - 1
  const beside = strong ? battle.adjacent(battle.living, foe) : []
  const m = 1.6 * battle.traceTalent(u) + (strong ? (flags.promiseM ?? 1) : 0)
  const name = strong ? 'Тресодрун обещал' : 'Тресодрун отвечает'
  outOfTurn(battle, u, { name, fid: strong ? 'tresodrunP' : 'tresodrun' }, () => {
    battle.hit(u, foe, m, { e: 'phys', tough: strong ? 20 : 10, kind: 'follow' })
    tresodrunMark(battle, foe)
    for (const other of beside) {
      battle.hit(u, other, m / 2, { e: 'phys', tough: 10, kind: 'follow' })
      tresodrunMark(battle, other)
    }
    battle.gainEnergy(u, 5)
    return [foe, ...beside]
  })
}

/** The robot remembers a foe. */
function tresodrunMark(battle: Battle, foe: BattleUnit): void {
  battle.addBuff(foe, { s: MARK, v: 0, turns: 999, name: 'Метка Тресодрун', debuff: true, src: battle.ally('bigroth') })
}

kit('bigroth', {
  stands(battle, u) {
    battle.addBuff(u, { s: 'dr', v: 0.1, turns: 999, name: 'Руки Тресодрун' }, true)
  },

  /** A promised answer comes in any case, the usual one when she was struck herself. */
  counter(battle, u, hit, foe) {
    const strong = (u.flags.promise ?? 0) > 0
    const answers = strong || hit.includes(u) || (battle.ask('counterOthers', u) === true && battle.rng.chance(0.5))
    if (answers) tresodrunCounter(battle, u, foe, strong)
  },

  attacked(battle, u) {
    if (battle.hasBonus(u, 'a2') && curable(u) && battle.rng.chance(0.35)) cleanse(battle, u)
    if (battle.eidOn(u, 4)) battle.addBuff(u, gift(u, 4, 'dr', 0.3, 1), true)
  },

  act(battle, u, kind) {
    if (kind === 'ult' && battle.eidOn(u, 2)) battle.addBuff(u, gift(u, 2, 'atkP', 0.3, 2))
  },

  counterOthers: (battle, u) => battle.eidOn(u, 6),
  ccRes: (battle, u) => (battle.hasBonus(u, 'a4') ? 0.35 : 0),
  dmg: (battle, u, _foe, { kind }) => (kind === 'follow' && battle.hasBonus(u, 'a6') ? 0.3 : 0),
})

effects({
  /** Strikes the foes that the robot has marked, and takes the marks off. */
  tresodrunMarked(battle, { m = 0 }, src, { kind, hits }) {
    for (const foe of battle.living) {
      if (!alive(foe) || !foe.buffs.some(({ s }) => s === MARK)) continue
      if (!battle.eidOn(src, 1)) foe.buffs = foe.buffs.filter(({ s }) => s !== MARK)
      hits.add(foe)
      battle.hit(src, foe, m, { kind, tough: 10 })
    }
  },

  tresodrunMark(battle) {
    for (const foe of battle.living) tresodrunMark(battle, foe)
  },

  promise(_battle, { v, m }, { flags }) {
    flags.promise = Number(v)
    flags.promiseM = m
  },
})

techniques({
  bigrothBait(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 0.8, { tough: 5, kind: 'tech', label: 'Тресодрун' })
    battle.addBuff(src, { s: 'aggro', v: 4, turns: 2, name: 'За спиной Тресодрун' })
  },
})

previews({
  tresodrunMarked(battle, { m = 0 }, src, { action: { kind }, add }) {
    for (const foe of battle.living) if (foe.buffs.some(({ s }) => s === MARK)) add(src, foe, m, { kind, tough: 10 })
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Strong answers left, and what they add to the multiplier. */
    promise?: number
    promiseM?: number
  }
}
declare module '../../../core/content/stats.ts' {
  interface Stats {
    tresodrunMark: true
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** `m` more on marked foes, who lose the mark; marks on every foe; `v` strong counters. */
    tresodrunMarked: true
    tresodrunMark: true
    promise: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Whether the robot may answer a blow at somebody else. */
    counterOthers(): boolean
  }
}
