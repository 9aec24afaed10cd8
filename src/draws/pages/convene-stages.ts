// The stages of the summons: a curtained one with red lilies, a village at night, and a sea under a floating cone.
import { type Context, oval } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { ell, glow, line, poly, rect } from '../../art/shapes.ts'
import { extend } from '../../core/extend.ts'
import { hash } from '../../core/math.ts'
import { still } from '../../shell/still.ts'
import { type Point, UI } from '../../shell/ui.ts'
import type { BannerBox } from '../screen/families.ts'
import { fillBox, stroke } from './kit.ts'

const { sin, cos, PI, floor } = Math
const STAGE_GOLD = '#d8a850'
const SILHOUETTE = '#0c080e'

function paintStars(g: Context, { bx, by, bw }: BannerBox, count: number, height: number): void {
  for (let i = 0; i < count; i++) {
    rect(
      g,
      `rgba(255, 255, 255, ${0.3 + 0.5 * hash(i, 53, 3)})`,
      bx + floor(hash(i, 51, 1) * bw),
      by + floor(hash(i, 52, 2) * height),
      1,
      1,
    )
  }
}

function drawCurtains(c: Context, { bx, by, bw, bh }: BannerBox, t: number): void {
  for (const side of [1, -1]) {
    const edge = side > 0 ? bx : bx + bw
    for (let k = 0; k < 4; k++) {
      const [from, to] = [edge + side * 16 * k, edge + side * (22 + 16 * k + 2 * sin(0.6 * t + k))]
      poly(c, k % 2 ? '#8c1428' : '#620c1e', [from, by, to, by, to + side * 10, by + bh, from, by + bh])
    }
    rect(c, STAGE_GOLD, side > 0 ? edge : edge - 70, by + 2, 70, 3)
  }
}

function paintSpotAndDisc(g: Context, x: number, top: number, floorLine: number): void {
  const beam = g.createLinearGradient(0, top, 0, floorLine + 10)
  beam.addColorStop(0, 'rgba(255, 214, 226, 0.28)')
  beam.addColorStop(1, 'rgba(255, 214, 226, 0.06)')
  g.fillStyle = beam
  g.fill(new Path2D(`M${x - 14} ${top} h28 L${x + 74} ${floorLine + 10} h-148 z`))
  const y = floorLine + 8
  const faint = 'rgba(216, 168, 80, 0.45)'
  ell(g, '#1c060e', x, y, 110, 20)
  stroke(g, STAGE_GOLD, 2, () => oval(g, x, y, 110, 20))
  for (let i = 0; i < 8; i++) line(g, faint, 1, x, y, x + 100 * cos((i * PI) / 4), y + 18 * sin((i * PI) / 4))
  stroke(g, faint, 1, () => oval(g, x, y, 60, 11))
}

const hutsOf = ({ bx, bw }: BannerBox): { x: number; w: number; wall: number }[] =>
  Array.from({ length: Math.ceil(bw / 56) }, (_, i) => ({
    x: bx + 10 + 56 * i + 10 * (i % 2),
    w: 40 + 8 * (i % 3),
    wall: 34 + 14 * (i % 2),
  }))

function paintVillage(g: Context, box: BannerBox, ground: number): void {
  const { bx, bw, bh } = box
  fillBox(g, box, [
    [0, '#0a1030'],
    [0.55, '#30163a'],
    [1, '#7a341a'],
  ])
  paintStars(g, box, 50, bh / 2)
  for (const { x, w, wall } of hutsOf(box)) {
    rect(g, SILHOUETTE, x, ground - wall, w, wall)
    poly(g, SILHOUETTE, [x - 4, ground - wall + 1, x + w / 2, ground - wall - 18, x + w + 4, ground - wall + 1])
  }
  rect(g, '#1e100c', bx, ground, bw, 30)
  for (let x = 4; x < bw; x += 14) rect(g, '#3a2216', bx + x, ground - 14, 3, 14)
  rect(g, '#3a2216', bx, ground - 11, bw, 2)
}

