// The mouse and the finger on the field: who stands under them, what a cast is aimed at, and what a click orders.
import { TS } from '../../../../art/canvas.ts'
import { extend } from '../../../../core/extend.ts'
import type { Point } from '../../../../shell/ui.ts'
import { hd } from '../../run/record.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdFoe, HdPoint, HdTurret } from '../../types.ts'
import { FY, PY, SHOP_DROP, SHOP_W } from './layout.ts'
import { ArenaScreen } from './screen.ts'

/** How near to a foe, the keeper of the shop or a fallen turret a click has to be. */
const FOE_NEAR = 18
const KEEPER_NEAR = 30
const TURRET_NEAR = 20
/** A fallen turret in reach of the hero. */
const REBUILD_R = 96

const RIGHT = 2

/** What a cast or an item is aimed at; empty where the arena chooses. */
export type Aim = Partial<HdPoint> & { id?: number }

const pointing = extend(ArenaScreen, {
  /** The map pixel under a point of the stage. */
  world({ x, y }: Point): HdPoint {
    return { x: x + this.cam.x, y: y - FY + this.cam.y }
  },

  foeAt(point: Point): HdFoe | undefined {
    const { x, y } = this.world(point)
    let nearest: HdFoe | undefined
    let least = FOE_NEAR
    for (const u of this.arena.units) {
      if (u.side !== 'foe' || u.dead) continue
      const gap = Math.hypot(u.x - x, u.y - (u.kind === 'boss' ? 30 : 12) - y) - u.r
      if (gap >= least) continue
      least = gap
      nearest = u
    }
    return nearest
  },

  /** The mouse, while it lies on the field and has moved of late or `ever`. */
  pointed(ever = false): Point | undefined {
    const { mouse, t, left, right } = this.ui
    if (!mouse || (!ever && t - mouse.t > TUN.aimFresh)) return undefined
    return mouse.y >= FY && mouse.y < PY && mouse.x >= left && mouse.x < right ? mouse : undefined
  },

  aim(): Aim {
    const how = hd(this.game).opts.aim
    const mouse = how === 'target' ? undefined : this.pointed(how === 'cursor')
    if (!mouse || (this.shop && mouse.x >= this.ui.right - SHOP_W && mouse.y >= FY + SHOP_DROP)) return {}
    const foe = this.foeAt(mouse)
    return foe ? { id: foe.uid, x: foe.x, y: foe.y } : this.world(mouse)
  },

  nearDeadTurret(): HdTurret | undefined {
    const { hero } = this
    return this.arena.turrets.find((u) => u.dead && Math.hypot(u.x - hero.x, u.y - hero.y) <= REBUILD_R)
  },

  /** A click on the field. A tap acts as the right button does. */
  click(button: number, point: Point): void {
    const { arena, ui } = this
    const { x, y } = this.world(point)
    const foe = this.foeAt(point)
    // A finger has no second button: on a foe it means the foe.
    if (button !== RIGHT && !(ui.touchTap && foe)) {
      const { shop } = arena.M
      const atShop = Math.hypot(shop.x * TS - x, shop.y * TS - y) <= KEEPER_NEAR
      if (atShop && (!ui.touchTap || arena.nearShop(this.heroPoint))) {
        this.toggleShop()
        return
      }
      const ruin = arena.turrets.find((u) => u.dead && Math.hypot(u.x - x, u.y - y) <= TURRET_NEAR)
      if (ruin) {
        arena.cmd({ t: 'restore', i: ruin.idx })
        return
      }
    }
    if (button !== RIGHT && !ui.touchTap) {
      arena.cmd({ t: 'target', id: foe?.uid })
      return
    }
    arena.cmd(foe ? { t: 'attack', id: foe.uid } : { t: 'goto', x, y })
    this.flashes.push({ kind: 'mark', x, y, t: 0.4 })
  },
})

type Pointing = typeof pointing
declare module './screen.ts' {
  interface ArenaScreen extends Pointing {}
}
