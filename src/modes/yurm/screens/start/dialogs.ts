// Small questions and answers around a run: a lost fight, giving up, and the rules of the game.

import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { HGT, W } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { ask } from '../../../../shell/widgets/question.ts'
import { yurmAccept, yurmReplay } from '../../run/choices.ts'
import { yurmQuit } from '../../run/lifecycle.ts'
import { yurmRun } from '../../run/record.ts'
import { bondOf } from '../../tables/bonds.ts'
import { openYurmReport } from '../battle/report.ts'
import { K } from '../kit/palette.ts'
import { yurmCoin, yurmHeart, yurmLeader, yurmNodeGlyph, yurmStars } from '../kit/widgets.ts'

type Sign = (ui: UI, c: Context, x: number, y: number) => void

const RULES: readonly (readonly [sign: Sign, text: string])[] = [
  [
    (_, c, x, y) => yurmNodeGlyph(c, 'fight', x, y, K.gold),
    'Партия идёт от узла к узлу. Перед каждым узлом есть подготовка: купите героев в магазине, расставьте их и начните узел.',
  ],
  [
    (_, c, x, y) => Gfx.menuIcon(c, 'team', x - 11, y - 11, 22, '#a8d0ff'),
    'На поле сами сражаются до четырёх героев. Остальные выставленные стоят вне поля: врагам их не достать, но они ходят по шкале действий и помогают отряду.',
  ],
  [
    (_, c, x, y) => Gfx.menuIcon(c, 'traces', x - 11, y - 11, 22, '#80e0c0'),
    'Выставить можно столько героев, каков уровень партии. Опыт покупают за монеты, и ещё немного его приходит после каждого боя.',
  ],
  [
    (ui, _, x, y) => yurmStars(ui, x, y, 3, 4, 'center'),
    'Три одинаковых героя с одним числом звёзд сразу соединяются в одного, у которого на звезду больше.',
  ],
  [
    (_, c, x, y) => void Gfx.yurmBondIcon(c, 'mabreska', x - 11, y - 11, 22, bondOf('mabreska')?.col),
    'Связи считают разных выставленных героев и растут ступенями: чем больше в связи членов, тем она сильнее.',
  ],
  [
    (_, c, x, y) => yurmHeart(c, x, y, 10),
    'Победить нужно до конца отсчёта. Смертельный удар не убивает героя, а отнимает у отсчёта 15. Проигранный отсчёт стоит команде НР.',
  ],
  [
    (ui, _, x, y) => yurmCoin(ui, x, y, 9),
    'После боя приходят базовые монеты, доплата за серию побед и проценты: 1 монета за каждые 10 накопленных, но не больше 5.',
  ],
]

export function yurmConfirmQuit(ui: UI): void {
  const giveUp = (): void => {
    const summary = ui.game && yurmQuit(ui.game)
    if (summary) openYurmReport(ui, summary)
    ui.sfx('cancel')
  }
  ask(ui, {
    name: 'giving up the auto-chess',
    title: 'Сдаться',
    text: 'Партия закончится сейчас. Продолжить её будет нельзя.',
    answers: [['Сдаться', giveUp], ['Отмена']],
    choice: true,
    sel: 1,
    still: true,
  })
}

/** A lost fight: the player has to answer. */
export function openYurmLost(ui: UI): void {
  const game = ui.game!
  const answer = (again: boolean): void => {
    ui.drop(screen)
    if (again) {
      yurmReplay(game)
      return ui.sfx('confirm')
    }
    const out = yurmAccept(game)
    if (out) ui.yurmAfterBattle({ yurm: out })
  }
  const screen = ui.push({
    name: 'auto-chess defeat',
    yurm: 'lostPick',
    tick: () => {
      if (yurmRun(game)?.phase !== 'lost') ui.drop(screen)
    },
    draw: (c) => {
      const done = Math.round(100 * (yurmRun(game)?.fight?.progress ?? 0))
      const [x, middle] = [W / 2 - 190, W / 2 + 50]
      ui.win(x, 150, 380, 160, { title: 'Узел не пройден', border: '#d86060' })
      yurmLeader(ui, c, x, 168, 130)
      ui.text(`Прогресс ${done}%. Что дальше?`, middle, 182, { align: 'center' })
      for (const [i, label] of ['Переиграть бой', 'Принять результат'].entries()) {
        ui.button(middle - 120, 212 + 38 * i, 240, 28, label, () => answer(i === 0), { active: screen.sel === i })
      }
    },
    key: (key) => {
      if (!ui.listNav(screen, key, 2) && key === 'ok') answer(screen.sel === 0)
    },
  })
}

export function openYurmRules(ui: UI): void {
  const close = (): void => void ui.pop()
  ui.push({
    name: 'auto-chess rules',
    yurm: true,
    still: true,
    draw: (c) => {
      ui.win(60, 36, 520, 404, { title: 'Правила' })
      RULES.forEach(([sign, text], i) => {
        const y = 78 + 49 * i
        rect(c, '#0a1030', 76, y - 19, 38, 38)
        ui.frameLine(76, y - 19, 38, 38, 'rgba(255, 212, 113, 0.45)')
        sign(ui, c, 95, y)
        const lines = ui.wrap(text, 438, 11)
        lines.forEach((line, n) => {
          ui.text(line, 126, y - 7 * lines.length + 14 * n, { size: 11 })
        })
      })
      ui.hints([['Esc', 'Назад']], W / 2, 416, { align: 'center' })
      ui.hit(0, 0, W, HGT, close)
    },
    key(key) {
      if (key === 'ok' || key === 'back') close()
    },
  })
}
