// The map of the arena, small at the corner of the field and large while its key is held.
import { type Context, context2d, mkCanvas, TS } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { lasting } from '../../../../core/cache.ts'
import { extend } from '../../../../core/extend.ts'
import { clamp } from '../../../../core/math.ts'
import { C, W } from '../../../../shell/constants.ts'
import type { Point } from '../../../../shell/ui.ts'
import { TILES } from '../../../../world/tables.ts'
import { netSeatCol } from '../../net/play/pause.ts'
import { RIFT_NAME } from '../../tables/map.ts'
import type { HdDir, HdHero, HdRift, HdUnit } from '../../types.ts'
import { FIELD_H, FY, MINI } from '../arena/layout.ts'
import { ArenaScreen } from '../arena/screen.ts'
import { drawHdMiniMarks } from '../table/signals.ts'
import { LOW_BASE } from './top.ts'

declare module '../arena/screen.ts' {
  interface ArenaScreen {
    /** The floor of the map, as small as the minimap. */
    mini?: () => HTMLCanvasElement
  }
}

/** Solid tiles that stand in a room: crates, counters, consoles, lamps. */
const INDOORS = 'XCBSL'
const FLOOR: Readonly<Record<string, string | undefined>> = { ':': '#4c5f86', X: '#7a5a34' }
const RED = '#ff4a3a'

const TURNS: Readonly<Record<HdDir, readonly [x: number, y: number]>> = {
  right: [1, 0],
  down: [0, 1],
  left: [-1, 0],
  up: [0, -1],
}

function arrow(c: Context, x: number, y: number, dir: HdDir, col: string): void {
  const [dx, dy] = TURNS[dir]
  const head = (grow: number, fill: string): void => {
    const [long, wide] = [4 + grow, 3 + grow]
    c.beginPath()
    c.moveTo(x + dx * long, y + dy * long)
    c.lineTo(x - dx * long * 0.7 - dy * wide, y - dy * long * 0.7 + dx * wide)
    c.lineTo(x - dx * long * 0.7 + dy * wide, y - dy * long * 0.7 - dx * wide)
    c.fillStyle = fill
    c.fill()
  }
  head(1.5, '#05060f')
  head(0, col)
}

const spot = (c: Context, col: string, x: number, y: number, size: number): void =>
  rect(c, col, Math.round(x - size / 2), Math.round(y - size / 2), size, size)

const hasFinder = ({ items }: HdHero): boolean => items.some((item) => item?.id === 'quyples')

