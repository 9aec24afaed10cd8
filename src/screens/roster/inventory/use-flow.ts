// Using an item from the inventory: at once, or on a hero or a cone that is chosen from a list.
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { CONES } from '../../../core/content/cones.ts'
import { effectOf, ITEMS, type ItemUse } from '../../../core/content/items.ts'
import { extend } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { shortName } from '../../../shell/field/hud-cards.ts'
import { UI } from '../../../shell/ui.ts'
import type { ListItem } from '../../../shell/widgets/lists.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { kaiskynSupTargets } from '../../../world/growth/cone-levels.ts'
import { energyOf, isDown } from '../../../world/roster/health.ts'
import { openKaiskynSupConfirm } from '../../growth/cones/boxes.ts'
import { ChoiceWindow } from '../choice-list.ts'
import { holderOf } from '../cones/parts.ts'

function useAtOnce(ui: UI, game: Game, id: string, { energyAll }: ItemUse): void {
  if (!game.useItem(id)) return refuse(ui, energyAll ? 'Энергия команды уже полна.' : 'Сейчас это не нужно.')
  ui.sfx(energyAll ? 'buff' : 'heal')
  ui.toast(`${t('Использовано', 'Used')}: ${ITEMS[id].name}`)
}

/** What the item would change of a hero. */
function heroValue(game: Game, key: string, use: ItemUse): Pick<ListItem, 'right' | 'rcol'> {
  const { lvl } = game.state.roster[key]
  const rcol = isDown(game, key) ? C.bad : C.sub
  if (use.exp) return { right: `ур. ${lvl}`, rcol }
  if (!use.energy) {
    const { cur, max } = game.hpHere(key)
    return { right: `${Math.max(0, Math.round(cur))}/${max}`, rcol }
  }
  const { cur, max } = energyOf(game, key)
  const right = max ? `энергия ${Math.floor(cur)}/${max}` : 'копит ноты'
  return { right, rcol: isDown(game, key) || cur < max ? rcol : max ? C.gold : C.dim }
}

function chooseHero(ui: UI, game: Game, id: string, use: ItemUse): void {
  const teach = (key: string): void => {
    if (game.state.roster[key].guest) return ui.sfx('deny')
    ui.drop(screen)
    ui.openLevelUp(key, { pick: id })
  }
  const give = (key: string): void => {
    if (game.useItem(id, key)) {
      ui.sfx(use.energy ? 'buff' : 'heal')
      if (!game.state.inv.items[id]) ui.drop(screen)
    } else if (use.energy) {
      const { cur, max } = energyOf(game, key)
      refuse(ui, cur >= max ? 'Энергия уже полна.' : 'Павшему союзнику это не поможет.')
    } else ui.sfx('deny')
  }
  const heroes = ui.rosterKeys()
  const screen = new ChoiceWindow<string>(ui, {
    name: 'item for a hero',
    title: `${ITEMS[id].name} — ${t('кому?', 'for whom?')}`,
    verb: 'Использовать',
    size: { y: 60, w: 380, frame: 60, rowH: 30, visible: 10 },
    items: () => heroes,
    row: (key) => ({
      label: shortName(ui, key),
      ...heroValue(game, key, use),
      icon: (c, x, y) => ui.portraitCard(c, lookOf(game.kitOf(key), game), x, y - 12, 24),
      iconW: 32,
    }),
    take: use.exp ? teach : give,
  })
  ui.push(screen)
}

function chooseCone(ui: UI, game: Game): void {
  const screen = new ChoiceWindow<ConeItem>(ui, {
    name: 'superimposer for a cone',
    title: 'Наложитель (спецзаказ) — конус',
    verb: 'Выбрать',
    size: { y: 70, w: 400, frame: 64, rowH: 30, visible: 8 },
    items: () => kaiskynSupTargets(game),
    row: ({ id, uid, sup }) => {
      const holder = holderOf(game.state, uid)
      return {
        label: CONES[id].name + (holder ? ` (${shortName(ui, holder)})` : ''),
        right: `S${sup} → S${sup + 1}`,
        rcol: C.gold,
        icon: (c, x, y) => Gfx.drawConeCard(c, id, x, y - 11, 16, 22),
        iconW: 26,
      }
    },
    take: (cone) => {
      ui.drop(screen)
      openKaiskynSupConfirm(ui, cone)
    },
  })
  ui.push(screen)
}

export function useKaiskynSupFlow(ui: UI): void {
  const { game } = ui
  if (!game?.state.inv.items.kaiskyn_sup) ui.sfx('deny')
  else if (kaiskynSupTargets(game).length) chooseCone(ui, game)
  else if (game.state.inv.cones.some(({ id }) => CONES[id].kaiskyn)) refuse(ui, 'Все ваши конусы Кайскин уже на S5.')
  else refuse(ui, 'У вас пока нет световых конусов из Магазина Кайскин.')
}

const itemUse = extend(UI, {
  useItemFlow(itemId: string): void {
    const { game } = this
    const use = ITEMS[itemId]?.use
    if (!game || !use) this.sfx('deny')
    else if (effectOf(use).forOne) chooseHero(this, game, itemId, use)
    else useAtOnce(this, game, itemId, use)
  },
})

type ItemUses = typeof itemUse
declare module '../../../shell/ui.ts' {
  interface UI extends ItemUses {}
}
