// Small questions and answers around a run: a lost fight, giving up, and the rules of the game.

import { extend } from '../../../../core/extend.ts'
import { HGT, W } from '../../../../shell/constants.ts'
import { UI } from '../../../../shell/ui.ts'
import { ask } from '../../../../shell/widgets/question.ts'
import { yurmAccept, yurmReplay } from '../../run/choices.ts'
import { yurmQuit } from '../../run/lifecycle.ts'
import { yurmRun } from '../../run/record.ts'

const RULES = [
  'Партия идёт от узла к узлу. Перед каждым узлом есть подготовка: купите героев в магазине, расставьте их и начните узел.',
  'На поле сами сражаются до четырёх героев. Остальные выставленные стоят вне поля: врагам их не достать, но они ходят по шкале действий и помогают отряду.',
  'Выставить можно столько героев, каков уровень партии. Опыт покупают за монеты, и ещё немного его приходит после каждого боя.',
  'Три одинаковых героя с одним числом звёзд сразу соединяются в одного, у которого на звезду больше.',
  'Связи считают разных выставленных героев и растут ступенями: чем больше в связи членов, тем она сильнее.',
  'Победить нужно до конца отсчёта. Смертельный удар не убивает героя, а отнимает у отсчёта 15. Проигранный отсчёт стоит команде НР.',
  'После боя приходят базовые монеты, доплата за серию побед и проценты: 1 монета за каждые 10 накопленных, но не больше 5.',
]

export function yurmConfirmQuit(ui: UI): void {
  const giveUp = (): void => {
    const summary = ui.game && yurmQuit(ui.game)
    if (summary) ui.openYurmReport(summary)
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

const dialogs = extend(UI, {
  /** A lost fight: the player has to answer. */
  openYurmLost(): void {
    const game = this.game!
    const answer = (again: boolean): void => {
      this.drop(screen)
      if (again) {
        yurmReplay(game)
        return this.sfx('confirm')
      }
      const out = yurmAccept(game)
      if (out) this.yurmAfterBattle({ yurm: out })
    }
    const screen = this.push({
      name: 'auto-chess defeat',
      yurm: 'lostPick',
      tick: () => {
        if (yurmRun(game)?.phase !== 'lost') this.drop(screen)
      },
      draw: () => {
        const done = Math.round(100 * (yurmRun(game)?.fight?.progress ?? 0))
        this.win(W / 2 - 180, 160, 360, 140, { title: 'Узел не пройден', border: '#d86060', alpha: 1 })
        this.text(`Прогресс ${done}%. Что дальше?`, W / 2, 184, { align: 'center' })
        for (const [i, label] of ['Переиграть бой', 'Принять результат'].entries()) {
          this.button(W / 2 - 120, 210 + 36 * i, 240, 28, label, () => answer(i === 0), { active: screen.sel === i })
        }
      },
      key: (key) => {
        if (!this.listNav(screen, key, 2) && key === 'ok') answer(screen.sel === 0)
      },
    })
  },

  openYurmRules(): void {
    const close = (): void => void this.pop()
    this.push({
      name: 'auto-chess rules',
      yurm: true,
      still: true,
      draw: () => {
        this.win(60, 50, 520, 380, { title: 'Правила', alpha: 1 })
        let y = 74
        for (const rule of RULES) {
          for (const line of this.wrap(rule, 488, 11)) {
            this.text(line, 76, y, { size: 11 })
            y += 14
          }
          y += 7
        }
        this.hints([['Esc', 'Назад']], W / 2, 408, { align: 'center' })
        this.hit(0, 0, W, HGT, close)
      },
      key(key) {
        if (key === 'ok' || key === 'back') close()
      },
    })
  },
})

type Dialogs = typeof dialogs
declare module '../../../../shell/ui.ts' {
  interface UI extends Dialogs {}
}
