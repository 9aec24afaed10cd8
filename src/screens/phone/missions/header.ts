// The head of the mission log: its title and the round tabs.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ell, rect, ring } from '../../../art/shapes.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { LOG_TABS, type MissionLog, missionBox, tabLook } from './view.ts'

const TAB = { y: 30, r: 19, step: 54 }

export function drawMissionHeader(ui: UI, c: Context, scr: MissionLog): void {
  const { hx, right, wide } = missionBox(ui)
  Gfx.menuIcon(c, 'mission', hx, 12, 34, C.brassHi)
  ui.text('Миссии', hx + 42, 12, { size: 11, col: C.sub })
  ui.text(tabLook(LOG_TABS[scr.tab]).name, hx + 42, 27, { size: 17, bold: true, serif: true })
  const { y, r, step } = TAB
  LOG_TABS.forEach((tab, i) => {
    // Spreads the tabs evenly about a centre that depends on the width of the view. Four of them
    // would stand 81 and 27 pixels to the left of it and 27 and 81 to the right.
    const x = (wide ? 320 : 384) + step * (i - (LOG_TABS.length - 1) / 2)
    const { icon, col, dim } = tabLook(tab)
    const active = i === scr.tab
    ell(c, active ? 'rgba(241, 234, 216, 0.92)' : 'rgba(10, 14, 40, 0.75)', x, y, r, r)
    ring(c, active ? col : 'rgba(154, 166, 208, 0.45)', active ? 2 : 1, x, y, r)
    Gfx.menuIcon(c, icon, x - 13, y - 13, 26, active ? dim : col)
    if (active) rect(c, col, x - 22, y + r + 7, 44, 2)
    if (scr.news().includes(tab)) ui.newMark(x + 15, y - 15)
    // As wide as the step, so the areas of neighbours meet without a gap or an overlap. Each is
    // larger than its circle, which is 38 across, and also takes in the line under the active tab.
    ui.hit(x - step / 2, y - 24, step, 52, () => scr.setTab(i))
  })
  ui.closeBtn(right - 36, 16, () => ui.pop())
  rect(c, 'rgba(201, 164, 92, 0.45)', hx, 62, right - 16 - hx, 1)
}
