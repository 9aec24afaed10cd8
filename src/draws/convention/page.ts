// The page of the convention's two banners.
import type { Context } from '../../art/canvas.ts'
import { extend } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import { isWide, within } from '../pages/kit.ts'
import { type Choose, FAMILIES } from '../screen/families.ts'
import { oddsOf } from '../screen/terms.ts'
import { hallBack } from './hall.ts'

const NARROW = { plate: 134, channels: 182, leaflet: 128, queue: 150 }
const WIDE = { plate: 178, channels: 184, leaflet: 160, queue: 256 }

const conPage = extend(UI, {
  tromitoBanner(
    c: Context,
    bx: number,
    by: number,
    bw: number,
    bh: number,
    ban: string,
    star: string,
    pick: Choose,
    chan: Choose,
  ): void {
    const { game } = this
    if (!game) return
    if (this.conFx?.star !== star) {
      if (this.conFx) this.sfx('lever')
      this.conFx = { star, t0: this.t }
    }
    const box = { bx, by, bw, bh }
    const at = isWide(box) ? WIDE : NARROW
    const [banner, odds] = [game.bannerOf(ban), oddsOf(game, ban)]
    within(c, box, () => {
      hallBack(this, c, box, this.t)
      if (ban === 'alley') this.alleyScene(c, box, star, pick)
      else this.stageScene(c, box, star, pick)
    })
    this.conPlate(c, bx + 12, by + 36, at.plate, banner)
    this.conChannels(c, bx + bw - at.channels, by + 8, ban, chan)
    this.conProgram(c, bx + bw - at.leaflet - 12, by + 34, at.leaflet, banner, odds)
    if (ban === 'con') {
      this.conVisitor(c, bx + 12, by + bh - 96, odds.sure)
      this.conQueue(c, bx + at.queue, by + bh - 20, odds.left5)
    }
    if (!game.conRegistered()) this.conDesk(c, box)
  },
})

FAMILIES.con.page = (ui, c, { bx, by, bw, bh }, { ban, star, pick, chan }) =>
  ui.tromitoBanner(c, bx, by, bw, bh, ban, star, pick, chan)

type ConPage = typeof conPage
declare module '../../shell/ui.ts' {
  interface UI extends ConPage {
    /** The heroine in the spotlight, and since when. */
    conFx?: { star: string; t0: number }
  }
}
