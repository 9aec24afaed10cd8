// What the screen of one domain shows.
import { type Context, oval } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { CALYX_TIERS, type CalyxDef, calyxTitle, type DomainKind, guideCalyxKind } from '../../../core/content/calyx.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { domainToggle, type Hint } from '../../../shell/widgets/marks.ts'
import { linesOf } from '../../../shell/widgets/paragraph.ts'
import { echoLeft } from '../../../world/growth/trace-loot.ts'
import { TRACE_ECHO_LIMIT } from '../../../world/growth/trace-tables.ts'
import { calyxOpen, tiersOpen } from '../../../world/quests/domains.ts'
import { levelText } from '../../growth/widgets/parts.ts'
import { powerChip } from '../../shops/power.ts'
import type { DomainFoe, DomainPay, DomainScreen } from './domain-screen.ts'
import { KIND_ART, KIND_COL, KIND_NAME, outOf, ROMAN, TONE, tierName } from './kinds.ts'
import { powerAuto } from './rules/entry.ts'
import { inWaves } from './rules/limits.ts'
import { domainCoupons } from './rules/quick-runs.ts'
import { domainFoes, domainPay } from './visit.ts'
import { domainDrops, domainHints, domainInfo, domainLock, domainStartButton, domainTrack } from './widgets.ts'

/**
 * Positions here are fixed screen pixels. FRAME covers x 16 to 624 and y 30 to 430, and the other
 * boxes must stay inside it: PIC takes the left column up to x 230, and R takes the right one from
 * x 244 to 610.
 */
const FRAME = { x: 16, y: 30, w: 608, h: 400 }
const PIC = { x: 30, y: 46, w: 200, h: 206 }
const RAIL = { x: 54, y: 74, step: 50, r: 14 }
const R = { x: 244, w: 366 }
/**
 * Bands start at R.x and end at 606, 4 pixels short of the right edge of R.
 */
const BAND_W = 362
const SLIDE = { x: 290, y: 318, w: 274 }
/**
 * 244 + 183 = 427, which is also the centre of SLIDE (290 + 274 / 2). The count, the slider and
 * the note line up on it, so moving R or SLIDE alone breaks the alignment.
 */
const MIDDLE = R.x + R.w / 2
const SHADE = 'rgba(0,0,0,0.3)'
const FOE_FRAME = { boss: '#ff7070', elite: C.brassHi, '': '#3a1420' }

/**
 * Paints the picture box in its own coordinates, clipped to its size. A boss wins over elites, of
 * the elites only the first is shown, and a domain with neither gets the entrance of its kind
 * instead.
 */
function domainPicture(ui: UI, c: Context, { boss, elite }: CalyxDef, kind: DomainKind): void {
  const { x, y, w, h } = PIC
  c.save()
  c.translate(x, y)
  c.beginPath()
  c.rect(0, 0, w, h)
  c.clip()
  c.drawImage(Gfx.bgCanvas('sim', w, h), 0, 0)
  const glow = c.createRadialGradient(128, 110, 6, 128, 110, 110)
  glow.addColorStop(0, 'rgba(255,230,170,0.22)')
  glow.addColorStop(1, 'rgba(255,230,170,0)')
  // The glow goes on first and the dither over it. When ui.dither() gives null or undefined, the
  // second pass fills with 'transparent' and changes nothing.
  for (const fill of [glow, ui.dither() ?? 'transparent']) {
    c.fillStyle = fill
    c.fillRect(0, 0, w, h)
  }
  if (boss) paintSoon(() => Gfx.drawEnemy(c, ENEMIES[boss], 130, 190, 150, { t: ui.t }))
  else if (elite?.length) paintSoon(() => Gfx.drawEnemy(c, ENEMIES[elite[0]], 130, 186, 130, { t: ui.t }))
  else {
    // The shift comes before the scale, so it is counted in plain pixels, while the object's own
    // offset is tripled: y 16 becomes 48 and lands at 40 + 48 = 88 inside the picture.
    c.translate(82, 40)
    c.scale(3, 3)
    Gfx.drawObject(c, 'domain', 0, 16, { art: KIND_ART[kind], phase: 0 }, ui.t)
  }
  // Drops both the clip and the shift. The frame lines below use screen coordinates, and the outer
  // one lies a pixel outside the clip.
  c.restore()
  ui.frameLine(x - 1, y - 1, w + 2, h + 2, TONE.black)
  ui.frameLine(x, y, w, h, C.brassDk)
}

/**
 * Draws the tiers as circles on a vertical rail laid over the left edge of the picture, so it has
 * to run after domainPicture.
 */