const minimap = extend(ArenaScreen, {
  floorMap(): HTMLCanvasElement {
    this.mini ??= lasting(() => this.paintFloorMap())
    return this.mini()
  },

  paintFloorMap(): HTMLCanvasElement {
    const { tiles, w, h } = this.arena.M
    const canvas = mkCanvas(MINI.w, MINI.h)
    const c = context2d(canvas)
    rect(c, '#0a0d1e', 0, 0, MINI.w, MINI.h)
    const [wide, high] = [MINI.w / w, MINI.h / h]
    tiles.forEach((row, y) => {
      for (const [x, tile] of [...row].entries()) {
        const kind = TILES[tile]
        if (!kind || (kind.solid && !INDOORS.includes(tile))) continue
        const [left, top] = [Math.round(x * wide), Math.round(y * high)]
        rect(c, FLOOR[tile] ?? '#2e3a5c', left, top, Math.round((x + 1) * wide) - left, Math.round((y + 1) * high) - top)
      }
    })
    return canvas
  },

  drawMini(c: Context): void {
    const { ui, arena, net, hero, cam } = this
    const { M, base } = arena
    const { w, h } = MINI
    const x = ui.right - MINI.fromRight
    const y = FY + MINI.drop
    const [kx, ky] = [w / (M.w * TS), h / (M.h * TS)]
    rect(c, '#05060f', x - 2, y - 2, w + 4, h + 4)
    rect(c, C.brassDk, x - 1, y - 1, w + 2, h + 2)
    c.drawImage(this.floorMap(), x, y, w, h)

    const low = base.hp < LOW_BASE * base.hpMax && Math.sin(8 * ui.t) > 0
    const { x0, y0, x1, y1 } = base.rect
    rect(c, low ? RED : '#f2c94c', x + x0 * kx, y + y0 * ky, (x1 - x0) * kx, (y1 - y0) * ky)
    for (const key of Object.keys(M.rifts) as HdRift[]) {
      const rift = arena.rift(key)
      const lit = arena.glow[key] > 0 && Math.sin(14 * ui.t) > 0
      spot(c, lit ? RED : '#c07aff', x + rift.x * kx, y + rift.y * ky, 4)
    }
    for (const turret of arena.turrets) spot(c, turret.dead ? '#7a7f90' : C.cyan, x + turret.x * kx, y + turret.y * ky, 3)
    const finds = hasFinder(hero)
    for (const u of arena.units) {
      if (u.side !== 'foe' || u.dead) continue
      if (!u.pig) spot(c, u.kind === 'boss' ? '#ffffff' : '#ff7a5a', x + u.x * kx, y + u.y * ky, u.kind === 'boss' ? 4 : 2)
      // Only its holder's finder shows where the money runs.
      else if (finds) spot(c, Math.sin(10 * ui.t) > 0 ? '#ffe04a' : '#ff9ad0', x + u.x * kx, y + u.y * ky, 5)
    }

    if (net) {
      for (const other of arena.heroes)
        if (other !== hero && !other.dead) arrow(c, x + other.x * kx, y + other.y * ky, other.dir, netSeatCol(other.pl))
      drawHdMiniMarks(ui, c, this, x, y, kx, ky)
    }
    const { x: hx, y: hy } = this.heroPoint
    if (!hero.dead) arrow(c, x + hx * kx, y + hy * ky, this.lead?.dir ?? hero.dir, '#ffffff')

    const seen = { x: x + (cam.x + ui.left) * kx, y: y + cam.y * ky }
    ui.frameLine(
      Math.round(seen.x),
      Math.round(seen.y),
      Math.round(ui.vw * kx),
      Math.round(FIELD_H * ky),
      'rgba(255, 255, 255, 0.6)',
    )

    const show = (point: Point): void => {
      this.look = { x: clamp((point.x - x) / kx, 0, M.w * TS), y: clamp((point.y - y) / ky, 0, M.h * TS) }
    }
    ui.hit(
      x,
      y,
      w,
      h,
      (button, point) => {
        if (button) return
        show(point)
        ui.drag = {
          move: show,
          drop: () => {
            this.look = undefined
          },
        }
      },
      { drags: true },
    )
  },

  drawBigMap(c: Context): void {
    const { ui, arena, net } = this
    const { M } = arena
    rect(c, 'rgba(4, 5, 14, 0.72)', 0, FY, W, FIELD_H)
    const scale = Math.min((ui.vw - 40) / MINI.w, (FIELD_H - 20) / MINI.h)
    const [w, h] = [Math.round(MINI.w * scale), Math.round(MINI.h * scale)]
    const x = Math.round((W - w) / 2)
    const y = Math.round(FY + (FIELD_H - h) / 2)
    const [kx, ky] = [w / (M.w * TS), h / (M.h * TS)]
    rect(c, C.brass, x - 2, y - 2, w + 4, h + 4)
    c.drawImage(this.floorMap(), x, y, w, h)

    const mark = (u: HdUnit): readonly [col: string, size: number] => {
      if (u.kind === 'hero') return [net ? netSeatCol(u.pl) : '#ffffff', 4]
      if (u.kind === 'turret') return [C.cyan, 4]
      if (u.kind === 'boss') return ['#ffffff', 6]
      return u.kind === 'foe' && u.elite ? ['#ff9a3c', 4] : [RED, 4]
    }
    for (const u of arena.units) {
      if (u.dead || u.kind === 'base') continue
      const [col, size] = mark(u)
      spot(c, '#05060f', x + u.x * kx, y + u.y * ky, size + 2)
      spot(c, col, x + u.x * kx, y + u.y * ky, size)
    }
    for (const key of Object.keys(M.rifts) as HdRift[]) {
      const rift = arena.rift(key)
      ui.text(RIFT_NAME[key], x + rift.x * kx, y + rift.y * ky - 7, { size: 11, bold: true, align: 'center', col: '#e0c0ff' })
    }
  },
})

type Minimap = typeof minimap
declare module '../arena/screen.ts' {
  interface ArenaScreen extends Minimap {}
}
