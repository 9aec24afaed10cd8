// Which team fights in the training range: a squad of the player's, or the range's own.

import type { Context } from '../../../art/canvas.ts'
import { inLang } from '../../../core/language.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import { isDirection, type Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { PARTY, SQUADS } from '../../../world/levels.ts'
import { squadOf } from '../../../world/roster/squads.ts'
import { rangeOf } from '../record.ts'
import { rangeKit, rangeUseOwn, rangeUseSquad } from '../team.ts'
import { nearest } from './nearest.ts'
import { openRangeOwn } from './own.ts'
import { RANGE } from './palette.ts'
import { cell, heroCard } from './parts.ts'

interface TeamZone extends Zone {
  id: string
  /** Of a squad. */
  squad?: number
}

const BOX = { w: 288, h: 52 }
const ZONES: readonly TeamZone[] = [
  ...Array.from({ length: SQUADS }, (_, squad) => {
    return { id: `s${squad}`, squad, x: 28 + 294 * (squad % 2), y: 44 + 56 * Math.floor(squad / 2), ...BOX }
  }),
  { id: 'own', x: 28, y: 380, ...BOX },
  { id: 'edit', x: 322, y: 380, ...BOX },
]

class RangeTeam implements Screen {
  readonly name = 'range team'
  readonly range = true
  readonly still = true
  focus: string
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    this.focus = this.used
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  /** The id of the team that fights. */
  private get used(): string {
    const { team } = rangeOf(this.game)
    return team.own ? 'own' : `s${team.squad}`
  }

  get cur(): TeamZone {
    return ZONES.find(({ id }) => id === this.focus) ?? ZONES[0]
  }

  private paint(c: Context): void {
    const { ui } = this
    const look = { title: 'Отряд для боя', alpha: 1, border: RANGE.accent, top: '#241540', bottom: RANGE.back }
    ui.win(16, 18, 608, 444, look)
    ui.closeBtn(594, 20, () => this.leave())
    for (const zone of ZONES) this.drawZone(c, zone)
    const hints = [
      ['←→↑↓', 'выбор'],
      ['Enter', 'взять'],
      ['Esc', 'назад'],
    ] as const
    ui.hints(hints, 320, 440, { align: 'center' })
  }

  private drawZone(c: Context, zone: TeamZone): void {
    const { ui, game } = this
    const { id, squad, x, y, h } = zone
    const used = id === this.used
    const lit = id === this.cur.id
    cell(ui, zone, lit, lit ? RANGE.accent : used ? RANGE.changed : RANGE.edge)
    this.hitRow(zone)
    if (id === 'edit') {
      ui.text('Собрать свой состав', x + 16, y + 18, { size: 13, bold: true, col: RANGE.light })
      return
    }
    const title = squad === undefined ? 'Свой' : `${inLang('Отряд')} ${squad + 1}`
    ui.text(title, x + 10, y + h / 2 - 7, { bold: true, col: used ? RANGE.changed : RANGE.light })
    const members = squad === undefined ? rangeOf(game).own : squadOf(game, squad)
    if (!members.length) ui.text('пусто', x + 96, y + h / 2 - 6, { size: 11, col: RANGE.dim })
    members.slice(0, PARTY).forEach((key, i) => {
      heroCard(ui, c, rangeKit(game, key), x + 92 + 48 * i, y + 4, 44)
    })
  }

  /** A click chooses a team; the next one takes it. */
  hitRow(zone: TeamZone): void {
    const { x, y, w, h, id } = zone
    this.ui.hit(x, y, w, h, () => {
      if (id === this.cur.id) return this.ok()
      this.focus = id
      this.ui.sfx('select')
    })
  }

  ok(): void {
    const { ui, game, cur } = this
    if (cur.id === 'edit') {
      openRangeOwn(ui)
      return
    }
    const taken = cur.squad === undefined ? rangeUseOwn(game) : rangeUseSquad(game, cur.squad)
    if (taken) ui.drop(this)
    ui.sfx(taken ? 'confirm' : 'deny')
  }

  private leave(): void {
    this.ui.drop(this)
    this.ui.sfx('cancel')
  }

  key(key: Key | undefined): void {
    if (key === 'back') this.leave()
    else if (key === 'ok') this.ok()
    else if (isDirection(key)) {
      const next = nearest(ZONES, this.cur, key)
      if (!next) return
      this.focus = next.id
      this.ui.sfx('select')
    }
  }
}

export function openRangeTeam(ui: UI): Screen {
  return ui.push(new RangeTeam(ui, ui.game!))
}
