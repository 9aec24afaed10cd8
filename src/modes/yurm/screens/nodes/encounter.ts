// An encounter: the player chooses the way on which the opponent is met.
import type { Context } from '../../../../art/canvas.ts'
import { inTurn, paintSoon } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { ell, line, rect } from '../../../../art/shapes.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { counted } from '../../../../core/plural.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { OpenScreen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { linesOf } from '../../../../shell/widgets/paragraph.ts'
import { yurmRerollBranches } from '../../perks/runs.ts'
import { yurmPerkOn } from '../../perks/shop.ts'
import { yurmPickBranch } from '../../run/choices.ts'
import { yurmCountdown } from '../../run/foes.ts'
import { yurmOpp } from '../../run/lifecycle.ts'
import { yurmRun } from '../../run/record.ts'
import { BRANCHES } from '../../tables/rivals.ts'
import { COST_COL, UNITS } from '../../tables/units.ts'
import type { YurmRun } from '../../types.ts'
import { yurmLaunch } from '../kit/doors.ts'
import { yurmBoardBack } from '../kit/hall.ts'
import { K } from '../kit/palette.ts'
import { yurmCoin } from '../kit/widgets.ts'
import { clickCard, drawCardBack, stepCards } from './cards.ts'

const CARD = { y: 80, h: 220, lift: 6 }
const MIDDLE = W / 2
const FORK = { from: 400, at: 360 }
const FEET = 394
/** From this rank on a defeat pays only when the fight came so far. */
const STRICT_TIER = 4

const isHard = (branch: number): boolean => branch >= 2

function rewardText(branch: number, { plane }: YurmRun): string {
  const { text, gold, exp, free } = BRANCHES[branch]
  const coins = gold + 2 * plane
  const parts = [`+${counted(coins, 'монета|монеты|монет', 'coin|coins')}`]
  if (exp) parts.push(t(`+${exp} опыта`, `+${exp} experience`))
  if (free) {
    parts.push(`+${counted(free, 'обновление|обновления|обновлений', 'refresh|refreshes')}`)
  }
  return `${inLang(text)} (${parts.join(', ')}).`
}

function drawBranch(ui: UI, c: Context, run: YurmRun, branch: number, x: number, w: number, lit: boolean): void {
  const hard = isHard(branch)
  const { roman, diff } = BRANCHES[branch]
  const y = CARD.y - (lit ? CARD.lift : 0)
  const middle = { align: 'center' } as const
  const at = x + w / 2
  drawCardBack(ui, c, x, y, w, CARD.h, lit ? K.gold : hard ? '#d85a5a' : '#5ab87a', lit)
  ui.text(roman, at, y + 14, { ...middle, size: 44, bold: true, serif: true, col: hard ? '#ffa0a0' : '#a0f0b8' })
  ui.text(hard ? 'Трудная ветвь' : 'Лёгкая ветвь', at, y + 72, { ...middle, size: 13, bold: true })
  const foes = diff ? t(`Сложность +${diff}`, `Difficulty +${diff}`) : 'Обычные враги'
  ui.text(foes, at, y + 92, { ...middle, size: 11, col: diff ? C.bad : C.sub })
  rect(c, K.line, x + 16, y + 112, w - 32, 1)
  const told = linesOf(ui, rewardText(branch, run), w - 20, 4, { size: 11 })
  told.forEach((line, i) => {
    ui.text(line, at, y + 119 + 13 * i, { ...middle, size: 11 })
  })
  drawReward(ui, c, run, branch, at, y + CARD.h - 50)
}

const PRIZE = { w: 54, h: 42, gap: 8 }

/** What the branch pays, side by side. */
function drawReward(ui: UI, c: Context, { plane }: YurmRun, branch: number, x: number, y: number): void {
  const { gold, exp, free, hero } = BRANCHES[branch]
  const { w, h, gap } = PRIZE
  const icon = (id: string, col: string) => (at: number) => Gfx.menuIcon(c, id, at - 10, y + 4, 20, col)
  const prizes = [
    { text: `+${gold + 2 * plane}`, draw: (at: number) => yurmCoin(ui, at, y + 14, 8) },
    ...(exp ? [{ text: `+${exp}`, draw: icon('traces', '#80c0ff') }] : []),
    ...(free ? [{ text: `+${free}`, draw: icon('shop', '#a0f0b8') }] : []),
    ...(hero ? [{ text: `${hero[0]}`, draw: icon('chars', COST_COL[hero[0]]) }] : []),
  ]
  const left = x - ((w + gap) * prizes.length - gap) / 2
  prizes.forEach(({ text, draw }, i) => {
    const at = left + (w + gap) * i
    rect(c, 'rgba(4, 8, 28, 0.7)', at, y, w, h)
    ui.frameLine(at, y, w, h, 'rgba(255, 212, 113, 0.35)')
    draw(at + w / 2)
    ui.text(text, at + w / 2, y + 26, { size: 11, bold: true, align: 'center', col: K.gold })
  })
}

/** Those who fight on the field, and opposite them the one who sends the foes. */
function drawMeeting(ui: UI, c: Context, run: YurmRun): void {
  const shadow = (x: number, rx: number): void => ell(c, 'rgba(2, 4, 16, 0.5)', x, FEET, rx, 5)
  run.board.on
    .flatMap((unit) => unit ?? [])
    .slice(0, 3)
    .forEach(({ id }, i) => {
      const [look, x] = [lookOf(UNITS[id].kitOn, ui.game), 42 + 46 * i]
      shadow(x, 18)
      inTurn(look, 'figure', () => Gfx.drawFigure(c, look, x, FEET, 1), true)
    })
  const boss = ENEMIES[yurmOpp(run)?.boss ?? '']
  if (!boss) return
  shadow(W - 72, 34)
  paintSoon(() => Gfx.drawEnemy(c, boss, W - 72, FEET + 2, 92, { aura: false }))
}

export function openYurmEncounter(ui: UI): OpenScreen {
  const game = ui.game!
  const branches = (): readonly number[] => yurmRun(game)?.branches ?? []
  const take = (): void => {
    ui.sfx('confirm')
    const at = screen.sel
    yurmLaunch(ui, () => void yurmPickBranch(game, at))
  }
  const reroll = (): void => {
    if (yurmRerollBranches(game)) return ui.sfx('deny')
    screen.sel = 0
    ui.sfx('shuffle')
  }
  const paint = (c: Context): void => {
    const run = yurmRun(game)
    if (run?.phase !== 'enc') return
    const ways = branches()
    const [w, gap] = ways.length > 2 ? [146, 8] : [280, 40]
    const first = MIDDLE - ((w + gap) * ways.length - gap) / 2
    const bottom = CARD.y + CARD.h
    yurmBoardBack(ui, c)
    ui.plate(24, 14, ways.length > 2 ? 'Финальная встреча' : t('Встреча', 'Encounter'))
    const countdown = yurmCountdown(game, run, 'enc')
    const told = `${inLang(yurmOpp(run)?.name ?? '')}${t(' · отсчёт ', ' · countdown ')}${countdown}`
    ui.text(told, 24, 48, { size: 11, col: C.sub })
    if (run.tier >= STRICT_TIER) {
      ui.text('Награду даёт только прогресс от 40%.', W - 24, 48, { size: 11, align: 'right', col: C.bad })
    }
    line(c, '#6a4a24', 3, MIDDLE, FORK.from, MIDDLE, FORK.at)
    ways.forEach((_, i) => {
      line(c, '#6a4a24', 3, MIDDLE, FORK.at, first + (w + gap) * i + w / 2, bottom)
    })
    drawMeeting(ui, c, run)
    ways.forEach((branch, i) => {
      const x = first + (w + gap) * i
      drawBranch(ui, c, run, branch, x, w, i === screen.sel)
      ui.hit(x, CARD.y - CARD.lift, w, CARD.h + CARD.lift, () => clickCard(ui, screen, i, take))
    })
    const perk = yurmPerkOn(game, 'branchRoll')
    const left = MIDDLE - (perk ? 204 : 100)
    ui.button(left, 404, 200, 28, 'Выбрать ветвь', take, { active: true, icon: 'warp' })
    if (perk) {
      const used = !!run.branchRolled
      ui.button(left + 208, 404, 200, 28, used ? 'Перетасовано' : 'Перетасовать · R', reroll, { disabled: used })
    }
    ui.hints(
      [
        ['←→', 'Ветвь'],
        ['Enter', 'В бой'],
      ],
      MIDDLE,
      450,
      { align: 'center' },
    )
  }
  const screen: OpenScreen = ui.push({
    name: 'encounter',
    full: true,
    yurm: 'enc',
    tick: () => {
      if (yurmRun(game)?.phase !== 'enc') ui.drop(screen)
    },
    draw: keptPage(ui, paint),
    key: (key, code) => {
      if (code === 'KeyR') reroll()
      else if (key === 'ok') take()
      else stepCards(ui, screen, key, branches().length)
    },
  })
  return screen
}
