// The choice of the material that is given in an exchange.
import { Gfx } from '../../../art/gfx.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { SynthBench } from './bench.ts'
import { dialogHints, rarityOf, rowStrip } from './parts.ts'
import { held, type SynthRow, synthSources } from './rows.ts'

export const NO_SOURCE = 'Нет двух одинаковых материалов той же ступени.'

const WIN = { x: 160, y: 100, w: 320 }
const ROWS = { x: 172, y: 136, w: 296, pitch: 44, most: 6 }

export function openSynthPicker(ui: UI, bench: SynthBench, { to }: SynthRow): void {
  const sources = synthSources(bench.game, to)
  if (!sources.length) return refuse(ui, NO_SOURCE)
  const shown = Math.min(ROWS.most, sources.length)
  const barred = sources.length > shown
  const rowW = barred ? ROWS.w - 10 : ROWS.w
  const h = 64 + ROWS.pitch * shown
  const sc: ScrollState = {}
  const choose = (id: string): void => {
    ui.drop(screen)
    bench.setSource(id)
  }
  const screen: Screen & { sel: number } = {
    name: 'exchange source',
    still: true,
    sel: Math.max(0, sources.indexOf(bench.src ?? '')),
    draw: (c) => {
      const name = inLang(ITEMS[to].name)
      const rate = t(`Два таких дают один «${name}»`, `Two of these give one "${name}"`)
      const top = ui.listTop(sc, screen.sel, sources.length, shown)
      ui.win(WIN.x, WIN.y, WIN.w, h, { title: 'Выберите материал', alpha: 1 })
      ui.closeBtn(WIN.x + WIN.w - 30, WIN.y - 9, () => ui.pop())
      ui.text(rate, WIN.x + WIN.w / 2, 116, { size: 10, align: 'center', col: C.sub, within: WIN.w - 16 })
      sources.slice(top, top + shown).forEach((id, i) => {
        const y = ROWS.y + i * ROWS.pitch
        rowStrip(ui, ROWS.x, y, rowW, 40, top + i === screen.sel)
        Gfx.rarityCell(c, 178, y + 4, 32, 32, rarityOf(id))
        Gfx.itemIcon(c, id, 180, y + 5, 28)
        ui.text(ITEMS[id].name, 218, y + 6, { size: 11, within: 190, stop: true })
        ui.text(`×${held(bench.game, id)}`, ROWS.x + rowW - 8, y + 13, { bold: true, align: 'right', col: C.gold })
        ui.hit(ROWS.x, y, rowW, 40, () => choose(id))
      })
      if (barred) ui.scrollBar(462, ROWS.y, 260, sc, sources.length, shown)
      ui.wheelZone(WIN.x, WIN.y, WIN.w, h, (step) => {
        sc.top = top + step
      })
      dialogHints(ui, WIN.x, WIN.y + h + 8, WIN.w, [
        ['↑↓', 'Выбор'],
        ['Enter', 'Добавить'],
        ['Esc', 'Назад'],
      ])
    },
    key: (key) => {
      if (key === 'back') ui.pop()
      else if (key === 'ok') choose(sources[screen.sel])
      else ui.listNav(screen, key, sources.length)
    },
  }
  ui.push(screen)
}
