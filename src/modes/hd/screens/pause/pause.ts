// The menu over the live arena. Alone the game stands still under it, at a table it goes on.

import { inLang, t } from '../../../../core/language.ts'
import { lumox } from '../../../../link/client.ts'
import { C, W } from '../../../../shell/constants.ts'
import type { Key } from '../../../../shell/keys.ts'
import { netConnect } from '../../../../shell/link/anew.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { type MenuRow, menuKey, menuRows } from '../../../../shell/widgets/rows.ts'
import { netFinish } from '../../net/play/finish.ts'
import { netPaused, netPausesLeft, netPauseToggle } from '../../net/play/pause.ts'
import { hdFinish } from '../../run/results.ts'
import { hdBreak } from '../../run/solo.ts'
import type { ArenaScreen } from '../arena/screen.ts'
import { openHdControls } from '../guide/controls.ts'
import { openHdRules } from '../guide/rules.ts'
import { leaveCabinet } from '../kit/marks.ts'
import { heroName } from '../kit/names.ts'
import { openHdResult } from '../result/result.ts'

const MENU = { w: 260, y: 132, rowH: 24 }

class HdPause implements Screen {
  readonly name = 'arena pause'
  readonly hd = true
  readonly hdRound: boolean
  readonly pause: boolean
  readonly still: boolean
  sel = 0
  /** Giving up, or leaving the table. */
  armed?: string
  private readonly ui: UI
  private readonly S: ArenaScreen

  constructor(ui: UI, S: ArenaScreen) {
    this.ui = ui
    this.S = S
    this.hdRound = !!S.net
    this.pause = !S.net
    this.still = !S.net
  }

  private get offline(): boolean {
    return this.S.net !== undefined && lumox.client?.state !== 'online'
  }

  /** Whoever means to connect doesn't stop the game of all when the link comes back in that moment. */
  instead(): string | undefined {
    return this.armed ?? (this.offline ? 'offline' : undefined)
  }

  rows(): MenuRow[] {
    const { ui } = this
    const pages: MenuRow[] = [
      { label: 'Управление', run: () => openHdControls(ui) },
      { label: 'Правила', run: () => openHdRules(ui) },
    ]
    const go: MenuRow = { label: 'Продолжить', run: () => ui.pop() }
    if (this.S.net) {
      const leave: MenuRow = { label: 'Покинуть партию', run: () => void (ui.sure('quit') && netFinish(ui, true)) }
      const share: MenuRow = this.offline
        ? { label: 'Подключиться', run: () => this.connect() }
        : { label: this.shareLabel(), run: () => this.share() }
      return [go, share, ...pages, leave]
    }
    const quit: MenuRow = { label: 'Сдаться', run: () => void (ui.sure('quit') && this.giveUp()) }
    return [go, ...pages, quit, { label: 'Выйти в вагон', run: () => this.exit() }]
  }

  private shareLabel(): string {
    const { ui } = this
    if (netPaused(ui)) return 'Снять паузу'
    const left = netPausesLeft()
    return left === undefined ? 'Пауза для всех' : t(`Пауза для всех (осталось ${left})`, `Pause for everybody (${left} left)`)
  }

  private share(): void {
    const { ui } = this
    if (!netPaused(ui) && netPausesLeft() === 0) return ui.sfx('deny')
    netPauseToggle(ui)
    ui.pop()
  }

  private connect(): void {
    this.ui.pop()
    netConnect(this.ui)
  }

  private giveUp(): void {
    const { ui, S } = this
    ui.drop(this)
    ui.drop(S)
    const summary = hdFinish(S.game, S.arena, true)
    if (summary) openHdResult(ui, summary)
  }

  /** A wave is not stored: the game will stand in the break before it. */
  private exit(): void {
    const { ui, S } = this
    if (S.arena.phase === 'break') hdBreak(S.game, S.arena)
    leaveCabinet(ui)
  }

  key(key: Key | undefined): void {
    menuKey(this.ui, key, this.rows(), this)
  }

  private note(): readonly [text: string, col: string] {
    const { armed, S } = this
    if (S.net) {
      if (armed) return ['Ещё раз Enter: покинуть партию', C.bad]
      return [netPaused(this.ui) ? 'Партия на паузе' : 'Партия не остановлена', C.dim]
    }
    if (armed) return ['Ещё раз Enter: сдаться', C.bad]
    return S.arena.phase === 'wave' ? ['Выход в вагон: волна начнётся заново', C.bad] : ['Партия сохранится в перерыве', C.dim]
  }

  draw(): void {
    const { ui, S } = this
    const rows = this.rows()
    const { w, y, rowH } = MENU
    const x = (W - w) / 2
    const h = 34 + rows.length * rowH + 46
    ui.win(x, y, w, h, { title: S.net ? 'Меню' : 'Пауза' })
    menuRows(ui, x + 12, y + 20, w - 24, rows, this, { rowH })
    const foot = y + 28 + rows.length * rowH
    const [text, col] = this.note()
    ui.text(text, W / 2, foot, { size: 11, align: 'center', col, within: w - 24 })
    const { hero, arena } = S
    const level = inLang(`ур. ${hero.lvl}`)
    const wave = inLang(`Волна ${arena.wave}`)
    ui.text(`${wave} · ${heroName(hero.key, S.game)}, ${level}`, W / 2, foot + 18, { size: 11, align: 'center', col: C.sub })
  }
}

export function openHdPause(ui: UI, screen: ArenaScreen): OpenScreen<HdPause> {
  return ui.push(new HdPause(ui, screen))
}
