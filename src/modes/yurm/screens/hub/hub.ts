// The terminal of the auto-chess: from here a run begins or goes on, and every reward of the mode is reached.

import { extend } from '../../../../core/extend.ts'
import { clamp } from '../../../../core/math.ts'
import { outsideRun, PROFILE_WAYS } from '../../../../screens/phone/profile/ways.ts'
import { kept } from '../../../../shell/kept.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { yurmRun } from '../../run/record.ts'
import { yurmResume } from '../board/doors.ts'
import { openYurmGuide } from '../goals/guide.ts'
import { openYurmLineups } from '../goals/lineups.ts'
import { openYurmProfit } from '../goals/profit.ts'
import { yurmMusic } from '../kit/doors.ts'
import { openYurmAsc } from '../meta/ascension.ts'
import { openYurmHistory } from '../meta/history.ts'
import { openYurmRankRewards } from '../meta/ranks.ts'
import { openYurmWeek } from '../meta/week.ts'
import { openYurmBank } from '../perks/bank.ts'
import { openYurmLinks } from '../perks/links.ts'
import { openYurmPerks } from '../perks/perks.ts'
import { openYurmRules, yurmConfirmQuit } from '../start/dialogs.ts'
import { openYurmMode } from '../start/mode.ts'
import { paintHub } from './hub-page.ts'
import { type Progress, progressOf } from './progress.ts'

type Shape = { button: string } | { tile: string; more?: string } | { mark: string }
export type HubItem = Shape & {
  id: string
  /** Rewards that wait there. */
  badge?: number
  act(hub: YurmHub): void
}

/** In the order of the selection. */
function itemsOf(game: Game, { claims, links, bank, income }: Progress): HubItem[] {
  const run = yurmRun(game)
  return [
    {
      id: 'go',
      button: run ? 'Продолжить партию' : 'Запустить Сискайм',
      act: ({ ui }) => (run ? yurmResume(ui) : openYurmMode(ui)),
    },
    { id: 'asc', tile: 'Уровень продвижения', badge: claims.asc, act: ({ ui }) => openYurmAsc(ui) },
    { id: 'week', tile: 'Награды за очки', badge: claims.week, act: ({ ui }) => openYurmWeek(ui) },
    { id: 'rankRew', tile: 'Награды за ранг', badge: claims.rank, act: ({ ui }) => openYurmRankRewards(ui) },
    { id: 'links', tile: 'Соединение связи', more: links, badge: claims.links, act: ({ ui }) => openYurmLinks(ui) },
    { id: 'bank', tile: 'Банк данных', more: bank, badge: claims.bank, act: ({ ui }) => openYurmBank(ui) },
    { id: 'profit', tile: 'Ожидаемый доход', more: income, badge: claims.profit, act: ({ ui }) => openYurmProfit(ui) },
    { id: 'hist', tile: 'История партий', act: ({ ui }) => openYurmHistory(ui) },
    { id: 'guide', mark: 'Руководство', badge: claims.guide, act: ({ ui }) => openYurmGuide(ui) },
    { id: 'perks', mark: 'Преимущества', act: ({ ui }) => openYurmPerks(ui) },
    { id: 'lineups', mark: 'Все руководства', act: ({ ui }) => openYurmLineups(ui) },
    ...(run ? [{ id: 'quit', button: 'Сдаться', act: ({ ui }: YurmHub) => yurmConfirmQuit(ui) }] : []),
    { id: 'rules', button: 'Правила', act: ({ ui }) => openYurmRules(ui) },
    { id: 'close', button: 'Закрыть терминал', act: (hub) => hub.close() },
  ]
}

export class YurmHub implements Screen {
  readonly name = 'auto-chess hub'
  readonly full = true
  readonly yurm = 'hub'
  sel = 0
  onClose?: () => void
  readonly ui: UI
  readonly game: Game
  readonly progress: () => Progress
  readonly items: () => HubItem[]
  readonly draw: Screen['draw']

  constructor(ui: UI, game: Game) {
    this.ui = ui
    this.game = game
    // The week runs on by the clock.
    const minute = (): number => Math.floor(game.now() / 60_000)
    this.progress = kept(ui, () => progressOf(game), minute)
    this.items = kept(ui, () => itemsOf(game, this.progress()), minute)
    this.draw = keptPage(ui, (c) => paintHub(this, c), minute)
  }

  choose(i: number): void {
    this.sel = i
    this.items()[i]?.act(this)
  }

  key(key: Key | undefined, code: string): void {
    const { ui } = this
    const { length } = this.items()
    // A run that has ended takes an item with it.
    this.sel = clamp(this.sel, 0, length - 1)
    if (code === 'KeyR') openYurmRules(ui)
    else if (ui.listNav(this, key, length)) return
    else if (key === 'ok') this.choose(this.sel)
    else if (key === 'back') this.close()
  }

  close(): void {
    this.ui.pop()
    this.ui.placeMusic()
  }
}

PROFILE_WAYS.yurm = { closed: outsideRun, go: (ui) => ui.openYurmHub() }

const hub = extend(UI, {
  openYurmHub(): OpenScreen<YurmHub> {
    yurmMusic(this)
    return this.push(new YurmHub(this, this.game!))
  },

  /** A terminal asks for the mode; its scene goes on when the hub closes. */
  openUi_yurm(): void {
    this.openYurmHub().onClose = () => this.finishPending()
  },
})

type Hub = typeof hub
declare module '../../../../shell/ui.ts' {
  interface UI extends Hub {}
}
