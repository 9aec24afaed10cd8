// The simulator's list of domains.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { type CalyxDef, guideCalyxKind } from '../../../core/content/calyx.ts'
import { PATHS } from '../../../core/elements.ts'
import { extend } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { UI } from '../../../shell/ui.ts'
import type { ListItem } from '../../../shell/widgets/lists.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { calyxList } from '../../../world/quests/domains.ts'
import { openPower, powerChip } from '../../shops/power.ts'
import { openDomain } from './domain-screen.ts'
import { domainPicture } from './domain-view.ts'
import { KIND_COL, TONE } from './kinds.ts'
import { inWaves, RUNS } from './rules/limits.ts'
import { domainDrops } from './widgets.ts'

const PANEL = { x: 398, y: 72, w: 200 }

interface Row {
  c: CalyxDef
  open: boolean
}

const listItem = ({ c: calyx, open }: Row): ListItem => ({
  label: calyx.name,
  right: open ? t(`${calyx.cost} энерг.`, `${calyx.cost} power`) : t('закрыто', 'closed'),
  disabled: !open,
  icon: (c, x, y) => Gfx.menuIcon(c, 'calyx', x, y - 9, 18, open ? KIND_COL[guideCalyxKind(calyx)] : '#4a4e68'),
  iconW: 24,
})

function whyClosed({ ownsMat, owns, by }: CalyxDef): string {
  if (ownsMat) return 'Нужен герой с этим материалом в экипаже.'
  if (owns) return t(`Нужен герой Пути ${PATHS[owns].name}.`, `Needs a hero of the Path of ${PATHS[owns].name}.`)
  return by ?? 'Откроется дальше по сюжету.'
}

function visitNote(calyx: CalyxDef): string {
  const kind = guideCalyxKind(calyx)
  const cap = RUNS[kind]
  if (cap === 1) return 'Один бой за заход.'
  if (inWaves(kind)) return t(`До ${cap} волн за заход.`, `Up to ${cap} waves a visit.`)
  return t(`До ${cap} боёв подряд.`, `Up to ${cap} battles in a row.`)
}

/** The chosen domain, beside the list. */
function drawPanel(ui: UI, c: Context, { c: calyx, open }: Row): void {
  const { x, y, w } = PANEL
  domainPicture(ui, c, calyx, x, y, w / 2)
  paragraph(ui, calyx.text, x, y + 214, w, 6, { size: 10, col: TONE.text })
  ui.text('Награда:', x, y + 305, { size: 11, col: C.sub })
  domainDrops(ui, c, calyx, x + w - 116, y + 294, 36, 32)
  if (open) ui.text(visitNote(calyx), x + w, y + 340, { size: 11, align: 'right', col: C.sub })
  else paragraph(ui, whyClosed(calyx), x, y + 336, w, 2, { size: 10, col: C.bad })
}

const list = extend(UI, {
  /** All domains, or those of one entrance. A single one opens at once. */
  openCalyx(close: () => void, only?: readonly string[]): void {
    const game = this.game!
    if (only?.length === 1) return openDomain(this, only[0], close)
    const rows = kept(this, () => calyxList(game).filter(({ c }) => !only || only.includes(c.id)))
    const items = kept(this, () => rows().map(listItem))
    const leave = (): void => {
      this.pop()
      close()
    }
    const enter = (): void => {
      const row = rows()[screen.sel]
      this.sfx(row?.open ? 'select' : 'deny')
      if (row?.open) openDomain(this, row.c.id, close, { fromList: true })
    }
    const select = (row: number): void => {
      screen.sel = row
      this.sfx('select')
    }
    const lsc = { top: 0 }
    const screen = this.push({
      name: 'domains',
      still: true,
      toastFoot: 478,
      lsc,
      draw: (c) => {
        // A domain's own window takes this one's place.
        if (this.screens.some(({ name }) => name === 'domain')) return
        this.win(30, 36, 580, 410, { title: 'Симулятор Экспресса' })
        powerChip(this, 420, 50, { sep: ' / ' })
        this.closeBtn(580, 44, leave)
        const onClick = (row: number): void => (row === screen.sel ? enter() : select(row))
        this.list(42, 76, 344, items(), screen.sel, { rowH: 28, max: 12, scroll: lsc, onClick })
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
        const count = rows().length
        if (code === 'KeyP') openPower(this)
        else if (key === 'ok') enter()
        else if (key === 'back') leave()
        else if (count && (key === 'up' || key === 'down')) select((screen.sel + count + (key === 'up' ? -1 : 1)) % count)
      },
    })
  },
})

type List = typeof list
declare module '../../../shell/ui.ts' {
  interface UI extends List {}
}
