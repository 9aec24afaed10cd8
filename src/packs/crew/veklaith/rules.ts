import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import type { Battle } from '../../../battle/battle.ts'
import { kit } from '../../../battle/kit.ts'
import { round3, slowed } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'

const RIDING = 'Верхом на ветре'

function veklaithTalent(battle: Battle, u: BattleUnit): void {
  const { flags, buffs } = u
  if (flags.wind || (flags.windCd ?? 0) > 0) return
  flags.wind = true
  flags.windCd = battle.eidOn(u, 2) ? 1 : 2
  buffs.push(makeBuff({ s: 'resPen', v: round3(0.36 * battle.traceTalent(u)), turns: 99, name: RIDING }))
  battle.push({ t: 'status', u, text: RIDING })
}

kit('veklaith', {
  aided: (battle, u) => veklaithTalent(battle, u),

  acted(_battle, u, _kind, attacked) {
    if (!attacked || !u.flags.wind) return
    u.flags.wind = false
    u.buffs = u.buffs.filter(({ name }) => name !== RIDING)
  },

  free(_battle, { flags }) {
    if (flags.windCd) flags.windCd--
  },

  start(battle, u) {
    if (battle.hasBonus(u, 'a4')) u.buffs.push(makeBuff({ cond: 'hp30up', ...gift(u, 'a4', 'aggro', -0.5, 999) }))
  },

  act(battle, u, kind, { main }) {
    if (kind !== 'skill') return
    if (battle.hasBonus(u, 'a6')) battle.addBuff(u, gift(u, 'a6', 'spdP', 0.1, 2))
    const slow = battle.eidOn(u, 6) ? main?.buffs.find(({ s, src }) => s === 'spdP' && src === u) : undefined
    if (slow) slow.v = -0.2
  },

  kill(battle, u) {
    if (battle.acting === u && battle.actKind === 'ult' && battle.eidOn(u, 4)) battle.hasten(u, 1)
  },

  crit: (battle, u, foe) => (foe.hp >= foe.maxHp / 2 && battle.eidOn(u, 1) ? 0.12 : 0),
  dmg: (battle, u, foe, { kind }) => (kind === 'basic' && slowed(foe) && battle.hasBonus(u, 'a2') ? 0.4 : 0),
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The next attack has the wind under it; turns until that can happen again. */
    wind?: boolean
    windCd?: number
  }
}
