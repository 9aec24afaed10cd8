// What the card of a point tells, and what it offers to do.
import { CONES } from '../../../core/content/cones.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { RUMORS } from '../../../core/content/rumors.ts'
import { SHOPS } from '../../../core/content/shops.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { canSaveHere } from '../../../shell/saves/slots.ts'
import type { UI } from '../../../shell/ui.ts'
import type { NavPoint } from '../../../world/travel/points.ts'
import { navArea } from './area.ts'
import { knownArea, type NavAction, type NavScreen } from './view.ts'
import { navTravel } from './ways.ts'

/** A paragraph, or with `state` a line of status. */
export interface Fact {
  text: string
  col?: string
  state?: 'yes' | 'neutral' | 'no'
}

export interface PointFacts {
  facts: Fact[]
  action?: NavAction
}

const NEAR = 3
const GOODS_NAMED = 4
const NEAR_ANCHOR_ONLY = 'Телепорт работает у якоря пространства или в безопасной зоне. Смотреть карту можно где угодно.'

function teleport(ui: UI, point: NavPoint, facts: Fact[]): PointFacts {
  const game = ui.game!
  const { x, y } = game.player
  const near = point.map === game.state.map && Math.abs(point.x - x) + Math.abs(point.y - y) <= NEAR
  if (near) facts.push({ text: 'Вы рядом', state: 'yes' })
  const { dest, why } = game.teleportFor(point)
  const ok = !!dest && canSaveHere(ui)
  const fn = (): void => navTravel(ui, dest!)
  return { facts, action: { label: 'Телепорт', glyph: 'anchor', ok, why: ok ? '' : dest ? NEAR_ANCHOR_ONLY : why, fn } }
}

function passage(ui: UI, { to, locked, lockText, route, questRoute }: NavPoint, nav: NavScreen): PointFacts {
  const beyond = knownArea(ui, to)
  const leads = beyond ? t(`Проход в зону «${beyond.name}».`, `Leads to ${beyond.name}.`) : 'Проход в неизведанную зону.'
  const facts: Fact[] = [locked ? { text: lockText || 'Проход закрыт.', state: 'no' } : { text: leads }]
  if (route) facts.push({ text: 'По этому пути лежит цель задания', state: 'yes' })
  if (questRoute) facts.push({ text: 'По этому пути лежит цель поручения', state: 'yes' })
  const fn = (): void => {
    const from = nav.area
    nav.setArea(to!)
    const back = nav.points().findIndex((point) => point.kind === 'exit' && point.to === from)
    if (back >= 0) Object.assign(nav, { sel: back, detail: true })
    ui.sfx('select')
  }
  return {
    facts,
    action: { label: 'Показать зону', glyph: 'exit', ok: !!beyond, why: beyond ? '' : 'Зона ещё не исследована.', fn },
  }
}

function shop({ shop = '', who }: NavPoint): Fact[] {
  const all = (SHOPS[shop]?.items ?? []).flatMap((goods) => {
    const [kind, id] = goods.split(':')
    return (kind === 'cone' ? CONES[id] : ITEMS[kind])?.name ?? []
  })
  const names = [...new Set(all)]
  const end = names.length > GOODS_NAMED ? t(' и другое.', ' and more.') : '.'
  const goods = { text: `${t('В продаже: ', 'For sale: ')}${names.slice(0, GOODS_NAMED).join(', ')}${end}` }
  return who ? [{ text: t(`Продавец: ${who}.`, `Seller: ${inLang(who)}.`), col: C.sub }, goods] : [goods]
}

function rumours(ui: UI, { rumor }: NavPoint): Fact[] {
  const all = RUMORS.filter(({ who }) => who === rumor)
  const bought = all.filter(({ id }) => ui.game!.state.flags[id]).length
  const text = t(`Куплено слухов: ${bought} из ${all.length}`, `Rumours bought: ${bought} of ${all.length}`)
  return [
    { text: 'Продаёт слухи. Купленный слух расходится по городу и сбывается.' },
    { text, state: bought === all.length ? 'yes' : 'neutral' },
  ]
}

export function pointFacts(ui: UI, nav: NavScreen, point: NavPoint): PointFacts {
  switch (point.kind) {
    case 'anchor':
      return teleport(ui, point, [
        { text: navArea(point.map)?.text ?? '' },
        point.on ? { text: 'Якорь активирован', state: 'yes' } : { text: 'Якорь не активирован', state: 'no' },
      ])
    case 'landing':
      return teleport(ui, point, [{ text: 'Здесь Rudazara высаживает команду.' }])
    case 'exit':
      return passage(ui, point, nav)
    case 'shop':
      return { facts: shop(point) }
    case 'rumor':
      return { facts: rumours(ui, point) }
    case 'warp':
      return { facts: [{ text: 'Терминал прыжков. Здесь тратят вуплимские пропуски и нефрит.' }] }
    case 'calyx':
      return { facts: [{ text: 'Симулятор Экспресса: Чашелисты, Гробро и Фахат.' }] }
    case 'nav':
      return {
        facts: [{ text: 'Навигационный пульт Экспресса. Отсюда видно весь Вуплимский путь.' }],
        action: { label: 'Вуплимский путь', glyph: 'warp', ok: true, why: '', fn: () => nav.key(undefined, 'Tab') },
      }
    default:
      return { facts: [] }
  }
}
