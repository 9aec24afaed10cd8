// The run's shop: the puppet of Kaiskyn trades for fragments.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { glow, rect } from '../../../art/shapes.ts'
import { t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { openUi } from '../../../shell/dialogue/answers.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ListItem } from '../../../shell/widgets/lists.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import type { Game } from '../../../world/game.ts'
import type { PendingOf } from '../../../world/script.ts'
import { quovShop, quovShopBuy } from '../shop.ts'
import { fragmentsText } from '../told.ts'
import type { QuovShopEntry } from '../types.ts'
import { quovVeil } from './backdrop.ts'
import { drawFragments } from './fragments.ts'
import { quovFrameBox } from './frames.ts'
import { pathCol, RAR_COL, SHORT, SIM } from './palette.ts'
import { quovTeamStrip } from './team-strip.ts'

const SHOP_TEXT: Readonly<Record<QuovShopEntry['id'], string>> = {
  bless: 'Три благословения 1★ на выбор, одно останется с вами.',
  curio: 'Три диковины на выбор, одна останется с вами.',
  enhance2: 'Два случайных неусиленных благословения станут усиленными.',
  revive: 'Павшие встанут с половиной здоровья.',
  enhance: 'Перед боссом можно усилить любые благословения за фрагменты.',
  bank: 'Вклад из Банка времени вернётся вдвойне.',
}

const LINE = '«Не смотри так. Просто боюсь, что фрагменты тебе некуда девать».'
const LAST_LINE = '«Потрать всё на усиление. Другого шанса не будет».'

/** On show, not for sale. */
const WARES = ['c_box', 'c_glue', 'c_fruit']

const LIST = { x: 262, y: 78, w: 348, rowH: 28, foot: 344 }

/** What the puppet stands behind. */
function drawCounter(ui: UI, c: Context): void {
  const [x, y, w, h] = [8, 304, 226, 52]
  const wood = c.createLinearGradient(0, y, 0, y + h)
  wood.addColorStop(0, '#4a2c78')
  wood.addColorStop(1, '#160a30')
  c.fillStyle = wood
  c.fillRect(x, y, w, h)
  rect(c, SIM.violet, x, y, w, 2)
  rect(c, 'rgba(0, 0, 0, 0.4)', x, y + 8, w, 1)
  ui.frameLine(x, y, w, h, '#010006')
  for (const [i, id] of WARES.entries()) Gfx.curioIcon(c, id, x + 32 + 66 * i, y + 14, 32)
}

class RunShop implements Screen {
  readonly name = 'run shop'
  readonly still = true
  /** Below the wares. */
  readonly toastFoot = 478
  sel = 0
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game
  private readonly close: () => void
  private readonly wares: () => QuovShopEntry[]

  constructor(ui: UI, game: Game, close: () => void) {
    this.ui = ui
    this.game = game
    this.close = close
    this.wares = kept(ui, () => quovShop(game))
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private paint(c: Context): void {
    const { ui, game } = this
    const run = game.state.quov
    if (!run) return
    quovVeil(ui, c)
    Gfx.drawBust(c, lookOf('kaiskyn', game), 16, 120, 3)
    drawCounter(ui, c)
    // What was bought is chosen with nothing but the puppet behind it.
    if (ui.top()?.hidesStage) return
    quovFrameBox(ui, 20, 64, 210, 50)
    paragraph(ui, run.dom.final ? LAST_LINE : LINE, 30, 69, 190, 99, { size: 11, col: '#f0e0ff', step: 13 })

    ui.win(250, 40, 372, 316, { title: 'Кукла Кайскин', border: SIM.violet })
    drawFragments(ui, 586, 53, run.frag)
    ui.closeBtn(594, 47, () => this.leave())
    const rows = this.wares().map((ware) => this.row(ware, run.frag))
    ui.list(LIST.x, LIST.y, LIST.w, rows, this.sel, { rowH: LIST.rowH, onClick: (i) => this.pick(i) })
    this.drawAbout(c, run.frag)
    quovTeamStrip(ui, c, 250, 372)
    ui.hints(
      [
        ['↑↓', 'Товар'],
        ['Enter', 'Купить'],
        ['Esc', 'Уйти'],
      ],
      436,
      440,
      { align: 'center' },
    )
  }

  private row({ id, name, cost, off, gain }: QuovShopEntry, held: number): ListItem {
    const closed = !!off || cost > held
    const price = gain ? `+${gain}` : cost ? t(`${cost} фрагм.`, `${cost} frag.`) : 'бесплатно'
    return {
      label: name,
      right: price,
      rcol: closed ? SHORT : SIM.cyan,
      disabled: closed,
      icon: (c, x, y) => this.drawWare(c, id, x, y - 10, 20),
      iconW: 28,
    }
  }

  private drawWare(c: Context, id: QuovShopEntry['id'], x: number, y: number, size: number): void {
    const path = this.game.state.quov!.path
    if (id === 'bless') Gfx.pathIcon(c, path, x, y, size, pathCol(path))
    else if (id === 'enhance' || id === 'enhance2') Gfx.pathIcon(c, path, x, y, size, RAR_COL[3])
    else if (id === 'revive') Gfx.itemIcon(c, 'revive', x, y, size)
    else Gfx.curioIcon(c, id === 'bank' ? 'c_bond' : 'c_box', x, y, size)
  }

  /** Takes what the list leaves of the window. */
  private drawAbout(c: Context, held: number): void {
    const { ui } = this
    const wares = this.wares()
    const ware = wares[this.sel]
    if (!ware) return
    const y = LIST.y + LIST.rowH * wares.length + 6
    const h = LIST.foot - y
    rect(c, 'rgba(4, 2, 14, 0.72)', LIST.x, y, LIST.w, h)
    ui.frameLine(LIST.x, y, LIST.w, h, 'rgba(200, 144, 255, 0.28)')
    const middle = y + h / 2
    glow(c, LIST.x + 46, middle, Math.min(54, h / 2 - 2), SIM.violet, 0.45)
    this.drawWare(c, ware.id, LIST.x + 18, Math.round(middle - 28), 56)
    const status = ware.off
      ? [ware.id === 'revive' ? 'Все на ногах.' : 'Нечего усиливать.', C.sub]
      : ware.cost > held
        ? [t(`Не хватает фрагментов: нужно ${ware.cost}.`, `Not enough fragments: you need ${ware.cost}.`), C.bad]
        : undefined
    const [x, w] = [LIST.x + 96, LIST.w - 106]
    const lines = ui.wrap(SHOP_TEXT[ware.id], w, 12).length + (status ? 1 : 0)
    const at = paragraph(ui, SHOP_TEXT[ware.id], x, Math.round(middle - 8 * lines), w, 4, { step: 16 })
    if (status) ui.text(status[0]!, x, at + 2, { size: 11, col: status[1] })
  }

  private pick(i: number): void {
    if (this.sel === i) this.buy()
    else this.sel = i
  }

  private leave(): void {
    const { ui } = this
    ui.drop(this)
    ui.sfx('cancel')
    this.close()
  }

  private buy(): void {
    const { ui, game } = this
    const ware = this.wares()[this.sel]
    const run = game.state.quov
    const step = game.pending
    const plain = run?.bless.filter(({ lvl }) => lvl === 1).length
    if (!ware || !run || !quovShopBuy(game, ware.id)) {
      ui.sfx('deny')
      // The other reasons stand under the list.
      if (ware && run && !ware.off && ware.cost <= run.frag) ui.toast('Выбирать больше нечего.')
      return
    }
    ui.sfx('chest')
    if (ware.id === 'enhance2') ui.toast(plain === 1 ? 'Одно благословение усилено.' : 'Два благословения усилены.')
    else if (ware.id === 'revive') ui.toast('Павшие снова в строю.')
    else if (ware.id === 'bank') {
      ui.toast(`${t('Вклад вернулся', 'Your deposit is back')}: +${fragmentsText(ware.gain ?? 0)}.`)
    }
    this.sel = clamp(this.sel, 0, Math.max(0, this.wares().length - 1))
    const { pending } = game
    if (pending?.type === 'ui' && pending !== step) openUi(ui, pending)
  }

  key(key: Key | undefined): void {
    if (this.ui.listNav(this, key, this.wares().length)) return
    if (key === 'back') this.leave()
    else if (key === 'ok') this.buy()
  }
}

export function openQuovShop(ui: UI, _step: PendingOf<'ui'>, close: () => void): void {
  if (ui.game) ui.push(new RunShop(ui, ui.game, close))
}