function domainTiers(ui: UI, c: Context, screen: DomainScreen): void {
  const { x, step, r } = RAIL
  // The rail joins the first and last centres, hence one step fewer than there are tiers: four
  // tiers give 150 pixels, from y 74 to 224.
  const length = step * (CALYX_TIERS.length - 1)
  rect(c, TONE.black, x - 2, RAIL.y, 4, length)
  rect(c, C.brassDk, x - 0.5, RAIL.y, 1, length)
  tiersOpen(ui.game!).forEach((open, tier) => {
    const y = RAIL.y + step * tier
    const chosen = tier === screen.tier
    c.save()
    c.fillStyle = TONE.black
    oval(c, x, y, r + 2, r + 2)
    c.fill()
    // The chosen look is tested before the open one, so a chosen tier keeps its paper fill even
    // while it is closed.
    c.fillStyle = chosen ? TONE.paper : open ? '#1a2050' : TONE.night
    c.strokeStyle = chosen ? C.brassHi : open ? C.brass : '#3a3c52'
    c.lineWidth = 1
    oval(c, x, y, r, r)
    c.fill()
    c.stroke()
    if (chosen) {
      c.setLineDash([2, 3])
      // The alpha swings between 0.1 and 0.9, one full pulse for each 1.57 that ui.t advances.
      c.strokeStyle = `rgba(242,220,154,${0.5 + 0.4 * Math.sin(4 * ui.t)})`
      oval(c, x, y, r + 5, r + 5)
      c.stroke()
    }
    // Also ends the dash pattern, which would otherwise carry over to the strokes of the next
    // circle.
    c.restore()
    const col = chosen ? TONE.ink : C.cream
    if (open) ui.text(ROMAN[tier], x, y - 6, { bold: true, serif: true, align: 'center', col, shadow: !chosen })
    else domainLock(c, x, y, TONE.grey)
    // The press area is added for closed tiers too, so what a press on one does is left to
    // setTier. At 32 pixels high and a step of 50, neighbouring areas do not overlap.
    ui.hit(x - 16, y - 16, 32, 32, () => screen.setTier(tier))
  })
}

function drawDescription(ui: UI, c: Context, text: string): void {
  rect(c, SHADE, 30, 260, 200, 96)
  rect(c, C.brass, 30, 260, 3, 96)
  ui.text('Описание', 40, 265, { size: 11, bold: true, col: C.gold })
  // Lines stand 12 pixels apart from y 282, so a sixth one starts at 342, still inside the band,
  // which ends at 356.
  linesOf(ui, text, 182, 6, { size: 10 }).forEach((line, i) => {
    ui.text(line, 40, 282 + 12 * i, { size: 10, col: TONE.text })
  })
}

/**
 * Draws one foe cell at a fixed height; the caller only picks x. The portrait is clipped to the
 * cell, and the level, the weaknesses and the frame are painted over it afterwards.
 */
function drawFoe(ui: UI, c: Context, { d, lv, tag }: DomainFoe, x: number): void {
  const [y, w, h] = [128, 64, 66]
  c.save()
  c.beginPath()
  c.rect(x, y, w, h)
  c.clip()
  // Size 70 is larger than the 64 by 66 cell, and the offset of 3 and 2 spreads the excess over
  // the sides, where the clip cuts it off.
  paintSoon(() => Gfx.foeIcon(c, d, x - 3, y - 2, 70, { border: false }))
  c.restore()
  rect(c, 'rgba(2,3,12,0.78)', x, y + h - 14, w, 14)
  // At most three weaknesses are shown, centred 7, 16 and 25 pixels from the left, which leaves
  // the right half of the strip for the level.
  d.weak.slice(0, 3).forEach((element, i) => {
    Gfx.elemIcon(c, element, x + 7 + 9 * i, y + h - 7, 4)
  })
  ui.text(levelText(lv), x + w - 2, y + h - 12, { size: 9, bold: true, align: 'right' })
  ui.frameLine(x, y, w, h, FOE_FRAME[tag])
}

