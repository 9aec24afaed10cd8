// What the phone's main menu offers: its tiles and the rows of its side rail, and what keeps some of them closed.
import { extend } from '../../core/extend.ts'
import { UI } from '../ui.ts'
import { MET } from './closed.ts'

export interface PhoneEntry {
  label: string
  /** A second line of the caption. */
  sub?: string
  icon: string
  /** What waits behind it, by the key of the game's alerts. */
  alert?: string
  /** It refuses, and `why` says what is missing. */
  disabled: boolean
  why: string
  /** One line about a row of the rail. */
  note?: string
  fn(): void
}

interface Plan extends Omit<PhoneEntry, 'disabled' | 'why'> {
  /** What it waits for in the story, if anything. */
  locked?: string | false
}

const entry = ({ locked, ...rest }: Plan): PhoneEntry => ({ ...rest, why: locked || '', disabled: !!locked })

const phoneEntries = extend(UI, {
  phoneTiles(): PhoneEntry[] {
    const game = this.game!
    const { party, quov, flags } = game.state
    const unmet = !flags.express_intro && MET
    const plans: Plan[] = [
      { label: 'Персонажи', icon: 'chars', alert: 'chars', fn: () => this.openChars(party[0]) },
      { label: 'Команда', icon: 'team', locked: !!quov && 'вне Зебрер', fn: () => this.openTeam() },
      { label: 'Инвентарь', icon: 'bag', fn: () => this.openInventory(0) },
      { label: 'Прыжок', icon: 'warp', alert: 'warp', locked: unmet, fn: () => this.openWarp() },
      { label: 'База данных', sub: 'и книги', icon: 'archive', fn: () => this.openBank() },
      { label: 'Миссии', icon: 'mission', alert: 'missions', fn: () => this.openMission() },
      quov
        ? { label: 'Погружение', icon: 'nav', fn: () => this.openQuovRun() }
        : { label: 'Навигация', icon: 'nav', fn: () => this.openNav() },
      { label: 'Путеводитель', icon: 'ipg', alert: 'guide', locked: unmet, fn: () => this.openIpg() },
      { label: 'Синтез', sub: 'и разборка', icon: 'synth', fn: () => this.openSynth() },
      {
        label: 'События',
        icon: 'events',
        alert: 'events',
        locked: !game.eventsOpen() && 'после станции «Кайскин»',
        fn: () => this.openEvents(),
      },
      { label: 'Снабжение', icon: 'shop', locked: unmet, fn: () => this.openSupply() },
      { label: 'Сообщения', icon: 'chat', alert: 'chat', fn: () => this.openChats() },
    ]
    return plans.map(entry)
  },

  phoneRail(): PhoneEntry[] {
    const game = this.game!
    const { quov, flags } = game.state
    const letters = game.mailbox().filter((letter) => game.mailNew(letter)).length
    const unsaved = quov ? 'вне Зебрер: каждая зона сохраняется сама' : !this.canSaveHere() && 'у якоря пространства или в городе'
    const plans: Plan[] = [
      {
        label: 'Почта',
        icon: 'mail',
        alert: 'mail',
        note: `Почта: ${letters ? `новых писем ${letters}` : 'новых писем нет'}`,
        fn: () => this.openMail(),
      },
      {
        label: 'Друзья',
        icon: 'friends',
        alert: 'friends',
        locked: !flags.express_intro && MET,
        note: 'Друзья: список, запросы и приглашения',
        fn: () => this.openFriends(),
      },
      {
        label: 'Обучение',
        icon: 'guide',
        alert: 'tutorial',
        note: 'Обучение: справочник механик и тактическая тренировка',
        fn: () => this.openTutorial(),
      },
      {
        label: 'Настройки',
        icon: 'settings',
        note: 'Настройки: звук, скорость, разрешение',
        fn: () => this.openSettings(),
      },
      {
        label: 'Атлас',
        icon: 'atlas',
        alert: 'atlas',
        locked: !game.atlasOpen() && MET,
        note: 'Атлас: пересмотр сюжетов и Кинозал',
        fn: () => this.openAtlas(),
      },
      {
        label: 'Сохранить',
        icon: 'save',
        locked: unsaved,
        note: 'Сохранить: карта памяти, слоты 1-3',
        fn: () => this.openSaves('save'),
      },
      {
        label: 'Загрузить',
        icon: 'load',
        note: 'Загрузить: слоты и автосохранение',
        fn: () => this.openSaves('load'),
      },
      {
        label: 'Управление',
        icon: 'gamepad',
        note: 'Управление: клавиши поля, боя и карты',
        fn: () => this.openGuide(),
      },
      {
        label: 'В титры',
        icon: 'exit',
        note: 'В титры: выйти в главное меню',
        fn: () => this.confirmTitle(),
      },
    ]
    return plans.map(entry)
  },
})

type PhoneEntries = typeof phoneEntries
declare module '../ui.ts' {
  interface UI extends PhoneEntries {}
}
