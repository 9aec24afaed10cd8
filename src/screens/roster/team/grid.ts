// The grid of hero cards, and the two screens made of it: the list of all heroes and the choice of one for a squad.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RARITY } from '../../../art/icons/rarity.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { inLang, t } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import { kept } from '../../../shell/kept.ts'
import { isDirection, type Key } from '../../../shell/keys.ts'
import { favStar } from '../../../shell/menu/common.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { guideTarget } from '../../../world/guide/chosen.ts'
import { isFav, toggleFav } from '../../../world/roster/heroes.ts'
import { setParty, squadOf, startSquad } from '../../../world/roster/squads.ts'
import { guideTargetMark } from '../../navigation/guide/widgets.ts'
import { footBand, scrollBy, TINT } from '../hero/panel.ts'
import { placed } from './party.ts'

const CHAR_GRID = { COLS: 4, VIS: 5, CW: 134, CH: 64, GAP: 4, X0: 40, Y0: 78 } as const
const WIN = { x: 30, y: 46, w: 580, h: 404 } as const

/** A screen that shows the grid. */
export interface GridHost extends Screen {
  sel: number
  sc: ScrollState
}

function drawCell(ui: UI, c: Context, key: string, x: number, y: number, selected: boolean, place: number): void {
  const { CW, CH } = CHAR_GRID
  const game = ui.game!
  const kit = CHARS[game.kitOf(key)]
  c.fillStyle = selected ? 'rgba(242, 220, 154, 0.2)' : TINT.well
  c.fillRect(x, y, CW, CH)
  ui.frameLine(x, y, CW, CH, selected ? C.brassHi : 'rgba(154, 166, 208, 0.16)')
  heroCard(ui, c, key, x + 6, y + 8, 48)
  if (key === guideTarget(game)) guideTargetMark(c, x + 50, y + 12)
  ui.text(shortName(ui, key), x + 60, y + 9, {
    size: 11,
    bold: true,
    col: selected ? C.gold : C.cream,
    within: CW - 64,
    stop: true,
  })
  ui.text(`Ур. ${game.state.roster[key].lvl}`, x + 60, y + 24, { size: 10, col: C.sub })
  Gfx.pathIcon(c, kit.path, x + 60, y + 39, 16, TINT.light)
  Gfx.elemIcon(c, kit.elem, x + 88, y + 47, 8)
  if (!place) return
  ui.diamond(x + CW - 14, y + CH - 15, 10, C.brassHi, C.brassDk)
  ui.text(String(place), x + CW - 14, y + CH - 20, { size: 11, bold: true, align: 'center', col: '#2e1d06', shadow: false })
}

interface Choice {
  title: string
  /** Who is selected first. */
  first: string | undefined
  members(): readonly string[]
  note: string
  hints: readonly Hint[]
  choose(key: string, screen: GridHost): void
  /** F marks favourites. */
  marks?: boolean
}

function openChoice(ui: UI, { title, first, members, note, hints, choose, marks }: Choice): void {
  const heroes = kept(ui, () => ui.rosterKeys())
  const screen: GridHost = {
    name: 'hero grid',
    hidesStage: true,
    still: true,
    sel: Math.max(0, heroes().indexOf(first ?? '')),
    sc: {},
    draw(c) {
      footBand(ui, WIN.y + WIN.h + 1)
      ui.hints([['←↑↓→', 'Выбор'], ...hints, ['Esc', 'Назад']], W / 2 + 6, WIN.y + WIN.h + 9, {
        align: 'center',
        col: TINT.light,
      })
      ui.win(WIN.x, WIN.y, WIN.w, WIN.h, { title, alpha: 1 })
      ui.closeBtn(WIN.x + WIN.w - 30, WIN.y + 7, () => ui.pop())
      charGrid(ui, screen, c, heroes(), members(), note)
    },
    key(key, code) {
      const list = ui.rosterKeys()
      const hero = list[screen.sel]
      if (marks && code === 'KeyF') {
        ui.sfx(toggleFav(ui.game!, hero) ? 'confirm' : 'cancel')
        screen.sel = ui.rosterKeys().indexOf(hero)
      } else if (key === 'ok') choose(hero, screen)
      else if (key === 'back') ui.pop()
      else charGridKey(ui, screen, key, list.length)
    },
  }
  ui.push(screen)
}

