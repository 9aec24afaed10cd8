// The top of the bench: its name, the ring of tabs, and what the open tab keeps at hand.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { disc, ring } from '../../../art/shapes.ts'
import { C } from '../../../shell/constants.ts'
import { openConeSalvageRules } from '../../growth/salvage/boxes.ts'
import { openRelicSalvageRules } from '../salvage/boxes.ts'
import { box } from '../widgets/paint.ts'
import type { SynthBench } from './bench.ts'
import { type SynthBox, TABS } from './layout.ts'
import { synthLock } from './lock.ts'
import { BLACK } from './parts.ts'
import { held } from './rows.ts'

const TAB_ROW = { mid: 334, wideMid: 320, step: 34, y: 19, r: 13 }
const TAB_LOOKS = {
  open: { fill: '#2c2e62', edge: C.brassHi, width: 2, glyph: '#fff0c0' },
  other: { fill: '#0c1030', edge: C.brassDk, width: 1, glyph: '#c8cce0' },
}
const LOCKED_GLYPH = '#4c5070'

function tabRing(c: Context, bench: SynthBench, wide: boolean): void {
  const { ui } = bench
  const { step, y, r } = TAB_ROW
  const span = step * (TABS.length - 1)
  const first = (wide ? TAB_ROW.wideMid : TAB_ROW.mid) - span / 2
  TABS.forEach(({ glyph }, i) => {
    const x = first + i * step
    const look = TAB_LOOKS[i === bench.tab ? 'open' : 'other']
    disc(c, BLACK, x, y, r + 1)
    disc(c, look.fill, x, y, r)
    ring(c, look.edge, look.width, x, y, r - 1)
    Gfx.menuIcon(c, glyph, x - 10, y - 10, 20, synthLock(ui, i) ? LOCKED_GLYPH : look.glyph)
    if (i === bench.tab) box(ui, x - 12, 35, 24, 2, C.brassHi)
    ui.hit(x - r, y - r, 2 * r, 2 * r, () => bench.setTab(i))
  })
  const turnKey = (x: number, key: string, turn: number): void => {
    ui.keycap(x, 13, key)
    ui.hit(x - 2, 10, 18, 18, () => bench.setTab(bench.tab + turn))
  }
  turnKey(first - 33, 'Q', -1)
  turnKey(first + span + 19, 'E', 1)
}

export function synthHeader(c: Context, bench: SynthBench, { wide, rx }: SynthBox): void {
  const { ui, game, tabId } = bench
  const title = ui.clip(TABS[bench.tab].label, wide ? 240 : 170, 13, true, true)
  Gfx.menuIcon(c, 'synth', ui.left + 10, 6, 26, C.brassHi)
  ui.text('Синтез и Разборка', ui.left + 42, 6, { size: 9, col: C.brass })
  ui.text(title, ui.left + 42, 18, { size: 13, bold: true, serif: true, col: C.gold })
  tabRing(c, bench, wide)
  if (synthLock(ui, bench.tab)) return
  const counter = (x: number, id: string): number => ui.money(x, 11, id, held(game, id))
  if (tabId === 'relic') {
    counter(rx - 166, 'remains')
    counter(rx - 96, 'resin')
  } else if (tabId === 'relicSalvage') {
    ui.button(rx - 182, 8, 72, 22, 'Правила', () => openRelicSalvageRules(ui), { size: 9, icon: 'info' })
    counter(rx - 104, 'remains')
  } else if (tabId === 'coneSalvage') {
    ui.button(rx - 120, 8, 80, 22, 'Правила', () => openConeSalvageRules(ui), { size: 10, icon: 'info' })
  }
}
