// The question whether to begin the squad exchange before the story gets there.
import { t } from '../../core/language.ts'
import { HGT, W } from '../../shell/constants.ts'
import { shadeStage } from '../../shell/stage.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { chatThread } from '../../world/chats/chats.ts'
import { exchangeStartEarly } from '../../world/other-worlds/baitre/event.ts'
import { MIVVEL } from '../../world/other-worlds/baitre/tables.ts'

/**
 * Centred on the stage: half of the 460 width lies to each side of W / 2. The text width (420) and
 * both button positions in draw are worked out from these numbers, so a change of size has to be
 * carried through there as well.
 */
const BOX = { x: W / 2 - 230, y: 132, w: 460, h: 210 }

/**
 * A function and not a constant, so that t() chooses the language each time the question is drawn
 * and not once when the module loads.
 */
const paragraphs = (): string[] => [
  'История «Обмен отрядами» откроется сейчас, без главы «Квеклим-VI». Она не раскрывает сюжет Квеклима-VI.',
  t(
    `В Гревраре герои ниже ${MIVVEL.FLOOR} уровня сражаются как ${MIVVEL.FLOOR}-й уровень. Опыт начисляется по настоящему уровню.`,
    `On Grevrar, heroes below level ${MIVVEL.FLOOR} fight as if they were level ${MIVVEL.FLOOR}. They gain EXP by their real level.`,
  ),
  'Пока отряды не вернутся, глава «Квеклим-VI» может быть закрыта.',
]

export function openEarlyExchange(ui: UI): void {
  // Both the buttons and the ok key end here, with 0 for opening and 1 for declining. It reads
  // screen, which is assigned further down, so it may run only after ui.push has returned.
  const choose = (button: number): void => {
    ui.drop(screen)
    // The order of the tests matters: exchangeStartEarly changes the game, so it comes last and is
    // not called for the second button or without a game. If it turns the request down, the player
    // hears the same cancel sound as for declining.
    if (button === 0 && ui.game && exchangeStartEarly(ui.game)) {
      ui.sfx('levelup')
      // It waits while an earlier one of his is unread.
      if (chatThread(ui.game, 'ks_call')) ui.toast('Хидрескан прислал сообщение.')
    } else ui.sfx('cancel')
  }
  const screen = ui.push({
    name: 'exchange early',
    asks: true,
    still: true,
    draw: (c) => {
      const { x, y, w, h } = BOX
      shadeStage(ui, c, 0.55, '2, 3, 12')
      // Covers the whole stage with an area that does nothing, so a click beside the window
      // neither chooses nor closes. The window and its buttons come after it.
      ui.hit(ui.left, 0, ui.vw, HGT, () => {})
      ui.win(x, y, w, h, { title: 'Ранний доступ', alpha: 1 })
      let top = y + 30
      // paragraph() returns where the next one may start, so a text that wraps to more lines
      // pushes down those below it.
      for (const text of paragraphs()) top = paragraph(ui, text, x + 20, top, 420, 99, { size: 11, step: 15 })
      ui.button(x + 50, y + h - 44, 160, 28, 'Открыть', () => choose(0), { bold: true, active: screen.sel === 0 })
      ui.button(x + w - 210, y + h - 44, 160, 28, 'Не сейчас', () => choose(1), { active: screen.sel === 1 })
    },
    key: (key) => {
      // Leaves without going through choose: nothing is started and this handler plays no sound.
      if (key === 'back') ui.pop()
      else if (key === 'ok') choose(screen.sel)
      else if (key === 'left' || key === 'right') {
        // Swaps 0 and 1, so left and right do the same thing and the selection can't leave the two
        // buttons.
        screen.sel = 1 - screen.sel
        ui.sfx('select')
      }
    },
  })
}
