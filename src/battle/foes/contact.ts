// Talking to foes: moods that build up until one of them decides.
import { CONTACT, type ContactProfile, type Mood } from '../../core/content/contact.ts'
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import type { BattleUnit, FoeMood } from '../unit.ts'

const MOODS: readonly FoeMood[] = ['eager', 'happy', 'angry', 'scared']
const MOOD_NAME: Record<FoeMood, string> = { eager: 'Интерес', happy: 'Довольство', angry: 'Злость', scared: 'Страх' }

const contacts = extend(Battle, {
  /** The current ally tries one of its ways to talk to a foe. */
  contact(index: number, target?: BattleUnit | null): boolean {
    const u = this.current
    const approach = u?.kit.contact[index]
    if (!this.canAct() || !u || !approach) return false
    const foe = target && alive(target) && this.enemies.includes(target) ? target : this.enemies.find(alive)
    this.phase = 'run'
    this.beginAction(u, 'contact')
    this.push({ t: 'act', u, name: `Контакт: ${approach.name}`, kind: 'contact' })
    if (foe) this.talk(foe, approach.tag)
    this.gainEnergy(u, TUNING.energyKill)
    this.endAction()
    this.cleanup()
    this.finishAllyTurn(u)
    return true
  },

  talk(foe: BattleUnit, tag: BattleUnit['kit']['contact'][number]['tag']): void {
    const { fam, boss, noContact } = foe.data
    if (noContact || boss || this.opts.noContact) {
      this.push({ t: 'mood', u: foe, mood: 'none', text: `${foe.name} не слушает.` })
      return
    }
    const profile = CONTACT[fam] ?? CONTACT.spawn
    let mood: Mood = profile?.react[tag] ?? 'none'
    if (mood !== 'none' && this.rng.chance(0.2)) mood = this.rng.pick(MOODS)
    const { rumorKind } = this.opts
    if (rumorKind && mood === 'angry' && fam === 'shade') mood = 'happy'
    if (mood === 'none') {
      this.push({ t: 'mood', u: foe, mood, text: profile?.lines.none ?? '…' })
      return
    }
    foe.mood[mood] += rumorKind && mood === 'happy' ? 2 : 1
    const level = foe.mood[mood]
    const text = `${foe.name}: ${MOOD_NAME[mood]} ${level}/${TUNING.contactThreshold}`
    this.push({ t: 'mood', u: foe, mood, level, text })
    if (level >= TUNING.contactThreshold) this.resolveContact(foe, mood, profile)
  },

  /** A mood has won: the foe leaves, or loses its temper. */
  resolveContact(foe: BattleUnit, mood: FoeMood, profile: ContactProfile): void {
    this.push({ t: 'mood', u: foe, mood, text: profile.lines[mood], final: true })
    if (mood === 'angry') {
      foe.mood.angry = 0
      this.addBuff(foe, { s: 'atkP', v: 0.3, turns: 3, name: 'Ярость' })
      this.advance(foe, 0.5)
      return
    }
    foe.gone = true
    this.push({ t: 'leave', u: foe, mood })
    this.grantEnemyReward(foe, mood === 'scared' ? 0.3 : 0.8)
    if (mood === 'scared') return
    const { reward } = this
    reward.contacts.push({ id: foe.id, mood })
    if (mood === 'eager') reward.gifts.push(foe.data.gift || 'medkit')
    else {
      reward.credits += 20 * foe.lvl
      reward.jade += 5
    }
  },
})

type Contacts = typeof contacts
declare module '../battle.ts' {
  interface Battle extends Contacts {}
}
