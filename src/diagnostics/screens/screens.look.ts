/*
 * Stages the bug report screens as named looks: each entry gives a `show` that opens a screen and
 * a `play` string. The list is filled through `remember`, which writes to the same store that the
 * real game reads. Looks of a filled form go through `written`, which fills the store, needs a
 * game in `ui.game`, and opens the form before writing into it; `done` then adds an outcome to
 * that same draft.
 */
import type { Looks } from '../../look.ts'
import { lsSet } from '../../shell/local-store.ts'
import type { UI } from '../../shell/ui.ts'
import { rich } from '../../world/test-rich-save.ts'
import { openBugCrash } from './crash.ts'
import { bugSay } from './delivery.ts'
import type { BugReportDraft } from './draft.ts'
import { openBugReport } from './form.ts'
import { openBugList } from './list.ts'
import { remember, type SentBugRow } from './sent.ts'

/**
 * `seen` starts equal to `status`, so a row counts as already seen unless `more`, spread last,
 * overrides it.
 */
const row = (id: string, title: string, status: string, more: Partial<SentBugRow> = {}): SentBugRow => ({
  ...{ id: `BR-261227-${id}`, at: '2026-12-27T08:30:00.000Z', title, thumb: '', status, seen: status },
  where: 'Zelkor > Станция «Кайскин»: Главный пульт (x 12, y 7), бой vo_gate: волна 1/2, раунд 3, экран bank [F7/F8]',
  ...more,
})

/**
 * `remember` puts each row on top, so B5TD ends up first. Filling twice adds no rows, since an id
 * already stored is replaced.
 */
function fill(): void {
  // Numbers 0, 3 and 6 get an empty title.
  for (let i = 0; i < 8; i++) remember(row(`00A${i}`, i % 3 ? `Дверь вагона не закрывается, номер ${i}` : '', 'received'))
  remember(row('7KQ2', 'Снег падает вверх над главной площадью Glaiklor', 'wontfix', { note: 'Так задумано: там ветер.' }))
  remember(row('M0ZX', 'Вместо чая наливают кофе', 'fixed', { seen: 'received', fixedIn: 'next' }))
  remember(row('B5TD', 'Тишина в бою', 'queued'))
  // The server is not asked.
  lsSet('zlk.bugs.checked', Date.now())
}

function written(ui: UI): BugReportDraft {
  fill()
  ui.game!.state.dbgUsed = 1
  ui.render()
  const { form } = openBugReport(ui)!
  const text = 'Вошёл, вышел, снова вошёл.\nОжидал увидеть вагон, а увидел снег и чью-то шапку'
  // `Object.assign` returns the form itself, not a copy, so `done` changes the draft that was
  // opened.
  return Object.assign(form, { title: 'Дверь вагона ведёт сразу на улицу', text, repeat: 0 })
}

const done = (ui: UI, result: object): void => {
  written(ui).done = { id: 'BR-261227-7KQ2', ...result }
}

export default {
  'bug-report': { show: (ui) => void openBugReport(ui), play: '0.2' },
  'bug-report-written': rich((ui) => void written(ui), 'ArrowDown*5 0.2'),
  'bug-report-refused': rich(
    (ui) => bugSay(ui, written(ui), 'Отчёт слишком большой. Выключите «Приложить состояние игры».', true),
    '0.2',
  ),
  'bug-report-sent': rich((ui) => done(ui, {}), '0.2'),
  'bug-report-queued': rich((ui) => done(ui, { queued: true }), '0.2'),
  'bug-crash': rich((ui) => void openBugCrash(ui, { msg: 'TypeError: this.plate is not a function' }), '0.2'),
  'bug-list': {
    show: (ui) => {
      fill()
      openBugList(ui)
    },
    play: 'ArrowDown 0.2',
  },
  'bug-list-empty': { show: (ui) => void openBugList(ui), play: '0.2' },
} satisfies Looks
