// The guide's section of the run's worlds.

import { type Context, clipped } from '../../../art/canvas.ts'
import { inTurn } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect, vgrad } from '../../../art/shapes.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { RELIC_SETS } from '../../../core/content/relics.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { drawStill } from '../../../screens/navigation/atlas/screen/thumbs.ts'
import type { Box } from '../../../screens/navigation/guide/paper.ts'
import { AT_PLACE, guideSection, sidePage } from '../../../screens/navigation/guide/sections.ts'
import { GUIDE_INDEX } from '../../../screens/navigation/guide/tables.ts'
import { guideEnter, guideGoTo } from '../../../screens/navigation/guide/travel.ts'
import { guidePadlock, guideShopBtn, guideStage } from '../../../screens/navigation/guide/widgets.ts'
import { rewardCell } from '../../../screens/phone/events/rewards.ts'
import { outOf } from '../../../screens/relics/domains/kinds.ts'
import { C } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { openKaiskynShop } from '../bond/shop.ts'
import { quovClaims } from '../end.ts'
import { type WorldRow, worldRows } from '../guide.ts'
import { quovPaths } from '../run.ts'
import { PATHS } from '../tables.ts'
import { quovBackdrop } from './backdrop.ts'
import { quovSetCells } from './frames.ts'

const stay = (): void => {}
const SCENE_SHADE = [
  [0, 'rgba(5, 7, 24, 0.75)'],
  [0.5, 'rgba(5, 7, 24, 0.35)'],
  [1, 'rgba(5, 7, 24, 0.8)'],
] as const

AT_PLACE.quov = (ui) => {
  ui.game!.runScript('quov_terminal')
  ui.drainGameEvents()
}

GUIDE_INDEX.push({
  id: 'orn',
  label: 'Зебрер',
  sub: 'Планарные украшения',
  icon: 'gcosmic',
  col: '#4c8cd8',
  section: 'cosmic',
})

/** Each world's place, across the top of its page, with its boss in front. */
const STILLS = ['station', 'snowgate', 'tribobam', 'summit']
const SCENE_H = 118

function drawScene(ui: UI, c: Context, { x, y, w }: Box, { id, pools }: WorldRow['w']): void {
  drawStill(c, STILLS[id - 1], ui.game!, { x, y, w, h: SCENE_H })
  vgrad(c, y, y + SCENE_H, SCENE_SHADE, x, w)
  const boss = ENEMIES[pools.boss[0].waves.at(-1)![0]]
  const scene = { x, y, w, h: SCENE_H }
  clipped(c, scene, () => inTurn(boss, 'guide', () => Gfx.drawEnemy(c, boss, x + 62, y + SCENE_H - 6, 92), true))
  rect(c, C.brassDk, x, y + SCENE_H, w, 1)
}

function drawWorld(ui: UI, c: Context, stage: Box, { w: world, first, rw, cost }: WorldRow): void {
  const { x, y, w } = stage
  const game = ui.game!
  const [left, right] = [x + 14, x + w - 14]
  const fact = (text: string, down: number, col: string = C.cream, size = 10): void =>
    ui.text(ui.clip(text, w - 28, size), left, y + down, { size, col })
  drawScene(ui, c, stage, world)
  ui.text(world.title, right, y + 14, { size: 18, bold: true, serif: true, align: 'right', col: C.gold })
  ui.text(`${world.name} · ${t('ур.', 'Lv.')} ${world.lvl}`, right, y + 40, { size: 11, align: 'right' })
  const boss = ui.clip(`${t('Босс', 'Boss')}: ${world.bossName}`, w - 140, 10)
  ui.text(boss, right, y + SCENE_H - 18, { size: 10, align: 'right', col: C.gold })
  paragraph(ui, world.text, left, y + SCENE_H + 7, w - 28, 3, { size: 10 })

  fact(first ? 'Награда за первое прохождение' : 'Награда за прохождение', 166, C.gold, 11)
  rewardCell(ui, c, 'jade', rw.jade, left, y + 182, 36)
  rewardCell(ui, c, 'credits', rw.credits, x + 58, y + 182, 36)
  quovSetCells(ui, c, world, rw.sets, x + 106, y + 182, 36)

  const set = world.set ? `${t('Украшения', 'Ornaments')}: ${RELIC_SETS[world.set].name}` : 'Украшения: случайный планарный набор'
  fact(set, 228)
  fact(first ? 'Первое прохождение бесплатно' : t(`Повтор: ${cost} энергии освоения`, `Repeat: ${cost} Exploration Power`), 242)
  const paths = `${t('Открытые Пути', 'Paths unlocked')}: ${outOf(quovPaths(game).length, Object.keys(PATHS).length)}`
  const waiting = quovClaims(game).length
  fact(waiting ? `${paths} · ${t('награды ждут', 'rewards waiting')}: ${waiting}` : paths, 256, waiting ? C.gold : C.cream)
  const bonds = fmt(game.state.inv.items.kaiskyn_bond ?? 0)
  fact(t(`Облигации Кайскин: ${bonds} · Магазин Кайскин (B)`, `Kaiskyn Bonds: ${bonds} · Kaiskyn's Shop (B)`), 270)
}

guideSection({
  id: 'cosmic',
  label: 'Миры Зебрер',
  icon: 'gcosmic',
  rules:
    'Миры Зебрер ненастоящие, а украшения из них настоящие. Кайскин объясняла почему, я кивал. Миры открываются по очереди. Первое прохождение бесплатно и приносит втрое больше, повторное стоит энергии освоения. Облигации тратьте в Магазине Кайскин: больше их нигде не берут, я пробовал.',
  open: ({ state }) => (state.flags.quov_open ? undefined : 'после визита в офис Кайскин'),
  page(ui) {
    const rows = kept(ui, () => worldRows(ui.game!))
    return sidePage(ui, {
      rows: () =>
        rows().map(({ w, open, first }) => {
          const state = !open
            ? t('закрыт', 'locked')
            : first
              ? t('первая награда ×3', 'first reward ×3')
              : t('пройден', 'cleared')
          return { title: w.title, status: `${w.name} · ${state}`, open }
        }),
      draw(c, chosen) {
        const row = rows()[chosen]
        const stage = guideStage(ui, c, () => quovBackdrop(ui, c))
        drawWorld(ui, c, stage, row)
        if (row.open) {
          guideShopBtn(ui, c, stage, 'shop', () => openKaiskynShop(ui, stay))
          guideGoTo(ui, c, stage, row, 'Перейти к испытанию')
          return
        }
        guidePadlock(c, stage.x + stage.w / 2, stage.y + 304, C.sub)
        ui.text('Сначала пройдите прошлый мир', stage.x + stage.w / 2, stage.y + 322, { size: 11, align: 'center' })
      },
      key(chosen, key, code) {
        if (code === 'KeyB') openKaiskynShop(ui, stay)
        else if (key === 'ok') guideEnter(ui, rows()[chosen])
        else return false
        return true
      },
      hints: [
        ['↑↓', 'Мир'],
        ['Enter', 'Перейти'],
        ['B', 'Магазин Кайскин'],
      ],
    })
  },
})
