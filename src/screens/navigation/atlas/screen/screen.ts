// The atlas screen: its sky, its head with the worlds' tabs, and the way into it.

import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect, ring, vgrad } from '../../../../art/shapes.ts'
import { extend } from '../../../../core/extend.ts'
import { hash } from '../../../../core/math.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import { closedYet, MET } from '../../../../shell/menu/closed.ts'
import { PHONE_RAIL } from '../../../../shell/menu/phone-doors.ts'
import type { Screen } from '../../../../shell/screen.ts'
import { UI } from '../../../../shell/ui.ts'
import type { Hint } from '../../../../shell/widgets/marks.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { atlasOpen, atlasWorldNeed } from '../model.ts'
import { drawGraph, drawStrip } from './graph.ts'
import { BOTTOM, graphArea, TOP } from './measures.ts'
import { drawPanel } from './panel.ts'
import { AtlasView } from './view.ts'

export interface AtlasScreen extends Screen {
  view: AtlasView
}

const SKY = [
  [0, '#121a4a'],
  [1, '#050718'],
] as const

const HINTS: Readonly<Record<AtlasView['focus'], readonly Hint[]>> = {
  graph: [
    ['←→', 'Узел'],
    ['↑↓', 'Дорожка'],
    ['Q/E', 'Мир'],
    ['PgUp/PgDn', 'Глава'],
    ['Enter', 'Пересмотреть'],
    ['Tab', 'Эпизоды'],
    ['K', 'Кинозал'],
    ['Esc', 'Закрыть'],
  ],
  beats: [
    ['↑↓', 'Эпизод'],
    ['Enter', 'Пересмотреть'],
    ['Tab', 'К узлам'],
    ['Esc', 'Назад'],
  ],
}

function drawSky(c: Context, { left, vw }: UI): void {
  vgrad(c, 0, HGT, SKY, left, vw)
  for (let i = 0; i < 70; i++) {
    rect(c, i % 4 ? 'rgba(200, 210, 255, 0.2)' : 'rgba(255, 240, 200, 0.45)', left + hash(i, 3) * vw, hash(i, 7) * HGT, 1, 1)
  }
  ring(c, 'rgba(201, 164, 92, 0.25)', 1, left - 250, HGT / 2, 340)
}

function drawHead(c: Context, view: AtlasView): void {
  const { ui } = view
  Gfx.menuIcon(c, 'atlas', ui.left + 12, 6, 24, C.brassHi)
  ui.text('Атлас переплетения судеб', ui.left + 44, 9, { size: 16, bold: true, serif: true, col: C.gold })
  ui.button(ui.right - 138, 7, 98, 22, 'Кинозал', () => view.openFilms(), { icon: 'archive' })
  ui.closeBtn(ui.right - 32, 7, () => view.key('back', 'Escape'))
}

function drawTabs(view: AtlasView): void {
  const { ui } = view
  let x = ui.left + 12
  for (const world of view.worlds) {
    const w = Math.round(ui.measure(world.tab, 11)) + 22
    ui.button(x, 34, w, 20, world.tab, () => view.setWorld(world), {
      size: 11,
      active: world === view.world,
      disabled: !world.open,
    })
    x += w + 4
  }
  ui.text('Q / E', x + 4, 38, { size: 10, col: C.dim })
}

function drawClosedWorld({ ui, world }: AtlasView): void {
  const { x, w } = graphArea(ui)
  const y = (TOP + BOTTOM) / 2 - 24
  ui.text('Мир ещё не открыт', x + w / 2, y, { size: 16, bold: true, serif: true, align: 'center' })
  paragraph(ui, atlasWorldNeed(world.id), x + w / 2, y + 26, w - 24, 99, { size: 11, col: C.sub, align: 'center', step: 15 })
}

function draw(c: Context, view: AtlasView): void {
  const { ui } = view
  view.frames++
  drawSky(c, ui)
  drawHead(c, view)
  drawTabs(view)
  if (view.world.open) {
    drawGraph(c, view)
    drawStrip(c, view)
  } else drawClosedWorld(view)
  drawPanel(c, view)
  ui.hints(HINTS[view.focus], W / 2, HGT - 22, { align: 'center' })
}

PHONE_RAIL.push({
  at: 5,
  plan: (ui) => ({
    label: 'Атлас',
    icon: 'atlas',
    alert: 'atlas',
    locked: !atlasOpen(ui.game!) && MET,
    note: 'Атлас: пересмотр сюжетов и Кинозал',
    fn: () => void ui.openAtlas(),
  }),
})

const screen = extend(UI, {
  /** Opens the atlas at a node and one of its beats, or where it was left. */
  openAtlas(node?: string, beat?: string, { fresh }: { fresh?: readonly string[] } = {}): AtlasScreen | undefined {
    if (!(this.game && atlasOpen(this.game))) {
      this.toast(closedYet('Атлас'))
      this.sfx('deny')
      return undefined
    }
    const view = new AtlasView(this, this.game, node, beat, fresh)
    return this.push<AtlasScreen>({
      name: 'atlas',
      full: true,
      view,
      draw: keptPage(
        this,
        (c) => draw(c, view),
        () => view.cam,
      ),
      tick: (dt) => view.tick(dt),
      key: (key, code) => view.key(key, code),
    })
  },
})

type Opening = typeof screen
declare module '../../../../shell/ui.ts' {
  interface UI extends Opening {}
}
