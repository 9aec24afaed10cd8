// What the friends screens share: their frame, their ground, and the line that names a player.
import type { Context } from '../../art/canvas.ts'
import { vgrad } from '../../art/shapes.ts'
import { playerName } from '../../link/clean.ts'
import type { PlayerRow } from '../../link/messages.ts'
import { C, HGT } from '../../shell/constants.ts'
import { circlePortrait } from '../../shell/menu/common.ts'
import { typedText } from '../../shell/typed-text.ts'
import type { UI } from '../../shell/ui.ts'
import { cardLook } from '../presence/peers.ts'

export interface FriendBox {
  wide: boolean
  /** Left edge, right edge and width. */
  lx: number
  rx: number
  lw: number
}

export type KnownPlayer = Omit<PlayerRow, 'uid'>

/** By which lists tell people apart. */
export const uidOf = ({ uid }: { uid: string }): string => uid

export function friendBox(ui: UI): FriendBox {
  const [lx, rx] = [ui.left + 12, ui.right - 12]
  return { wide: ui.wide(), lx, rx, lw: rx - lx }
}

export function friendGround(ui: UI, c: Context): void {
  vgrad(
    c,
    0,
    HGT,
    [
      [0, '#0a1030'],
      [0.6, '#0b0d26'],
      [1, '#060818'],
    ],
    ui.left,
    ui.vw,
  )
  const grain = ui.dither()
  if (!grain) return
  c.fillStyle = grain
  c.fillRect(ui.left, 0, ui.vw, HGT)
}

/** Portrait, name and a line under it, in a row of 34 pixels. */
export function friendStub(
  ui: UI,
  c: Context,
  { name, gender, avatar }: KnownPlayer,
  line: string,
  x: number,
  y: number,
  w: number,
  lit = false,
): void {
  circlePortrait(c, cardLook(avatar, gender), x, y, 32, lit ? C.brassHi : C.brass, { soon: true })
  const col = lit ? C.gold : C.cream
  typedText(ui, playerName(name), x + 40, y + 3, w - 40, { size: 12, bold: true, col })
  ui.text(line, x + 40, y + 19, { size: 10, col: C.sub, within: w - 40 })
}
