// Zibek: every fifth blow or prayer fails, and her tears make the next one stronger.
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import type { ActionKind } from '../hit-options.ts'
import { effects, kit, techniques } from '../kit.ts'
import { alive, unholy } from '../stats.ts'
import { gift } from '../trace-tools.ts'
import type { BattleUnit } from '../unit.ts'

const canFail = (kind: ActionKind): boolean => kind === 'basic' || kind === 'skill'

const tears = extend(Battle, {
  weep(u: BattleUnit): void {
    u.flags.tears = Math.min(TUNING.tearsMax, (u.flags.tears ?? 0) + 1)
    this.push({ t: 'status', u, text: `Слёзы ${u.flags.tears}`, col: '#9ad0ff' })
  },
})

kit('zibek', {
  begin(battle, u, { kind }) {
    u.flags.failed = canFail(kind) && battle.rng.chance(TUNING.zibekFail)
    if (u.flags.failed) battle.push({ t: 'fail', u })
  },

  done(battle, u, { kind }) {
    if (!canFail(kind)) return
    if (u.flags.failed) {
      battle.weep(u)
      battle.elFailed(u)
      battle.kitFx(u, 'zibekFail')
    } else u.flags.tears = 0
    u.flags.failed = false
  },

  /** Tears weigh more against the unholy; what has failed weighs less. */
  mult(battle, u, { holy }, target, m, preview) {
    const wet = holy && unholy(target) ? holy * TUNING.tearsHoly * battle.traceTalent(u) * (u.flags.tears ?? 0) : 0
    return (m + wet) * (!preview && u.flags.failed ? TUNING.failMult : 1)
  },

  healBonus: (battle, u) => TUNING.tearsHeal * battle.traceTalent(u) * (u.flags.tears ?? 0),
  aggro: (_battle, _u, foe) => (unholy(foe) ? TUNING.unholyAggro : 1),
  taken: (_battle, _u, src) => (unholy(src) ? 1 - TUNING.unholyDr : 1),

  purgeAll: (battle, u) => battle.hasBonus(u, 'a2'),
  reviveUp: (battle, u) => (battle.hasBonus(u, 'a4') ? 0.25 : 0),

  zibekFail(battle, u) {
    if (battle.eidOn(u, 1)) battle.gainEnergy(u, 10)
  },

  dmg: (battle, u, foe, { kind }) => (kind === 'basic' && unholy(foe) && battle.eidOn(u, 4) ? 0.4 : 0),

  act(battle, u, kind, { ally }) {
    if (kind === 'skill' && alive(ally) && battle.eidOn(u, 2)) battle.addBuff(ally, gift(u, 2, 'dmgP', 0.15, 2))
    if (kind !== 'ult') return
    if (battle.hasBonus(u, 'a6')) for (const other of battle.livingAllies) battle.cleanseFirst(other)
    const fallen = battle.eidOn(u, 6) ? battle.allies.filter(({ dead, gone }) => dead && !gone) : []
    for (const other of fallen) battle.reviveAlly(other, u)
    if (fallen.length) battle.push(battle.orderSnap(battle.current))
  },
})

effects({
  /** Takes a buff off an unholy foe. */
  purge(battle, _f, src, { targets: { main } }) {
    if (!main || !alive(main) || !unholy(main)) return
    while (battle.dispel(main) && battle.kitFx(src, 'purgeAll') === true);
  },
})

techniques({
  zibekTech(battle, src) {
    for (const u of battle.livingAllies) battle.heal(src, u, u.maxHp * 0.1)
    for (const foe of battle.living) {
      if (foe.data.boss) continue
      foe.mood.happy++
      battle.push({ t: 'status', u: foe, text: 'Довольство +1' })
    }
  },
})

type Tears = typeof tears
declare module '../battle.ts' {
  interface Battle extends Tears {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    tears?: number
    /** The running action goes wrong. */
    failed?: boolean
  }
}
