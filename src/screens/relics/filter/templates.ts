// The list of saved relic filters.
import { extend } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { C, W } from '../../../shell/constants.ts'
import type { OpenScreen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { RELIC_CRAFT } from '../../../world/relics/craft-table.ts'
import type { RelicFilter, RelicFilterTemplate } from '../../../world/relics/filter.ts'
import { box, drawDialog } from '../widgets/paint.ts'
import { type RelicFilterHost, replaceFilter } from './host.ts'

const BOX = { x: 150, y: 110, w: 340, h: 230 }
const HINTS: readonly Hint[] = [
  ['↑↓', 'Выбор'],
  ['Enter', 'Применить'],
  ['X', 'Удалить'],
]

const templates = extend(UI, {
  openRelicFilterTemplates(filter: RelicFilter, host?: RelicFilterHost): OpenScreen | undefined {
    const { game } = this
    if (!game) return undefined
    const saved = game.relicFilterTemplates()
    const apply = (template: RelicFilterTemplate): void => {
      replaceFilter(filter, host, template.filter)
      this.drop(screen)
      this.sfx('confirm')
    }
    const remove = ({ id }: RelicFilterTemplate): void => {
      game.deleteRelicFilterTpl(id)
      screen.sel = clamp(screen.sel, 0, Math.max(0, saved.length - 1))
      this.sfx('cancel')
    }
    const drawRow = (template: RelicFilterTemplate, i: number): void => {
      const [x, y] = [BOX.x + 16, BOX.y + 34 + 30 * i]
      const current = i === screen.sel
      if (current) box(this, x, y, 268, 26, 'rgba(242, 220, 154, 0.2)', C.brassHi)
      else box(this, x, y, 268, 26, 'rgba(255, 255, 255, 0.05)')
      const name = this.fitText(template.name, 10, 252, current)
      this.text(name, x + 8, y + 7, { size: 10, bold: current, col: current ? C.gold : C.cream })
      this.hit(x, y, 268, 26, () => {
        apply(template)
        this.toast(`Применён «${template.name}».`)
      })
      this.button(BOX.x + 290, y + 1, 34, 24, '✕', () => remove(template))
    }
    const screen: OpenScreen = this.push({
      name: 'relic filter templates',
      draw: () => {
        const { y, h } = BOX
        drawDialog(this, BOX, `Шаблоны фильтров (${saved.length}/${RELIC_CRAFT.tplCap})`)
        if (!saved.length) this.text('Сохранённых шаблонов пока нет.', W / 2, y + 96, { size: 10, align: 'center', col: C.dim })
        else this.hints(HINTS, W / 2 + 6, y + h + 8, { align: 'center' })
        saved.forEach(drawRow)
        this.button(250, y + 192, 140, 26, 'Закрыть', () => this.pop(), { active: true })
      },
      key: (key, code) => {
        const template = saved[screen.sel]
        if (key === 'back' || (key === 'ok' && !template)) this.pop()
        else if (!template) return
        else if (key === 'ok') apply(template)
        else if (code === 'Delete' || code === 'KeyX') remove(template)
        else this.listNav(screen, key, saved.length)
      },
    })
    return screen
  },
})

type Templates = typeof templates
declare module '../../../shell/ui.ts' {
  interface UI extends Templates {}
}
