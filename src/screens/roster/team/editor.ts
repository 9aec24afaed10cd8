// The team editor: twelve squads, and the four places of the one shown.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../../core/elements.ts'
import { t } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import { keptPage, moving } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import { favStar } from '../../../shell/menu/common.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { PARTY, SQUADS } from '../../../world/levels.ts'
import { isFav } from '../../../world/roster/heroes.ts'
import { setParty, setSquad, squadOf } from '../../../world/roster/squads.ts'
import { dashedBox, TINT } from '../hero/panel.ts'
import { drawStanding } from '../hero/stage.ts'
import { openCharPick } from './grid.ts'
import { drawOver, drawOverBtn, OV, overviewKey, shaded } from './overview.ts'
import { withLeader, without } from './party.ts'
import type { TeamScreen } from './record.ts'

const SLOT_X = [112, 250, 390, 528]
const TAB = { x: 172, y: 8, pitch: 32, w: 30, h: 26 } as const
const FLOOR_Y = 322
const FEET_Y = 362
const PLATE = { w: 130, h: 38, y: 383 } as const

const HINTS: readonly Hint[] = [
  ['Q/E', 'Отряд'],
  ['←→', 'Место'],
  ['Enter', 'Сменить'],
  ['L', 'Лидер'],
  ['Del', 'Убрать'],
  ['Tab', 'Обзор'],
  ['Esc', 'Назад'],
]
const OVERVIEW_HINTS: readonly Hint[] = [
  ['↑↓', 'Отряд'],
  ['Enter', 'Выбрать'],
  ['Tab', 'Закрыть'],
]

/** Only the active squad can be rearranged. */
function selectedHero(ui: UI, s: TeamScreen): string | undefined {
  const { squad, party } = ui.game!.state
  return s.view === squad ? party[s.sel] : undefined
}

function makeLeader(ui: UI, s: TeamScreen): void {
  const [game, key] = [ui.game!, selectedHero(ui, s)]
  if (!key) return
  setParty(game, withLeader(game.state.party, key))
  s.sel = 0
  ui.sfx('confirm')
}

function removeHero(ui: UI, s: TeamScreen): void {
  const [game, key] = [ui.game!, selectedHero(ui, s)]
  if (!key) return
  const rest = without(game.state.party, key)
  setParty(game, rest)
  ui.sfx(rest.length ? 'cancel' : 'deny')
}

const stepSquad = (s: TeamScreen, d: number): void => s.setView((s.view + d + SQUADS) % SQUADS)

function teamKey(ui: UI, s: TeamScreen, key: Key | undefined, code: string): void {
  if (code === 'Tab') s.toggleOver()
  else if (s.over) overviewKey(ui, s, key)
  else if (code === 'KeyQ' || code === 'KeyE') stepSquad(s, code === 'KeyQ' ? -1 : 1)
  else if (key === 'left' || key === 'right') {
    s.sel = (s.sel + (key === 'left' ? PARTY - 1 : 1)) % PARTY
    ui.sfx('select')
  } else if (key === 'ok') openCharPick(ui, s.sel, s.view)
  else if (code === 'KeyL') makeLeader(ui, s)
  else if (code === 'Delete' || code === 'KeyX') removeHero(ui, s)
  else if (key === 'back') ui.pop()
}

function drawTabs(ui: UI, c: Context, s: TeamScreen): void {
  const game = ui.game!
  const { y, w, h, pitch } = TAB
  for (let squad = 0; squad < SQUADS; squad++) {
    const x = TAB.x + squad * pitch
    const shown = squad === s.view
    c.fillStyle = shown ? 'rgba(242, 220, 154, 0.22)' : TINT.well
    c.fillRect(x, y, w, h)
    c.fillStyle = shown ? C.brassHi : TINT.stripe
    c.fillRect(x, y + h - 2, w, 2)
    const size = shown ? 16 : 12
    const col = shown ? C.gold : squadOf(game, squad).length ? C.cream : C.dim
    ui.text(String(squad + 1), x + w / 2, y + (h - size) / 2, { size, bold: shown, align: 'center', col })
    if (squad === game.state.squad) ui.diamond(x + w - 3, y + 3, 3.5, C.ok, '#0c2a14')
    ui.hit(x, y, w, h, () => s.setView(squad))
  }
  for (const [label, x, d] of [
    ['Q', TAB.x - 21, -1],
    ['E', TAB.x + SQUADS * pitch + 4, 1],
  ] as const) {
    ui.keycap(x, y + 6, label)
    ui.hit(x - 4, y, 22, h, () => stepSquad(s, d))
  }
}

function drawFloorSpot(c: Context, x: number, selected: boolean): void {
  c.beginPath()
  c.ellipse(x, FEET_Y - 2, 60, 14, 0, 0, Math.PI * 2)
  c.fillStyle = selected ? 'rgba(242, 220, 154, 0.28)' : 'rgba(200, 210, 255, 0.13)'
  c.fill()
  c.strokeStyle = selected ? C.brassHi : 'rgba(200, 210, 255, 0.25)'
  c.lineWidth = selected ? 2 : 1
  c.stroke()
}

