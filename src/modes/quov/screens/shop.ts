// The run's shop: the puppet of Kaiskyn trades for fragments.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { openUi } from '../../../shell/dialogue/answers.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { shadeStage } from '../../../shell/stage.ts'
import { thumbRow } from '../../../shell/touch/rows.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ListItem } from '../../../shell/widgets/lists.ts'
import { MovedUp } from '../../../shell/widgets/moved-up.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import type { Game } from '../../../world/game.ts'
import type { PendingOf } from '../../../world/script.ts'
import { quovShop, quovShopBuy } from '../shop.ts'
import { fragmentsText } from '../told.ts'
import type { QuovShopEntry } from '../types.ts'
import { drawFragments } from './fragments.ts'
import { quovFrameBox } from './frames.ts'
import { SHORT, SIM } from './palette.ts'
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

const LIST = { x: 262, y: 78, w: 348, h: 204, rowH: 26 }
/** Where the text on the selected ware begins, unless higher rows need the room. */
const ABOUT_Y = 252

class RunShop implements Screen {
  readonly name = 'run shop'
  readonly asks = true
  readonly still = true
  sel = 0
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game
  private readonly close: () => void
  private readonly movedUp: MovedUp
  private readonly wares: () => QuovShopEntry[]

  constructor(ui: UI, game: Game, close: () => void) {
    this.ui = ui
    this.game = game
    this.close = close
    this.movedUp = new MovedUp(ui)
    this.wares = kept(ui, () => quovShop(game))
    this.draw = keptPage(
      ui,
      (c) => this.paint(c),
      () => Number(this.waits()),
    )
  }

  private waits(): boolean {
    return this.movedUp.waits(this.wares()[this.sel]?.id)
  }

  private paint(c: Context): void {
    const { ui, game } = this
    const run = game.state.quov
    if (!run) return
    shadeStage(ui, c, 0.6, '4, 2, 12')
    Gfx.drawBust(c, lookOf('kaiskyn', game), 16, 120, 3)
    quovFrameBox(ui, 20, 64, 210, 50)
    paragraph(ui, run.dom.final ? LAST_LINE : LINE, 30, 69, 190, 99, { size: 11, col: '#f0e0ff', step: 13 })

    ui.win(250, 40, 372, 316, { title: 'Кукла Кайскин', border: SIM.violet })
    drawFragments(ui, 490, 53, run.frag)
    ui.closeBtn(594, 47, () => this.leave())
    const rows = this.wares().map((ware) => this.row(ware, run.frag))
    const rowH = thumbRow(ui, LIST.rowH, LIST.h / rows.length)
    ui.list(LIST.x, LIST.y, LIST.w, rows, this.sel, {
      rowH,
      focus: !this.waits(),
      onClick: (i) => this.pick(i),
    })
    this.drawAbout(c, run.frag, Math.max(ABOUT_Y, LIST.y + rowH * rows.length + 4))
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

  private row({ name, cost, off, gain }: QuovShopEntry, held: number): ListItem {
    const closed = !!off || cost > held
    const price = gain ? `+${gain}` : cost ? t(`${cost} фр.`, `${cost} fr.`) : t('бесплатно', 'free')
    return { label: name, right: price, rcol: closed ? SHORT : SIM.cyan, disabled: closed }
  }

  private drawAbout(c: Context, held: number, y: number): void {
    const { ui } = this
    const ware = this.wares()[this.sel]
    if (!ware) return
    rect(c, 'rgba(4, 2, 14, 0.8)', LIST.x, y, LIST.w, 64)
    paragraph(ui, SHOP_TEXT[ware.id], LIST.x + 9, y + 7, 330, 99, { size: 11, step: 14 })
    const status = (text: string, col: string): void => ui.text(text, LIST.x + 9, y + 44, { size: 11, col })
    if (ware.off) status(ware.id === 'revive' ? 'Все на ногах.' : 'Нечего усиливать.', C.sub)
    else if (ware.cost > held) {
      status(t(`Не хватает фрагментов: нужно ${ware.cost}.`, `Not enough fragments: you need ${ware.cost}.`), C.bad)
    } else if (ware.id === 'enhance2' && this.plain().length === 1) status('Неусиленным осталось только одно.', C.sub)
  }

  private plain(): readonly { id: string }[] {
    return this.game.state.quov?.bless.filter(({ lvl }) => lvl === 1) ?? []
  }

  private pick(i: number): void {
    if (this.sel === i) return this.buy()
    this.sel = i
    this.movedUp.clear()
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
    if (this.movedUp.chooses(ware?.id)) return ui.sfx('select')
    const run = game.state.quov
    const step = game.pending
    const one = this.plain().length === 1
    if (!ware || !run || !quovShopBuy(game, ware.id)) {
      ui.sfx('deny')
      // The other reasons stand under the list.
      if (ware && run && !ware.off && ware.cost <= run.frag) ui.toast('Выбирать больше нечего.')
      return
    }
    ui.sfx('chest')
    if (ware.id === 'enhance2') ui.toast(one ? 'Одно благословение усилено.' : 'Два благословения усилены.')
    else if (ware.id === 'revive') ui.toast('Павшие снова в строю.')
    else if (ware.id === 'bank') {
      ui.toast(`${t('Вклад вернулся', 'Your deposit is back')}: +${fragmentsText(ware.gain ?? 0)}.`)
    }
    this.sel = clamp(this.sel, 0, Math.max(0, this.wares().length - 1))
    const { pending } = game
    if (pending?.type === 'ui' && pending !== step) openUi(ui, pending)
  }

  key(key: Key | undefined): void {
    if (this.ui.listNav(this, key, this.wares().length)) this.movedUp.clear()
    else if (key === 'back') this.leave()
    else if (key === 'ok') this.buy()
  }
}

export function openQuovShop(ui: UI, _step: PendingOf<'ui'>, close: () => void): void {
  if (ui.game) ui.push(new RunShop(ui, ui.game, close))
}