/** The place, the name, the foes and the rewards. */
function drawFacts(ui: UI, c: Context, { tier, place }: DomainScreen, calyx: CalyxDef, kind: DomainKind): void {
  const { x, w } = R
  Gfx.mapIcon(c, 'pin', x, 46, 12)
  // A long name gives up its world first.
  const where = ui.measure(place(), 10) > 166 ? place().replace(/^.*?: /, '') : place()
  // The pattern cuts up to the first colon and space: "A: B: C" becomes "B: C", and a name without
  // a colon stays whole. The result can still be too wide, so the limit of 166 is passed on here
  // as well.
  ui.text(where, x + 15, 47, { size: 10, col: KIND_COL[kind], within: 166 })
  ui.text(ui.clip(calyxTitle(calyx), 358, 16, true, true), x, 62, { size: 16, bold: true, serif: true, col: C.gold })
  rect(c, SHADE, x, 84, BAND_W, 18)
  rect(c, C.brass, x, 84, 3, 18)
  ui.text(`${tierName(tier)} · ${t('ур.', 'Lv.')} ${CALYX_TIERS[tier].lvl}`, x + 10, 87, { size: 11, bold: true })
  rect(c, 'rgba(120,18,36,0.38)', x, 108, BAND_W, 92)
  rect(c, 'rgba(255,120,140,0.25)', x, 108, BAND_W, 1)
  ui.text('Возможные противники', x + 8, 112, { size: 11, col: '#ffc0c8' })
  // A cell is 64 wide on a step of 70. The fifth ends 352 pixels from the left of the band, so
  // five is what its 362 pixels can hold.
  domainFoes(calyx, tier).forEach((foe, i) => {
    drawFoe(ui, c, foe, x + 8 + 70 * i)
  })
  ui.text('Можно получить', x + 8, 204, { size: 11, col: C.sub })
  rect(c, C.brassDk, 354, 211, x + w - 354, 1)
  domainDrops(c, calyx, x + 8, 220, 34, 28)
}

/**
 * For the echo kind this line stands where other kinds have the reserve and the slider. With
 * nothing left this hour it turns to the bad colour, and a second line tells the player that the
 * battle brings no reward and takes no power.
 */
function drawEchoLimit(ui: UI): void {
  const left = echoLeft(ui.game!)
  const line = `${t('Награды Фахат в этот час', 'Fahat rewards this hour')}: ${outOf(left, TRACE_ECHO_LIMIT)}`
  ui.text(line, R.x + 8, 270, { size: 11, col: left ? C.cream : C.bad })
  if (!left) ui.text('Бой без награды и без энергии.', R.x + 8, 288, { size: 10, col: C.sub })
}

function drawReserve(ui: UI, c: Context, screen: DomainScreen): void {
  rect(c, SHADE, R.x, 262, BAND_W, 22)
  rect(c, C.brassDk, R.x, 284, BAND_W, 1)
  domainInfo(c, 258, 273)
  // This area ends at x 268 and the switch area starts at 274, so asking for the explanation
  // cannot flip the switch.
  ui.hit(248, 263, 20, 20, () =>
    ui.toast('Если энергии гробракса не хватает, недостающее берётся из резерва. Топливо Экспресса и нефрит не тратятся.'),
  )
  ui.text('Быстрое восстановление энергии Гробракса', 274, 267, { size: 11, within: 288 })
  domainToggle(c, 566, 265, powerAuto(ui.game!))
  // The text and the toggle share one press area, so a press anywhere on the row from x 274 to 606
  // switches the reserve.
  ui.hit(274, 262, 332, 22, screen.switchReserve)
}

/**
 * Two limits are at work: cap tells whether the domain allows more than one run at all, while max
 * is the right end of the track and the point where the plus button stops.
 */
function domainSlider(ui: UI, { n, setN }: DomainScreen, max: number, cap: number): void {
  const live = cap > 1
  const count = `${t('Количество испытаний', 'Number of runs')}: ${n}`
  ui.text(count, MIDDLE, 291, { size: 11, align: 'center', col: live ? C.cream : C.dim })
  ui.button(250, 309, 30, 18, '−', () => setN(n - 1), { disabled: n <= 1 })
  ui.button(574, 309, 30, 18, '+', () => setN(n + 1), { disabled: n >= max })
  // With a cap of 1 the track is handed no setter, so it is drawn but has nothing to call.
  domainTrack(ui, SLIDE, n, max, live ? setN : undefined)
  ui.text('1', SLIDE.x, 326, { size: 10, align: 'center', col: C.sub })
  ui.text(String(max), SLIDE.x + SLIDE.w, 326, { size: 10, align: 'center', col: C.sub })
}

/**
 * The first matching reason wins: a missing material, then a missing hero of the Path, then the
 * domain's own text. The general line about the story is used only when that text is absent.
 */
function whyClosed({ ownsMat, owns, by }: CalyxDef): string {
  if (ownsMat) return 'Нужен герой с этим материалом в экипаже.'
  return owns ? 'Нужен герой этого Пути в экипаже.' : (by ?? 'Откроется дальше по сюжету.')
}

/** Russian counts two to four, and the same after twenty, in a form of their own. */
const few = (n: number): boolean => n % 10 >= 2 && n % 10 <= 4 && (n < 10 || n > 20)

/**
 * Picks one note in order of urgency: power is short, the reserve will be drawn on, or simply how
 * the chosen number of runs will be played. The caller shows it for open domains only.
 */
