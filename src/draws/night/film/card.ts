// The tarot card of a result: its face, and the back that all of them share.
import type { Context } from '../../../art/canvas.ts'
import { coneArt } from '../../../art/cones/picture.ts'
import { bustCanvas } from '../../../art/people/bust/bust-canvas.ts'
import { SERIF } from '../../../art/stage.ts'
import { lookFor } from '../../../cine/stage.ts'
import { CONES } from '../../../core/content/cones.ts'
import type { WarpResult } from '../../../world/draws/glow.ts'
import type { Game } from '../../../world/game.ts'
import { CARD_ART } from '../../film/reveal.ts'
import * as Kit from '../../intros/kit.ts'
import { ARCANA, arcanaOf, ROMAN } from '../arcana.ts'
import { CARD_CREAM, CARD_GOLD, ROOM_BLUE } from '../colours.ts'
import { RCOL } from './cuts.ts'

const { ell, lettering, rect } = Kit

const CARD_EDGE = '#05061a'
/** Of the backs. */
export const PAPER = '#efe2b0'

type Pictured = Pick<WarpResult, 'id' | 'kind' | 'rar'>

/** A cone has the card of the hero it was made for. */
export const cardOf = ({ kind, id }: Pick<WarpResult, 'id' | 'kind'>): number =>
  kind === 'char' ? arcanaOf(id) : arcanaOf(CONES[id]?.sig, id)

export function cardFrame(g: Context, col: string, x: number, y: number, w: number, h: number): void {
  g.strokeStyle = col
  g.lineWidth = 1
  g.strokeRect(x + 0.5, y + 0.5, w - 1, h - 1)
}

/** Paints the face of a result's card into the rectangle. */
export function tarotFront(g: Context, result: Pictured, x: number, y: number, w: number, h: number, game?: Game): void {
  const { kind, id, rar } = result
  const card = cardOf(result)
  const [left, top, width, height] = [x + 7, y + 22, w - 14, h - 42]
  rect(g, CARD_EDGE, x - 1, y - 1, w + 2, h + 2)
  rect(g, CARD_CREAM, x, y, w, h)
  rect(g, ROOM_BLUE, x + 3, y + 3, w - 6, h - 6)
  cardFrame(g, RCOL[rar], x + 5, y + 5, w - 10, h - 10)
  Kit.clip(g, left, top, width, height, () => {
    if (kind === 'char') {
      const size = Math.round(1.1 * width)
      g.drawImage(bustCanvas(lookFor(id, undefined, game), size), Math.round(x + (w - size) / 2), y + h - 20 - size)
    } else {
      const across = Math.round((height * CARD_ART[0]) / CARD_ART[1])
      g.drawImage(coneArt(id, ...CARD_ART), Math.round(x + (w - across) / 2), top, across, height)
    }
  })
  lettering(g, ROMAN[card], x + w / 2, y + 18, `bold ${Math.round(w / 6)}px ${SERIF}`, CARD_CREAM)
  const name = `${Math.max(7, Math.round(w / 10))}px ${SERIF}`
  lettering(g, ARCANA[card].replace(/^The /, ''), x + w / 2, y + h - 8, name, CARD_CREAM)
}

/** Paints the back into the rectangle: a crescent. */
export function tarotBack(g: Context, x: number, y: number, w: number, h: number): void {
  const [cx, cy] = [x + w / 2, y + h / 2]
  rect(g, CARD_EDGE, x - 1, y - 1, w + 2, h + 2)
  rect(g, PAPER, x, y, w, h)
  rect(g, ROOM_BLUE, x + 4, y + 4, w - 8, h - 8)
  cardFrame(g, CARD_GOLD, x + 8, y + 8, w - 16, h - 16)
  ell(g, CARD_GOLD, cx, cy, 22, 22)
  ell(g, ROOM_BLUE, cx + 6, cy - 3, 19, 19)
}
