// What the friends screens share: their frame, their ground, and the line that names a player.
import type { Context } from '../../art/canvas.ts'
import { vgrad } from '../../art/shapes.ts'
import { extend } from '../../core/extend.ts'
import { playerName } from '../../link/clean.ts'
import type { PlayerRow } from '../../link/messages.ts'
import { C, HGT } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'

export interface FriendBox {
  wide: boolean
  /** Left edge, right edge and width. */
  lx: number
  rx: number
  lw: number
}

export type KnownPlayer = Omit<PlayerRow, 'uid'>

const parts = extend(UI, {
  friendBox(): FriendBox {
    const [lx, rx] = [this.left + 12, this.right - 12]
    return { wide: this.wide(), lx, rx, lw: rx - lx }
  },

  friendGround(c: Context): void {
    vgrad(
      c,
      0,
      HGT,
      [
        [0, '#0a1030'],
        [0.6, '#0b0d26'],
        [1, '#060818'],
      ],
      this.left,
      this.vw,
    )
    const grain = this.dither()
    if (!grain) return
    c.fillStyle = grain
    c.fillRect(this.left, 0, this.vw, HGT)
  },

  /** Portrait, name and a line under it, in a row of 34 pixels. */
  friendStub(
    c: Context,
    { name, gender, avatar }: KnownPlayer,
    line: string,
    x: number,
    y: number,
    w: number,
    lit = false,
  ): void {
    this.circlePortrait(c, this.cardLook(avatar, gender), x, y, 32, lit ? C.brassHi : C.brass, { soon: true })
    const col = lit ? C.gold : C.cream
    this.typedText(playerName(name), x + 40, y + 3, w - 40, { size: 12, bold: true, col })
    this.text(this.clip(line, w - 40, 10), x + 40, y + 19, { size: 10, col: C.sub })
  },
})

type Parts = typeof parts
declare module '../../shell/ui.ts' {
  interface UI extends Parts {}
}
