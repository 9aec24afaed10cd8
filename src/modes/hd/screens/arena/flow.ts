// Shows whoever tests the game how the foes find their way: the distances to the base, the next steps, and whom they are after.
import { type Context, TS } from '../../../../art/canvas.ts'
import { extend } from '../../../../core/extend.ts'
import { TUN } from '../../tables/constants.ts'
import { FIELD_H } from './layout.ts'
import { ArenaScreen } from './screen.ts'

const NEIGHBOURS = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
  [1, 1],
  [-1, 1],
  [1, -1],
  [-1, -1],
] as const

const flows = extend(ArenaScreen, {
  drawFlow(c: Context, cx: number, cy: number): void {
    const { G } = this.arena
    const { left, right } = this.ui
    const [x0, x1] = [left, right].map((x) => Math.floor((cx + x) / TS)) as [number, number]
    c.strokeStyle = 'rgba(120,180,255,0.6)'
    c.lineWidth = 1
    for (let ty = Math.max(0, Math.floor(cy / TS)); ty < G.h && ty * TS < cy + FIELD_H; ty++) {
      for (let tx = Math.max(0, x0); tx < G.w && tx <= x1; tx++) this.drawFlowTile(c, tx, ty, cx, cy)
    }
    for (const u of this.arena.foes()) {
      const [x, y] = [u.x - cx, u.y - cy]
      c.beginPath()
      c.arc(x, y, TUN.aggroR, 0, 2 * Math.PI)
      c.strokeStyle = 'rgba(255,90,74,0.35)'
      c.stroke()
      const target = this.arena.byId(u.tgt)
      if (!target) continue
      c.beginPath()
      c.moveTo(x, y)
      c.lineTo(target.x - cx, target.y - cy)
      c.strokeStyle = '#ffe04a'
      c.stroke()
    }
  },

  drawFlowTile(c: Context, tx: number, ty: number, cx: number, cy: number): void {
    const { G } = this.arena
    const far = G.flow[ty * G.w + tx]
    if (!Number.isFinite(far)) return
    const x = (tx + 0.5) * TS - cx
    const y = (ty + 0.5) * TS - cy
    this.ui.text(String(Math.round(far)), x, y - 12, { size: 8, align: 'center', col: 'rgba(140,200,255,0.7)', shadow: false })
    let least = far
    let next: readonly [number, number] | undefined
    for (const [dx, dy] of NEIGHBOURS) {
      const there = G.flow[(ty + dy) * G.w + tx + dx]
      if (!(there < least) || !G.step(tx, ty, dx, dy)) continue
      least = there
      next = [dx, dy]
    }
    if (!next) return
    const length = Math.hypot(...next)
    c.beginPath()
    c.moveTo(x, y)
    c.lineTo(x + (next[0] * 10) / length, y + (next[1] * 10) / length)
    c.stroke()
  },
})

type Flows = typeof flows
declare module './screen.ts' {
  interface ArenaScreen extends Flows {}
}
