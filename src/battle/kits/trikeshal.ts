// Trikeshal: the first deadly blow does not bring him down.
import { kit } from '../kit.ts'

kit('trikeshal', {
  rise(battle, u) {
    if (u.flags.revived) return false
    u.flags.revived = true
    u.hp = Math.min(u.maxHp, Math.max(1, Math.round(u.maxHp * 0.5 * battle.traceTalent(u))))
    u.dots = []
    u.buffs = u.buffs.filter(({ debuff }) => !debuff)
    battle.kitFx(u, 'revived')
    battle.push({ t: 'revive', u, hp: u.hp, text: 'Непоколебимость!' })
    return true
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    revived?: boolean
  }
}
