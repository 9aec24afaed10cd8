// The page of the convention's two banners.
import type { Context } from '../../art/canvas.ts'
import type { UI } from '../../shell/ui.ts'
import { isWide, within } from '../pages/kit.ts'
import { type Choose, FAMILIES } from '../screen/families.ts'
import { oddsOf } from '../screen/terms.ts'
import { conRegistered } from './badges.ts'
import { conDesk } from './desk.ts'
import { hallBack } from './hall.ts'
import { conChannels, conPlate, conProgram, conQueue, conVisitor } from './papers.ts'
import { alleyScene, stageScene } from './scenes.ts'

const NARROW = { plate: 134, channels: 182, leaflet: 128, queue: 150 }
const WIDE = { plate: 178, channels: 214, leaflet: 160, queue: 200 }

function tromitoBanner(
  ui: UI,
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
  const { game } = ui
  if (!game) return
  if (ui.conFx?.star !== star) {
    if (ui.conFx) ui.sfx('lever')
    ui.conFx = { star, t0: ui.t }
  }
  const box = { bx, by, bw, bh }
  const at = isWide(box) ? WIDE : NARROW
  const [banner, odds] = [game.bannerOf(ban), oddsOf(game, ban)]
  within(c, box, () => {
    hallBack(ui, c, box, ui.t)
    if (ban === 'alley') alleyScene(ui, c, box, star, pick)
    else stageScene(ui, c, box, star, pick)
  })
  conPlate(ui, c, bx + 12, by + 36, at.plate, banner)
  conChannels(ui, c, bx + bw - at.channels, by + 8, ban, chan)
  conProgram(ui, c, bx + bw - at.leaflet - 12, by + 34, at.leaflet, banner, odds)
  if (ban === 'con') {
    conVisitor(ui, c, bx + 12, by + bh - 96, odds.sure)
    conQueue(ui, c, bx + at.queue, by + bh - 20, odds.left5)
  }
  if (!conRegistered(game)) conDesk(ui, c, box)
}

FAMILIES.con.page = (ui, c, { bx, by, bw, bh }, { ban, star, pick, chan }) =>
  tromitoBanner(ui, c, bx, by, bw, bh, ban, star, pick, chan)

declare module '../../shell/ui.ts' {
  interface UI {
    /** The heroine in the spotlight, and since when. */
    conFx?: { star: string; t0: number }
  }
}
