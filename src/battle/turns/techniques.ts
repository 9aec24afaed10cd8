// Techniques prepared on the field: what they do as the battle begins. Many heroes bring their own (kit.ts).
import { CHARS } from '../../core/content/heroes.ts'
import { grow } from '../../core/growth.ts'
import type { BattleTech } from '../../world/battle-options.ts'
import { tryFreeze } from '../abilities/statuses.ts'
import type { Battle } from '../battle.ts'
import { TECHNIQUES, techniques } from '../kit.ts'
import { atkOf, defOf } from '../stats.ts'

techniques({
  healAll(battle, src) {
    for (const u of battle.livingAllies) battle.heal(src, u, u.maxHp * 0.15)
  },
  shieldAll(battle, src) {
    for (const u of battle.livingAllies) battle.giveShield(u, defOf(src) * 0.24 + 30 * grow(src.lvl), 2)
  },
  freezeAll(battle, src) {
    for (const foe of battle.living) tryFreeze(battle, src, foe, 1)
  },
  selfAtk(battle, src) {
    battle.addBuff(src, { s: 'atkP', v: 0.4, turns: 3, name: 'Техника' })
  },
  fireVuln(battle, src) {
    const debuff = { s: 'fireVuln', v: 0.2, turns: 2, name: 'Уязвимость к огню', debuff: true, src } as const
    for (const foe of battle.living) battle.addBuff(foe, debuff)
  },
  slowAll(battle, src) {
    const debuff = { s: 'spdP', v: -0.1, turns: 2, name: 'Замедление', debuff: true, src } as const
    for (const foe of battle.living) {
      battle.delay(foe, 0.2)
      battle.addBuff(foe, debuff)
    }
  },
  weaken(battle, src) {
    const debuff = { s: 'dmgDealtDown', v: 0.3, turns: 1, name: 'Ослабление', debuff: true, src } as const
    for (const foe of battle.living) battle.addBuff(foe, debuff)
  },
  stunOne(battle) {
    const u = battle.rng.pick(battle.living)
    if (!u) return
    u.stun = 1
    battle.push({ t: 'status', u, text: 'Оглушение', debuff: true })
  },
  fireAoe(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 0.5, { e: 'fire', tough: 5, kind: 'tech' })
  },
  elecAoe(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 0.8, { e: 'elec', tough: 5, kind: 'tech' })
  },
  teamAtk(battle, src) {
    const buff = { s: 'atkP', v: 0.15, turns: 2, name: src.kit.tech.name } as const
    for (const u of battle.livingAllies) battle.addBuff(u, buff)
  },
  delayAll(battle) {
    for (const foe of battle.living) battle.delay(foe, 0.25)
  },
  burnAll(battle, src) {
    for (const foe of battle.living) battle.addDot(src, foe, 'burn', atkOf(src) * 0.35, 2)
  },
  defDownAll(battle, src) {
    const debuff = { s: 'defDown', v: 0.2, turns: 2, name: 'Защита −20%', debuff: true, src } as const
    for (const foe of battle.living) battle.addBuff(foe, debuff)
  },
})

export function applyTech(battle: Battle, { charId, fx }: BattleTech): void {
  if (battle.over) return
  const src = battle.allies.find((u) => u.charId === charId) ?? battle.allies[0]
  if (!src) return
  battle.push({ t: 'text', text: `Техника: ${CHARS[charId]?.tech.name ?? ''}` })
  const rule = TECHNIQUES[fx]
  rule?.(battle, src)
  battle.cleanup()
}
