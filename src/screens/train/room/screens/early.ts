// The question whether to open the room before the story does.
import type { Context } from '../../../../art/canvas.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { roomStartEarly, roomSyncGrants } from '../rules/progress.ts'
import { lines, say, sideways, veil } from './parts.ts'

const PARAGRAPHS = [
  'Миссия приключений и постоянное событие «Идеи декора для космического дома» откроются прямо сейчас, не дожидаясь завершения главы «Квеклим-VI».',
  'Хидрескан пришлёт сообщение в Семейный чат, а винтовая лестница в Вагоне для вечеринок откроет вход в вашу личную комнату на втором этаже.',
  'Вы также сможете сразу открыть «План обустройства» из окна событий.',
]
const ANSWERS = ['Открыть сейчас', 'Не сейчас']

export class EarlyAccess implements Screen {
  readonly name = 'room early'
  readonly asks = true
  readonly still = true
  sel = 0

  private readonly ui: UI
  private readonly game: Game

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
  }

  private answer(i: number): void {
    const { ui, game } = this
    this.sel = i
    ui.drop(this)
    if (i === 0 && roomStartEarly(game)) {
      game.state.flags.room_grant_1 = true
      roomSyncGrants(game)
      say(ui, 'levelup', 'Лестница на второй этаж Вагона для вечеринок открыта!')
    } else ui.sfx('cancel')
  }

  key(key: Key | undefined): void {
    if (key === 'back') this.ui.pop()
    else if (key === 'ok') this.answer(this.sel)
    else if (sideways(key)) {
      this.sel = 1 - this.sel
      this.ui.sfx('select')
    }
  }

  draw(c: Context): void {
    const { ui } = this
    veil(ui, c, 'rgba(2,3,12,0.55)')
    ui.win(90, 126, 460, 216, { title: 'Ранний доступ: Космический дом', alpha: 1 })
    let y = 154
    for (const text of PARAGRAPHS) y = lines(ui, text, 110, y, 420, { size: 11, step: 15 })
    ANSWERS.forEach((label, i) => {
      ui.button(136 + 200 * i, 298, 168, 28, label, () => this.answer(i), { bold: i === 0, active: i === this.sel })
    })
  }
}
