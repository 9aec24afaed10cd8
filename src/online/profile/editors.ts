// What the player changes on the profile card: a hero, the name, the signature, the birthday.
import type { Context } from '../../art/canvas.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { rect } from '../../art/shapes.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ELEMENTS } from '../../core/elements.ts'
import { labOnly } from '../../core/lab.ts'
import { setProfileBday, setProfileName, setProfileSign } from '../../screens/phone/profile/card.ts'
import { C } from '../../shell/constants.ts'
import type { TextEntry } from '../../shell/entry/dialog.ts'
import { openShortText } from '../../shell/entry/short-text.ts'
import { circlePortrait } from '../../shell/menu/common.ts'
import type { OpenScreen } from '../../shell/screen.ts'
import { shadeStage } from '../../shell/stage.ts'
import type { UI } from '../../shell/ui.ts'
import type { ListItem, ScrollState } from '../../shell/widgets/lists.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import { playerProfile } from '../../world/profile/log.ts'
import { MONTH_DAYS } from '../../world/profile/record.ts'
import { heroTitle } from './source.ts'

const PICK_HINTS: readonly Hint[] = [
  ['↑↓', 'Выбор'],
  ['Enter', 'Выбрать'],
  ['Esc', 'Назад'],
]

const TEXT_HINTS: readonly Hint[] = [
  ['Буквы', 'Ввод'],
  ['Backspace', 'Стереть'],
  ['←↑↓→', 'Сетка'],
  ['Enter', 'Нажать'],
  ['Esc', 'Назад'],
]

const BDAY_HINTS: readonly Hint[] = [
  ['←→', 'Поле'],
  ['↑↓', 'Значение'],
  ['Enter', 'Готово'],
  ['Del', 'Не указывать'],
  ['Esc', 'Назад'],
]

interface PickItem extends ListItem {
  key?: string
}

/** Over the hints of the screen below, which stand on the same line. */
function profileHints(ui: UI, c: Context, hints: readonly Hint[]): void {
  rect(c, C.night, ui.left, 458, ui.vw, 22)
  ui.hints(hints, 14, 462)
}

/** `pick` gets a roster key, or nothing when the place is to be empty. */
export function openProfilePick(
  ui: UI,
  title: string,
  current: string | null | undefined,
  pick: (key: string | undefined) => unknown,
  canClear = false,
): OpenScreen {
  const game = ui.game!
  const heroes = ui.rosterKeys().filter((key) => !labOnly(key))
  const items: PickItem[] = heroes.map((key) => {
    const kit = game.kitOf(key)
    const ring = ELEMENTS[CHARS[kit].elem].col
    return {
      key,
      label: heroTitle(ui, key),
      right: `Ур. ${game.state.roster[key].lvl}`,
      icon: (c, x, y) => circlePortrait(c, lookOf(kit, game), x, y - 13, 26, ring, { soon: true }),
      iconW: 30,
    }
  })
  if (canClear) items.unshift({ label: 'Освободить место', col: C.sub })
  const scroll: ScrollState = {}
  const choose = (i: number): void => {
    if (!items[i]) return
    pick(items[i].key)
    ui.drop(screen)
    ui.sfx('confirm')
  }
  const screen = ui.push({
    name: 'profile pick',
    still: true,
    asks: true,
    sel: Math.max(
      0,
      items.findIndex(({ key }) => key && key === current),
    ),
    draw: (c) => {
      shadeStage(ui, c, 0.6)
      ui.win(170, 44, 300, 392, { title, alpha: 1 })
      ui.closeBtn(440, 48, () => ui.pop())
      ui.list(180, 74, 280, items, screen.sel, { rowH: 30, max: 12, scroll, onClick: choose })
      profileHints(ui, c, PICK_HINTS)
    },
    key: (key) => {
      if (key === 'back') ui.pop()
      else if (key === 'ok') choose(screen.sel)
      else ui.listNav(screen, key, items.length)
    },
  })
  return screen
}

/** The second of two quick clicks was meant for the card. Enter confirms the text as it was. */
const asking = (entry: TextEntry): TextEntry => Object.assign(entry, { asks: 'clicks' })

export function openProfileName(ui: UI): TextEntry {
  const game = ui.game!
  const entry = openShortText(ui, {
    title: 'Имя Гробракс',
    max: 12,
    value: game.state.name,
    hint: 'Имя меняет только подпись: пол и реплики останутся прежними.',
    hints: TEXT_HINTS,
    submit: (text) => setProfileName(game, text),
  })
  return asking(entry)
}

export function openProfileSign(ui: UI): TextEntry {
  const game = ui.game!
  const entry = openShortText(ui, {
    title: 'Подпись',
    value: playerProfile(game).sign,
    hint: 'До 40 знаков. Пустая подпись тоже подойдёт.',
    hints: TEXT_HINTS,
    submit: (text) => setProfileSign(game, text),
  })
  return asking(entry)
}

export function openProfileBday(ui: UI): OpenScreen {
  const game = ui.game!
  const date = { ...(playerProfile(game).bday ?? { d: 1, m: 1 }) }
  const fields = ['d', 'm'] as const
  let field: 'd' | 'm' = 'd'
  const change = (step: number): void => {
    const most = field === 'd' ? MONTH_DAYS[date.m - 1] : 12
    date[field] = ((date[field] - 1 + step + most) % most) + 1
    date.d = Math.min(date.d, MONTH_DAYS[date.m - 1])
    ui.sfx('select')
  }
  const store = (): void => {
    setProfileBday(game, date.d, date.m)
    ui.drop(screen)
    ui.sfx('confirm')
  }
  const clear = (): void => {
    setProfileBday(game)
    ui.drop(screen)
    ui.sfx('cancel')
  }
  const dial = (name: 'd' | 'm', label: string, x: number): void => {
    const lit = field === name
    const turn = (step: number) => () => {
      field = name
      change(step)
    }
    ui.text(label, x + 35, 172, { size: 11, align: 'center', col: lit ? C.gold : C.sub })
    ui.button(x + 12, 187, 46, 18, '▲', turn(1), { size: 10 })
    ui.ctx.fillStyle = lit ? '#2a3268' : '#0a0e26'
    ui.ctx.fillRect(x, 207, 70, 30)
    ui.frameLine(x, 207, 70, 30, lit ? C.brassHi : C.dim)
    const style = { size: 20, bold: true, serif: true, align: 'center', col: lit ? C.gold : C.cream } as const
    ui.text(String(date[name]).padStart(2, '0'), x + 35, 211, style)
    ui.button(x + 12, 239, 46, 18, '▼', turn(-1), { size: 10 })
  }
  const screen = ui.push({
    name: 'profile birthday',
    still: true,
    asks: true,
    draw: (c) => {
      shadeStage(ui, c, 0.6)
      ui.win(190, 140, 260, 180, { title: 'День рождения', alpha: 1 })
      dial('d', 'День', 230)
      dial('m', 'Месяц', 340)
      ui.button(210, 274, 100, 28, 'Не указывать', clear, { size: 11 })
      ui.button(330, 274, 100, 28, 'Готово', store, { active: true, bold: true })
      profileHints(ui, c, BDAY_HINTS)
    },
    key: (key, code) => {
      if (key === 'back') ui.pop()
      else if (code === 'Delete') clear()
      else if (key === 'ok') store()
      else if (key === 'up' || key === 'down') change(key === 'up' ? 1 : -1)
      else if (key === 'left' || key === 'right') {
        field = fields[field === 'd' ? 1 : 0]
        ui.sfx('select')
      }
    },
  })
  return screen
}
