// Talking to foes: moods that build up until one of them decides.
import { type ContactProfile, contactOf, type Mood } from '../../core/content/contact.ts'
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { grantEnemyReward } from '../abilities/defeat.ts'
import { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import { canAct, finishAllyTurn } from '../turns/commands.ts'
import type { BattleUnit, FoeMood } from '../unit.ts'

const MOODS: readonly FoeMood[] = ['eager', 'happy', 'angry', 'scared']
const MOOD_NAME: Record<FoeMood, string> = { eager: 'Интерес', happy: 'Довольство', angry: 'Злость', scared: 'Страх' }

function talk(battle: Battle, foe: BattleUnit, tag: BattleUnit['kit']['contact'][number]['tag']): void {
  const { fam, boss, noContact } = foe.data
  if (noContact || boss || battle.opts.noContact) {
    battle.push({ t: 'mood', u: foe, mood: 'none', text: `${foe.name} не слушает.` })
    return
  }
  const { react, lines, lonely } = contactOf(fam)
  let mood: Mood = react[tag] ?? 'none'
  if (mood !== 'none' && !battle.ask('steady', foe) && battle.rng.chance(0.2)) mood = battle.rng.pick(MOODS)
  const { rumorKind } = battle.opts
  if (rumorKind && lonely && mood === 'angry') mood = 'happy'
  if (mood === 'none') {
    battle.push({ t: 'mood', u: foe, mood, text: lines.none })
    return
  }
  foe.mood[mood] += rumorKind && mood === 'happy' ? 2 : 1
  const level = foe.mood[mood]
  const text = `${foe.name}: ${MOOD_NAME[mood]} ${level}/${TUNING.contactThreshold}`
  battle.push({ t: 'mood', u: foe, mood, level, text })
  if (level >= TUNING.contactThreshold) resolveContact(battle, foe, mood, lines)
}

/** A mood has won: the foe leaves, or loses its temper. */
export function resolveContact(battle: Battle, foe: BattleUnit, mood: FoeMood, lines: ContactProfile['lines']): void {
  battle.push({ t: 'mood', u: foe, mood, text: lines[mood], final: true })
  if (mood === 'angry') {
    foe.mood.angry = 0
    battle.addBuff(foe, { s: 'atkP', v: 0.3, turns: 3, name: 'Ярость' })
    battle.advance(foe, 0.5)
    return
  }
  foe.gone = true
  battle.push({ t: 'leave', u: foe, mood })
  grantEnemyReward(battle, foe, mood === 'scared' ? 0.3 : 0.8)
  if (mood === 'scared') return
  const { reward } = battle
  reward.contacts.push({ id: foe.id, mood })
  if (mood === 'eager') reward.gifts.push(foe.data.gift || 'medkit')
  else {
    reward.credits += 20 * foe.lvl
    reward.jade += 5
  }
}

const contacts = extend(Battle, {
  /** The current ally tries one of its ways to talk to a foe. */
  contact(index: number, target?: BattleUnit | null): boolean {
    const u = this.current
    const approach = u?.kit.contact[index]
    if (!canAct(this) || !u || !approach) return false
    const foe = target && alive(target) && this.enemies.includes(target) ? target : this.enemies.find(alive)
    this.phase = 'run'
    this.beginAction(u, 'contact')
    this.push({ t: 'act', u, name: `Контакт: ${approach.name}`, kind: 'contact' })
    if (foe) talk(this, foe, approach.tag)
    this.gainEnergy(u, TUNING.energyKill)
    this.endAction()
    this.cleanup()
    finishAllyTurn(this, u)
    return true
  },
})

type Contacts = typeof contacts
declare module '../battle.ts' {
  interface Battle extends Contacts {}
}
