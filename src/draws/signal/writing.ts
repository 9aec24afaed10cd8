// What the signal's film writes over its pictures.
import type { Context } from '../../art/canvas.ts'
import { light } from '../../art/colours.ts'
import { Gfx } from '../../art/gfx.ts'
import { C, HGT, W } from '../../art/stage.ts'
import { rect, seg, vgrad } from '../../cine/kit.ts'
import { lookFor } from '../../cine/stage.ts'
import { inLang, t } from '../../core/language.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { fullName, newTag } from '../film/captions.ts'
import { faded } from '../film/overlays.ts'
import { rankBadge } from '../screen/frame.ts'
import { RANK, RANK_COL, RANK_DARK } from './screens.ts'

/** Solid letters: how deep, in which colour, and that of the last step before the front. */
function solid(
  ui: UI,
  text: string,
  x: number,
  y: number,
  size: number,
  col: string,
  depth: number,
  side: string,
  edge: string,
): void {
  const style = { size, bold: true, serif: true, align: 'center', shadow: false } as const
  for (let k = depth; k >= 0; k--) ui.text(text, x + k, y + k, { ...style, col: k > 1 ? side : k ? edge : col })
}

export const bigLetter = (ui: UI, rar: number, x: number, y: number, size: number): void =>
  solid(ui, RANK[rar], x, y, size, RANK_COL[rar], 6, '#1a1004', RANK_DARK[rar])

/** A result's kind and rank. */
export function headline(ui: UI, rar: number): void {
  solid(ui, t('КОНУС', 'CONE'), 270, 364, 40, '#e8e8f0', 6, '#18181e', '#4a4a58')
  bigLetter(ui, rar, 388, 356, 56)
}

/** A result's name in a box. */
export function plate(ui: UI, c: Context, result: WarpResult, y: number): void {
  const name = fullName(result)
  const w = Math.max(160, Math.ceil(ui.measure(name, 12, true)) + 40)
  const x = Math.round((W - w) / 2)
  rect(c, 'rgba(10, 10, 14, 0.88)', x, y, w, 22)
  ui.frameLine(x, y, w, 22, 'rgba(255, 255, 255, 0.35)')
  ui.text(name, W / 2, y + 5, { bold: true, align: 'center', col: '#ffffff' })
}

/** What a hero says, on a dark strip. */
export function quote(ui: UI, c: Context, text: string): void {
  const line = t(`«${text}»`, `“${inLang(text)}”`)
  const w = Math.min(560, Math.ceil(ui.measure(line)) + 30)
  rect(c, 'rgba(8, 8, 12, 0.8)', Math.round((W - w) / 2), 424, w, 22)
  ui.text(line, W / 2, 428, { align: 'center' })
}

const PER_ROW = 5
const [CELL_W, CELL_H] = [92, 116]
const [CARD_W, CARD_H] = [84, 80]

function resultCard(ui: UI, c: Context, result: WarpResult, x: number, y: number): void {
  const { kind, id, rar, name, res } = result
  rect(c, '#000000', x - 1, y - 1, CARD_W + 2, CARD_H + 2)
  vgrad(
    c,
    y,
    y + CARD_H,
    [
      [0, light(RANK_COL[rar], 0.15)],
      [1, RANK_DARK[rar]],
    ],
    x,
    CARD_W,
  )
  if (kind === 'char') Gfx.drawPortraitSoon(c, lookFor(id, undefined, ui.game ?? undefined), x + 6, y + 8, 72)
  else Gfx.drawConeCard(c, id, x + 18, y + 6, 48, 68, { info: false })
  rankBadge(ui, x, y + CARD_H - 16, rar, 16)
  if (kind === 'char' && res === 'new') newTag(ui, c, x + CARD_W - 34, y, 34, '#e8e040')
  const bold = rar > 3
  const style = { size: 10, bold, align: 'center', col: bold ? RANK_COL[rar] : C.cream } as const
  paragraph(ui, name, x + CARD_W / 2, y + CARD_H + 4, CELL_W - 2, 2, { ...style, step: 11 })
}

/** All results, `time` seconds after the first card began to show. */
export function rack(ui: UI, c: Context, res: readonly WarpResult[], time: number): void {
  rect(c, 'rgba(6, 6, 10, 0.62)', ui.left, 0, ui.vw, HGT)
  solid(ui, 'ИТОГИ ПОИСКА', W / 2, 56, 30, '#e8e8f0', 5, '#121216', '#3a3a44')
  const top = res.length > PER_ROW ? 116 : 168
  const left = (W - Math.min(res.length, PER_ROW) * CELL_W) / 2 + (CELL_W - CARD_W) / 2
  for (const [i, result] of res.entries()) {
    const x = left + (i % PER_ROW) * CELL_W
    faded(c, seg(time, 0.06 * i, 0.06 * i + 0.25), () => resultCard(ui, c, result, x, top + Math.floor(i / PER_ROW) * CELL_H))
  }
  const count = (rar: number): number => res.filter((result) => result.rar === rar).length
  ui.text(`${t('Сигналов S', 'S signals')}: ${count(5)} · A: ${count(4)}`, W / 2, 434, { size: 11, align: 'center', col: C.sub })
}
