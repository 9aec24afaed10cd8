// The choice of a blessing out of those on offer; of two, when a curio allows it.
import type { Context } from '../../../art/canvas.ts'
import { t } from '../../../core/language.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import type { PendingOf } from '../../../world/script.ts'
import { RESONANCE_FROM } from '../battle/table.ts'
import { quovCurioRun, quovOwnCount } from '../offers.ts'
import { blessingOf, curioOf, PATHS } from '../tables.ts'
import { blessCard } from './bless-card.ts'
import { answerRun, drawOffer, offerOf, step } from './offer.ts'
import { SIM } from './palette.ts'

const CARD = { w: 186, h: 290, gap: 14, y: 92 }

class BlessChoice implements Screen {
  readonly name = 'blessing choice'
  readonly asks = true
  readonly still = true
  sel = 0
  /** The marked cards, in the order of marking. */
  picks: number[] = []
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly pending: PendingOf<'ui'>
  private readonly opts: readonly string[]
  private readonly two: boolean
  /** Blessings of the run's own Path so far. */
  private readonly own: number

  constructor(ui: UI, pending: PendingOf<'ui'>) {
    const game = ui.game!
    this.ui = ui
    this.pending = pending
    this.opts = offerOf(pending)
    this.two = this.opts.length > 1 && !!quovCurioRun(game, 'twoPicks')
    this.own = quovOwnCount(game)
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private paint(c: Context): void {
    const { ui, opts, two, picks } = this
    shadeStage(ui, c, 0.72, '4, 2, 12')
    drawOffer(ui, 'Выберите благословение', this.pending.why)
    if (two) {
      const giver = ui.game!.state.quov?.curios.find(({ id, broken }) => !broken && curioOf(id)?.run?.twoPicks)
      const name = curioOf(giver?.id ?? '')?.name ?? ''
      const text = t(`${name}: можно взять два`, `${name}: you may take two`)
      ui.text(text, 320, 64, { size: 11, bold: true, align: 'center', col: SIM.cyan })
    }
    const width = opts.length * (CARD.w + CARD.gap) - CARD.gap
    opts.forEach((id, i) => {
      const x = 320 - width / 2 + i * (CARD.w + CARD.gap)
      blessCard(ui, c, id, x, CARD.y, CARD.w, CARD.h, {
        on: i === this.sel,
        enh: this.enhanced(id),
        picked: picks.includes(i),
        ...this.note(id),
      })
      ui.hit(x, CARD.y - 6, CARD.w, CARD.h + 6, () => this.pick(i), { spends: i === this.sel })
    })
    if (!two) {
      ui.hints(
        [
          ['←→', 'Выбор'],
          ['Enter', 'Взять'],
        ],
        320,
        440,
        { align: 'center' },
      )
      return
    }
    ui.hints(
      [
        ['←→', 'Выбор'],
        ['Enter', 'Отметить'],
        ['Esc', 'Взять отмеченное'],
      ],
      320,
      440,
      { align: 'center' },
    )
    // Whoever has no keys takes a single marked card here.
    if (picks.length) {
      ui.button(240, 396, 160, 26, 'Взять отмеченное', () => this.answer(), { active: true, spends: true })
    }
  }

  /** As the rules will add it. */
  private enhanced(id: string): boolean {
    return !!this.pending.enh || (blessingOf(id)?.rar === 1 && !!quovCurioRun(this.ui.game!, 'enhanceOne'))
  }

  private note(id: string): { note: string; noteHi: boolean } {
    const path = blessingOf(id)?.path ?? 'glaiqua'
    if (path !== this.ui.game!.state.quov?.path) {
      const { gen } = PATHS[path]
      return { note: t(`Путь ${gen}`, `Path of ${gen}`), noteHi: false }
    }
    const reached = `${Math.min(RESONANCE_FROM, this.own + 1)}/${RESONANCE_FROM}`
    const note =
      this.own >= RESONANCE_FROM
        ? t('Ваш Путь · Резонанс открыт', 'Your Path · Resonance open')
        : t(`Ваш Путь · резонанс ${reached}`, `Your Path · resonance ${reached}`)
    return { note, noteHi: true }
  }

  private pick(i: number): void {
    if (this.sel === i) return this.key('ok')
    this.sel = i
    this.ui.sfx('select')
  }

  private answer(): void {
    answerRun(this.ui, this, this.two ? this.picks : this.sel)
  }

  private mark(): void {
    const { picks, sel } = this
    this.picks = picks.includes(sel) ? picks.filter((i) => i !== sel) : [...picks, sel]
    if (this.picks.length === 2) return this.answer()
    this.ui.sfx('confirm')
  }

  key(key: Key | undefined): void {
    if (key === 'ok') {
      if (this.two) this.mark()
      else this.answer()
    } else if (key === 'back') {
      if (this.picks.length) this.answer()
    } else if (key) step(this.ui, this, key, this.opts.length)
  }
}

export function openQuovBless(ui: UI, pending: PendingOf<'ui'>): void {
  ui.push(new BlessChoice(ui, pending))
}
