// The build mode: a hero fills its slots, and later gains gifts, from three cards each. One offer follows the other until none
// waits. It serves the start of a game, alone and at a table, and the breaks of a running one.
import { bustCanvas } from '../../../../art/people/bust/bust-canvas.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { extend } from '../../../../core/extend.ts'
import { lumox } from '../../../../link/client.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { netFinish } from '../../net/play/finish.ts'
import { netPaused } from '../../net/play/pause.ts'
import type { NetSession } from '../../net/session.ts'
import { hdRollRefresh, hdRollTake, hdRun } from '../../run/solo.ts'
import type { HdRoll, HdRollCard } from '../../types.ts'
import type { ArenaScreen } from '../arena/screen.ts'
import { hdResume } from '../hub/hub.ts'
import { Reels } from '../kit/reels.ts'
import { openHdPause } from '../pause/pause.ts'
import { paintRoll } from './page.ts'
import { hdPieceInfo, type PieceHolder } from './piece-info.ts'

/** The opening has enough to paint. */
const PAINT_FROM = 0.1
/** The size of which ability icons are cut. */
const FACE = 64

export class HdRollScreen implements Screen {
  readonly name = 'ability roll'
  readonly full = true
  readonly hd = true
  readonly draft = true
  readonly reels = new Reels()
  sel = 0
  readonly ui: UI
  readonly game: Game
  /** In a running game. */
  readonly live?: ArenaScreen
  /** At a table. */
  readonly net?: NetSession
  /** The offer whose cards are shown. */
  private dealt?: HdRoll
  /** At a table: the piece asked for, until the answer comes. */
  private sent?: string
  /** In a table's game: the selection as the arena will know it. */
  private toldSel?: number
  /** Leaving the table. */
  armed?: string
  /** Those of the table that were seen. */
  private logs = 0
  /** Cards whose faces are painted while the reels still hide them, one a frame. */
  private ahead: HdRollCard[] = []
  readonly draw: Screen['draw']

  constructor(ui: UI, game: Game, live?: ArenaScreen, net = live?.net) {
    this.ui = ui
    this.game = game
    this.live = live
    this.net = net
    const stamp = (): string => `${this.reels.stamp()} ${this.lost} ${JSON.stringify(this.holder()?.roll?.cards)}`
    this.startOver()
    this.draw = keptPage(ui, (c) => paintRoll(this, c), stamp)
  }

  holder(): PieceHolder | undefined {
    const { live, net } = this
    if (live) return live.hero
    return (net ? net.drafts[net.seat] : hdRun(this.game))?.players[0]
  }

  private roll(): HdRoll | undefined {
    return this.holder()?.roll
  }

  /** The table hears nothing from here, and a choice would never be answered. */
  get lost(): boolean {
    return this.net !== undefined && (!!this.net.replay || lumox.client?.state !== 'online')
  }

  /** At a table: false when nothing went out. */
  private order(a: 'sel' | 'refresh' | 'take'): boolean {
    const { ui, live, net, sel: i } = this
    if (!net || netPaused(ui)) return false
    const seen = a === 'take' && { id: this.roll()?.cards[i].id }
    if (live) return net.send({ t: 'roll', a, i, ...seen })
    return a !== 'sel' && net.send({ t: a, i, ...seen })
  }

  private startOver(): void {
    this.dealt = this.roll()
    this.reels.deal()
    this.sel = 0
    this.sent = this.toldSel = undefined
    this.ahead = [...(this.dealt?.cards ?? [])]
  }

  take(): void {
    const { ui, live, net, sel } = this
    const roll = this.roll()
    if (!roll || this.sent) return
    if (net) {
      if (this.reels.known(sel) && this.order('take')) this.sent = roll.cards[sel].id
      ui.sfx(this.sent ? 'confirm' : 'deny')
      return
    }
    const taken = live ? live.arena.rollCmd(live.hero, { a: 'take', i: sel }) : hdRollTake(this.game, sel)
    ui.sfx(taken ? 'confirm' : 'deny')
    if (!taken) return
    live?.drain()
    if (this.roll()) this.startOver()
    else this.close()
  }

  refresh(): void {
    const { ui, live, net, sel } = this
    const roll = this.roll()
    const may = !!roll?.cards[sel]?.left && !this.sent
    const done =
      may &&
      (net
        ? this.order('refresh')
        : live
          ? live.arena.rollCmd(live.hero, { a: 'refresh', i: sel })
          : hdRollRefresh(this.game, sel))
    if (done) this.reels.change(sel)
    ui.sfx(done ? 'shuffle' : 'deny')
  }

  private close(): void {
    const { ui } = this
    if (!ui.screens.includes(this)) return
    ui.drop(this)
    if (!this.live && !this.net) hdResume(ui)
  }

  /** A press while the cards still run only stops them. */
  get asks(): boolean {
    return this.reels.ready
  }

  instead(): Reels | undefined {
    return this.reels.ready || this.armed ? undefined : this.reels
  }

  tick(dt: number): void {
    const { ui, live, net } = this
    this.reels.tick(dt)
    const card = this.reels.age > PAINT_FROM ? this.ahead.shift() : undefined
    const { kit } = card ? hdPieceInfo(card.id) : {}
    if (kit) bustCanvas(lookOf(kit, this.game), FACE)
    // A table may have begun its game anew, or its draft is over.
    const over = live ? !ui.screens.includes(live) || live.arena.over : net && (ui.netSession !== net || net.A)
    const roll = this.roll()
    if (over || !roll) {
      this.close()
      return
    }
    if (this.dealt !== roll) this.startOver()
    if (!net) return
    // What went out may be lost with the link, and the choice to another player.
    if (this.logs !== net.logs) this.sent = this.toldSel = undefined
    this.logs = net.logs
    if (!roll.cards.some(({ id }) => id === this.sent)) this.sent = undefined
    if (live) this.tellSel(roll)
    if (this.reels.look(roll.cards, 'shown')) ui.sfx('shuffle')
  }

  key(key: Key | undefined, code: string): void {
    const { ui, reels } = this
    if (key === 'back') this.goBack()
    else if (!reels.ready) {
      if (key === 'ok') reels.land()
    } else if (key === 'left' || key === 'right') {
      const count = this.roll()?.cards.length ?? 1
      this.sel = (this.sel + (key === 'right' ? 1 : count - 1)) % count
      ui.sfx('select')
    } else if (code === 'KeyR') this.refresh()
    else if (key === 'ok') this.take()
  }

  /** An offer can't be left, unless nothing can be chosen. */
  private goBack(): void {
    const { ui, live } = this
    if (!this.lost) ui.sfx('deny')
    else if (live) openHdPause(ui, live)
    else if (ui.sure('quit')) netFinish(ui, true)
  }

  /** The break of a table's game may end first: then the selected card is taken. */
  private tellSel({ sel }: HdRoll): void {
    if (this.sel !== (this.toldSel ?? sel) && this.order('sel')) this.toldSel = this.sel
  }
}

const rolls = extend(UI, {
  /** `live` is the arena of a running game, `net` alone the draft of a table; without both it is the game begun alone. */
  openHdRoll(live?: ArenaScreen, net?: NetSession): OpenScreen<HdRollScreen> {
    return this.push(new HdRollScreen(this, this.game!, live, net))
  },
})

type Rolls = typeof rolls
declare module '../../../../shell/ui.ts' {
  interface UI extends Rolls {}
}
