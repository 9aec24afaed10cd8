// A question in a window with two buttons.
import { C, HGT, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from './parts.ts'

/** One without an action closes the window as the back key does. */
export type Answer = readonly [label: string, run?: () => void]

export interface Question {
  name: string
  title: string
  text: string
  answers: readonly [Answer, Answer]
  /** Left and right choose the answer that the confirm key gives; otherwise that is the first. */
  choice?: boolean
}

const WIDTH = 400
const MOST_LINES = 5
const BUTTON = { w: 150, h: 26, gap: 12 }

export function ask(ui: UI, { name, title, text, answers, choice }: Question): void {
  const give = ([, run]: Answer): void => {
    if (!run) return void ui.pop()
    ui.drop(screen)
    run()
  }
  const screen = ui.push({
    name,
    draw() {
      const h = 80 + 14 * Math.min(MOST_LINES, ui.wrap(text, WIDTH - 44).length)
      const [x, y] = [(W - WIDTH) / 2, (HGT - h) / 2]
      ui.win(x, y, WIDTH, h, { title, alpha: 1 })
      paragraph(ui, text, x + 22, y + 24, WIDTH - 44, MOST_LINES, { col: C.cream })
      answers.forEach((answer, i) => {
        const left = i ? (W + BUTTON.gap) / 2 : (W - BUTTON.gap) / 2 - BUTTON.w
        ui.button(left, y + h - 40, BUTTON.w, BUTTON.h, answer[0], () => give(answer), { active: i === screen.sel })
      })
    },
    key(key) {
      if (key === 'ok') give(answers[screen.sel])
      else if (key === 'back') ui.pop()
      else if (choice && (key === 'left' || key === 'right')) {
        screen.sel = 1 - screen.sel
        ui.sfx('select')
      }
    },
  })
}
