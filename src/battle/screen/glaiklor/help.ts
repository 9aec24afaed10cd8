// Three pages over the battle that explain the Glaiklor Path. The battle waits while they are open.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { C, HGT } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { PINK } from '../../glaiklor/formulas.ts'
import type { BattleScreenState, StagePage } from '../state.ts'

const GLAIKLOR_HELP = [
  {
    mask: 'punch',
    title: 'Юмор',
    text: 'Юмор общий на весь отряд. Его приносят способности Пугригре и любая неудача в бою, своя или чужая: промах, провал, непрошедший эффект.',
  },
  {
    mask: 'plolok',
    title: 'Плолок и Миг Плолок',
    text: 'Пока есть Юмор, в очереди ходов стоит Плолок. В его ход, Миг Плолок, герои Пути применяют навык Глайклор: чем больше Юмора, тем сильнее удар.',
  },
  {
    mask: 'stat',
    title: 'Настоящий хит',
    text: 'После Мига весь Юмор становится Настоящим хитом каждого героя Пути на два его хода. Пока хит держится, «Кража», «Связывание» и абсолютная техника Пугригре добавляют урон Глайклор.',
  },
] as const

const LAST = GLAIKLOR_HELP.length - 1

function drawPage(ui: UI, c: Context, page: number, next: () => void): void {
  const { mask, title, text } = GLAIKLOR_HELP[page]
  c.fillStyle = 'rgba(0, 0, 0, 0.55)'
  c.fillRect(ui.left, 0, ui.vw, HGT)
  ui.win(130, 120, 380, 196, { border: PINK, title: `Путь Глайклор · ${page + 1}/${GLAIKLOR_HELP.length}` })
  Gfx.plolokMask(c, mask, 148, 160, 48)
  ui.text(title, 210, 160, { size: 14, bold: true, serif: true, col: PINK })
  paragraph(ui, text, 210, 184, 280, 99, { size: 11, step: 15 })
  const footer = page < LAST ? 'Enter: дальше · Esc: закрыть' : 'Enter: в бой'
  ui.text(footer, 320, 290, { size: 10, align: 'center', col: C.sub })
  ui.hit(ui.left, 0, ui.vw, HGT, next)
}

export function openHelp(bt: BattleScreenState, page = 0): void {
  const help: StagePage = {
    draw: (ui, c) => drawPage(ui, c, page, () => help.key(ui, 'ok')),
    key(ui, key) {
      if (key === 'ok' && page < LAST) {
        page++
        ui.sfx('select')
      } else if (key === 'ok' || key === 'back') {
        bt.page = null
        if (ui.game) ui.game.state.flags.seen_glaiklor = true
        ui.sfx('confirm')
      }
    },
  }
  bt.page = help
}
