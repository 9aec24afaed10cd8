// The two dialogs that pick many relics at once: smart discard and quick select.
import type { Context } from '../../../art/canvas.ts'
import { C, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { isDirection, isRepeat, type Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { checkBox, drawToggleSwitch, radioMark } from '../../../shell/widgets/switches.ts'
import type { Game } from '../../../world/game.ts'
import { RELIC_CRAFT } from '../../../world/relics/craft-table.ts'
import {
  relicApplySmartDiscard,
  relicQuickPick,
  relicSmartDiscardCandidates,
  type SmartDiscardOptions,
} from '../../../world/relics/discard.ts'
import { spareRelics } from '../../../world/relics/salvage.ts'
import { box, drawDialog } from '../widgets/paint.ts'
import type { RelicSalvageState } from './state.ts'

const SMART = { x: 90, y: 104, w: 460, h: 256 }
const QUICK = { x: 100, y: 112, w: 440, h: 236 }
const MARGIN = 16
const OPTION_H = 26
const TIERS = RELIC_CRAFT.quickTiers
const PROTECTION =
  'Защищены двойной крит, а также редкая основная (Скорость, Восст. энергии, криты) с двумя доп. из критов и Скорости.'

/** A dialog of options under a cursor. Space switches one, and Enter applies them all. */
abstract class Chooser implements Screen {
  readonly still = true
  cursor = 0

  protected readonly ui: UI
  protected readonly game: Game
  protected readonly state: RelicSalvageState | undefined
  protected abstract readonly optionCount: number

  constructor(ui: UI, game: Game, state: RelicSalvageState | undefined) {
    this.ui = ui
    this.game = game
    this.state = state
  }

  abstract draw(c: Context): void
  abstract apply(): void
  protected abstract isOn(option: number): boolean
  protected abstract flip(option: number): void

  key(key: Key | undefined, code: string, event?: Event): void {
    // A is also "left", and may still be held from opening the dialog.
    if (code === 'KeyA' && isRepeat(event)) return
    if (key === 'back') this.ui.pop()
    else if (code === 'Space') this.press(this.cursor)
    else if (key === 'ok') this.apply()
    else if (isDirection(key))
      this.moveTo((this.cursor + (key === 'up' || key === 'left' ? this.optionCount - 1 : 1)) % this.optionCount)
  }

  protected moveTo(option: number): void {
    this.cursor = option
    this.ui.sfx('select')
  }

  protected finish(report: string): void {
    this.ui.drop(this)
    this.ui.sfx('confirm')
    this.ui.toast(report)
  }

  protected drawHeading(text: string, x: number, y: number): void {
    this.ui.text(text, x, y, { size: 11, bold: true, col: C.gold })
  }

  protected drawOption(option: number, label: string, x: number, y: number, w: number, mark: 'radio' | 'check' = 'radio'): void {
    const { ui } = this
    const on = this.isOn(option)
    const current = option === this.cursor
    if (on) box(ui, x, y, w, OPTION_H, 'rgba(242, 220, 154, 0.2)', C.brassHi)
    else box(ui, x, y, w, OPTION_H, 'rgba(255, 255, 255, 0.06)', current ? C.sub : 'rgba(154, 166, 208, 0.3)')
    ui.text(label, x + 8, y + 8, { size: 10, bold: on, col: on ? C.gold : C.cream, within: w - 32, stop: true })
    if (mark === 'check') checkBox(ui.ctx, x + w - 20, y + 6, on)
    else radioMark(ui.ctx, x + w - 13, y + OPTION_H / 2, on)
    ui.hit(x, y, w, OPTION_H, () => this.press(option))
  }

  private press(option: number): void {
    this.flip(option)
    this.moveTo(option)
  }
}

/** Its options: the main stat, no useful sub stat, one at most. */
class SmartDiscard extends Chooser {
  readonly name = 'relic smart discard'
  unmatchedMain = true
  maxUsefulSubs: number | undefined
  protect = true
  readonly candidates = kept(this.ui, () => relicSmartDiscardCandidates(this.game, this.options()))

  protected readonly optionCount = 3

  clearAll(): void {
    this.unmatchedMain = false
    this.maxUsefulSubs = undefined
    this.ui.sfx('cancel')
  }

  apply(): void {
    const marked = relicApplySmartDiscard(this.game, this.options())
    const picked = this.state?.pickAll(marked) ?? marked.length
    if (!marked.length) this.finish('Подходящих для выброса Реликвий не найдено.')
    else if (picked === marked.length) this.finish(`Отмечено на выброс и выбрано: ${picked} шт.`)
    else this.finish(`Отмечено на выброс: ${marked.length} шт., из них выбрано: ${picked}.`)
  }

  override key(key: Key | undefined, code: string, event?: Event): void {
    if (code === 'KeyC') this.clearAll()
    else if (code === 'KeyP') this.toggleProtection()
    else super.key(key, code, event)
  }

  draw(c: Context): void {
    const { ui, protect } = this
    const { y, h } = SMART
    const [x, w] = [SMART.x + MARGIN, SMART.w - 2 * MARGIN]
    drawDialog(ui, SMART, `Реликвии на выброс · Выбрано ${this.candidates().length}/${RELIC_CRAFT.salvageCap}`)
    ui.text('Отбор Реликвий, соответствующих любому из следующих условий:', x, y + 28, { size: 10, col: C.sub })
    this.drawHeading('• Основная характеристика', x, y + 50)
    this.drawOption(0, 'Не подходит никому из рекомендованных персонажей', x, y + 67, w, 'check')
    this.drawHeading('• Число совпадений полезных доп. характеристик', x, y + 105)
    this.drawOption(1, '0', x, y + 122, 208)
    this.drawOption(2, '1 и менее', x + 220, y + 122, 208)

    const strip = y + 162
    box(ui, x, strip, w, 46, 'rgba(0, 0, 0, 0.35)')
    for (const [i, line] of ui.wrap(PROTECTION, 270, 10).entries())
      ui.text(line, x + 8, strip + 4 + 13 * i, { size: 10, col: C.sub })
    ui.text('Защита от выброса', x + w - 42, strip + 18, { size: 10, align: 'right', col: protect ? C.gold : C.sub })
    drawToggleSwitch(ui, c, x + w - 36, strip + 16, protect, () => this.toggleProtection())

    const some = this.unmatchedMain || this.maxUsefulSubs !== undefined
    ui.button(W / 2 - 166, y + h - 42, 156, 28, 'Очистить всё', () => this.clearAll(), { size: 11, disabled: !some })
    ui.button(W / 2 + 10, y + h - 42, 156, 28, 'Подтвердить', () => this.apply(), { size: 11, active: some, disabled: !some })
  }

  protected isOn(option: number): boolean {
    return option ? this.maxUsefulSubs === option - 1 : this.unmatchedMain
  }

  protected flip(option: number): void {
    if (option) this.maxUsefulSubs = this.isOn(option) ? undefined : option - 1
    else this.unmatchedMain = !this.unmatchedMain
  }

  private toggleProtection(): void {
    this.protect = !this.protect
    this.ui.sfx('select')
  }

  private options(): SmartDiscardOptions {
    const { unmatchedMain, maxUsefulSubs, protect, state } = this
    return { unmatchedMain, maxUsefulSubs, protect, includeEnhanced: state?.includeEnhanced }
  }
}

/** Its options: what is marked for discard, then the tiers. */
class QuickSelect extends Chooser {
  readonly name = 'relic quick select'
  pickTrash = spareRelics(this.game, { includeEnhanced: true }).some(({ trash }) => trash)
  tierId: string | undefined = this.pickTrash ? undefined : TIERS[0].id

  protected readonly optionCount = 1 + TIERS.length

  apply(): void {
    const { state, pickTrash, tierId } = this
    if (!pickTrash && !tierId) return refuse(this.ui, 'Выберите условие быстрого выбора.')
    const uids = relicQuickPick(this.game, { list: state?.list(), pickTrash, tierId })
    state?.picked.clear()
    state?.pickAll(uids)
    this.finish(uids.length ? `Выбрано Реликвий: ${uids.length}.` : 'Подходящих Реликвий для быстрого выбора нет.')
  }

  draw(): void {
    const { ui } = this
    const { y, h } = QUICK
    const x = QUICK.x + MARGIN
    drawDialog(ui, QUICK, 'Быстрый выбор')
    this.drawHeading('• Выбрать из Реликвий на выброс:', x, y + 32)
    this.drawOption(0, 'Выбрать всё с меткой «на выброс»', x, y + 50, 240)
    this.drawHeading('• Выбрать из Реликвий не на выброс:', x, y + 94)
    for (const [i, { label }] of TIERS.entries())
      this.drawOption(i + 1, label, x + 206 * (i % 2), y + 112 + 32 * Math.floor(i / 2), 200)
    const some = this.pickTrash || !!this.tierId
    ui.button(W / 2 - 80, y + h - 40, 160, 28, 'Подтвердить', () => this.apply(), { size: 11, active: some, disabled: !some })
  }

  /** Walking onto a tier chooses it. */
  override key(key: Key | undefined, code: string, event?: Event): void {
    const from = this.cursor
    super.key(key, code, event)
    if (this.cursor && this.cursor !== from) this.tierId = TIERS[this.cursor - 1].id
  }

  protected isOn(option: number): boolean {
    return option ? this.tierId === TIERS[option - 1].id : this.pickTrash
  }

  protected flip(option: number): void {
    if (option) this.tierId = this.isOn(option) ? undefined : TIERS[option - 1].id
    else this.pickTrash = !this.pickTrash
  }
}

/** Marks what no build wants, in every slot, and adds it to the picks. */
export function openRelicSmartDiscard(ui: UI, state?: RelicSalvageState): SmartDiscard {
  return ui.push(new SmartDiscard(ui, ui.game!, state))
}

/** Replaces the picks with a choice from the relics on show. */
export function openRelicQuickSelect(ui: UI, state?: RelicSalvageState): QuickSelect {
  return ui.push(new QuickSelect(ui, ui.game!, state))
}
