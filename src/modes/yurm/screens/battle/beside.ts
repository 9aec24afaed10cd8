// The units that nobody commands: the strip of those beside the field, where texts about each of them rise, and their faces in the
// turn order.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import type { BattleUnit } from '../../../../battle/unit.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { t } from '../../../../core/language.ts'
import type { Point, UI } from '../../../../shell/ui.ts'
import type { YurmBattleInfo } from '../../battle/info.ts'
import { COST_COL } from '../../tables/units.ts'
import { K } from '../kit/palette.ts'
import { inYurm } from './shown.ts'

export const STRIP_PORTRAIT = 20
/** The strip: its height, where the faces begin in it, and from one to the next. */
const STRIP = { h: 26, faces: 58, step: 24 }

const GYNOID = { id: 'gynoid', fam: 'boss' }

/** In the narrow layout the magnifier stands left of it. */
export const stripAt = (ui: UI): Point => (ui.wide() ? { x: ui.left + 8, y: 104 } : { x: 56, y: 344 })

/** Where texts about the units of the bonds rise. */
const BOND_SPOTS: Readonly<Record<string, Point>> = {
  lord: { x: 120, y: 180 },
  express: { x: 90, y: 230 },
  engine: { x: 320, y: 150 },
}

const faceX = (ui: UI, i: number): number => stripAt(ui).x + STRIP.faces + STRIP.step * i

function drawFace(ui: UI, c: Context, u: BattleUnit, i: number): void {
  const { bt } = ui
  const [x, y] = [faceX(ui, i), stripAt(ui).y + 2]
  const s = STRIP_PORTRAIT
  const lit = !!bt?.lunge.has(u) || bt?.actor === u
  const border = lit ? '#ffffff' : COST_COL[u.yurmU?.cost ?? 1]
  ui.portraitCard(c, lookOf(u.kitId, ui.game), x, y, s, { elem: u.elem, border })
  if (lit) rect(c, 'rgba(255, 255, 255, 0.35)', x, y, s, s)
  if (u.en !== null) {
    const share = u.en / u.enMax
    rect(c, '#10142c', x, y + s + 1, s, 2)
    rect(c, share < 1 ? '#8ad0ff' : K.gold, x, y + s + 1, Math.round(s * share), 2)
  }
  if (u.dead || u.hp <= 0) rect(c, 'rgba(0, 0, 0, 0.6)', x, y, s, s)
}

/** The express from the front of its boiler, on a grid of 16. */
function drawLocomotive(c: Context, x: number, y: number, size: number): void {
  const k = size / 16
  const part = (col: string, left: number, top: number, w: number, h: number): void =>
    rect(c, col, x + left * k, y + top * k, w * k, h * k)
  const sky = c.createLinearGradient(0, y, 0, y + size)
  sky.addColorStop(0, '#5a3aa8')
  sky.addColorStop(1, '#1a0e3a')
  c.fillStyle = sky
  c.fillRect(x, y, size, size)
  part('#8a6420', 1, 11, 14, 1)
  part('#ffe9a8', 3, 6, 7, 1)
  part(K.gold, 3, 7, 7, 4)
  part(K.gold, 10, 3, 4, 8)
  part('#c8902c', 9, 2, 6, 1)
  part('#c8902c', 4, 3, 2, 3)
  part('#ffe9a8', 3.5, 2.5, 3, 1)
  part('#9adcff', 11, 4.5, 2, 2.5)
  part('#c8902c', 1.5, 9.5, 1.5, 2)
  for (const wheel of [3, 7, 11]) {
    c.fillStyle = '#120a24'
    c.beginPath()
    c.arc(x + (wheel + 1) * k, y + 12.2 * k, 1.8 * k, 0, 2 * Math.PI)
    c.fill()
    part('#8a7ab8', wheel + 0.6, 11.8, 0.8, 0.8)
  }
}

/** A letter on a disc. */
function drawSign(ui: UI, c: Context, x: number, y: number, size: number, sign: string, disc: string, back: string): void {
  rect(c, back, x, y, size, size)
  c.fillStyle = disc
  c.beginPath()
  c.arc(x + size / 2, y + size / 2, 0.32 * size, 0, 2 * Math.PI)
  c.fill()
  const px = Math.round(0.42 * size)
  ui.text(sign, x + size / 2, y + (size - px) / 2 - 1, { size: px, bold: true, align: 'center', col: '#ffffff' })
}

export function yurmOffStrip(ui: UI, c: Context, { off }: Pick<YurmBattleInfo, 'off'>): void {
  if (!off.length) return
  const { x, y } = stripAt(ui)
  rect(c, 'rgba(4, 6, 20, 0.78)', x, y, STRIP.faces + STRIP.step * off.length, STRIP.h)
  ui.text('ВНЕ ПОЛЯ', x + 4, y + 8, { size: 9, bold: true, col: K.gold, within: STRIP.faces - 6 })
  off.forEach((u, i) => {
    drawFace(ui, c, u, i)
  })
}

/** Where texts about a unit that nobody commands rise. */
export function yurmSummonPos(ui: UI, u: BattleUnit): Point | undefined {
  const fight = inYurm(ui)
  const { yurmBond: bond } = u
  if (u.yurmOff) {
    if (!fight) return undefined
    const i = Math.max(0, fight.yurmInfo.off.indexOf(u))
    return { x: faceX(ui, i) + STRIP_PORTRAIT / 2, y: stripAt(ui).y + 6 + (ui.wide() ? 2 : 0) }
  }
  if (!bond) return undefined
  if (bond === 'gynoid') {
    const i = Math.max(0, fight?.summons.filter(({ yurmBond }) => yurmBond === bond).indexOf(u) ?? 0)
    return { x: 90 + 26 * (i % 3), y: 250 + 24 * Math.floor(i / 3) }
  }
  return BOND_SPOTS[bond] ?? { x: 120 + ((37 * bond.length) % 200), y: 200 }
}

/** The face of such a unit in the turn order. False when it has none of its own. */
export function yurmSummonIcon(ui: UI, c: Context, u: BattleUnit, x: number, y: number, size: number): boolean {
  if (u.yurmOff) {
    const border = COST_COL[u.yurmU?.cost ?? 1]
    ui.portraitCard(c, lookOf(u.kitId, ui.game), x, y, size, { elem: u.elem, border })
    return true
  }
  switch (u.yurmBond) {
    case 'gynoid':
      Gfx.foeIcon(c, GYNOID, x, y, size, { border: false })
      ui.frameLine(x, y, size, size, '#a890ff')
      return true
    case 'echo':
      rect(c, '#1a2a6a', x, y, size, size)
      Gfx.foeIcon(c, ENEMIES[u.flags.echo?.id ?? ''], x + 2, y + 2, size - 4, { border: false })
      rect(c, 'rgba(138, 208, 255, 0.35)', x, y, size, size)
      return true
    case 'arena':
      drawSign(ui, c, x, y, size, t('А', 'A'), '#ff5a6a', '#6a1018')
      return true
    case 'plolok':
      drawSign(ui, c, x, y, size, '!', '#ff9ae0', '#5a1a4a')
      return true
    case 'express':
      drawLocomotive(c, x, y, size)
      return true
    default:
      return false
  }
}
