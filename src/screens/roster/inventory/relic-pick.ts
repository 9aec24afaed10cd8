// The list from which a hero gets a relic for one slot.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RELIC_SETS, RELIC_SLOTS, type RelicSlot } from '../../../core/content/relics.ts'
import { inLang, t } from '../../../core/language.ts'
import { counted } from '../../../core/plural.ts'
import { C } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import { kept } from '../../../shell/kept.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ListItem } from '../../../shell/widgets/lists.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { paragraph, rule } from '../../../shell/widgets/paragraph.ts'
import { fmtStat, relicLabel, setBonusText, statLine } from '../../../shell/widgets/stat-lines.ts'
import type { Game } from '../../../world/game.ts'
import type { Relic } from '../../../world/goods.ts'
import { RELIC_CRAFT } from '../../../world/relics/craft-table.ts'
import { salvageValue } from '../../../world/relics/sale.ts'
import { filterRelics, relicWearers } from '../../../world/relics/stock.ts'
import { equipRelic } from '../../../world/roster/relics.ts'
import { PLANAR, statName } from '../../relics/widgets/paint.ts'
import { ChoiceList } from '../choice-list.ts'
import { markRelic, splitRelic } from './actions.ts'
import { drawPickerWindow, NAME_STYLE, PICKER } from './parts.ts'

const LIST = { x: PICKER.x + 14, y: PICKER.y + 30, w: 290 }
const COLUMN = { x: LIST.x + LIST.w + 18, y: LIST.y, w: 250 }

const HINTS: Hint[] = [
  ['Enter', 'Надеть'],
  ['L', 'Замок'],
  ['V', 'Выброс'],
  ['X', 'Расщепить'],
  ['Esc', 'Назад'],
]

function rowOf(ui: UI, relic: Relic, wearer: string | undefined): ListItem {
  const sign = relic.lock ? Gfx.lockIcon : relic.trash ? Gfx.trashIcon : undefined
  return {
    label: statLine(relic.main, relic.mv),
    right: `+${relic.lvl}${wearer ? ` · ${shortName(ui, wearer)}` : ''}`,
    mark: sign && ((c, x, y) => sign(c, x - 8, y - 5)),
    col: wearer ? C.sub : C.cream,
    icon: (c, x, y) => Gfx.itemIcon(c, `relic:${relic.slot}`, x, y - 10, 20, relic.set),
    iconW: 24,
  }
}

class RelicPick extends ChoiceList<Relic> implements Screen {
  readonly name = 'relic pick'
  readonly still = true

  private readonly game: Game
  private readonly slot: RelicSlot
  private readonly wearers: () => ReadonlyMap<number, string>

  constructor(ui: UI, game: Game, hero: string, slot: RelicSlot) {
    const wearers = kept(ui, () => relicWearers(game))
    super(ui, {
      items: () => filterRelics(game.state.inv.relics, { slot: slot.key }).sort((a, b) => b.lvl - a.lvl),
      row: (relic) => rowOf(ui, relic, wearers().get(relic.uid)),
      take: ({ uid }) => {
        equipRelic(game, hero, uid)
        ui.sfx('confirm')
        ui.drop(this)
      },
    })
    this.game = game
    this.slot = slot
    this.wearers = wearers
  }

  /** Enter may take a relic from somebody else. */
  get asks(): Screen['asks'] {
    return this.wearers().has(this.current()?.uid ?? 0) || 'clicks'
  }

  override key(key: Key | undefined, code?: string): void {
    const { ui, game } = this
    const relic = this.current()
    if (key || !relic) super.key(key)
    else if (code === 'KeyL') markRelic(ui, game, relic, 'lock')
    else if (code === 'KeyV') markRelic(ui, game, relic, 'trash')
    else if (code === 'KeyX') {
      splitRelic(ui, game, relic, () => {
        this.sel = Math.max(0, this.sel - 1)
      })
    }
  }

  draw(c: Context): void {
    const { ui, slot } = this
    const planar = slot.kind === 'planar'
    const relic = this.current()
    const kind = planar ? inLang('Украшения') : inLang('Реликвии')
    drawPickerWindow(ui, `${kind}: ${slot.full ?? slot.name}`, HINTS)
    if (relic) {
      this.drawList(LIST.x, LIST.y, LIST.w, { rowH: 22, max: 15, size: 11 })
      this.drawSet(relic, this.drawPiece(c, relic))
      return
    }
    const none = planar
      ? 'Нет украшений. Их дают награды погружения в Зебрер (Офис Кайскин на станции).'
      : 'Нет реликвий для этого слота.'
    paragraph(ui, none, LIST.x + 6, LIST.y + 4, LIST.w, 4, { size: 11, col: C.sub })
  }

  /** Returns the y below it. */
  private drawPiece(c: Context, relic: Relic): number {
    const { ui, game } = this
    const { x, y, w } = COLUMN
    const { name, main } = relicLabel(relic)
    Gfx.rarityCell(c, x, y, 60, 60, 4)
    Gfx.itemIcon(c, `relic:${relic.slot}`, x + 6, y + 5, 48, relic.set)
    const badgeX = x + w - 18
    Gfx.lockIcon(c, badgeX, y, relic.lock, { badge: true, r: 9 })
    Gfx.trashIcon(c, badgeX, y + 24, relic.trash, { badge: true, r: 9 })
    ui.hit(badgeX - 3, y - 3, 24, 24, () => markRelic(ui, game, relic, 'lock'))
    ui.hit(badgeX - 3, y + 21, 24, 24, () => markRelic(ui, game, relic, 'trash'))
    const below = paragraph(ui, name, x + 70, y, w - 96, 3, { ...NAME_STYLE, size: 12 })
    ui.text(`+${relic.lvl}`, x + 70, below + 2, { bold: true })
    ui.text(main, x, y + 74, { size: 13, bold: true, col: C.gold })
    relic.subs.forEach(([stat, value], i) => {
      ui.text(`· ${statName(stat)} ${fmtStat(stat, value)}`, x, y + 98 + 17 * i, { size: 11 })
    })
    return y + 172
  }

  private drawSet(relic: Relic, top: number): void {
    const { ui } = this
    const { x, w } = COLUMN
    const set = RELIC_SETS[relic.set]
    const bonus = { size: 11, col: C.ok }
    rule(ui.ctx, x, top, w)
    let y = top + 10
    if (set.planar) {
      y = paragraph(ui, set.name, x, y, w, 2, { size: 11, bold: true, col: PLANAR }) + 4
      y = paragraph(ui, `${t('Сфера + вязь', 'Sphere + Rope')}: ${set.text ?? set.short}`, x, y, w, 5, bonus)
    } else {
      y = paragraph(ui, `${t('2 шт.', '2-Pc')}: ${setBonusText(relic.set, 2)}`, x, y, w, 3, bonus)
      y = paragraph(ui, t('4 шт.: бонус ×2', '4-Pc: bonus ×2'), x, y + 2, w, 1, bonus)
    }
    const yields = t(
      `Расщепить: ${RELIC_CRAFT.credits} кредитов, ${counted(salvageValue(relic), 'Обломок|Обломка|Обломков', 'Remain|Remains')}`,
      `Salvage: ${RELIC_CRAFT.credits} credits, ${salvageValue(relic)} Remains`,
    )
    ui.text(yields, x, y + 12, { size: 10, col: C.sub })
  }
}

/** `slotIdx` is an index into `RELIC_SLOTS`. */
export function openRelicPick(ui: UI, k: string, slotIdx: number): void {
  if (ui.game) ui.push(new RelicPick(ui, ui.game, k, RELIC_SLOTS[slotIdx]))
}
