// What the phone's main menu offers: its tiles and the rows of its side rail, and what keeps some of them closed.
import { extend } from '../../core/extend.ts'
import { UI } from '../ui.ts'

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
  /** What it opens. An operation that the game does not have yet keeps the entry closed. */
  opens: unknown
}

const MET = 'после знакомства с Zadavorero'
const LATER = 'в следующей версии'

function entry({ locked, opens, alert, ...rest }: Plan): PhoneEntry {
  const why = locked || (opens ? '' : LATER)
  // Nobody could clear the mark of a screen that isn't there.
  return { ...rest, alert: opens ? alert : undefined, why, disabled: why !== '' }
}

const phoneEntries = extend(UI, {
  phoneTiles(): PhoneEntry[] {
    const game = this.game!
    const { party, quov, flags } = game.state
    const unmet = !flags.express_intro && MET
    const plans: Plan[] = [
      { label: 'Персонажи', icon: 'chars', alert: 'chars', opens: this.openChars, fn: () => this.openChars(party[0]) },
      { label: 'Команда', icon: 'team', locked: !!quov && 'вне Зебрер', opens: this.openTeam, fn: () => this.openTeam() },
      { label: 'Инвентарь', icon: 'bag', opens: this.openInventory, fn: () => this.openInventory(0) },
      { label: 'Прыжок', icon: 'warp', locked: unmet, opens: this.openWarp, fn: () => this.openWarp() },
      { label: 'База данных', sub: 'и книги', icon: 'archive', opens: this.openBank, fn: () => this.openBank() },
      { label: 'Миссии', icon: 'mission', alert: 'missions', opens: this.openMission, fn: () => this.openMission() },
      quov
        ? { label: 'Погружение', icon: 'nav', opens: this.openQuovRun, fn: () => this.openQuovRun() }
        : { label: 'Навигация', icon: 'nav', opens: this.openNav, fn: () => this.openNav() },
      { label: 'Путеводитель', icon: 'ipg', alert: 'guide', locked: unmet, opens: this.openIpg, fn: () => this.openIpg() },
      { label: 'Синтез', sub: 'и разборка', icon: 'synth', opens: this.openSynth, fn: () => this.openSynth() },
      {
        label: 'События',
        icon: 'events',
        alert: 'events',
        locked: !game.eventsOpen() && 'после станции «Кайскин»',
        opens: this.openEvents,
        fn: () => this.openEvents(),
      },
      { label: 'Снабжение', icon: 'shop', locked: unmet, opens: this.openSupply, fn: () => this.openSupply() },
      { label: 'Сообщения', icon: 'chat', alert: 'chat', opens: this.openChats, fn: () => this.openChats() },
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
        opens: this.openMail,
        note: `Почта: ${letters ? `новых писем ${letters}` : 'новых писем нет'}`,
        fn: () => this.openMail(),
      },
      {
        label: 'Друзья',
        icon: 'friends',
        alert: 'friends',
        locked: !flags.express_intro && MET,
        opens: this.openFriends,
        note: 'Друзья: список, запросы и приглашения',
        fn: () => this.openFriends(),
      },
      {
        label: 'Обучение',
        icon: 'guide',
        alert: 'tutorial',
        opens: this.openTutorial,
        note: 'Обучение: справочник механик и тактическая тренировка',
        fn: () => this.openTutorial(),
      },
      {
        label: 'Настройки',
        icon: 'settings',
        opens: this.openSettings,
        note: 'Настройки: звук, скорость, разрешение',
        fn: () => this.openSettings(),
      },
      {
        label: 'Атлас',
        icon: 'atlas',
        alert: 'atlas',
        locked: !game.atlasOpen() && MET,
        opens: this.openAtlas,
        note: 'Атлас: пересмотр сюжетов и Кинозал',
        fn: () => this.openAtlas(),
      },
      {
        label: 'Сохранить',
        icon: 'save',
        locked: unsaved,
        opens: this.openSaves,
        note: 'Сохранить: карта памяти, слоты 1-3',
        fn: () => this.openSaves('save'),
      },
      {
        label: 'Загрузить',
        icon: 'load',
        opens: this.openSaves,
        note: 'Загрузить: слоты и автосохранение',
        fn: () => this.openSaves('load'),
      },
      {
        label: 'Управление',
        icon: 'gamepad',
        opens: this.openGuide,
        note: 'Управление: клавиши поля, боя и карты',
        fn: () => this.openGuide(),
      },
      {
        label: 'В титры',
        icon: 'exit',
        opens: this.confirmTitle,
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
