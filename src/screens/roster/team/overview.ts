// The overview of all squads, over the left of the team editor.
import type { Context } from '../../../art/canvas.ts'
import { mix } from '../../../art/colours.ts'
import { inLang, t } from '../../../core/language.ts'
import { C, HGT, SCROLL_W } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import { PARTY, SQUADS } from '../../../world/levels.ts'
import { squadOf } from '../../../world/roster/squads.ts'
import { dashedBox, scrollBy, TINT } from '../hero/panel.ts'
import { heroCard } from './grid.ts'
import type { TeamScreen } from './record.ts'

export const OV = { w: 240, y: 42, rowH: 78, vis: 5 } as const
const CARD = 42
const SHADE = 0.55

/** How a colour looks through the shade beside the overview. */
export const shaded = (colour: string): string => mix(colour, '#04050e', SHADE)

function choose(s: TeamScreen, squad: number): void {
  s.osel = squad
  s.setView(squad)
  s.over = false
}

export function overviewKey(ui: UI, s: TeamScreen, key: Key | undefined): void {
  if (key === 'up' || key === 'down') {
    s.osel = (s.osel + (key === 'up' ? SQUADS - 1 : 1)) % SQUADS
    ui.sfx('select')
  } else if (key === 'ok') choose(s, s.osel)
  else if (key === 'back') s.toggleOver()
}

function drawSquad(ui: UI, c: Context, s: TeamScreen, squad: number, x: number, y: number, w: number): void {
  const game = ui.game!
  const members = squadOf(game, squad)
  const selected = squad === s.osel
  const h = OV.rowH - 3
  c.fillStyle = selected ? 'rgba(242, 220, 154, 0.16)' : TINT.stripe
  c.fillRect(x, y, w, h)
  if (selected) ui.frameLine(x, y, w, h, C.brass)
  const col = selected ? C.gold : squad === s.view ? C.cream : C.sub
  ui.text(`${inLang('Отряд')} ${squad + 1}`, x + 8, y + 4, { size: 11, bold: true, col })
  if (squad === game.state.squad) ui.text(t('активный', 'active'), x + w - 8, y + 5, { size: 10, align: 'right', col: C.ok })
  else if (!members.length) ui.text(inLang('пусто'), x + w - 8, y + 5, { size: 10, align: 'right', col: C.dim })
  for (let place = 0; place < PARTY; place++) {
    const [key, cardX] = [members[place], x + 10 + place * 50]
    if (!key) {
      dashedBox(c, cardX, y + 19, CARD, CARD, C.dim)
      continue
    }
    heroCard(ui, c, key, cardX, y + 19, CARD)
    ui.text(`Ур. ${game.state.roster[key].lvl}`, cardX + CARD / 2, y + 64, { size: 9, align: 'center', col: TINT.light })
  }
  ui.hit(x, y, w, h, () => choose(s, squad))
}

export function drawOver(ui: UI, c: Context, s: TeamScreen): void {
  const x = ui.left
  const h = OV.vis * OV.rowH
  shadeStage(ui, c, SHADE)
  ui.hit(x, 0, ui.vw, HGT, () => s.toggleOver())
  c.fillStyle = '#0a0e2a'
  c.fillRect(x, 0, OV.w, HGT)
  c.fillStyle = C.brass
  c.fillRect(x + OV.w - 1, 0, 1, HGT)
  ui.hit(x, 0, OV.w, HGT, () => {})
  ui.text('Обзор отрядов', x + 12, 13, { size: 15, bold: true, serif: true, col: C.gold })
  const top = ui.listTop(s.osc, s.osel, SQUADS, OV.vis)
  for (let i = 0; i < OV.vis; i++) drawSquad(ui, c, s, top + i, x + 8, OV.y + i * OV.rowH, OV.w - 28)
  ui.scrollBar(x + OV.w - SCROLL_W - 6, OV.y, h - 3, s.osc, SQUADS, OV.vis)
  ui.wheelZone(x, OV.y, OV.w, h, (step) => scrollBy(s.osc, step))
}

export function drawOverBtn(ui: UI, c: Context, s: TeamScreen): void {
  const [x, y] = [ui.left + 8, HGT - 31]
  ui.button(x, y, 24, 24, '', () => s.toggleOver(), { active: s.over })
  c.fillStyle = s.over ? '#2e1d06' : C.brassHi
  for (const across of [5, 13]) for (const down of [5, 13]) c.fillRect(x + across, y + down, 6, 6)
}
