// The left panel of the arena's debug tab: the game at a glance.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { debugTab, marked } from '../../../../shell/debug/tabs.ts'
import type { UI } from '../../../../shell/ui.ts'
import { hd } from '../../run/record.ts'
import type { ArenaScreen } from '../../screens/arena/screen.ts'
import { DIFFS } from '../../tables/constants.ts'
import { THREATS } from '../../tables/threats.ts'
import { WAVES } from '../../tables/waves.ts'
import type { HdDiffId, HdRun } from '../../types.ts'
import { debugHdForm, hdDebugScreen } from './form.ts'

const LINE = 17
const VALUE_X = 140
const CELL = { size: 30, step: 34, icon: 24 }

/**
 * Reads the open arena first and falls back to the stored run, whose numbers may lag behind while
 * the arena plays. Kills and damage come from the run in both cases.
 */
function linesOf(run: HdRun, screen: ArenaScreen | undefined): (readonly [label: string, value: string])[] {
  const A = screen?.arena
  const player = A?.hero ?? run.players[0]
  const diff = DIFFS[run.diff as HdDiffId]
  const of = t('из', 'of')
  // The arena marks a fallen turret as dead, while the stored run keeps its health: an entry
  // counts as standing unless it is exactly 0.
  const standing = A ? A.turrets.filter(({ dead }) => !dead).length : run.towers.filter((hp) => hp !== 0).length
  const fighting = (A?.phase ?? run.phase) === 'wave'
  return [
    ['Сложность', inLang(diff.name)],
    ['Угрозы', run.threats.map((id) => inLang(THREATS[id].name)).join(', ')],
    ['Волна', `${A?.wave ?? run.wave} ${of} ${WAVES.length} · ${fighting ? inLang('волна') : t('перерыв', 'break')}`],
    [run.mode ? 'Оболочка' : 'Герой', `${inLang(CHARS[run.players[0].hero!].name)}, ${inLang('ур.')} ${player.lvl}`],
    ['Золото', fmt(Math.round(player.gold))],
    ['Rudazara', `${fmt(Math.round(A?.base.hp ?? run.base.hp))} / ${fmt(diff.base)}`],
    ['Турели', `${standing} ${of} 3`],
    ['Врагов на поле', A ? String(A.foes().length) : inLang('оборона закрыта')],
    ['Добивания, урон', [run.stats.kills, run.stats.dmg].map((value) => fmt(Math.round(value))).join(', ')],
    ['Скорость арены', screen ? `×${screen.speed ?? 1}` : inLang('нет')],
  ]
}

/**
 * Draws from top to bottom with `at` as the running height: each line or note moves it on, so a
 * block that may be absent leaves no gap. It changes nothing in the game.
 */
function debugHdPreview(ui: UI, c: Context, x: number, y: number, w: number): void {
  const run = (ui.game && hd(ui.game))?.run
  const screen = hdDebugScreen(ui)
  const { hdCheck } = ui
  ui.text('Партия Рубежа Экспресса', x, y, { size: 13, bold: true, col: C.gold })
  let at = y + 24
  const note = (text: string): void => {
    ui.text(text, x, at, { size: 10, col: C.sub, within: w })
    at += 15
  }
  // Covers a missing game and a missing run as well, so `linesOf` can take the first player's hero
  // for granted.
  if (run?.players[0].hero === undefined) {
    note('Партия не начата.')
    note('Строки партии появятся после выбора героя.')
  } else {
    for (const [label, value] of linesOf(run, screen)) {
      ui.text(label, x, at, { size: 11, col: C.sub })
      ui.text(value, x + VALUE_X, at, { size: 11, within: w - VALUE_X })
      at += LINE
    }
  }
  if (screen) {
    // Centres the icon in its cell: (30 − 24) / 2 leaves 3 on each side. The third cell thus
    // begins at x + 68 and its icon at x + 71.
    const inset = (CELL.size - CELL.icon) / 2
    screen.arena.hero.items.forEach((item, i) => {
      const left = x + CELL.step * i
      c.fillStyle = 'rgba(0, 0, 0, 0.45)'
      c.fillRect(left, at + 4, CELL.size, CELL.size)
      Gfx.hdItemIcon(c, item, left + inset, at + 4 + inset, CELL.icon)
    })
    // The height of a cell and a gap, 42 in all, added even when the hero carries nothing.
    at += CELL.size + 12
  }
  at += 6
  // The hash and the cost appear once the check has ended; until then the form's row shows the
  // percentage.
  if (hdCheck?.job.done) {
    const { job, ms } = hdCheck
    // Milliseconds to microseconds, shared among the ticks: 6000 ms over 200 000 ticks give 30.
    // The lower bound of 1 keeps a job without ticks from dividing by zero.
    const each = Math.round((1000 * ms) / Math.max(1, job.ticks))
    note(`${t('Проверка партии: ', 'Game check: ')}${job.hash} · ${each} ${t('мкс на такт', 'µs a tick')}`)
  }
  note('Вкладка видна только на экранах Рубежа.')
  note('Пока F8 открыта, арена стоит.')
}

debugTab({
  id: 'hd',
  label: 'Рубеж',
  icon: 'warp',
  within: (ui) => marked(ui, 'hd'),
  lively: true,
  // The same margin of 14 on both sides, hence 28 off the width.
  draw: (ui, c, x, y, w) => debugHdPreview(ui, c, x + 14, y + 14, w - 28),
  form: (ui, state, note) => debugHdForm(ui, state, note),
})