function drawCampfire(c: Context, x: number, y: number, t: number): void {
  glow(c, x, y - 10, 90, '#ff8c30', 0.4 + 0.1 * sin(9 * t))
  for (let i = 0; i < 5; i++) {
    const [at, height, half] = [x + 5 * (i - 2), 18 + 8 * sin(8 * t + 1.7 * i), 7 - 1.6 * Math.abs(i - 2)]
    c.fillStyle = i % 2 ? '#f06820' : '#ffb848'
    c.beginPath()
    c.moveTo(at - half, y)
    c.quadraticCurveTo(at - half, y - 0.4 * height, at, y - height)
    c.quadraticCurveTo(at + half, y - 0.4 * height, at + half, y)
    c.fill()
  }
  rect(c, '#2c160c', x - 16, y - 2, 32, 4)
  for (let i = 0; i < 12; i++) {
    const k = (0.6 * t + hash(i, 61, 3)) % 1
    rect(c, `rgba(255, ${140 + 8 * i}, 60, ${1 - k})`, x - 12 + 24 * hash(i, 62, 4) + 6 * sin(2 * t + i), y - 10 - 90 * k, 2, 2)
  }
}

const DOME = { rx: 96, ry: 116, cell: 14 }

function paintCells(g: Context, x: number, y: number): void {
  const { rx, ry, cell } = DOME
  oval(g, x, y, rx, ry)
  g.clip()
  stroke(g, '#ff9a40', 1, () => {
    for (let column = -8; column <= 8; column++) {
      for (let row = -9; row <= 9; row++) {
        const [cx, cy] = [x + 1.5 * cell * column, y + 1.73 * cell * row + (column % 2 ? 0.87 * cell : 0)]
        // Three sides of each; its neighbours bring the rest.
        g.moveTo(cx + cell, cy)
        for (let corner = 1; corner <= 3; corner++)
          g.lineTo(cx + cell * cos((corner * PI) / 3), cy + cell * sin((corner * PI) / 3))
      }
    }
  })
}

/** A red lily whose curled petals stir with `t`. */
function lycoris(c: Context, x: number, y: number, r: number, col: string, t: number): void {
  const at = (angle: number, reach: number): [number, number] => [x + cos(angle) * r * reach, y + sin(angle) * r * reach]
  stroke(c, col, Math.max(1, 0.16 * r), () => {
    for (let i = 0; i < 6; i++) {
      const angle = -PI / 2 + (i - 2.5) * 0.5 + 0.05 * sin(1.5 * t + i)
      c.moveTo(x, y)
      c.quadraticCurveTo(...at(angle - 0.4, 0.8), ...at(angle, 1))
      c.lineTo(...at(angle + 0.9, 0.85))
    }
  })
  stroke(c, 'rgba(255, 200, 210, 0.8)', 1, () => {
    for (let i = 0; i < 5; i++) {
      c.moveTo(x, y)
      c.lineTo(...at(-PI / 2 + (i - 2) * 0.42, 1.35))
    }
  })
  line(c, '#1e4a28', 1, x, y, x + 1, y + 1.4 * r)
}

