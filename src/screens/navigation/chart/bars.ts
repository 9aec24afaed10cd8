// Above and below the chart: the counters of chests and anchors, the zoom and the legend.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { anchorCount, chestCount } from '../../../world/travel/areas.ts'
import { knownArea, type NavScreen, ZOOMS } from './view.ts'
import { navBox } from './ways.ts'

const LEGEND = [
  ['anchor', 'Якорь'],
  ['landing', 'Высадка'],
  ['exit', 'Проход'],
  ['goal', 'Цель'],
  ['quest', 'Миссия'],
  ['player', 'Вы'],
] as const

export function navCounters(ui: UI, c: Context, map: string): void {
  if (!knownArea(ui, map)) return
  const { wide, panel } = navBox(ui)
  const w = wide ? 96 : 70
  const counter = (x: number, icon: string, { got, total }: { got: number; total: number }): void => {
    const complete = total > 0 && got === total
    rect(c, 'rgba(4, 6, 20, 0.7)', x, 12, w, 22)
    rect(c, complete ? C.ok : C.brass, x, 33, w, 1)
    Gfx.mapIcon(c, icon, x + 3, 15, 16)
    const col = complete ? C.ok : C.cream
    ui.text(total ? `${got} / ${total}` : '—', x + 10 + w / 2, 17, { size: 11, bold: true, align: 'center', col })
  }
  const x = wide ? panel.x : 452
  const anchors = anchorCount(ui.game!, map)
  counter(x, 'chest', chestCount(ui.game!, map))
  counter(x + w + (wide ? 8 : 6), anchors.got ? 'anchor' : 'anchorOff', anchors)
}

export function navBottom(ui: UI, c: Context, nav: NavScreen): void {
  const { wide, lx } = navBox(ui)
  const gauge = wide ? 140 : 104
  ui.button(lx, 424, 20, 20, '−', () => nav.zoomBy(-1))
  ui.rail(lx + 28, 434, gauge, nav.zoom / (ZOOMS.length - 1))
  ui.button(lx + 36 + gauge, 424, 20, 20, '+', () => nav.zoomBy(1))
  let x = lx + 74 + gauge
  for (const [icon, label] of LEGEND) {
    Gfx.mapIcon(c, icon, Math.round(x), 428, 12)
    ui.text(label, x + 15, 429, { size: 10, col: C.sub })
    x += ui.measure(label, 10) + (wide ? 30 : 22)
  }
}
