// The heroes of the arena by Path, each as strong as a hero becomes there.

import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../../../core/elements.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { draftPaths, heroesOf } from '../../run/draft.ts'
import { HEROES } from '../../tables/heroes.ts'
import { drawHdCard } from '../cards/card.ts'
import { infoAt } from '../cards/info.ts'
import { heroName } from '../kit/names.ts'
import { darkPage } from '../kit/pages.ts'
import { openHdArchive } from './archive.ts'

const LEVEL = 20
const TABS = 3
const SCROLL = 6
const TILE = { x: 8, y: 46, s: 54, step: 57 }
const HERO = { x: 68, y: 46, w: 178, h: 128, step: 133 }
const CARD = { x: 252, y: 50, w: 380, h: 424 }

class HdDossier implements Screen {
  readonly name = 'arena dossier'
  readonly full = true
  readonly hd = true
  readonly dossier = true
  /** Index of the Path, and of the hero in it. */
  private p = 0
  sel = 0
  card = { tab: 0, top: 0 }
  private readonly paths = draftPaths()
  private readonly ui: UI
  readonly draw: Screen['draw']

  constructor(ui: UI) {
    this.ui = ui
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private heroes(): string[] {
    return heroesOf(this.paths[this.p])
  }

  private show(p: number, sel: number): void {
    this.p = p
    this.sel = sel
    this.card.top = 0
    this.ui.sfx('select')
  }

  private turn(step: number): void {
    this.card = { tab: (this.card.tab + step + TABS) % TABS, top: 0 }
    this.ui.sfx('select')
  }

  key(key: Key | undefined, code: string): void {
    const { ui, paths, card } = this
    const { length } = this.heroes()
    if (code === 'KeyF') openHdArchive(ui)
    else if (code === 'KeyQ' || code === 'KeyE') {
      this.show((this.p + (code === 'KeyE' ? 1 : paths.length - 1)) % paths.length, 0)
    } else if (code === 'PageDown') card.top += SCROLL
    else if (code === 'PageUp') card.top = Math.max(0, card.top - SCROLL)
    else if (key === 'up' || key === 'down') this.show(this.p, (this.sel + (key === 'down' ? 1 : length - 1)) % length)
    else if (key === 'left' || key === 'right') this.turn(key === 'right' ? 1 : -1)
    else if (key) ui.pop()
  }

  private drawPath(c: Context, i: number): void {
    const { ui } = this
    const { x, s, step } = TILE
    const y = TILE.y + step * i
    const lit = i === this.p
    rect(c, lit ? '#2b2358' : '#100e28', x, y, s, s)
    ui.frameLine(x, y, s, s, lit ? C.brassHi : '#3a3468')
    Gfx.pathIcon(c, this.paths[i], x + (s - 30) / 2, y + 5, 30)
    const col = lit ? C.gold : C.sub
    ui.text(PATHS[this.paths[i]].name, x + s / 2, y + s - 15, { size: 9, align: 'center', col, within: s - 4 })
    ui.hit(x, y, s, s, () => this.show(i, 0))
  }

  private drawHero(c: Context, id: string, i: number): void {
    const { ui } = this
    const { x, w, h, step } = HERO
    const y = HERO.y + step * i
    const lit = i === this.sel
    const { elem } = CHARS[id]
    const { main, atk, armor, melee, role } = HEROES[id]
    rect(c, lit ? '#251e4e' : '#0f0d26', x, y, w, h)
    ui.frameLine(x, y, w, h, lit ? C.brassHi : '#3a3468')
    ui.portraitCard(c, lookOf(id, ui.game), x + 8, y + 8, 60, { elem, soon: true })
    ui.text(ui.clip(heroName(id, ui.game), w - 88, 13, true), x + 80, y + 9, {
      size: 13,
      bold: true,
      col: lit ? C.gold : C.cream,
    })
    Gfx.hdAttrIcon(c, main, x + 80, y + 28, 16)
    Gfx.hdAtkIcon(c, atk, x + 100, y + 28, 16)
    Gfx.hdArmorIcon(c, armor, x + 120, y + 28, 16)
    const fight = `${inLang(ELEMENTS[elem].name)} · ${melee ? t('ближний', 'melee') : t('дальний', 'ranged')}`
    ui.text(fight, x + 8, y + 74, { size: 10, col: C.sub, within: w - 16 })
    ui.wrap(role, w - 16, 11)
      .slice(0, 3)
      .forEach((line, row) => {
        ui.text(line, x + 8, y + 88 + 12 * row, { size: 11 })
      })
    ui.hit(x, y, w, h, () => this.show(this.p, i))
  }

  private paint(c: Context): void {
    const { ui, card } = this
    darkPage(ui, c, 'Досье героев')
    const note = 'Числа 20-го уровня, все Следы и Эйдолоны'
    ui.text(note, 176, 15, { size: 11, col: C.sub, within: 300 })
    const link = ui.measure('Архив записей', 11)
    ui.keycap(610 - link, 14, 'F')
    ui.text('Архив записей', 630 - link, 15, { size: 11, col: C.gold })
    ui.hit(604 - link, 8, link + 32, 24, () => openHdArchive(ui))
    this.paths.forEach((_, i) => {
      this.drawPath(c, i)
    })
    const heroes = this.heroes()
    heroes.forEach((id, i) => {
      this.drawHero(c, id, i)
    })
    const hints = [
      ['Q E', 'Путь'],
      ['↑↓', 'Герой'],
      ['←→', 'Вкладки'],
      ['PgDn', 'Листать'],
      ['Esc', 'Назад'],
    ] as const
    const info = infoAt(heroes[this.sel], LEVEL)
    drawHdCard(ui, c, info, card, CARD.x, CARD.y, CARD.w, CARD.h, hints)
  }
}

export function openHdDossier(ui: UI): OpenScreen<HdDossier> {
  return ui.push(new HdDossier(ui))
}