function drawPlate(ui: UI, c: Context, key: string, middle: number, selected: boolean): void {
  const game = ui.game!
  const { elem, path } = CHARS[game.kitOf(key)]
  const { w, h, y } = PLATE
  const x = middle - w / 2
  c.fillStyle = 'rgba(6, 8, 30, 0.88)'
  c.fillRect(x, y, w, h)
  ui.frameLine(x, y, w, h, selected ? C.brassHi : 'rgba(154, 166, 208, 0.35)')
  c.beginPath()
  c.arc(x + 18, y + 18, 13, 0, Math.PI * 2)
  c.fillStyle = ELEMENTS[elem].dark
  c.fill()
  c.strokeStyle = ELEMENTS[elem].col
  c.lineWidth = 2
  c.stroke()
  ui.text(String(game.state.roster[key].lvl), x + 18, y + 12, { bold: true, align: 'center' })
  ui.text(ui.fitText(shortName(ui, key), 12, w - 40, true), x + 37, y + 5, { bold: true, col: selected ? C.gold : C.cream })
  Gfx.pathIcon(c, path, x + 37, y + 20, 12, C.sub)
  ui.text(PATHS[path].name, x + 52, y + 21, { size: 10, col: C.sub })
  if (isFav(game, key)) favStar(c, x + w - 4, y + 1, 7, true)
}

/** What L and Del do, for the mouse and the finger. */
function drawPlaceButtons(ui: UI, s: TeamScreen, middle: number): void {
  const [y, w] = [PLATE.y + PLATE.h + 3, PLATE.w / 2 - 1]
  const alone = ui.game!.state.party.length === 1
  ui.button(middle - w - 1, y, w, 20, 'Лидер', () => makeLeader(ui, s), { size: 10, disabled: s.sel === 0 })
  ui.button(middle + 1, y, w, 20, 'Убрать', () => removeHero(ui, s), { size: 10, disabled: alone })
}

function drawPlace(ui: UI, c: Context, s: TeamScreen, place: number, key: string | undefined): void {
  const game = ui.game!
  const x = SLOT_X[place]
  const selected = place === s.sel
  ui.hit(x - 68, 48, 136, PLATE.y + PLATE.h - 48, () => {
    if (selected) return openCharPick(ui, place, s.view)
    s.sel = place
    ui.sfx('select')
  })
  drawFloorSpot(c, x, selected)
  if (key) {
    drawStanding(c, lookOf(game.kitOf(key), game), x, FEET_Y)
    drawPlate(ui, c, key, x, selected)
    if (place === 0) ui.plate(x - (ui.measure('Лидер', 10, true, true) + 26) / 2, PLATE.y - 15, 'Лидер', { plateSize: 10 })
    if (selected && selectedHero(ui, s)) drawPlaceButtons(ui, s, x)
  } else {
    const col = selected ? C.gold : C.sub
    c.fillStyle = 'rgba(6, 8, 30, 0.3)'
    c.fillRect(x - 46, 110, 92, 226)
    dashedBox(c, x - 46, 110, 92, 226, selected ? C.gold : C.dim)
    ui.text('+', x, 188, { size: 40, align: 'center', col })
    ui.text('Добавить', x, 234, { align: 'center', col })
  }
  // The overview hides the mark of the first place and shades the others.
  if (!selected || (s.over && place === 0)) return
  const [col, edge] = [C.brassHi, '#1a1206'].map((colour) => (s.over ? shaded(colour) : colour))
  moving(() => ui.diamond(x, 70 + 3 * Math.sin(4 * ui.t), 7, col, edge))
}

/** The first frame has enough to paint without the places. */
function drawTeam(ui: UI, c: Context, s: TeamScreen, first: boolean): void {
  const game = ui.game!
  const members = squadOf(game, s.view)
  ui.fullBg(c, FLOOR_Y)
  const plateW = ui.plate(ui.left + 8, 12, 'Команда')
  ui.text(`${members.length} / 4`, ui.left + plateW + 16, 15, { bold: true })
  drawTabs(ui, c, s)
  ui.closeBtn(ui.right - 30, 10, () => ui.pop())
  if (first || ui.top()?.hidesStage) return
  if (!members.length) {
    const number = s.view + 1
    const line = t(
      `Отряд ${number} пуст. Добавьте персонажа, и отряд станет активным.`,
      `Squad ${number} is empty. Add a character to make it the active one.`,
    )
    ui.text(line, W / 2, 396, { align: 'center' })
  }
  for (let place = 0; place < PARTY; place++) drawPlace(ui, c, s, place, members[place])
  if (s.over) drawOver(ui, c, s)
  ui.hints(s.over ? OVERVIEW_HINTS : HINTS, ui.left + (s.over ? OV.w + 12 : 42), 455, { col: TINT.light })
  drawOverBtn(ui, c, s)
}

export function openTeam(ui: UI): void {
  const game = ui.game!
  let first = true
  const paint = (c: Context): void => {
    drawTeam(ui, c, s, first)
    first = false
  }
  const s: TeamScreen = {
    name: 'team',
    full: true,
    view: game.state.squad,
    sel: 0,
    over: false,
    osel: 0,
    osc: { top: 0 },
    setView(squad) {
      if (squad === s.view) return
      if (game.state.guest) {
        ui.sfx('deny')
        ui.toast('Пока в команде гости, отряд сменить нельзя.')
        return
      }
      s.view = squad
      setSquad(game, squad)
      ui.sfx('select')
    },
    toggleOver() {
      s.over = !s.over
      s.osel = s.view
      s.osc = {}
      ui.sfx(s.over ? 'confirm' : 'cancel')
    },
    draw: keptPage(ui, paint),
    key: (key, code) => teamKey(ui, s, key, code),
  }
  ui.push(s)
}
