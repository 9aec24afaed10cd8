// The panel at the right edge of a relic screen that edits its filter.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { extend } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { C, HGT } from '../../../shell/constants.ts'
import { isRepeat, type Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { RELIC_CRAFT } from '../rules/craft-table.ts'
import { type RelicFilter, relicFilterEmpty, relicMakeFilter } from '../rules/filter.ts'
import type { RelicMark } from '../rules/stock.ts'
import { box, RULE } from '../widgets/paint.ts'
import { choiceName, type PickField, type RelicFilterHost, replaceFilter, toggleChoice } from './host.ts'

const WIDTH = 248
const MARGIN = 14
const HALF = 104
const FOOTER_Y = HGT - 42
const FIELD_INK = '#181c30'
const IDLE = 'rgba(255, 255, 255, 0.06)'

const TABS = ['Характеристики', 'Статус']

const STATUS_GROUPS = [
  { field: 'lock', y: 52, caption: 'Блокировка', options: { locked: 'Заблокировано', unlocked: 'Без замка' } },
  { field: 'trash', y: 110, caption: 'Метка выброса', options: { trash: 'На выброс', notrash: 'Без метки' } },
  { field: 'enh', y: 168, caption: 'Статус усиления', options: { enh: 'Усиленные', unenh: 'Только +0' } },
] as const

const BATCHES = [
  { mode: 'lock', x: MARGIN, label: () => t('Блокировка', 'Lock'), icon: 'lockIcon' },
  { mode: 'trash', x: 130, label: () => 'Выброс', icon: 'trashIcon' },
] as const

class FilterDrawer implements Screen {
  readonly name = 'relic filter'
  /** It paints the host itself, so the stack need not. */
  readonly full: boolean
  tab = 0

  private readonly ui: UI
  private readonly game: Game
  private readonly host: RelicFilterHost
  private readonly filter: RelicFilter

  constructor(ui: UI, game: Game, host: RelicFilterHost) {
    this.ui = ui
    this.game = game
    this.host = host
    host.filter ??= relicMakeFilter()
    this.filter = host.filter
    this.full = !!(host.full && host.draw)
  }

  reset(): void {
    replaceFilter(this.filter, this.host)
    this.ui.sfx('cancel')
  }

  batch(mode: RelicMark): void {
    const { ui, game, host } = this
    const count = game.relicBatchFilterAction(host.list?.() ?? game.filterRelics(game.ensureRelics(), this.filter), mode)
    host.syncPicked?.()
    if (!count) return this.refuse('Нет подходящих Реликвий для действия.')
    ui.sfx('confirm')
    ui.toast(mode === 'lock' ? `Заблокировано Реликвий: ${count}.` : `Отмечено на выброс: ${count}.`)
  }

  saveTpl(): void {
    if (relicFilterEmpty(this.filter)) return this.refuse('Задайте хотя бы одно условие фильтра перед сохранением.')
    const saved = this.game.saveRelicFilterTpl(this.filter)
    if (!saved) return this.refuse(`Достигнут лимит шаблонов (${RELIC_CRAFT.tplCap}).`)
    this.ui.sfx('confirm')
    this.ui.toast(`Сохранён «${saved.name}».`)
  }

  key(key: Key | undefined, code: string, event?: Event): void {
    if (isRepeat(event)) return
    if (key === 'back' || code === 'KeyF') this.ui.pop()
    else if (key === 'left' || key === 'right' || code === 'KeyQ' || code === 'KeyE') this.showTab(1 - this.tab)
    else if (code === 'KeyR') this.reset()
    else if (code === 'KeyT') this.openTemplates()
    else if (code === 'KeyS') this.saveTpl()
  }

  draw(c: Context): void {
    const { ui } = this
    const x = ui.right - WIDTH
    this.host.draw?.(c, false)
    ui.clearZones()
    box(ui, ui.left, 0, x - ui.left, HGT, 'rgba(2, 3, 14, 0.45)')
    ui.hit(ui.left, 0, x - ui.left, HGT, () => ui.pop())
    const body = c.createLinearGradient(x, 0, x + WIDTH, 0)
    body.addColorStop(0, 'rgba(8, 10, 30, 0.98)')
    body.addColorStop(1, 'rgba(14, 18, 46, 0.98)')
    c.fillStyle = body
    c.fillRect(x, 0, WIDTH, HGT)
    box(ui, x, 0, 1, HGT, C.brassDk)
    ui.hit(x, 0, WIDTH, HGT, () => {})
    this.drawTabs(x)
    if (this.tab === 0) this.drawStats(c, x)
    else this.drawStatus(x)
    this.drawFooter(x)
  }

  private refuse(why: string): void {
    this.ui.sfx('deny')
    this.ui.toast(why)
  }

  private showTab(tab: number): void {
    this.tab = tab
    this.ui.sfx('select')
  }

  private openTemplates(): void {
    this.ui.openRelicFilterTemplates(this.filter, this.host)
  }

  private caption(text: string, x: number, y: number): void {
    this.ui.text(text, x + MARGIN, y, { size: 10, col: C.sub })
  }

  private drawTabs(x: number): void {
    const { ui } = this
    TABS.forEach((label, i) => {
      const left = x + MARGIN + 112 * i
      const active = i === this.tab
      ui.text(label, left + HALF / 2, 16, { size: 11, bold: active, align: 'center', col: active ? C.gold : C.sub })
      if (active) box(ui, left + 8, 33, HALF - 16, 2, C.brassHi)
      ui.hit(left, 10, HALF, 26, () => this.showTab(i))
    })
    box(ui, x + 12, 36, WIDTH - 24, 1, RULE)
  }

  private drawChip(label: string, x: number, y: number, w: number, h: number, size: number, on: boolean, flip: () => void): void {
    const { ui } = this
    box(ui, x, y, w, h, on ? 'rgba(242, 220, 154, 0.23)' : IDLE, on ? C.brassHi : 'rgba(154, 166, 208, 0.35)')
    ui.text(label, x + w / 2, y + Math.ceil((h - size) / 2), { size, bold: on, align: 'center', col: on ? C.gold : C.cream })
    ui.hit(x, y, w, h, () => {
      flip()
      ui.sfx('select')
    })
  }

  private drawPickRow(field: PickField, caption: string, x: number, y: number): void {
    const { ui, filter } = this
    const [left, top] = [x + MARGIN, y + 15]
    const summary = filter[field].map((id) => choiceName(field, id)).join(', ') || 'Выбрать'
    this.caption(caption, x, y)
    box(ui, left, top, 194, 24, 'rgba(220, 224, 238, 0.92)')
    box(ui, left + 194, top, 26, 24, '#ffffff')
    ui.text(ui.fitText(summary, 10, 182), left + 6, top + 7, { size: 10, col: FIELD_INK, shadow: false })
    ui.text('+', left + 207, top + 5, { size: 14, bold: true, align: 'center', col: FIELD_INK, shadow: false })
    ui.hit(left, top, 220, 24, () => ui.openRelicFilterMultiPick(filter, field, this.host))
  }

  private drawStats(c: Context, x: number): void {
    const { ui, filter } = this
    this.drawPickRow('sets', 'Набор', x, 48)
    this.caption('Редкость / Уровень', x, 98)
    RELIC_CRAFT.tiers.forEach(({ id, label, title }, i) => {
      const left = x + MARGIN + 56 * i
      this.drawChip(label, left, 114, 50, 22, 10, filter.tiers.includes(id), () => toggleChoice(filter.tiers, id))
      ui.iconTip(title, left, 114, 50, 22)
    })
    this.drawPickRow('mains', 'Основная характеристика', x, 148)
    this.drawPickRow('subs', 'Доп. характеристики', x, 198)
    this.caption('Быстрое действие', x, 254)
    for (const { mode, x: offset, label, icon } of BATCHES) {
      const left = x + offset
      box(ui, left, 272, HALF, 26, IDLE, 'rgba(154, 166, 208, 0.4)')
      Gfx[icon](c, left + 7, 278, true, { badge: true, r: 7 })
      ui.text(label(), left + 62, 280, { size: 10, align: 'center' })
      ui.hit(left, 272, HALF, 26, () => this.batch(mode))
    }
  }

  private drawStatus(x: number): void {
    for (const { field, y, caption, options } of STATUS_GROUPS) {
      this.caption(caption, x, y)
      Object.entries(options).forEach(([value, label], i) => {
        const on = this.filter[field] === value
        const flip = (): void => void Object.assign(this.filter, { [field]: on ? 'all' : value })
        this.drawChip(label, x + MARGIN + 112 * i, y + 16, HALF, 24, 9, on, flip)
      })
    }
  }

  private drawFooter(x: number): void {
    const { ui } = this
    ui.button(x + MARGIN, FOOTER_Y, 30, 26, '↻', () => this.reset())
    ui.button(x + 50, FOOTER_Y, 88, 26, 'Шаблоны', () => this.openTemplates(), { size: 11 })
    ui.button(x + 144, FOOTER_Y, 90, 26, 'Сохранить', () => this.saveTpl(), { size: 11, active: !relicFilterEmpty(this.filter) })
  }
}

const drawer = extend(UI, {
  openRelicFilterDrawer(host: RelicFilterHost): FilterDrawer | undefined {
    return this.game && this.push(new FilterDrawer(this, this.game, host))
  },
})

type Drawer = typeof drawer
declare module '../../../shell/ui.ts' {
  interface UI extends Drawer {}
}