/** The hero chosen becomes the host's `k`. */
export function openCharList(ui: UI, host: { k: string }): void {
  const game = ui.game!
  openChoice(ui, {
    title: `${inLang('Все персонажи')} · ${ui.rosterKeys().length}`,
    first: host.k,
    members: () => game.state.party,
    note: 'избранные идут сразу после отряда · отметить или снять: клавиша F',
    hints: [
      ['Enter', 'Открыть'],
      ['F', 'Избранное'],
    ],
    marks: true,
    choose: (key, screen) => {
      // Of the hero before, neither a Path nor a level stays in preview.
      Object.assign(host, { k: key, skillKitOverride: null, skillLvPreview: null })
      ui.sfx('confirm')
      ui.drop(screen)
    },
  })
}

/** Puts a hero into a place of a squad; an empty squad becomes the active one by it. */
export function openCharPick(ui: UI, slot: number, squad?: number): void {
  const game = ui.game!
  const which = squad ?? game.state.squad
  openChoice(ui, {
    title: t(
      `Выбор персонажа — отряд ${which + 1}, место ${slot + 1}`,
      `Choose a character — squad ${which + 1}, slot ${slot + 1}`,
    ),
    first: squadOf(game, which)[slot],
    members: () => squadOf(game, which),
    note: 'избранные идут сразу после отряда · отметить: «Персонажи», клавиша F',
    hints: [['Enter', 'Поставить']],
    choose: (key, screen) => {
      if (which === game.state.squad) setParty(game, placed(game.state.party, slot, key))
      else if (!startSquad(game, which, key)) return ui.sfx('deny')
      ui.sfx('confirm')
      ui.drop(screen)
    },
  })
}

/** A roster hero's portrait in the frame of its rarity, with the star of a favourite. */
export function heroCard(ui: UI, c: Context, key: string, x: number, y: number, size: number): void {
  const game = ui.game!
  const kit = game.kitOf(key)
  const { elem, rarity } = CHARS[kit]
  ui.portraitCard(c, lookOf(kit, game), x, y, size, { elem, border: RARITY[rarity], soon: true })
  if (isFav(game, key)) favStar(c, x + 2, y + 1, 6.5, true)
}

/** The heroes of `members` carry their number in it; `note` is the legend under the grid. */
export function charGrid(
  ui: UI,
  screen: GridHost,
  c: Context,
  list: readonly string[],
  members: readonly string[],
  note: string,
): void {
  const { COLS, VIS, CW, CH, GAP, X0, Y0 } = CHAR_GRID
  const rows = Math.ceil(list.length / COLS)
  const first = COLS * ui.listTop(screen.sc, Math.floor(screen.sel / COLS), rows, VIS)
  const [w, h] = [COLS * (CW + GAP), VIS * (CH + GAP) - GAP]
  list.slice(first, first + COLS * VIS).forEach((key, i) => {
    const [x, y] = [X0 + (i % COLS) * (CW + GAP), Y0 + Math.floor(i / COLS) * (CH + GAP)]
    drawCell(ui, c, key, x, y, first + i === screen.sel, members.indexOf(key) + 1)
    ui.hit(x, y, CW, CH, () => {
      if (screen.sel === first + i) return screen.key?.('ok', 'Enter')
      screen.sel = first + i
      ui.sfx('select')
    })
  })
  if (rows > VIS) ui.scrollBar(X0 + w, Y0, h, screen.sc, rows, VIS)
  ui.wheelZone(X0, Y0, w, h, (step) => scrollBy(screen.sc, step))
  favStar(c, X0 + 8, Y0 + h + 16, 5.5, true)
  ui.text(note, X0 + 19, Y0 + h + 11, { size: 10, col: C.dim })
}

export function charGridKey(ui: UI, screen: GridHost, key: Key | undefined, count: number): void {
  if (!isDirection(key) || !count) return
  const { sel } = screen
  screen.sel = {
    left: (sel + count - 1) % count,
    right: (sel + 1) % count,
    up: Math.max(0, sel - CHAR_GRID.COLS),
    down: Math.min(count - 1, sel + CHAR_GRID.COLS),
  }[key]
  ui.sfx('select')
}
