// The list in which the sets, the main stats or the sub stats of a filter are ticked.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RELIC_SETS, RELIC_SLOTS } from '../../../core/content/relics.ts'
import { STAT_ROLL } from '../../../core/content/stats.ts'
import { C } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { RelicFilter } from '../../../world/relics/filter.ts'
import { box, drawDialog, STAT_ICON } from '../widgets/paint.ts'
import { drawRelicStatIcon } from '../widgets/relic-widgets.ts'
import { choiceName, type PickField, type RelicFilterHost, rewind, toggleChoice } from './host.ts'

const BOX = { x: 130, y: 64, w: 380, h: 340 }
const LIST_Y = BOX.y + 32
const ROW = 26
const VISIBLE = 9
/** No relic has more. */
const MOST_SUBS = 4

const FIELDS: Record<PickField, { title: string; choices(): string[] }> = {
  sets: { title: 'Выбор наборов Реликвий', choices: () => Object.keys(RELIC_SETS) },
  mains: { title: 'Основная характеристика', choices: () => [...new Set(RELIC_SLOTS.flatMap(({ mains }) => mains))] },
  subs: { title: 'Доп. характеристики', choices: () => Object.keys(STAT_ROLL) },
}

class MultiPick implements Screen {
  readonly name = 'relic filter choices'
  readonly still = true
  sel = 0
  readonly sc: ScrollState = { top: 0 }

  private readonly ui: UI
  private readonly filter: RelicFilter
  private readonly field: PickField
  private readonly host: RelicFilterHost | undefined
  private readonly choices: string[]

  constructor(ui: UI, filter: RelicFilter, field: PickField, host: RelicFilterHost | undefined) {
    this.ui = ui
    this.filter = filter
    this.field = field
    this.host = host
    this.choices = FIELDS[field].choices()
  }

  toggle(id: string): void {
    const { ui } = this
    const chosen = this.filter[this.field]
    if (this.field === 'subs' && chosen.length >= MOST_SUBS && !chosen.includes(id)) {
      return refuse(ui, 'Можно выбрать не более 4 доп. характеристик.')
    }
    toggleChoice(chosen, id)
    ui.sfx(chosen.includes(id) ? 'select' : 'cancel')
  }

  clear(): void {
    this.filter[this.field] = []
    this.ui.sfx('cancel')
  }

  key(key: Key | undefined): void {
    if (key === 'back') this.ui.pop()
    else if (key === 'ok') this.toggle(this.choices[this.sel])
    else this.ui.listNav(this, key, this.choices.length)
  }

  draw(c: Context): void {
    const { ui, filter, field, choices, sc } = this
    const { x, y, w } = BOX
    drawDialog(ui, BOX, FIELDS[field].title)
    const top = ui.listTop(sc, this.sel, choices.length, VISIBLE)
    for (let i = top; i < Math.min(choices.length, top + VISIBLE); i++) this.drawRow(c, i, LIST_Y + (i - top) * ROW)
    if (choices.length > VISIBLE) ui.scrollBar(x + 362, LIST_Y, 230, sc, choices.length, VISIBLE)
    ui.wheelZone(x + 14, LIST_Y, w - 22, VISIBLE * ROW, (step) => {
      sc.top = (sc.top ?? 0) + step
    })
    const done = (): void => {
      rewind(this.host)
      ui.pop()
    }
    ui.button(x + 36, y + 300, 136, 26, 'Сбросить', () => this.clear(), { disabled: !filter[field].length })
    ui.button(x + 208, y + 300, 136, 26, 'Готово', done, { active: true })
  }

  private drawRow(c: Context, index: number, y: number): void {
    const { ui, field } = this
    const id = this.choices[index]
    const x = BOX.x + 14
    const chosen = this.filter[field].includes(id)
    const current = index === this.sel
    if (chosen) box(ui, x, y, 344, 24, 'rgba(242, 220, 154, 0.2)', C.brassHi)
    else box(ui, x, y, 344, 24, `rgba(255, 255, 255, ${current ? 0.08 : 0.03})`, current ? C.sub : undefined)
    if (field === 'sets') Gfx.itemIcon(c, RELIC_SETS[id].planar ? 'relic:sphere' : 'relic:head', x + 4, y + 2, 20, id)
    else drawRelicStatIcon(c, id, x + 8, y + 6, 12, chosen ? C.gold : STAT_ICON)
    const label = ui.fitText(choiceName(field, id), 10, 284, chosen)
    ui.text(label, BOX.x + 42, y + 7, { size: 10, bold: chosen, col: chosen ? C.gold : C.cream })
    if (chosen) ui.text('✓', x + 334, y + 6, { bold: true, align: 'right', col: C.gold })
    ui.hit(x, y, 344, 24, () => {
      this.sel = index
      this.toggle(id)
    })
  }
}

export function openRelicFilterMultiPick(ui: UI, filter: RelicFilter, field: PickField, host?: RelicFilterHost): MultiPick {
  return ui.push(new MultiPick(ui, filter, field, host))
}
