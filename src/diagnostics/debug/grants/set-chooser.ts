// Chooses the relic set from a list of all.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { CAVERN_SETS, PLANAR_SETS, RELIC_SETS } from '../../../core/content/relics.ts'
import { inLang, t } from '../../../core/language.ts'
import { C, HGT } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { listRow } from '../../../shell/widgets/lists.ts'
import { setBonusText } from '../../../shell/widgets/stat-lines.ts'
import { type DebugMenuState, setColour } from '../state.ts'
import { chooseSet, SET_IDS, setSlots } from './relic-rules.ts'

/**
 * Lists the relic sets in two groups with the number owned, and writes the picked one into the
 * menu state. Selection, rows and keys count in `ORDER`, the groups laid end to end, while the
 * state holds an index into `SET_IDS`; the constructor and `choose` convert between the two. The
 * window height is worked out from the same row and heading sizes that `draw` steps by, so they
 * have to change together.
 */
const SET_GROUPS = [
  { name: 'Пещерные реликвии', sets: CAVERN_SETS },
  { name: 'Планарные украшения', sets: PLANAR_SETS },
]
const ORDER = SET_GROUPS.flatMap(({ sets }) => sets)

const [X, W] = [130, 380]
const HEADING = 18
const ROW = 22
/**
 * Two groups make 122 plus 22 per set. In `draw` the rows end at 68 plus 22 per set, counting the
 * gap of 6 after each group, which leaves room for the two lines of effect text.
 */
const H = 46 + HEADING * SET_GROUPS.length + ROW * ORDER.length + 40
const Y = Math.round((HGT - 26 - H) / 2) + 4

/** What the whole set does, in the language of the game. */
export function setBonusLines(set: string): [string, string?] {
  const { planar, short = '' } = RELIC_SETS[set]
  if (planar) return [`${t('Сфера + вязь: ', 'Sphere + rope: ')}${inLang(short)}`]
  return [`${t('2 шт.: ', '2 pcs.: ')}${setBonusText(set, 2)}`, t('4 шт.: бонус ×2', '4 pcs.: bonus ×2')]
}

class SetChooser implements Screen {
  readonly name = 'debug-sets'
  readonly debug = true
  sel: number
  private readonly ui: UI
  private readonly state: DebugMenuState
  /**
   * Relics per set, counted once when the list opens; without a game it stays empty.
   */
  private readonly owned = new Map<string, number>()

  constructor(ui: UI, state: DebugMenuState) {
    this.ui = ui
    this.state = state
    this.sel = ORDER.indexOf(SET_IDS[state.rl.set])
    for (const { set } of ui.game?.state.inv.relics ?? []) this.owned.set(set, (this.owned.get(set) ?? 0) + 1)
  }

  key(key: Key | undefined): void {
    // Navigation keys are used up here, and `draw` then reads the new `sel`.
    if (this.ui.listNav(this, key, ORDER.length)) return
    if (key === 'ok') this.choose(this.sel)
    else if (key === 'back') this.ui.pop()
  }

  draw(c: Context): void {
    const { ui } = this
    ui.win(X, Y, W, H, { title: 'Комплект реликвий' })
    ui.closeBtn(X + W - 30, Y - 8, () => ui.pop())
    let y = Y + 20
    // Runs on through both groups without a reset, so that it matches the index in `ORDER`.
    let row = 0
    for (const { name, sets } of SET_GROUPS) {
      const col = setColour(sets[0])
      ui.text(name, X + 14, y, { size: 10, bold: true, col })
      const from = X + 22 + ui.measure(name, 10, true)
      // The line fills what the heading leaves free: it starts 8 past the end of the name and
      // stops 14 short of the window edge.
      rect(c, 'rgba(242, 220, 154, 0.25)', from, y + 6, X + W - 14 - from, 1)
      y += HEADING
      for (const set of sets) {
        this.drawRow(c, set, row++, y)
        y += ROW
      }
      y += 6
    }
    const effect = setBonusLines(ORDER[this.sel]).join('; ')
    for (const [i, line] of ui
      .wrap(effect, W - 28, 10)
      .slice(0, 2)
      .entries()) {
      ui.text(line, X + 14, y + 6 + 13 * i, { size: 10, col: C.ok })
    }
  }

  private drawRow(c: Context, set: string, i: number, y: number): void {
    const { ui } = this
    const count = this.owned.get(set)
    const item = {
      label: RELIC_SETS[set].name,
      col: setColour(set),
      right: count ? t(`есть ${count}`, `owned: ${count}`) : '—',
      rcol: count ? C.ok : C.dim,
      // The first slot of the set stands for the whole of it. The icon is 18 high, hence 9 above
      // the middle.
      icon: (_: Context, x: number, middle: number) => Gfx.itemIcon(c, `relic:${setSlots(set)[0].key}`, x, middle - 9, 18, set),
      iconW: 24,
      ...(set === SET_IDS[this.state.rl.set] && {
        // Marks the set held in the state, which can differ from the highlighted row while the
        // player moves through the list. For other rows the spread of `false` adds nothing.
        mark: (_: Context, x: number, middle: number) => ui.diamond(x - 4, middle, 4, C.brassHi),
      }),
    }
    listRow(ui, X + 8, y, W - 16, item, i === this.sel, { rowH: ROW, size: 11 })
    // A click chooses the row at once, without selecting it first.
    ui.hit(X + 8, y, W - 16, ROW, () => this.choose(i))
  }

  private choose(i: number): void {
    const { ui, state } = this
    // Goes through `chooseSet` so that a slot the new set lacks is replaced, along with a main
    // stat that no longer fits.
    chooseSet(state.rl, SET_IDS.indexOf(ORDER[i]))
    ui.drop(this)
    ui.sfx('confirm')
  }
}

export function openDebugSets(ui: UI, state: DebugMenuState): OpenScreen {
  return ui.push(new SetChooser(ui, state))
}
