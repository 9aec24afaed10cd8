// What the draw screens share: their frame, the row of tabs and the badge of a rank.
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { rect } from '../../art/shapes.ts'
import { BANNERS } from '../../core/content/banners.ts'
import { C, W } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { iconTip } from '../../shell/widgets/marks.ts'
import { evStar } from '../../world/draws/banners.ts'
import type { BannerBox, Choose } from './families.ts'
import { BANNER_TABS, RANK, RANK_COL, tabOf } from './tabs.ts'

export interface WarpBox extends BannerBox {
  wide: boolean
  /** Where the title and the hints begin, and where the buttons of the top row end. */
  lx: number
  rx: number
  /** The top of the panel under the banner. */
  fy: number
}

const TAB_STEP = 34
const BADGE_INK = '#120c08'

export function bannerTabs(ui: UI, cur: string, pick: Choose, keys = true): void {
  const { ctx: c, game } = ui
  const width = TAB_STEP * BANNER_TABS.length
  const left = ui.wide() ? (W - width + 4) / 2 : W - 140 - width
  if (keys) {
    ui.keycap(left - 14, 14, 'Q')
    ui.keycap(left + width + 1, 14, 'E')
  }
  BANNER_TABS.forEach(([id, label], i) => {
    const x = left + i * TAB_STEP
    ui.button(x, 10, 30, 22, '', () => pick(id), { active: id === tabOf(cur) })
    iconTip(ui, label, x, 10, 30, 22)
    if (id === 'ev' && game) Gfx.drawPortrait(c, lookOf(evStar(game), game), x + 6, 12, 18)
    else if (BANNERS[id]) Gfx.itemIcon(c, BANNERS[id].pass, x + 6, 12, 18)
    else Gfx.menuIcon(c, 'warp', x + 7, 13, 16, C.dim)
  })
}

export function warpBox(ui: UI): WarpBox {
  const { left, right, vw } = ui
  return { wide: ui.wide(), lx: left + 12, rx: right, bx: left + 20, by: 44, bw: vw - 40, bh: 290, fy: 346 }
}

export function rankBadge(ui: UI, x: number, y: number, rar: number, size = 14): void {
  rect(ui.ctx, BADGE_INK, x - 1, y - 1, size + 2, size + 2)
  rect(ui.ctx, RANK_COL[rar], x, y, size, size)
  const style = { size: Math.round(size * 0.8), bold: true, serif: true, col: BADGE_INK, shadow: false }
  ui.text(RANK[rar], x + size / 2, y + size * 0.12, { ...style, align: 'center' })
}
