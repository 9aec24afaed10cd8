// The simulator's list of domains.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { type CalyxDef, guideCalyxKind } from '../../../core/content/calyx.ts'
import { PATHS } from '../../../core/elements.ts'
import { extend } from '../../../core/extend.ts'
import { inLang, t } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { UI } from '../../../shell/ui.ts'
import type { ListItem } from '../../../shell/widgets/lists.ts'
import { linesOf } from '../../../shell/widgets/paragraph.ts'
import { calyxList } from '../../../world/quests/domains.ts'
import { openPower, powerChip } from '../../shops/power.ts'
import { openDomain } from './domain-screen.ts'
import { KIND_COL, TONE } from './kinds.ts'
import { inWaves, RUNS } from './rules/limits.ts'
import { domainDrops } from './widgets.ts'

/**
 * A domain paired with whether it can be entered now. Closed ones stay in the list, so the player
 * can read what opens them.
 */
interface Row {
  c: CalyxDef
  open: boolean
}

const listItem = ({ c: calyx, open }: Row): ListItem => ({
  label: calyx.name,
  right: open ? t(`${calyx.cost} энерг.`, `${calyx.cost} power`) : inLang('закрыто'),
  disabled: !open,
  // The inner c is the canvas and hides the row's field of the same name, which is why that field
  // is renamed to calyx above.
  icon: (c, x, y) => Gfx.menuIcon(c, 'calyx', x, y - 9, 18, open ? KIND_COL[guideCalyxKind(calyx)] : '#4a4e68'),
  iconW: 24,
})

/**
 * The same order of reasons as in the domain window, but with more room here the Path is called by
 * its name.
 */
function whyClosed({ ownsMat, owns, by }: CalyxDef): string {
  if (ownsMat) return 'Нужен герой с этим материалом в экипаже.'
  if (owns) return t(`Нужен герой Пути ${PATHS[owns].name}.`, `Needs a hero of the Path of ${PATHS[owns].name}.`)
  return by ?? 'Откроется дальше по сюжету.'
}

/**
 * Three wordings follow from the run limit of the kind: a single battle, waves inside one battle,
 * or battles one after another. Waves are asked about only once a limit of 1 is ruled out.
 */
function visitNote(calyx: CalyxDef): string {
  const kind = guideCalyxKind(calyx)
  const cap = RUNS[kind]
  if (cap === 1) return 'Один бой за заход.'
  if (inWaves(kind)) return t(`До ${cap} волн за заход.`, `Up to ${cap} waves a visit.`)
  return t(`До ${cap} боёв подряд.`, `Up to ${cap} battles in a row.`)
}

/**
 * Describes the selected row below the list. The reason for a closed domain starts at y 304, under
 * the third line of text, which starts at 286.
 */
function drawPanel(ui: UI, c: Context, { c: calyx, open }: Row): void {
  c.fillStyle = 'rgba(0,0,0,0.3)'
  c.fillRect(42, 250, 556, 150)
  linesOf(ui, calyx.text, 530, 3, {}).forEach((line, i) => {
    ui.text(line, 54, 256 + 15 * i, { col: TONE.text })
  })
  if (!open) ui.text(whyClosed(calyx), 54, 304, { size: 11, col: C.bad })
  ui.text('Награда:', 54, 334, { size: 11, col: C.sub })
  domainDrops(c, calyx, 120, 324, 36, 32)
  ui.text(visitNote(calyx), 586, 372, { size: 11, align: 'right', col: C.sub })
}

const list = extend(UI, {
  /** All domains, or those of one entrance. A single one opens at once. */
  openCalyx(close: () => void, only?: readonly string[]): void {
    const game = this.game!
    // With exactly one id the list is skipped and close goes straight to the domain screen.
    // Without `only` all domains are listed.
    if (only?.length === 1) return openDomain(this, only[0], close)
    // The functions below call rows() at the time of use instead of holding on to one array. They
    // also mention screen before it is declared, which works because they run only after the push.
    const rows = kept(this, () => calyxList(game).filter(({ c }) => !only || only.includes(c.id)))
    const items = kept(this, () => rows().map(listItem))
    const leave = (): void => {
      this.pop()
      close()
    }
    const enter = (): void => {
      // An empty list has no row at this index, so the question marks below turn Enter into a
      // refusal sound instead of an error.
      const row = rows()[screen.sel]
      this.sfx(row?.open ? 'select' : 'deny')
      // The list stays on the stack under the domain. Its draw steps aside as long as a domain
      // screen is there.
      if (row?.open) openDomain(this, row.c.id, close, { fromList: true })
    }
    const select = (row: number): void => {
      screen.sel = row
      this.sfx('select')
    }
    // Scroll position of the list, kept outside draw so that it lasts from one frame to the next.
    const lsc = { top: 0 }
    const screen = this.push({
      name: 'domains',
      still: true,
      lsc,
      draw: (c) => {
        // A domain's own window takes this one's place.
        if (this.screens.some(({ name }) => name === 'domain')) return
        this.win(30, 36, 580, 410, { title: 'Симулятор Экспресса' })
        powerChip(this, 420, 50, { sep: ' / ' })
        this.closeBtn(580, 44, leave)
        // The first press on a row selects it, and a press on the selected row opens it.
        const onClick = (row: number): void => (row === screen.sel ? enter() : select(row))
        this.list(42, 72, 556, items(), screen.sel, { rowH: 26, max: 6, scroll: lsc, onClick })
        const row = rows()[screen.sel]
        if (row) drawPanel(this, c, row)
        this.hints(
          [
            ['↑↓', t('Вызов', 'Challenge')],
            ['Enter', 'Открыть'],
            ['P', t('Энергия', 'Power')],
            ['Esc', 'Назад'],
          ],
          W / 2,
          420,
          { align: 'center' },
        )
      },
      key: (key, code) => {
        // Used to wrap the selection: with 5 rows, up from row 0 gives (0 + 5 - 1) % 5 = 4. A
        // count of zero must skip that step, since a remainder by zero is NaN.
        const count = rows().length
        if (code === 'KeyP') openPower(this)
        else if (key === 'ok') enter()
        else if (key === 'back') leave()
        else if (count && (key === 'up' || key === 'down')) select((screen.sel + count + (key === 'up' ? -1 : 1)) % count)
      },
    })
  },
})

/**
 * Adds openCalyx to the UI type as well, so that other modules can call it on any ui.
 */
type List = typeof list
declare module '../../../shell/ui.ts' {
  interface UI extends List {}
}