function visitNote(kind: DomainKind, { n, preview }: DomainScreen, pay: DomainPay): string {
  if (!pay.ok) {
    const short = t(`Не хватает энергии: ещё ${pay.short}.`, `Not enough power: ${pay.short} more.`)
    // In preview Enter goes into the domain instead of starting a run, so the hint about the
    // refill is left out there.
    return preview ? short : `${short} ${t('Enter откроет пополнение.', 'Enter opens the refill.')}`
  }
  if (pay.take) return t(`Из резерва возьмётся ${pay.take} энергии.`, `${pay.take} power will come from the reserve.`)
  if (n === 1) return inWaves(kind) ? 'Одна волна противников.' : 'Один бой.'
  if (inWaves(kind)) {
    // The Russian word follows the number: 21 takes the singular, 3 and 22 the form for few, 5 and
    // 12 the form for many. The single wave was answered above, so English can use the plural
    // throughout.
    const waves = n === 21 ? t('волна', 'waves') : few(n) ? t('волны', 'waves') : t('волн', 'waves')
    return `${n} ${waves} ${t('в одном бою, награда за каждую.', 'in one battle, a reward for each.')}`
  }
  const battles = few(n) ? t('боя', 'battles') : t('боёв', 'battles')
  return `${n} ${battles} ${t('подряд, награда после каждой победы.', 'in a row, a reward after each victory.')}`
}

function hintsOf({ cap, preview }: DomainScreen, kind: DomainKind, quick: boolean): Hint[] {
  const hints: (Hint | false)[] = [
    ['↑↓', inLang('Сложность')],
    cap() > 1 && ['←→', 'Количество'],
    ['Enter', preview ? 'Войти' : 'Начать'],
    quick && ['Q', 'Быстрое получение'],
    kind !== 'echo' && ['T', 'Резерв'],
    ['P', t('Энергия', 'Power')],
    ['Esc', 'Назад'],
  ]
  // Conditional entries leave false in the list when they do not apply. This removes them, and
  // TypeScript infers from the test that the rest is Hint[].
  return hints.filter((hint) => hint !== false)
}

/**
 * Draws the whole window anew from the state of the screen and registers its press areas on the
 * way. A game must be loaded. The window goes first because everything else is painted over it.
 */
export function drawDomain(ui: UI, c: Context, screen: DomainScreen, calyx: CalyxDef, top: boolean): void {
  const game = ui.game!
  const { domain, tier, n, preview } = screen
  const kind = guideCalyxKind(calyx)
  const open = calyxOpen(game, calyx)
  // The first number is the coupon price of a single run, and a zero means the domain has no quick
  // farm. A save without the coupon item counts as holding none.
  const [coupons, held] = [domainCoupons(domain), game.state.inv.items.fuelv ?? 0]
  ui.win(FRAME.x, FRAME.y, FRAME.w, FRAME.h, { title: KIND_NAME[kind], alpha: 1 })
  // The header is filled from right to left: the coupon purse, when shown, moves this edge by its
  // text width plus 22, and the power chip then starts 112 pixels left of wherever the edge ended
  // up.
  let right = W - 48
  if (held || coupons) {
    right -= ui.measure(fmt(held), 11, true) + 22
    ui.money(right, 40, 'fuelv', fmt(held))
  }
  powerChip(ui, right - 112, 40)
  ui.closeBtn(W - 42, 36, screen.leave)

  domainPicture(ui, c, calyx, kind)
  domainTiers(ui, c, screen)
  drawDescription(ui, c, calyx.text)
  if (coupons) {
    // One run must be affordable: at a price of 3, holding 2 coupons leaves the button disabled.
    ui.button(30, 364, 200, 26, 'Быстрое получение', screen.quick, { disabled: !open || held < coupons })
    Gfx.itemIcon(c, 'fuelv', 206, 368, 18)
  } else ui.text('Без быстрого получения', 130, 371, { size: 11, align: 'center', col: C.dim })

  drawFacts(ui, c, screen, calyx, kind)
  if (kind === 'echo') drawEchoLimit(ui)
  else {
    drawReserve(ui, c, screen)
    domainSlider(ui, screen, screen.max(), screen.cap())
  }
  const pay = domainPay(ui, domain, tier, n)
  const label = preview ? 'Войти' : 'Начать испытание'
  // A preview may be entered without enough power, since nothing is started yet, but a closed
  // domain keeps the button off in both cases.
  domainStartButton(ui, c, R.x, 342, BAND_W, 32, pay.need, open && (pay.ok || preview), screen.start, label)
  // A closed domain explains itself before any talk of payment, as power would not help there.
  const note = open ? visitNote(kind, screen, pay) : whyClosed(calyx)
  ui.text(note, MIDDLE, 380, { size: 10, align: 'center', col: open && pay.ok ? C.sub : C.bad })
  // Key hints are drawn only for the topmost screen, so a window opened above does not compete
  // with them.
  if (top) domainHints(ui, hintsOf(screen, kind, coupons > 0), 440)
}
