// What the phone's main menu offers: its tiles and the rows of its side rail, and what keeps some of them closed.

import { MET } from '../../../shell/menu/closed.ts'
import { openGuide } from '../../../shell/menu/key-guide.ts'
import { PHONE_RAIL, PHONE_TILES, type PhonePlan, plansOf } from '../../../shell/menu/phone-doors.ts'
import { canSaveHere } from '../../../shell/saves/slots.ts'
import type { UI } from '../../../shell/ui.ts'
import { mailbox, mailNew } from '../../../world/events/mail.ts'
import { openIpg } from '../../navigation/guide/book.ts'
import { openSynth } from '../../relics/synthesis/screen.ts'
import { openInventory } from '../../roster/inventory/screen.ts'
import { openTeam } from '../../roster/team/editor.ts'
import { openEvents } from '../events/screen.ts'
import { openMail } from '../mail/inbox.ts'
import { openChats } from '../messenger/screen/screen.ts'
import { openMission } from '../missions/log.ts'
import { confirmTitle } from './leave.ts'

export interface PhoneEntry extends Omit<PhonePlan, 'locked'> {
  /** It refuses, and `why` says what is missing. */
  disabled: boolean
  why: string
}

const entry = ({ locked, ...rest }: PhonePlan): PhoneEntry => ({ ...rest, why: locked || '', disabled: !!locked })

const unmet = ({ game }: UI): string | false => !game!.state.flags.express_intro && MET

PHONE_TILES.push(
  {
    at: 1,
    plan: (ui) => ({ label: 'Персонажи', icon: 'chars', alert: 'chars', fn: () => ui.openChars(ui.game!.state.party[0]) }),
  },
  {
    at: 2,
    plan: (ui) => ({ label: 'Команда', icon: 'team', locked: !!ui.game!.state.quov && 'вне Зебрер', fn: () => openTeam(ui) }),
  },
  { at: 3, plan: (ui) => ({ label: 'Инвентарь', icon: 'bag', fn: () => openInventory(ui, 0) }) },
  { at: 4, plan: (ui) => ({ label: 'Прыжок', icon: 'warp', locked: unmet(ui), fn: () => ui.openWarp() }) },
  { at: 6, plan: (ui) => ({ label: 'Миссии', icon: 'mission', alert: 'missions', fn: () => openMission(ui) }) },
  {
    at: 7,
    plan: (ui) => ({ label: ui.game!.state.quov ? 'Погружение' : 'Навигация', icon: 'nav', fn: () => ui.openMap() }),
  },
  { at: 8, plan: (ui) => ({ label: 'Путеводитель', icon: 'ipg', alert: 'guide', locked: unmet(ui), fn: () => openIpg(ui) }) },
  { at: 9, plan: (ui) => ({ label: 'Синтез', sub: 'и разборка', icon: 'synth', fn: () => openSynth(ui) }) },
  {
    at: 10,
    plan: (ui) => ({
      label: 'События',
      icon: 'events',
      alert: 'events',
      locked: !ui.game!.eventsOpen() && 'после станции «Кайскин»',
      fn: () => openEvents(ui),
    }),
  },
  { at: 12, plan: (ui) => ({ label: 'Сообщения', icon: 'chat', alert: 'chat', fn: () => openChats(ui) }) },
)

function saving(ui: UI): string | false {
  if (ui.game!.state.quov) return 'вне Зебрер: каждая зона сохраняется сама'
  return !canSaveHere(ui) && 'у якоря пространства или в городе'
}

function mailNote({ game }: UI): string {
  const letters = mailbox(game!).filter((letter) => mailNew(letter)).length
  return `Почта: ${letters ? `новых писем ${letters}` : 'новых писем нет'}`
}

PHONE_RAIL.push(
  { at: 1, plan: (ui) => ({ label: 'Почта', icon: 'mail', alert: 'mail', note: mailNote(ui), fn: () => openMail(ui) }) },
  {
    at: 4,
    plan: (ui) => ({
      label: 'Настройки',
      icon: 'settings',
      note: 'Настройки: звук, скорость, разрешение',
      fn: () => ui.openSettings(),
    }),
  },
  {
    at: 6,
    plan: (ui) => ({
      label: 'Сохранить',
      icon: 'save',
      locked: saving(ui),
      note: 'Сохранить: карта памяти, слоты 1-3',
      fn: () => ui.openSaves('save'),
    }),
  },
  {
    at: 7,
    plan: (ui) => ({
      label: 'Загрузить',
      icon: 'load',
      note: 'Загрузить: слоты и автосохранение',
      fn: () => ui.openSaves('load'),
    }),
  },
  {
    at: 8,
    plan: (ui) => ({
      label: 'Управление',
      icon: 'gamepad',
      note: 'Управление: клавиши поля, боя и карты',
      fn: () => openGuide(ui),
    }),
  },
  {
    at: 9,
    plan: (ui) => ({ label: 'В титры', icon: 'exit', note: 'В титры: выйти в главное меню', fn: () => confirmTitle(ui) }),
  },
)

export function phoneTiles(ui: UI): PhoneEntry[] {
  return plansOf(PHONE_TILES, ui).map(entry)
}

export function phoneRail(ui: UI): PhoneEntry[] {
  return plansOf(PHONE_RAIL, ui).map(entry)
}
