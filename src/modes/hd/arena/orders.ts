// What players do beside casting and trading: they lead their hero, spend its points, call it back, buy it out of death, begin
// a wave early and rebuild turrets.
import { extend } from '../../../core/extend.ts'
import { N } from '../math/trig.ts'
import { KITS } from '../registry.ts'
import { at, TUN } from '../tables/constants.ts'
import type { HdCommand, HdCommandOf, HdHero, HdPart } from '../types.ts'
import { Arena } from './arena.ts'
import { abilCap } from './stats.ts'

/** How near a hero stands to rebuild a turret. */
const REBUILD_R = 96

const orders = extend(Arena, {
  /** Hands over an order; it is carried out at the start of the next step. A host at a table puts its own sender here. */
  cmd(command: HdCommand): void {
    this.queue.push({ ...command, p: command.p ?? 0 })
  },

  applyCmds(): void {
    const { queue } = this
    if (!queue.length) return
    this.queue = []
    for (const command of queue) {
      const h = this.heroes[command.p ?? 0]
      if (!h) continue
      this.evP = h.pl
      if (command.t !== 'away') h.cmdT = this.time
      this.obey(h, command)
    }
    this.evP = undefined
  },

  obey(h: HdHero, c: HdCommand): void {
    switch (c.t) {
      case 'move':
        this.orderMove(h, c)
        break
      case 'goto':
        if (h.dead) break
        this.standDown(h)
        h.recall = 0
        h.path = this.pathTo(h, c.x, c.y, TUN.heroPathLimit)
        break
      case 'attack':
        if (!this.foeById(c.id)) break
        this.standDown(h)
        h.forced = c.id
        h.sel = c.id
        break
      case 'target':
        h.sel = this.foeById(c.id)?.uid
        break
      case 'stop':
        this.standDown(h)
        h.standAt = { x: h.x, y: h.y }
        break
      case 'hold':
        h.hold = c.on ?? !h.hold
        h.standAt = { x: h.x, y: h.y }
        break
      case 'cast':
        this.cast(h, c.slot, c)
        break
      case 'up':
        this.up(h, c.slot)
        break
      case 'pick':
        this.pick(h, c.lvl ?? this.needPick(h), c.i)
        break
      case 'roll':
        this.rollCmd(h, c)
        break
      case 'use':
        this.useItem(h, c.i, c)
        break
      case 'buy':
        this.buyItem(h, c.id, c)
        break
      case 'upgrade':
        this.upgrade(h, c.i)
        break
      case 'sell':
        this.sellItem(h, c.i)
        break
      case 'recall':
        this.recall(h)
        break
      case 'buyback':
        this.buyback(h)
        break
      case 'early':
        this.early(h)
        break
      case 'restore':
        this.restore(h, c.i)
        break
      case 'away':
        h.away = c.on
        break
    }
  },

  /** Clears where the hero goes and whom it was sent after. */
  standDown(h: HdHero): void {
    h.path = undefined
    h.moveDir = undefined
    h.forced = undefined
    h.chase = undefined
  },

  /** A zero direction ends the free movement and leaves the other orders. */
  orderMove(h: HdHero, { dx, dy }: HdCommandOf<'move'>): void {
    const length = N.hypot(dx, dy)
    if (length > 0) {
      this.standDown(h)
      h.recall = 0
      h.chan = undefined
      h.moveDir = { x: dx / length, y: dy / length }
    } else {
      h.moveDir = undefined
      h.standAt = { x: h.x, y: h.y }
    }
  },

  recall(h: HdHero): void {
    if (h.dead || h.recallCd > 0 || h.recall > 0) return
    h.recall = TUN.recallT
    this.standDown(h)
    this.emit({ t: 'msg', text: 'Возврат на площадь', p: h.pl })
  },

  canUp(h: HdHero, slot: HdPart): boolean {
    return h.pts > 0 && this.pieceOf(h, slot) !== undefined && h.abil[slot] < abilCap(slot, h.lvl)
  },

  up(h: HdHero, slot: HdPart): void {
    if (!this.canUp(h, slot)) return
    h.abil[slot]++
    h.pts--
    this.emit({ t: 'up', slot })
  },

  /** The level whose trace or eidolon is still to be picked, or 0. */
  needPick(h: HdHero): number {
    if (h.kit) return 0
    for (const lvl of [10, 20] as const) if (h.lvl >= lvl && h.picks[lvl] === undefined) return lvl
    return 0
  },

  pick(h: HdHero, lvl: number, i: number): void {
    const kit = h.kit ? undefined : KITS[h.key]
    const choice = lvl === 10 ? kit?.tr[i] : lvl === 20 ? kit?.ei[i] : undefined
    if (!kit || !choice || (lvl !== 10 && lvl !== 20) || h.lvl < lvl || h.picks[lvl] !== undefined) {
      this.emit({ t: 'deny', why: '' })
      return
    }
    h.picks[lvl] = i
    this.emit({ t: 'pick', lvl, name: choice.name })
    kit.onPick?.(this, h, lvl, i)
  },

  /** Takes the gold of a price, or tells that there is too little. */
  pay(h: HdHero, price: number): boolean {
    if (h.gold < price) {
      this.emit({ t: 'deny', why: 'Мало золота' })
      return false
    }
    h.gold -= price
    this.stats.spent += price
    return true
  },

  buyback(h: HdHero): void {
    if (!h.dead) this.emit({ t: 'deny', why: '' })
    else if (h.bought) this.emit({ t: 'deny', why: 'Срочный вызов уже был в этой волне' })
    else if (this.pay(h, Math.round(at(TUN.buyback, h.lvl)))) {
      h.bought = true
      this.respawnHero(h)
      this.say(h, 'Возвращение в бой')
    }
  },

  respawnHero(h: HdHero): void {
    this.place(h, this.spawnAt(h.pl))
    h.dead = false
    h.hp = h.hpMax
    h.en = Math.max(0, h.en)
    h.respawn = 0
    this.standDown(h)
    h.standAt = undefined
    this.dress(h, false)
    this.each(h, 'onRespawn')
    this.emit({ t: 'respawn', uid: h.uid, p: h.pl })
  },

  /** Seats that want the wave now, of those that count. */
  earlyVotes(): { n: number; of: number } {
    const seats = this.activeHeroes()
    return { n: seats.filter((h) => h.vote && !h.roll).length, of: seats.length }
  },

  /** Begins the wave before its time, when all agree, and pays for the seconds given up. */
  early(h: HdHero): void {
    if (this.phase !== 'break') return
    if (h.roll) {
      this.emit({ t: 'deny', why: 'Сначала возьмите способность', p: h.pl })
      return
    }
    if (this.heroes.length > 1) {
      h.vote = true
      const votes = this.earlyVotes()
      this.emit({ t: 'vote', ...votes })
      if (votes.n < votes.of) return
    }
    const gold = Math.ceil(this.breakT) * TUN.earlyGold
    // The game is stored in between: whoever leaves it in the wave begins that anew, and isn't paid twice.
    this.endBreak()
    for (const each of this.heroes) this.giveGold(each, gold, 'early')
  },

  restoreCost(): number {
    return Math.round(at(TUN.tRestore, this.wave))
  },

  restore(h: HdHero, i: number): void {
    const turret = this.turrets[i]
    const refuse = (why: string): void => this.emit({ t: 'deny', why })
    if (!turret?.dead) refuse('')
    else if (this.phase !== 'break') refuse('Только в перерыве')
    else if (h.gold < this.restoreCost()) refuse('Мало золота')
    else if (h.dead || N.hypot(h.x - turret.x, h.y - turret.y) > REBUILD_R) refuse('Подойдите к турели')
    else if (this.pay(h, this.restoreCost())) {
      turret.dead = false
      turret.hp = turret.hpMax
      turret.fx = []
      this.emit({ t: 'msg', text: 'Турель восстановлена', x: turret.x, y: turret.y - 30 })
    }
  },
})

type Orders = typeof orders
declare module './arena.ts' {
  interface Arena extends Orders {}
}
