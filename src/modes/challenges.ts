// The guide's section of the challenges that come again with their seasons. Each enters itself from its own folder.
import type { Context } from '../art/canvas.ts'
import type { Box } from '../screens/navigation/guide/paper.ts'
import { guideSection, sidePage } from '../screens/navigation/guide/sections.ts'
import { guideEnter, guideGoTo } from '../screens/navigation/guide/travel.ts'
import { guideShopBtn } from '../screens/navigation/guide/widgets.ts'
import { kept } from '../shell/kept.ts'
import type { UI } from '../shell/ui.ts'
import type { Game } from '../world/game.ts'
import type { GuideRow } from '../world/guide/entries.ts'

/** A challenge as the guide knows it now. */
export interface ChallengeView {
  row: GuideRow
  /** What its card says under the name. */
  status: string
  draw(c: Context): Box
}

export interface Challenge {
  label: string
  open(game: Game): boolean
  view(ui: UI): ChallengeView
  /** What the button says that leads there. */
  go: string
  /** Claims all its rewards. */
  claim(ui: UI): void
  /** The shop where their currency is spent. */
  shop?(ui: UI): void
}

const CHALLENGES: Challenge[] = []

export const challenge = (one: Challenge): void => void CHALLENGES.push(one)

/** "★ 12 / 36", with a tick when there is no more to win. */
export const starsOf = ({ stars, total }: { stars: number; total: number }): string =>
  `${total && stars >= total ? '✓ ' : ''}★ ${stars} / ${total}`

guideSection({
  id: 'treasure',
  label: 'Сокровища и испытания',
  icon: 'gtreasure',
  rules:
    'Делот и Гриплут: места для тех, кому дорога показалась лёгкой. За этапы дают звёзды, за звёзды дают награды, и забрать их можно прямо с этой страницы. Готовьте два отряда. Я ходил один, с зонтиком, и своих звёзд здесь не привожу.',
  open: (game) => (CHALLENGES.some(({ open }) => open(game)) ? undefined : 'после встречи с Посланником'),
  page(ui) {
    const views = kept(
      ui,
      () => CHALLENGES.map(({ view }) => view(ui)),
      () => Math.floor(ui.game!.now() / 60_000),
    )
    const toShop = (): void => CHALLENGES.find(({ shop }) => shop)?.shop?.(ui)
    return sidePage(ui, {
      rows: () => views().map(({ row: { open }, status }, i) => ({ title: CHALLENGES[i].label, status, open })),
      draw(c, chosen) {
        const { row, draw } = views()[chosen]
        const stage = draw(c)
        if (!row.open) return
        guideShopBtn(ui, c, stage, 'bag', toShop)
        guideGoTo(ui, c, stage, row, CHALLENGES[chosen].go)
      },
      key(chosen, key, code) {
        if (code === 'KeyB') toShop()
        else if (key === 'ok') guideEnter(ui, views()[chosen].row)
        else if (code === 'KeyF') CHALLENGES[chosen].claim(ui)
        else return false
        return true
      },
      hints: [
        ['↑↓', 'Режим'],
        ['Enter', 'Перейти'],
        ['B', 'Лавка'],
        ['F', 'Награды'],
      ],
    })
  },
})
