// The supply hub: its side bar and the switch between sections.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import { C, HGT } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import { MET } from '../../../shell/menu/closed.ts'
import { PHONE_TILES } from '../../../shell/menu/phone-doors.ts'
import type { UI } from '../../../shell/ui.ts'
import { outfitBackNotice } from '../outfits/back-notice.ts'
import { openSupplyIntro } from '../shop/dialogs.ts'
import { supplyList, supplyRefresh } from '../shop/shelves.ts'
import { TABS } from '../shop/wording.ts'
import { PAGES, SECTIONS, SUPPLY_SECTIONS, type SupplyHub } from './sections.ts'

const ROWS = { y: 70, pitch: 52 }

function drawRow(ui: UI, c: Context, hub: SupplyHub, i: number, barW: number): void {
  const { label, icon } = SECTIONS[i]
  const x = ui.left
  const y = ROWS.y + ROWS.pitch * i
  // The open section is marked by a fading band, a bright edge and gold colours. The band is as
  // large as the row's click area below.
  const open = i === hub.sec
  const col = open ? C.gold : C.cream
  if (open) {
    const band = c.createLinearGradient(x + 8, 0, x + barW, 0)
    band.addColorStop(0, 'rgba(242, 220, 154, 0.3)')
    band.addColorStop(1, 'rgba(242, 220, 154, 0)')
    c.fillStyle = band
    c.fillRect(x + 8, y - 6, barW - 10, 40)
    c.fillStyle = C.brassHi
    c.fillRect(x + 8, y - 6, 2, 40)
  }
  c.beginPath()
  c.arc(x + 32, y + 14, 16, 0, Math.PI * 2)
  c.fillStyle = open ? '#3a3060' : '#141a40'
  c.fill()
  c.strokeStyle = open ? C.brassHi : '#46508c'
  c.lineWidth = 1
  c.stroke()
  Gfx.menuIcon(c, icon, x + 21, y + 3, 22, col)

  const room = barW - 58
  // Takes the first size at which the label fits on one line, 11 and then 10. If neither fits, it
  // is set at 9 and may wrap.
  const size = [11, 10].find((px) => ui.measure(label, px, open) <= room) ?? 9
  const lines = ui.wrap(label, room, size, open)
  lines.forEach((line, row) => {
    // The lines are centred about the icon's height: two lines move 6 px up and down from the
    // middle, a single one stays. Smaller letters are lowered by half the difference in size, so 9
    // moves down by 1.
    ui.text(line, x + 54, y + 8 + (11 - size) / 2 + (row - (lines.length - 1) / 2) * 12, { size, bold: open, col })
  })
  ui.hit(x + 8, y - 6, barW - 10, 40, () => hub.setSec(i))
}

function drawSideBar(ui: UI, c: Context, hub: SupplyHub): void {
  const x = ui.left
  const w = ui.wide() ? 168 : 160
  const shade = c.createLinearGradient(x, 0, x + w, 0)
  shade.addColorStop(0, 'rgba(4, 6, 20, 0.94)')
  shade.addColorStop(1, 'rgba(4, 6, 20, 0.5)')
  c.fillStyle = shade
  c.fillRect(x, 0, w, HGT)
  ui.plate(x + 12, 10, 'Снабжение')
  ui.closeBtn(ui.right - 32, 10, () => ui.pop())
  for (let i = 0; i < SECTIONS.length; i++) drawRow(ui, c, hub, i, w)
  c.fillStyle = 'rgba(201, 164, 92, 0.35)'
  // A dotted line fills the bar below the last row, so its start follows the number of sections.
  for (let y = ROWS.y + ROWS.pitch * SECTIONS.length - 10; y < HGT - 40; y += 7) c.fillRect(x + 30, y, 4, 2)
}

// Loading this module adds the hub's tile to the phone menu. `void` drops the hub that
// `openSupply` returns, as the tile has no use for it.
PHONE_TILES.push({
  at: 11,
  plan: (ui) => ({
    label: 'Снабжение',
    icon: 'shop',
    locked: !ui.game!.state.flags.express_intro && MET,
    fn: () => void openSupply(ui),
  }),
})

/** `pick` is an outfit to select in the outfit store. */
export function openSupply(ui: UI, sec = 'shop', pick = ''): SupplyHub {
  const game = ui.game!
  const outfits = Object.keys(OUTFITS)
  // Looked up at each call, because `sec` changes while the hub is open. A section without an
  // entry in `PAGES` shows just the background and the side bar, and its keys do nothing. These
  // closures name `hub` before it exists, so they must not run until the object below is complete.
  const page = () => PAGES[SECTIONS[hub.sec].id]
  const paint = (c: Context): void => {
    ui.fullBg(c)
    drawSideBar(ui, c, hub)
    page()?.draw(ui, c, hub)
  }
  const hub: SupplyHub = {
    name: 'supply',
    full: true,
    sec: Math.max(0, SUPPLY_SECTIONS.indexOf(sec)),
    tab: 0,
    sel: 0,
    list: kept(
      ui,
      () => supplyList(game, TABS[hub.tab].id),
      () => supplyRefresh(game),
    ),
    fsel: Math.max(0, outfits.indexOf(pick)),
    fsc: { top: 0 },
    outfits,
    csel: 0,
    psel: 0,
    // Only `sec` changes here; the tab and the selections stay on the hub, so a section returns as
    // it was left. The open section does nothing and makes no sound.
    setSec: (i) => {
      if (i === hub.sec) return
      hub.sec = i
      ui.sfx('select')
    },
    draw: keptPage(ui, paint, () => Math.floor(game.now() / 1000)),
    // Tab and back belong to the hub and never reach a section; other keys go to the open page.
    // Tab on the last section leads to the first.
    key: (key, code) => {
      if (code === 'Tab') hub.setSec((hub.sec + 1) % SECTIONS.length)
      else if (key === 'back') ui.pop()
      else page()?.key(ui, hub, key, code)
    },
  }
  // The hub goes on the stack first, so that the intro lies above it and closing the intro reveals
  // the hub.
  ui.push(hub)
  if (game.state.shop.intro) outfitBackNotice(ui)
  else openSupplyIntro(ui)
  // The caller gets the hub even when the intro covers it.
  return hub
}
