// The tutorial's screen: which view, category, article and trial are selected, and what the keys do.

import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { HGT, W } from '../../../../shell/constants.ts'
import { openShortText } from '../../../../shell/entry/short-text.ts'
import { kept } from '../../../../shell/kept.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import { profileUid } from '../../../../shell/link/signal.ts'
import type { Screen } from '../../../../shell/screen.ts'
import { still } from '../../../../shell/still.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { ScrollState } from '../../../../shell/widgets/lists.ts'
import type { Hint } from '../../../../shell/widgets/marks.ts'
import type { Game } from '../../../../world/game.ts'
import { TONE } from '../../screen/panels.ts'
import { TRAINING_GROUPS, TUTORIAL_CATS, TUTORIAL_ENTRIES } from '../content/index.ts'
import type { TrainingTrial, TutorialEntry } from '../content/records.ts'
import { trainingTrialOf, trainingTrials, tutorialEntries } from '../progress.ts'
import { drawTutorialEncyclopedia } from './encyclopedia.ts'
import { drawTutorialTopBar, TRAINING } from './frame.ts'
import { drawTutorialTraining } from './training.ts'
import { startTutorialTrialUI } from './trial.ts'

const ENCYCLOPEDIA = 0

export interface TutorialOptions {
  mode?: number
  trialId?: string
  entryId?: string
}

/**
 * Indexed by `mode`, so the rows must keep the order of the mode numbers: articles first, trials
 * second.
 */
const HINTS: readonly (readonly Hint[])[] = [
  [
    ['Tab', 'Тренировка'],
    ['Q/E', 'Раздел'],
    ['↑↓', 'Статья'],
    ['←→', 'Страница'],
    ['F', 'Поиск'],
    ['Esc', 'Назад'],
  ],
  [
    ['Tab', 'Обучение'],
    ['Q/E', 'Раздел'],
    ['↑↓', 'Испытание'],
    ['Enter', 'Начать'],
    ['Esc', 'Назад'],
  ],
]

const QUERY_MOST = 24

/**
 * Wraps an index into 0..count-1. The second modulo is needed because `%` keeps the sign: -1 of 5
 * gives -1, then 4, while 5 of 5 gives 0. A count of 0 gives NaN, so a list that may be empty has
 * to be checked first, as `key` does.
 */
const round = (index: number, count: number): number => ((index % count) + count) % count
/**
 * An unknown or undefined id gives -1 from `findIndex`, which becomes 0, so the first place is
 * chosen instead of an invalid one.
 */
const placeOf = (list: readonly { id: string }[], wanted: string | undefined): number =>
  Math.max(
    0,
    list.findIndex(({ id }) => id === wanted),
  )

export class TutorialScreen implements Screen {
  readonly name = 'tutorial'
  readonly full = true
  readonly tutorialScreen = true
  readonly ui: UI
  readonly game: Game

  mode: number
  cat = 0
  row = 0
  page = 0
  query = ''
  sc: ScrollState = {}
  group = 0
  trow = 0
  tsc: ScrollState = {}

  readonly draw: (c: Context) => void
  readonly entries: () => TutorialEntry[]
  readonly trials: () => TrainingTrial[]

  constructor(ui: UI, game: Game, { mode = ENCYCLOPEDIA, trialId, entryId }: TutorialOptions) {
    this.ui = ui
    this.game = game
    this.draw = keptPage(ui, (c) => this.paint(c))
    // The last function joins the two fields that the list is built from, category and search
    // text. A further field used in the list would have to be added there too.
    this.entries = kept(
      ui,
      () => tutorialEntries(TUTORIAL_CATS[this.cat].id, this.query),
      () => `${this.cat} ${this.query}`,
    )
    this.trials = kept(
      ui,
      () => trainingTrials(TRAINING_GROUPS[this.group].id),
      () => this.group,
    )
    // An entry id wins over `mode`, and a mode outside 0 and 1 wraps. A trial id overrides both,
    // since `showTrial` sets the mode itself.
    this.mode = entryId ? ENCYCLOPEDIA : round(mode, 2)
    if (trialId) this.showTrial(trialId)
    else this.row = placeOf(TUTORIAL_ENTRIES, entryId)
  }

  private showTrial(id: string): void {
    this.mode = TRAINING
    this.group = placeOf(TRAINING_GROUPS, trainingTrialOf(id)?.group)
    // The group has to be set before this, because `trials()` lists the group that is selected at
    // the time of the call.
    this.trow = placeOf(this.trials(), id)
    this.tsc = {}
  }

  /**
   * Row, page and scroll position belong to one list. Category and search changes start over here,
   * as the old row could lie past the end of a shorter list.
   */
  private toTop(): void {
    Object.assign(this, { row: 0, page: 0, sc: {} })
  }