export function forgeStage(
  ui: UI,
  c: Context,
  bx: number,
  by: number,
  bw: number,
  bh: number,
  t: number,
  cone: string,
  hot: boolean,
): void {
  const box = { bx, by, bw, bh }
  const [middle, horizon] = [bx + bw / 2, by + 0.56 * bh]
  const light = hot ? '255, 150, 70' : '255, 130, 170'
  still(ui, c, `sea ${hot}`, box, (g) => {
    fillBox(g, box, [
      [0, '#0a1236'],
      [0.55, '#16306a'],
      [0.56, '#0a1c48'],
      [1, '#030614'],
    ])
    paintStars(g, box, 60, 0.56 * bh)
    ell(g, 'rgba(255, 230, 190, 0.18)', middle, by + bh - 26, 70, 9)
  })
  for (let i = 0; i < 9; i++) {
    rect(c, `rgba(170, 210, 255, ${0.06 + 0.04 * (i % 3)})`, bx, horizon + 6 + 13 * i + 2 * sin(1.4 * t + i), bw, 1)
  }
  for (let k = 0; k < 3; k++) {
    stroke(c, `rgba(${light}, ${0.35 - 0.08 * k})`, 3 - k, () => {
      for (let point = 0; point <= 40; point++) {
        const u = point / 40
        c.lineTo(bx + 20 + u * (bw - 40), by + 0.45 * bh + sin(7 * u + 1.6 * t + 1.2 * k) * (30 + 10 * k) * sin(PI * u))
      }
    })
  }
  Gfx.drawConeCard(c, cone, middle - 59, by + 30 + 4 * sin(1.3 * t), 118, 168, { tilt: -0.16 })
}

const stages = extend(UI, {
  /** Returns where the hero stands. */
  fytryStage(c: Context, bx: number, by: number, bw: number, bh: number, t: number): Point {
    const box = { bx, by, bw, bh }
    const [middle, floorLine] = [bx + bw / 2, by + bh - 34]
    still(this, c, 'curtained stage', box, (g) =>
      fillBox(g, box, [
        [0, '#16040a'],
        [0.6, '#4c0a1c'],
        [1, '#100308'],
      ]),
    )
    drawCurtains(c, box, t)
    still(this, c, 'spotlight', { ...box, bx: middle - 112, bw: 224 }, (g) => paintSpotAndDisc(g, middle, by, floorLine))
    for (let i = 0; i < 9; i++) {
      const x = bx + 26 + (i / 8) * (bw - 52) + 6 * sin(2.3 * i)
      lycoris(c, x, by + bh - (i % 2 ? 10 : 4), 7 + 2 * (i % 3), i % 3 ? '#e0203c' : '#ff4a68', t + i)
    }
    for (let i = 0; i < 14; i++) {
      const x = bx + 20 + hash(i, 41, 3) * (bw - 40) + 8 * sin(t + i)
      const y = by + ((hash(i, 42, 4) * bh + t * (10 + 12 * hash(i, 43, 5))) % bh)
      rect(c, i % 2 ? 'rgba(255, 110, 130, 0.85)' : 'rgba(224, 32, 60, 0.85)', x, y, 2, 1)
    }
    return { x: middle, y: floorLine + 8 }
  },

  /** Returns where the hero stands. */
  lithuxStage(c: Context, bx: number, by: number, bw: number, bh: number, t: number): Point {
    const box = { bx, by, bw, bh }
    const [middle, ground] = [bx + bw / 2, by + bh - 30]
    still(this, c, 'village', box, (g) => paintVillage(g, box, ground))
    hutsOf(box).forEach(({ x, w, wall }, i) => {
      if (i % 2) rect(c, `rgba(255, 160, 60, ${0.5 + 0.3 * sin(7 * t + i)})`, x + w / 2 - 3, ground - wall + 10, 6, 6)
    })
    drawCampfire(c, middle + 78, ground + 4, t)
    const { rx, ry } = DOME
    const centre = ground - 90
    c.globalAlpha = 0.16 + 0.06 * sin(2 * t)
    still(this, c, 'dome', { bx: middle - rx, by: centre - ry, bw: 2 * rx, bh: 2 * ry }, (g) => paintCells(g, middle, centre))
    c.globalAlpha = 1
    stroke(c, 'rgba(255, 154, 64, 0.4)', 1, () => oval(c, middle, centre, rx, ry))
    return { x: middle - 20, y: ground + 6 }
  },
})

type Stages = typeof stages
declare module '../../shell/ui.ts' {
  interface UI extends Stages {}
}
