// Blipefor on the battle screen: her shinies, the cat that carries stolen time, the portal and the banner of the heist.
import { type Context, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { pct } from '../../../battle/formats.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { shakeAtLeast } from '../../../battle/screen/cues.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { hasFallen } from '../../../battle/screen/hud/ally-cards.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { t } from '../../../core/language.ts'
import { lerp } from '../../../core/math.ts'
import { TUNING } from '../../../core/tuning.ts'
import type { UI } from '../../../shell/ui.ts'
import { chestOf, ease, faded, fill, polygon, SHINE, stroke, THIEF, TURN, unit } from '../paint.ts'
import { type AwayCard, aged, awayCard, BANNER_Y, banner, CUT_LEN, stageOf } from '../stage.ts'
import { SHINY } from '../titles.ts'

/**
 * Turns the battle events of thefts and the portal into pictures. Event handlers copy what
 * happened into display fields on the unit and into the shared tromito stage, as flying tokens and
 * one current cut, and the drawing hooks then read that state each frame. Cells of the turn order
 * note their centres while tokens are in flight, and the pass over the turn order uses those
 * centres and wipes them, so cells have to be drawn first. The state descriptions are the
 * exception: they read the rule flags directly.
 */
const PALE = '#ffd0dc'
/** Seconds in which a cat reaches the thief, and after which it is gone. */
const FLIGHT = 0.55
/**
 * The 0.15 s left after the flight let the cat fade out at the thief. The fade factor 6 * (0.7 -
 * t) drops below 1 at about t = 0.53, just before arrival.
 */
const TOKEN_LEN = 0.7

/**
 * Both lines are Russian source texts with entries in the English dictionaries, so they must stay
 * equal to those keys. The inks pair with the lines by position.
 */
const IN_PORTAL: AwayCard = {
  veil: 'rgba(34, 4, 22, 0.45)',
  panel: '#1c040e',
  rule: THIEF,
  lines: ['В другом измерении', 'вернётся с ударом'],
  inks: ['#ffb0c0', '#e8a0b0'],
}

/**
 * The flag is set at battle start only with the fourth eidolon, which makes it 4; otherwise the
 * tuned 3 applies. The clamp in setShiny uses the same fallback, so the row of pips and the count
 * agree.
 */
const mostOf = ({ flags }: BattleUnit): number => flags.shinyMax ?? TUNING.blipeforShinyMax

function catToken(c: Context, x: number, y: number): void {
  // The larger dark head goes first and the red one covers it, which leaves a rim 1.5 wide.
  // Swapping the pairs would hide the red.
  for (const [r, colour] of [
    [9, '#1a0408'],
    [7.5, THIEF],
  ] as const) {
    oval(c, x, y, r, r)
    fill(c, colour)
    // One ear per side, mirrored by the sign. With r = 9 the tip stands 14.4 above the centre. The
    // bare fill() takes the context's current colour, so the ears have to come after the head of
    // the same pass.
    for (const side of [-1, 1]) {
      polygon(c, [x + side * r, y - 1, x + side * 0.95 * r, y - 1.6 * r, x + side * 0.15 * r, y - 0.8 * r])
      c.fill()
    }
  }
  c.fillStyle = SHINE
  // The squares cover -4 to -2 and 2 to 4, so the eyes sit evenly about x although the offsets
  // look uneven.
  for (const dx of [-4, 2]) c.fillRect(x + dx, y - 1, 2, 2)
}

/**
 * Shared by the field, the turn order, the card and the banner, so every size follows from r. The
 * caller's alpha covers the disc and the sparks together.
 */
function portalRing(ui: UI, c: Context, x: number, y: number, r: number, alpha: number): void {
  faded(c, alpha, () => {
    const depth = c.createRadialGradient(x, y, 0, x, y, r)
    depth.addColorStop(0, 'rgba(10, 0, 8, 0.95)')
    depth.addColorStop(0.7, 'rgba(60, 4, 24, 0.85)')
    depth.addColorStop(1, 'rgba(255, 58, 90, 0.6)')
    oval(c, x, y, r, r)
    fill(c, depth)
    // The floor of 2 matters for small rings: at r = 13 the share would give 1.82, while the
    // banner's 58 gives about 8.1.
    stroke(c, THIEF, Math.max(2, 0.14 * r))
    for (let i = 0; i < 6; i++) {
      // Six arcs of 0.45 radians start a sixth of TURN apart and circle with the screen clock.
      // Each needs its own beginPath, or the earlier arcs would be joined to it and stroked again.
      const from = 3 * ui.t + (i * TURN) / 6
      c.beginPath()
      c.arc(x, y, 1.12 * r, from, from + 0.45)
      stroke(c, PALE, 1.5)
    }
  })
}

onScreen('blipefor', {
  passing: [SHINY],
  // While she is away her figure counts as gone and the ring stands in its place, raised and
  // scaled with s. In any other state undefined is returned.
  form: ({ dAway }) =>
    dAway === 'portal' ? { gone: true, sign: (ui, c, x, y, s) => portalRing(ui, c, x, y - 42 * s, 26 * s, 0.9) } : undefined,

  // The mark of her Path takes the foot of the card, so the shinies lie on the portrait's edge, or on top of the plate.
  card(ui, _c, u, x, y, tx) {
    const [left, row] = ui.wide() ? [x - 10, y + 67] : [x + 9, y + 56]
    // Pips stand 8 apart, lit from the left. With 2 of 3 shinies the first two shine and the third
    // stays dark; a unit without a count yet shows none lit.
    for (let i = 0; i < mostOf(u); i++) ui.diamond(left + 8 * i, row, 3, i < (u.dShiny ?? 0) ? SHINE : '#20263e', '#0a1020')
    // The pips lie outside the run of the card's text, so the text position goes back unchanged.
    return tx
  },

  events: {
    shiny(ui, { u, v, add }) {
      // The count is stored before the early return because losses must reach the pips as well.
      // When the heist spends 3, add is -3 and the row empties without a float or a sound.
      u.dShiny = v
      if (add <= 0) return
      floatAt(ui, u, `Блестяшка +${add}`, SHINE, 11)
      ui.sfx('glint')
    },

    steal(ui, { u, from, v, text }, bt) {
      // The token flies from the robbed foe to the thief, while the words below float over the
      // foe. A theft of 0.15 reads as 15% of a turn.
      stageOf(bt).steals.push({ from, to: u, t: 0 })
      floatAt(ui, from, t(text, `−${pct(v)} of a turn`), THIEF, 13)
      ui.sfx('whoosh')
    },

    away(ui, { u, text }) {
      u.dAway = 'portal'
      floatAt(ui, u, text, THIEF, 12)
      ui.sfx('warp')
    },

    back(ui, { u }, bt) {
      u.dAway = undefined
      // The rules push "back" before the heist's hit, so her first blow to an enemy still waits in
      // the queue and tells where the portal must open. If there was no foe to rob, nothing is
      // found, at stays null, and the banner plays without a portal on the field.
      const strike = bt.queue.find((e) => e.t === 'dmg' && e.src === u && e.u.side === 'enemy')
      stageOf(bt).cut = { kind: 'heist', u, at: strike?.t === 'dmg' ? strike.u : null, t: 0 }
      shakeAtLeast(bt, 6)
      ui.sfx('ult')
    },
  },

  holds: { shiny: 0.05, steal: 0.35, away: 0.45, back: 0.8 },

  update({ tromito }, dt) {
    // Ageing happens inside the filter, so a token must pass through here just once per update. An
    // empty list is left alone.
    if (tromito?.steals.length) tromito.steals = tromito.steals.filter((token) => aged(token, dt, TOKEN_LEN))
  },

  /** The portal opens behind the foe whom she is about to rob. */
  behind(ui, c, { tromito }, layout) {
    const cut = tromito?.cut
    const spot = cut?.at && layout.get(cut.at)
    // No ring is drawn when the cut has no target or the target has no place in the current
    // layout.
    if (!spot) return
    const k = cut.t / CUT_LEN.heist
    const { x, y } = chestOf(spot)
    // k runs from 0 to 1 over the cut. The radius grows from 0.4 of its full size during the first
    // third. The two opacity factors reach 1 at k = 0.125 and drop below it after k = 0.8, so the
    // portal opens quickly and closes at the end.
    portalRing(ui, c, x, y, 0.62 * spot.s * (0.4 + 0.6 * ease(3 * k)), unit(8 * k) * unit(5 * (1 - k)))
  },

  anyCard(ui, c, u, x, y, tags) {
    // A fallen unit keeps its own look on the card even if its portal mark is still set.
    if (u.dAway !== 'portal' || hasFallen(ui, u)) return
    // Setting the length empties the caller's own array, so the tags vanish for the caller too;
    // assigning a new array to the parameter would not do that.
    tags.length = 0
    awayCard(ui, c, x, y, IN_PORTAL, () => portalRing(ui, c, x + 50, y + 50, 13, 1))
  },

  overCell(ui, c, u, x, y, size) {
    const stage = ui.bt?.tromito
    // Centres are noted only while a token needs them. A unit may have several cells in the order,
    // and the first one drawn wins.
    if (stage?.steals.length && !stage.rail.has(u)) stage.rail.set(u, { x: x + size / 2, y: y + size / 2 })
    if (u.dAway === 'portal') portalRing(ui, c, x + size / 2, y + size / 2, 0.36 * size, 0.9)
  },
  overTurns(ui, c, { tromito }) {
    if (!tromito) return
    // A unit with no cell noted this frame falls back to its place on the field, so a token has
    // both ends even then.
    const cellOrField = (u: BattleUnit) => tromito.rail.get(u) ?? ui.unitPos(u)
    for (const { from, to, t } of tromito.steals) {
      const [start, end] = [cellOrField(from), cellOrField(to)]
      const k = ease(t / FLIGHT)
      // The sine lifts the path by 26 at the midpoint and by nothing at either end. It is
      // subtracted because canvas y grows downwards.
      const y = lerp(start.y, end.y, k) - 26 * Math.sin(k * Math.PI)
      faded(c, 6 * (TOKEN_LEN - t), () => catToken(c, lerp(start.x, end.x, k), y))
    }
    // Must run every frame. The cells never overwrite a noted centre, so without the wipe a token
    // would keep flying to where a unit stood in an earlier order.
    tromito.rail.clear()
  },

  above(ui, c, { tromito }) {
    // The cut slot is shared on the stage, so the kind is checked before the heist's banner is
    // drawn.
    if (tromito?.cut?.kind !== 'heist') return
    const { u, t } = tromito.cut
    banner(ui, c, t / CUT_LEN.heist, -1, THIEF, () => {
      portalRing(ui, c, 104, BANNER_Y + 34, 58, 0.9)
      // Drawn after the ring, so that she appears in front of the portal.
      Gfx.drawBust(c, lookOf(u.charId, ui.game), 40, BANNER_Y - 34, 2)
      ui.text('Мяу.', 390, BANNER_Y + 10, { size: 34, serif: true, bold: true, align: 'center', col: PALE })
      ui.text(`${u.name} выходит из портала`, 390, BANNER_Y + 52, { size: 11, bold: true, align: 'center', col: '#ffb0c0' })
    })
  },

  // An entry whose condition fails yields a falsy value in the list instead of a description, so
  // consumers get gaps and not a shorter list.
  states: (u) => [
    gauge(SHINY, u.flags.shiny, mostOf(u), 'Копятся от краж, усиливают налёт и тратятся на него.'),
    u.flags.away === 'portal' && {
      name: 'В другом измерении',
      next: true,
      text: 'Враги её не достанут. Вернётся с критическим ударом по самому крупному врагу.',
    },
  ],
  // Shown for any unit that has lost time; zero or an unset flag gives no entry. Ordinary thefts
  // of 0.15 fill the cap of 0.3 in two. A boss loses 0.08 at a time, so the fourth theft takes
  // only the remaining 0.06.
  anyStates: ({ flags: { stolen } }) => [
    stolen && {
      name: 'Украденное время',
      count: `${pct(stolen)} / ${pct(TUNING.blipeforStealCap)}`,
      text: 'Столько хода уже украдено. Счёт обнулится в ход врага.',
    },
  ],
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    /**
     * The count last shown, kept apart from flags.shiny because the rules have already moved on
     * while their events wait to be played. Only the shiny event writes it.
     */
    dShiny?: number
  }
}
