// What the foes of the sky ship do wherever they fight: rise again, feed on their soldiers, take others down with them.
import { wrap } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const SELF_BUFF = '#ffd060'

function riseAgain(battle: Battle, foe: BattleUnit, { hp, text }: { hp: number; text: string }): void {
  // Marks the rebirth as spent, so the next fall goes the usual way.
  foe.flags.reborn = true
  foe.hp = Math.round(foe.maxHp * hp)
  foe.dots = []
  // Buffs survive the rebirth; debuffs and damage over time don't.
  foe.buffs = foe.buffs.filter(({ debuff }) => !debuff)
  battle.push({ t: 'revive', u: foe, hp: foe.hp, text })
}

function aftermath(battle: Battle, foe: BattleUnit): void {
  const { lfRebound, deathBlast, lord } = foe.data
  if (lfRebound && battle.living.length) {
    for (const u of battle.living) battle.advance(u, lfRebound)
    battle.push({ t: 'text', text: 'Отражённый вой: звери рядом ходят раньше.' })
  }
  // The living are gathered first, so no random pick is made from an empty list.
  const heroes = deathBlast ? battle.allies.filter(alive) : []
  if (deathBlast && heroes.length) {
    const { pct, e, name } = deathBlast
    battle.hit(foe, battle.rng.pick(heroes), 0, { raw: Math.round(pct * foe.maxHp), e, kind: 'enemy', label: name })
  }
  if (!lord) return
  // Those who could rise fall with their lord. They are marked dead directly, without onZero, so
  // no rebirth steps in, and rewarded is set along with it.
  for (const u of battle.living.filter(({ data }) => data.rebirth)) {
    Object.assign(u, { dead: true, rewarded: true })
    battle.push({ t: 'kill', u })
  }
}

wrap(
  Battle,
  'onZero',
  (previous) =>
    function (u, src) {
      // A foe already dead or gone must not set off its aftermath a second time.
      if (u.side !== 'enemy' || u.dead || u.gone) return previous.call(this, u, src)
      // Returns without the usual handling of a fall, so the foe is never marked dead on the way.
      if (u.data.rebirth && !u.flags.reborn) return riseAgain(this, u, u.data.rebirth)
      previous.call(this, u, src)
      // The usual handling may leave the foe standing, so its mark is checked before anything
      // follows.
      if (u.dead) aftermath(this, u)
    },
)

wrap(
  Battle,
  'enemyTurn',
  (previous) =>
    function (foe) {
      previous.call(this, foe)
      const { drain } = foe.data
      if (!drain || !alive(foe) || this.over) return
      // Feeding needs another living foe whose rebirth is still unspent; soldiers who have risen
      // once no longer count.
      if (!this.living.some((u) => u !== foe && u.data.rebirth && !u.flags.reborn)) return
      const v = Math.round(drain.pct * foe.maxHp)
      foe.hp = Math.min(foe.maxHp, foe.hp + v)
      this.push({ t: 'heal', u: foe, v, hp: foe.hp })
      this.push({ t: 'text', text: `${drain.text}: пока рядом стоят солдаты, он тянет из них силы.`, warn: true })
    },
)

wrap(
  Battle,
  'echoSelfFx',
  (previous) =>
    function (foe, effect) {
      const { k, s, v = 0, turns = 1, name = '' } = effect
      if (k === 'lfSelfBuff' && s) {
        this.addBuff(foe, { s, v, turns, name }, true)
        this.push({ t: 'status', u: foe, text: name, col: SELF_BUFF })
      } else if (k === 'hpCost') {
        // The price never kills: at 150 health of 1000, a v of 0.2 would take 200, and the foe is
        // left with 1.
        foe.hp = Math.max(1, foe.hp - Math.round(v * foe.maxHp))
        this.push({ t: 'text', text: `${foe.name} платит за призыв своим здоровьем.` })
      } else return previous.call(this, foe, effect)
      // Tells the caller that the effect was handled here; other kinds get the answer of the
      // previous rule.
      return true
    },
)

declare module '../unit.ts' {
  interface UnitFlags {
    /** Its single rebirth is used up. */
    reborn?: boolean
  }
}
