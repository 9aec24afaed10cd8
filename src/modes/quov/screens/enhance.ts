// Before the boss any blessing can be enhanced for fragments.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { glow, rect } from '../../../art/shapes.ts'
import { t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ListItem, ScrollState } from '../../../shell/widgets/lists.ts'
import type { Game } from '../../../world/game.ts'
import type { PendingOf } from '../../../world/script.ts'
import type { QuovRun } from '../../../world/state.ts'
import { quovEnhance, quovEnhanceCost } from '../shop.ts'
import { blessingOf, PATHS } from '../tables.ts'
import type { BlessingDef, HeldBlessing } from '../types.ts'
import { quovVeil } from './backdrop.ts'
import { blessHead, numbersText } from './bless-card.ts'
import { drawFragments } from './fragments.ts'
import { pathCol, RAR_COL, SHORT, SIM, stars } from './palette.ts'

type Owned = BlessingDef & Pick<HeldBlessing, 'lvl'> & { cost: number }

const DETAIL = { x: 308, w: 288 }
const LINES = 6

class Enhancement implements Screen {
  readonly name = 'blessing enhancement'
  readonly still = true
  readonly hidesStage = true
  readonly toastFoot = 478
  sel = 0
  readonly draw: Screen['draw']
  private readonly scroll: ScrollState = {}
  private readonly ui: UI
  private readonly game: Game
  private readonly close: () => void
  private readonly owned: () => Owned[]

  constructor(ui: UI, game: Game, close: () => void) {
    this.ui = ui
    this.game = game
    this.close = close
    this.owned = kept(ui, () =>
      (game.state.quov?.bless ?? []).flatMap(({ id, lvl }) => {
        const blessing = blessingOf(id)
        return blessing ? { ...blessing, lvl, cost: quovEnhanceCost(game, id) } : []
      }),
    )
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private paint(c: Context): void {
    const { ui } = this
    const run = this.game.state.quov
    if (!run) return
    const owned = this.owned()
    quovVeil(ui, c)
    const [x, y, w, h] = owned.length ? [20, 36, 600, 400] : [150, 120, 340, 200]
    ui.win(x, y, w, h, { title: 'Усиление благословений', border: SIM.violet })
    drawFragments(ui, x + w - 36, y + 14, run.frag)
    ui.closeBtn(x + w - 28, y + 8, () => this.leave())
    if (!owned.length) {
      glow(c, 320, 215, 60, SIM.violet, 0.3)
      Gfx.pathIcon(c, run.path, 284, 179, 72, '#5a4a8a')
      ui.text('Благословений пока нет.', 320, 272, { size: 13, align: 'center', col: C.sub })
      ui.hints([['Esc', 'Назад']], 320, 336, { align: 'center' })
      return
    }
    const rows = owned.map((blessing) => this.row(blessing, run))
    ui.list(32, 74, 264, rows, this.sel, {
      rowH: 24,
      max: 14,
      size: 11,
      scroll: this.scroll,
      onClick: (i) => this.pick(i),
    })
    this.drawBlessing(c, owned[this.sel]!, run)
    ui.hints(
      [
        ['↑↓', t('Благословение', 'Blessing')],
        ['Enter', 'Усилить'],
        ['Esc', 'Готово'],
      ],
      320,
      446,
      { align: 'center' },
    )
  }

  private row({ path, rar, name, lvl, cost }: Owned, { frag }: QuovRun): ListItem {
    const done = lvl >= 2
    return {
      label: name,
      col: RAR_COL[rar],
      icon: (c, x, y) => Gfx.pathIcon(c, path, x, y - 7, 14, pathCol(path)),
      right: done ? 'усилено' : t(`${cost} фрагм.`, `${cost} frag.`),
      rcol: done ? C.ok : cost > frag ? SHORT : SIM.cyan,
    }
  }

  private drawBlessing(c: Context, blessing: Owned, { frag }: QuovRun): void {
    const { ui } = this
    const { path, rar, text, lvl, cost } = blessing
    const { x, w } = DETAIL
    const done = lvl >= 2
    let y = blessHead(ui, c, blessing, `${PATHS[path].name} · ${stars(rar)}`, x, 76, w) + 2
    const form = (label: string, told: string, col: string, hot: string): void => {
      const h = 22 + 14 * ui.wrap(told, w - 20, 11).length
      rect(c, 'rgba(4, 2, 14, 0.6)', x, y, w, h)
      rect(c, hot, x, y, 2, h)
      ui.text(label, x + 10, y + 4, { size: 10, bold: true, col: hot })
      numbersText(ui, told, x + 10, y + 18, w - 20, LINES, { size: 11, col, hot })
      y += h + 8
    }
    form('Сейчас', text[done ? 1 : 0], done ? C.cream : C.sub, done ? C.gold : C.cream)
    if (done) {
      ui.text('Уже усилено.', x, y, { bold: true, col: C.ok })
      return
    }
    form('После усиления', text[1], C.cream, C.gold)
    const label = t(`Усилить · ${cost} фрагм.`, `Enhance · ${cost} frag.`)
    ui.button(x, 392, w, 30, label, () => this.enhance(), { bold: true, active: cost <= frag, disabled: cost > frag })
  }

  private pick(i: number): void {
    if (this.sel === i) this.enhance()
    else this.sel = i
  }

  private enhance(): void {
    const { ui } = this
    const { id, name } = this.owned()[this.sel]!
    if (!quovEnhance(this.game, id)) return ui.sfx('deny')
    ui.sfx('star4')
    ui.toast(`${t('Усилено', 'Enhanced')}: ${name}`)
  }

  private leave(): void {
    const { ui } = this
    ui.drop(this)
    ui.sfx('cancel')
    this.close()
  }

  key(key: Key | undefined): void {
    const count = this.owned().length
    if (this.ui.listNav(this, key, count)) return
    if (key === 'back') this.leave()
    else if (key === 'ok' && count) this.enhance()
  }
}

export function openQuovEnhance(ui: UI, _step: PendingOf<'ui'>, close: () => void): void {
  if (ui.game) ui.push(new Enhancement(ui, ui.game, close))
}
