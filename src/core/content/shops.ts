// The field shops and what stands on their shelves.

export interface ShopDef {
  name: string
  /**
   * `item`, `item:price`, `item:price:stock`, `cone:id:price` or `relic:set:slot:price`.
   */
  items: string[]
}

/** What praise takes off the prices of the train's buffet. */
export const BUFFET_DISCOUNT = 0.2

export const SHOPS: Record<string, ShopDef> = {
  express: {
    name: 'Буфет Хидрескан',
    items: ['medkit', 'soup', 'coffee', 'revive', 'exp1', 'aether1', 'fuel:1500', 'basic', 'metal', 'rcp_coffee', 'rcp_revive'],
  },
  mabreska: {
    name: 'Магазин в Административном районе',
    items: [
      'medkit',
      'soup',
      'coffee',
      'hotpot',
      'thermos',
      'exp1',
      'exp2',
      'aether1',
      'aether2',
      'cone:arrows:2400',
      'cone:amber:2400',
      'cone:chorus:2400',
      'shadow_glaiqua:8000:4',
      'seed',
      'water',
      'herbs',
      'rcp_suncake',
    ],
  },
  gumbrel: {
    name: 'Магазин Бригевро',
    items: [
      'medkit',
      'pie',
      'revive',
      'hotpot',
      'sbiten',
      'spark',
      'exp2',
      'aether2',
      'cone:collapsing:2400',
      'cone:void:2400',
      'cone:cornucopia:2400',
      'cone:databank:2400',
      'shadow_shyhax:8000:2',
      'gas',
      'phlog',
      'mech',
      'rcp_pie',
      'rcp_hotpot',
    ],
  },
  procure: {
    name: 'Внутренние закупки станции',
    items: [
      'exp1',
      'exp2',
      'exp3',
      'aether1',
      'aether2',
      'aether3',
      'revive',
      'relic:musketeer:head:1600',
      'relic:musketeer:hands:1600',
      'relic:musketeer:body:2600',
      'relic:musketeer:feet:2600',
      'shadow_shyhax:8000:2',
    ],
  },
  robot: {
    name: 'Кулинарный гений № 123',
    items: ['lunch', 'friedrice', 'coffee', 'medkit', 'rice', 'rcp_friedrice', 'rcp_lunch'],
  },
  glubrim: { name: 'Киоск с закусками Глубрим', items: ['soup', 'hotpot', 'coffee', 'thermos'] },
  baifam: { name: 'Исследовательница заснеженных районов Байфам', items: ['soup', 'thermos', 'hotpot', 'medkit', 'coffee'] },
}