  /**
   * Choosing the mode that is already on show does nothing, not even a sound. The selections of
   * the two modes live in separate fields (`row` and `trow`), so switching back finds the old
   * place.
   */
  setMode(mode: number): void {
    if (round(mode, 2) === this.mode) return
    this.mode = round(mode, 2)
    this.ui.sfx('select')
  }

  setCat(index: number): void {
    this.cat = round(index, TUTORIAL_CATS.length)
    this.toTop()
    this.ui.sfx('select')
  }

  setGroup(index: number): void {
    Object.assign(this, { group: round(index, TRAINING_GROUPS.length), trow: 0, tsc: {} })
    this.ui.sfx('select')
  }

  /** Selects a row of the list on show. */
  select(row: number): void {
    // Only articles have pages, so only they have to go back to the first one.
    if (this.mode === TRAINING) this.trow = row
    else Object.assign(this, { row, page: 0 })
    this.ui.sfx('select')
  }

  turnPage(step: number): void {
    // Unlike rows, pages don't wrap: -1 and the index after the last page both find nothing and
    // stop here. So does an empty search result, which has no article at the row.
    if (!this.entries()[this.row]?.pages[this.page + step]) return
    this.page += step
    this.ui.sfx('select')
  }

  jumpToTrial(id: string | undefined): void {
    // Without the check for unknown ids, `placeOf` would quietly fall back to the first group and
    // the first trial.
    if (!id || !trainingTrialOf(id)) return
    this.showTrial(id)
    this.ui.sfx('confirm')
  }

  askSearch(): void {
    openShortText(this.ui, {
      title: 'Поиск по обучению',
      value: this.query,
      max: QUERY_MOST,
      // Any text is accepted. Blank input trims to an empty query, which is the same state that
      // `clearSearch` leaves.
      submit: (value) => {
        this.query = value.trim()
        this.toTop()
        return { ok: true, text: '' }
      },
    })
  }

  clearSearch(): void {
    this.query = ''
    this.toTop()
    this.ui.sfx('cancel')
  }

  /**
   * The order is that of the layers: the backdrop first, then the bar and the view of the mode,
   * and the UID and the hints last.
   */
  private paint(c: Context): void {
    const { ui } = this
    still(ui, c, 'tutorial', { bx: ui.left, by: 0, bw: ui.vw, bh: HGT }, (g) => {
      ui.fullBg(g)
      rect(g, 'rgba(6,9,22,0.55)', ui.left, 0, ui.vw, HGT)
    })
    drawTutorialTopBar(ui, c, this)
    if (this.mode === TRAINING) drawTutorialTraining(ui, c, this)
    else drawTutorialEncyclopedia(ui, c, this)
    ui.text(`UID:${profileUid()}`, ui.left + 10, HGT - 36, { size: 9, col: TONE.grey })
    ui.hints(HINTS[this.mode], W / 2, HGT - 22, { align: 'center' })
  }

  /**
   * Tab, Q/E and up/down mean the same in both modes and are handled first. Of the rest, articles
   * take theirs in `readingKey`, while a training list knows only starting and leaving.
   */
  key(key: Key | undefined, code: string): void {
    const training = this.mode === TRAINING
    const { length } = training ? this.trials() : this.entries()
    if (code === 'Tab') this.setMode(this.mode + 1)
    else if (code === 'KeyQ' || code === 'KeyE') {
      const step = code === 'KeyE' ? 1 : -1
      if (training) this.setGroup(this.group + step)
      else this.setCat(this.cat + step)
    } else if (key === 'up' || key === 'down') {
      // An empty list selects nothing, which also keeps a zero count away from `round`. Down on
      // the last of 5 rows asks for 5 and gets 0.
      if (length) this.select(round((training ? this.trow : this.row) + (key === 'up' ? -1 : 1), length))
    } else if (!training) this.readingKey(key, code)
    else if (key === 'ok') startTutorialTrialUI(this.ui, this.trials()[this.trow].id)
    else if (key === 'back') this.ui.pop()
  }

  /**
   * Back has two stages: with a search it only clears the text, and the next press closes the
   * screen. So the branch with the query must stand before the plain one.
   */
  private readingKey(key: Key | undefined, code: string): void {
    if (code === 'KeyF') this.askSearch()
    else if (code === 'KeyT' || key === 'ok') this.jumpToTrial(this.entries()[this.row]?.trialId)
    else if (key === 'left' || key === 'right') this.turnPage(key === 'left' ? -1 : 1)
    else if (key === 'back' && this.query) this.clearSearch()
    else if (key === 'back') this.ui.pop()
  }
}
