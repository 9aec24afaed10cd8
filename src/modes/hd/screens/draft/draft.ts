// Which hero to play: three cards, each of another Path.
import { extend } from '../../../../core/extend.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { netFinish } from '../../net/play/finish.ts'
import { netRoute } from '../../net/play/game.ts'
import type { NetSession } from '../../net/session.ts'
import { hdRefresh, hdRun, hdTake } from '../../run/solo.ts'
import type { HdRun } from '../../types.ts'
import { hdResume } from '../hub/hub.ts'
import { Reels } from '../kit/reels.ts'
import { paintDraft } from './page.ts'

const CARDS = 3
/** Of the hero card; lines to a press. */
const TABS = 3
const SCROLL = 3

export class HdDraft implements Screen {
  readonly name = 'hero draft'
  readonly full = true
  readonly hd = true
  readonly draft = true
  readonly hdRound: boolean
  readonly reels = new Reels()
  sel = 0
  /** The open hero card. */
  card?: { tab: number; top: number }
  /** At a table: the hero asked for, until the answer comes. */
  private sent?: string
  /** Those of the table that were seen. */
  private logs = 0
  /** Leaving the table. */
  armed?: string
  readonly ui: UI
  readonly game: Game
  readonly net?: NetSession
  readonly draw: Screen['draw']

  constructor(ui: UI, game: Game, net?: NetSession) {
    this.ui = ui
    this.game = game
    this.net = net
    this.hdRound = !!net
    const stamp = (): string => `${this.reels.stamp()} ${this.heroes().join()}`
    this.draw = keptPage(ui, (c) => paintDraft(this, c), stamp)
  }

  /** The game whose hero is chosen: the own seat's, at a table. */
  run(): HdRun | undefined {
    return this.net ? this.net.drafts[this.net.seat] : hdRun(this.game)
  }

  heroes(): string[] {
    return this.run()?.draft?.cards.map(({ hero }) => hero) ?? []
  }

  /** At a table: the own hero is taken. */
  private chosen(): boolean {
    return this.net?.shells[this.net.seat] !== undefined
  }

  take(): void {
    const { ui, net, sel } = this
    if (net) {
      if (this.sent || this.chosen()) return
      const id = this.heroes()[sel]
      if (this.reels.known(sel) && net.send({ t: 'take', i: sel, id })) this.sent = id
      ui.sfx(this.sent ? 'confirm' : 'deny')
      return
    }
    if (!hdTake(this.game, sel)) return
    ui.sfx('confirm')
    ui.drop(this)
    hdResume(ui)
  }

  refresh(): void {
    const { ui, net, sel } = this
    if (net) {
      const left = this.run()?.draft?.cards[sel]?.left ?? 0
      if (this.sent || this.chosen() || !left || !net.send({ t: 'refresh', i: sel })) ui.sfx('deny')
      return
    }
    if (!hdRefresh(this.game, sel)) return ui.sfx('deny')
    this.reels.change(sel)
    ui.sfx('shuffle')
  }

  /** A press while the cards still run only stops them. */
  get asks(): boolean {
    return this.reels.ready
  }

  /** Leaving is asked while the cards still run, too. */
  instead(): Reels | undefined {
    return this.reels.ready || this.armed ? undefined : this.reels
  }

  tick(dt: number): void {
    this.reels.tick(dt)
    if (this.net) this.tickTable(this.net, dt)
  }

  private tickTable(net: NetSession, dt: number): void {
    const { ui } = this
    if (!ui.screens.includes(this) || ui.netSession !== net) return
    net.advance(dt)
    // The choice may be lost with the link, or to another player.
    if (this.logs !== net.logs || !this.heroes().includes(this.sent ?? '')) this.sent = undefined
    this.logs = net.logs
    if (net.A) {
      netRoute(ui)
      return
    }
    const run = this.run()
    if (run?.mode && this.chosen() && run.players[0].roll && ui.top() === (this as Screen)) {
      ui.openHdRoll(undefined, net)
      return
    }
    if (this.reels.look(run?.draft?.cards.map(({ hero, left }) => ({ id: hero, left })) ?? [])) ui.sfx('shuffle')
  }

  key(key: Key | undefined, code: string): void {
    const { ui, reels } = this
    if (this.card) return this.cardKey(this.card, key, code)
    if (key === 'back') this.goBack()
    else if (!reels.ready) {
      if (key === 'ok') reels.land()
    } else if (key === 'left' || key === 'right') {
      this.sel = (this.sel + (key === 'right' ? 1 : CARDS - 1)) % CARDS
      ui.sfx('select')
    } else if (code === 'KeyR') this.refresh()
    else if (code === 'KeyC') {
      this.card = { tab: 0, top: 0 }
      ui.sfx('select')
    } else if (key === 'ok') this.take()
  }

  private goBack(): void {
    const { ui } = this
    if (!this.net) ui.pop()
    else if (ui.sure('quit')) netFinish(ui, true)
  }

  private cardKey(card: { tab: number; top: number }, key: Key | undefined, code: string): void {
    const { ui } = this
    if (code === 'KeyC' || key === 'back') {
      this.card = undefined
      ui.sfx('cancel')
    } else if (code === 'KeyQ' || code === 'KeyE') {
      this.card = { tab: (card.tab + (code === 'KeyE' ? 1 : TABS - 1)) % TABS, top: 0 }
      ui.sfx('select')
    } else if (key === 'up') card.top = Math.max(0, card.top - SCROLL)
    else if (key === 'down') card.top += SCROLL
  }
}

const draft = extend(UI, {
  openHdDraft(net?: NetSession): OpenScreen<HdDraft> {
    return this.push(new HdDraft(this, this.game!, net))
  },
})

type Draft = typeof draft
declare module '../../../../shell/ui.ts' {
  interface UI extends Draft {}
}
