// The conductor's booth: he stands at his window on the left, and the book of tickets lies on the right.
import { type Context, clipped } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { poly, rect, vgrad } from '../../../art/shapes.ts'
import { extend, wrap } from '../../../core/extend.ts'
import { fmt } from '../../../core/format.ts'
import { tlExpToNext } from '../../../core/growth.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp, hash } from '../../../core/math.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage, moving } from '../../../shell/kept-page.ts'
import { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import type { Game } from '../../../world/game.ts'
import { TL_MAX } from '../../../world/levels.ts'
import { grobraxLevel } from '../../../world/rewards/experience.ts'
import { claimAllLevels, claimLevel, levelRewardState, levelRewardsOpen, readyLevelCount } from './claims.ts'
import { REWARD_LEVELS } from './table.ts'
import { levelTicket, ROW } from './ticket.ts'

const BOOTH = { x: 12, y: 40, w: 200, h: 412 }
const BOOK = { x: 222, y: 40, w: 406, h: 412 }
const WINDOW = { x: 26, y: 54, w: 172, h: 150 }
const COUNTER = { h: 26, wood: '#5a2a1c', edge: '#7a3e26', joint: '#4a2216' }

/** A toast names so many rewards: those of a whole book would run off the screen. */
const TOLD = 16

const HINTS: readonly Hint[] = [
  ['↑↓', 'Билет'],
  ['Enter', 'Получить'],
  ['F', 'Получить всё'],
  ['Esc', 'Назад'],
]
const STEPS: Readonly<Record<string, number | undefined>> = { up: -1, down: 1, left: -ROW.vis, right: ROW.vis }

interface Booth {
  readonly game: Game
  readonly sc: ScrollState
  sel: number
  pick(index: number): void
  claim(index: number): void
  claimAll(): void
}

const nextLevel = (game: Game): number | undefined => REWARD_LEVELS.find((level) => level > grobraxLevel(game))

function speech(game: Game, ready: number): string {
  if (ready)
    return t(
      `Хидрескан всё приготовил! Билетов к погашению: ${ready}.`,
      `Hidreskan has it all ready! Tickets to punch: ${ready}.`,
    )
  const next = nextLevel(game)
  if (next)
    return t(
      `Следующая награда ждёт на ${next} уровне. Хидрескан будет следить!`,
      `The next reward waits at level ${next}. Hidreskan will be watching!`,
    )
  return game.fill(inLang('Ты {прошёл|прошла} весь путь до конца. Хидрескан тобой гордится!'))
}

function ticketWindow(ui: UI, c: Context, game: Game): void {
  const { x, y, w, h } = WINDOW
  const counter = y + h - COUNTER.h
  rect(c, '#000', x - 1, y - 1, w + 2, h + 2)
  vgrad(
    c,
    y,
    y + h,
    [
      [0, '#0a0c2e'],
      [0.7, '#1e1a4e'],
      [1, '#3a2a5a'],
    ],
    x,
    w,
  )
  clipped(c, WINDOW, () => {
    for (let i = 0; i < 40; i++) {
      const drift = (hash(i, 41, 3) * w + ui.t * (6 + hash(i, 42, 3) * 14)) % w
      c.globalAlpha = 0.3 + 0.6 * hash(i, 43, 3)
      rect(c, '#e6ecff', Math.round(x + w - drift), Math.round(y + hash(44, i, 3) * 120), 2, 1)
    }
    c.globalAlpha = 1
    rect(c, COUNTER.wood, x, counter, w, COUNTER.h)
    rect(c, COUNTER.edge, x, counter, w, 3)
    for (let joint = 0; joint < w; joint += 12) rect(c, COUNTER.joint, x + joint, counter + 4, 1, 20)
    Gfx.drawBust(c, lookOf('hidreskan', game), x + w / 2 - 64, y + h - 134, 2)
  })
  ui.frameLine(x, y, w, h, C.brass)
  for (const third of [1, 2]) rect(c, 'rgba(242, 220, 154, 0.18)', Math.round(x + (w * third) / 3), y, 1, counter - y)
}

function speechBox(ui: UI, c: Context, text: string, x: number, y: number): void {
  const outline = 'rgba(242, 220, 154, 0.4)'
  rect(c, 'rgba(246, 232, 194, 0.1)', x, y, 176, 74)
  ui.frameLine(x, y, 176, 74, outline)
  poly(c, outline, [x + 28, y, x + 36, y - 7, x + 44, y])
  ui.text('Хидрескан', x + 8, y + 5, { size: 10, bold: true, col: C.gold })
  for (const [i, line] of ui.wrap(text, 160, 11).slice(0, 4).entries()) ui.text(line, x + 8, y + 19 + 13 * i, { size: 11 })
}

function levelBooth(ui: UI, c: Context, booth: Booth): void {
  const { x, y, w, h } = BOOTH
  const { game } = booth
  const { lvl = 1, exp = 0 } = game.state.tl ?? {}
  const [top, need, ready] = [lvl >= TL_MAX, tlExpToNext(lvl), readyLevelCount(game)]
  ui.win(x, y, w, h, { top: '#121848', bottom: '#060924' })
  moving(() => ticketWindow(ui, c, game))

  const row = WINDOW.y + WINDOW.h + 12
  ui.text('Уровень Rarorezo', x + 16, row, { size: 11, col: C.sub })
  ui.text(String(lvl), x + w - 16, row - 6, { size: 24, bold: true, serif: true, align: 'right', col: C.gold })
  ui.rail(x + 18, row + 28, w - 36, top ? 1 : exp / need)
  const progress = top ? 'Максимальный уровень' : `${inLang('Опыт')} ${fmt(exp)} / ${fmt(need)}`
  ui.text(progress, x + w / 2, row + 38, { size: 10, align: 'center', col: C.sub })
  speechBox(ui, c, speech(game, ready), x + 12, row + 58)

  const label = inLang('Получить всё') + (ready ? ` (${ready})` : '')
  ui.button(x + 16, y + h - 40, 168, 26, label, booth.claimAll, { active: ready > 0, disabled: !ready })
}

function ticketBook(ui: UI, c: Context, booth: Booth): void {
  const { x, y, w, h } = BOOK
  const { sc, sel, game } = booth
  ui.win(x, y, w, h, { top: '#20180e', bottom: '#0e0a06', border: '#8a6a3a' })
  const first = ui.listTop(sc, sel, REWARD_LEVELS.length, ROW.vis)
  for (let row = 0; row < ROW.vis; row++) {
    const index = first + row
    const level = REWARD_LEVELS[index]
    const ticket = {
      level,
      state: levelRewardState(game, level),
      selected: index === sel,
      pick: () => booth.pick(index),
      claim: () => booth.claim(index),
    }
    levelTicket(ui, c, ticket, x + 12, y + 12 + row * (ROW.h + ROW.gap), w - 38)
  }
  ui.scrollBar(x + w - 22, y + 12, 400, sc, REWARD_LEVELS.length, ROW.vis)
  ui.wheelZone(x, y, w, h, (step) => {
    sc.top = (sc.top ?? 0) + step
  })
}

export function openTlRewards(ui: UI, close?: () => void): void {
  const { game } = ui
  if (!game) return
  const refuse = (why: string): void => {
    ui.sfx('deny')
    ui.toast(why)
  }
  const report = (lines: readonly string[]): void => {
    ui.sfx('chest')
    const rest = lines.length - TOLD
    const more = rest > 0 ? t(` и ещё ${rest}`, ` and ${rest} more`) : ''
    ui.toast(`${inLang('Получено')}: ${lines.slice(0, TOLD).map(inLang).join(', ')}${more}`)
  }
  const first = REWARD_LEVELS.find((level) => levelRewardState(game, level) === 'ready') ?? nextLevel(game) ?? REWARD_LEVELS[0]
  const booth: Booth = {
    game,
    sc: {},
    sel: REWARD_LEVELS.indexOf(first),
    pick: (index) => {
      const to = clamp(index, 0, REWARD_LEVELS.length - 1)
      if (to !== booth.sel) ui.sfx('select')
      booth.sel = to
    },
    claim: (index) => {
      const level = REWARD_LEVELS[index]
      booth.pick(index)
      const lines = claimLevel(game, level)
      if (lines) report(lines)
      else if (levelRewardState(game, level) === 'got') refuse('Этот билет уже погашен.')
      else refuse(t(`Нужен уровень Rarorezo ${level}.`, `Requires Rarorezo Level ${level}.`))
    },
    claimAll: () => {
      const lines = claimAllLevels(game)
      if (lines.length) report(lines)
      else refuse('Новых наград пока нет.')
    },
  }
  ui.push({
    name: 'level rewards',
    full: true,
    onClose: () => close?.(),
    draw: keptPage(ui, (c) => {
      ui.fullBg(c)
      ui.plate(12, 10, 'Награды проводника')
      ui.closeBtn(608, 10, () => ui.pop())
      levelBooth(ui, c, booth)
      ticketBook(ui, c, booth)
      ui.hints(HINTS, 12, 462)
    }),
    key: (key, code) => {
      const step = STEPS[key ?? '']
      if (key === 'back') ui.pop()
      else if (code === 'KeyF') booth.claimAll()
      else if (key === 'ok') booth.claim(booth.sel)
      else if (step) booth.pick(booth.sel + step)
    },
  })
}

const rewardBooth = extend(UI, {
  openUi_tlrewards(): void {
    openTlRewards(this, () => this.finishPending())
  },
})

wrap(
  UI,
  'levelNews',
  (previous) =>
    function (lvl) {
      return previous.call(this, lvl) + (this.game && levelRewardsOpen(this.game) ? '. Хидрескан приготовил награду' : '')
    },
)

type RewardBooth = typeof rewardBooth
declare module '../../../shell/ui.ts' {
  interface UI extends RewardBooth {}
}
