// What the hero uses by hand: supplies and devices.
import { extend } from '../../../core/extend.ts'
import { Arena } from '../arena/arena.ts'
import { circle, closestTo, dropFx } from '../heroes/frame.ts'
import { N } from '../math/trig.ts'
import type { HdDevice, HdHero, HdItem, HdPoint, HdSupply, HdUnit } from '../types.ts'
import { deviceOf, supplyOf } from './trade.ts'

/** Where or at whom something is used; the cursor's place may be missing. */
export interface HdItemAim {
  id?: number
  x?: number
  y?: number
}

// no English: what effects are known by
const FX = { medkit: 'Аптечка', coffee: 'Кофе', garrison: 'Щит Гарнизона', hack: 'Взлом', stun: 'Оглушение' }

const NOBODY = 'Нет цели рядом'

const GRENADE = { r: 72, delay: 0.4, m: 1.2, tough: 10, stun: 1 }
const ANCHOR_BELOW = 34
const GARRISON = { v: 0.25, t: 5 }
const HACK = { v: 0.3, t: 6 }
/** What a hacked foe keeps beside the effects marked as debuffs. */
const SPARED: ReadonlySet<string> = new Set(['stun', 'slow', 'dot', 'vuln'])
const PROBE = { r: 120, v: 0.15 }

const pointOf = ({ x, y }: HdItemAim): HdPoint | undefined =>
  Number.isFinite(x) && Number.isFinite(y) ? { x: x!, y: y! } : undefined

const use = extend(Arena, {
  useItem(h: HdHero, i: number, aim: HdItemAim = {}): boolean {
    const item = this.itemAt(h, i)
    if (!item || h.dead) return this.refuse()
    if (item.id === 'relic') return this.refuse('Реликвия работает сама')
    const device = deviceOf(item.id)
    if (device) {
      if (!this.useDevice(h, item, device, aim)) return false
    } else {
      const supply = supplyOf(item.id)
      if (!supply) return this.refuse()
      if (supply.passive) return this.refuse('Срабатывает сама при гибели')
      if (supply.counter && !this.nearShop(h)) return this.refuse('Только у прилавка')
      this.useSupply(h, supply)
      const { n = 1 } = item
      item.n = n - 1
      if (item.paid) item.paid = Math.round((item.paid * item.n) / n)
      if (item.n <= 0) h.items[i] = null
    }
    this.emit({ t: 'use', id: item.id })
    return true
  },

  useSupply(h: HdHero, { use = {} }: HdSupply): void {
    const { hot, energy, mspd, base, towers, t = 1 } = use
    if (hot) this.addFx(h, { n: FX.medkit, k: 'hot', v: 0, hps: (h.hpMax * hot) / t, src: h, t })
    if (energy) h.en = Math.min(h.enMax, h.en + h.enMax * energy)
    if (mspd) this.addFx(h, { n: FX.coffee, k: 'mspd', v: mspd, t })
    if (base) this.heal(h, this.base, this.base.hpMax * base)
    if (towers) for (const turret of this.turrets) this.heal(h, turret, turret.hpMax * towers)
  },

  useDevice(h: HdHero, item: HdItem, device: HdDevice, aim: HdItemAim): boolean {
    if (device.passive) return this.refuse('Работает само')
    if (item.id === 'grenade') return this.throwGrenade(h, item, device, aim)
    if ((item.cdT ?? 0) > this.time) return this.refuse('Перезарядка')
    const start = (): void => {
      item.cdT = this.time + (device.cd ?? 0)
    }
    switch (item.id) {
      case 'anchor': {
        const to = this.anchorage(aim)
        start()
        this.channel(h, device.chan!, 'Якорь: канал 1,5 с', () => {
          this.place(h, to)
          this.collide(h)
          this.place(h, h)
          h.standAt = undefined
          this.emit({ t: 'msg', text: 'Якорь сработал', p: h.pl })
        })
        return true
      }
      case 'garrison':
        start()
        this.addFx(h, { n: FX.garrison, k: 'shield', v: GARRISON.v * h.hpMax, t: GARRISON.t })
        return true
      case 'rz_key': {
        const { range = 0 } = device
        const foe: HdUnit | undefined = this.byId(aim.id) ?? this.nearestFoe(h.x, h.y, range)
        if (foe?.side !== 'foe' || this.gap(h, foe) > range) return this.refuse(NOBODY)
        start()
        dropFx(foe, ({ k, deb }) => !deb && !SPARED.has(k))
        this.addFx(foe, { n: FX.hack, k: 'armor', v: -HACK.v * foe.armor, t: HACK.t, deb: true })
        this.emit({ t: 'fx', kind: 'bolt', x: foe.x, y: foe.y, r: 30, elem: 'quant' })
        return true
      }
      case 'probe': {
        let worst: HdUnit | undefined
        for (const u of [this.base, ...this.turrets])
          if (!u.dead && this.gap(h, u) <= PROBE.r && (!worst || u.hp / u.hpMax < worst.hp / worst.hpMax)) worst = u
        if (!worst) return this.refuse('Подойдите к турели или базе')
        start()
        const patient = worst
        this.channel(h, device.chan!, 'Зонд: канал 2 с', () => this.heal(h, patient, PROBE.v * patient.hpMax))
        return true
      }
      default:
        return false
    }
  },

  /** Starts something that takes the hero's time. It stands still meanwhile; a hit or a step of its own ends it. */
  channel(h: HdHero, t: number, text: string, fn: () => void): void {
    this.standDown(h)
    h.chan = { t, fn }
    this.emit({ t: 'msg', text, p: h.pl })
  },

  /** Where the anchor lands: under the turret nearest to the aim, or on the plaza. */
  anchorage(aim: HdItemAim): HdPoint {
    const point = pointOf(aim)
    const standing = this.turrets.filter(({ dead }) => !dead)
    const turret = point && closestTo(standing, point.x, point.y)
    return turret ? { x: turret.x, y: turret.y + ANCHOR_BELOW } : this.spawnAt(0)
  },

  throwGrenade(h: HdHero, item: HdItem, { range = 0 }: HdDevice, aim: HdItemAim): boolean {
    const { ch = 0 } = item
    if (ch <= 0) return this.refuse('Гранаты кончились до перерыва')
    const to = pointOf(aim) ?? this.nearestFoe(h.x, h.y, range)
    if (!to) return this.refuse(NOBODY)
    const dist = N.hypot(to.x - h.x, to.y - h.y)
    const k = dist > range ? range / dist : 1
    const x = h.x + (to.x - h.x) * k
    const y = h.y + (to.y - h.y) * k
    item.ch = ch - 1
    const { r, delay, m, tough, stun } = GRENADE
    this.addArea({
      ...circle(x, y, r),
      side: 'foe',
      delay,
      onHit(A, foe) {
        A.hit(h, foe, { m, type: 'weapon', elem: 'phys', kind: 'item', tough })
        A.addFx(foe, { n: FX.stun, k: 'stun', v: 1, t: stun })
      },
      onFire: (A) => A.emit({ t: 'fx', kind: 'boom', x, y, r, elem: 'phys' }),
    })
    return true
  },
})

type Use = typeof use
declare module '../arena/arena.ts' {
  interface Arena extends Use {}
}
