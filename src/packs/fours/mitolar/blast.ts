// Mitolar brings in a man who hangs on the wall beside him, and is hit by the one knight who never hits anything.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

// The cues follow the times in the painters: in hunt the debuff at 0.46 is the chain landing, and
// in gears the crit at 0.3 is the end of the swing. Move a cue together with its seg.
Kit.CUTS.mitolar = {
  rim: '#b8a8ff',
  brief: 'hunt',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 debuff',
    hunt: '1.2: 0.12 step, 0.38 whoosh, 0.46 debuff, 0.6 hit, 0.8 deny',
    gears: '1.2: 0.18 swing, 0.3 crit, 0.34 break_obj, 0.56 heal, 0.7 heal, 0.84 cancel',
    pose: '1.4: 0.15 star4',
  }),
}

const { chain, ell, eOut, gear, hx, lerp, rect, rgba, seg, addGlow } = Kit
const { cos, sin } = Math
const STEEL = '#d8d0f0'
const BRASS = ['#c8a050', '#b8b0c8']

Kit.PAINTERS.mitolar = {
  card: Kit.advCard({
    name: 'Митолар',
    cls: 'ловчая',
    stats: [
      ['Сила', 0.66],
      ['Ловкость', 0.6],
      ['Магия', 0.4],
      ['Интеллект', 0.5],
    ],
    big: ['Хватка', '#6a5ad8', '#e0d8ff'],
    stamp: 'КУКЛА БЕЗ НИТОК',
    // Seven gears fall at evenly spaced points of one cycle, from y -20 to 230, fading to 0.6 of
    // their strength on the way.
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 7; i++) {
        const fall = (0.45 * T + i / 7) % 1
        g.save()
        // Multiplying keeps whatever opacity the card has already set. Without save and restore
        // the factors would pile up from gear to gear.
        g.globalAlpha *= wow * (1 - 0.4 * fall)
        gear(g, 140 + 170 * hx(i, 2, 108), 250 * fall - 20, 5 + 2 * (i % 3), 3 * T + i, BRASS[1])
        g.restore()
      }
    },
  }),

  // The shot has three stages: he hides behind the crate, the chain reaches him at 0.46, and from
  // 0.56 he is dragged across to her. The last stage is painted in its own branch, which returns
  // early.
  hunt(S, hero) {
    const { g, t, T } = S
    // Between 0.46 and 0.56 shot is 1 and pull still 0. This short hold is when he is raised,
    // open-mouthed, with the exclamation mark over him.
    const [shot, pull] = [seg(t, 0.36, 0.46), seg(t, 0.56, 0.72)]
    if (pull > 0 && pull < 0.3) Kit.shake(g, T, 4)
    Kit.guildBack(g, T)
    wanted(S)
    const x = lerp(-30, 70, eOut(seg(t, 0, 0.3)))
    Kit.actor(S, hero, x, 232, 0.8)
    // The hand is worked out from her current x, so the chain starts there. She stops at x 70 by t
    // 0.3, before the chain flies at 0.36.
    const hand = Kit.figAt(x, 232, 1.6, 36, 52)
    if (pull > 0) {
      // Here the crate goes down first, so he is dragged in front of it. While he hides, the order
      // is reversed and the crate covers him.
      crate(g)
      const way = eOut(pull)
      // He slides from x 250 to 150 and straightens up as he comes, since the tilt shrinks with
      // the same progress.
      const caught = lerp(250, 150, way)
      Kit.actor(S, 'pugrigre', caught, 232, 0.7, { rot: -0.3 * (1 - way), v: { mouth: 'open' } })
      for (let i = 0; i < 3; i++) chain(g, caught - 16, 172 + 14 * i, caught + 16, 178 + 14 * i, 1, STEEL)
      // Both ends are found anew each frame, so the chain shortens as he is pulled in.
      chain(g, hand.x, hand.y, caught - 4, 182, 1, STEEL)
      addGlow(g, caught - 4, 182, 10, '#8a7aff', 0.6)
      // Without this return he would be painted a second time, still behind the crate.
      return
    }
    S.fig('pugrigre', 250, shot === 1 ? 268 : 276, { k: 2, s: 0.7, v: shot === 1 ? { mouth: 'open' } : undefined })
    // The three dots show only until the chain is fired. Each pulses between 0.1 and 0.4 opacity,
    // slightly out of step with the others.
    for (let i = 0; i < 3 && shot === 0; i++) {
      ell(g, rgba('#ffffff', 0.25 + 0.15 * sin(4 * T + i)), 240 + 8 * i, 170 - 4 * i, 3, 3)
    }
    if (shot > 0) {
      // The last number but one is how far the chain has got, so it grows from her hand and is
      // whole at shot 1.
      chain(g, hand.x, hand.y, 240, 186, shot, STEEL)
      addGlow(g, 240, 186, 10, '#8a7aff', 0.6 * shot)
    }
    crate(g)
    if (shot === 1) Kit.lettering(g, '!', 252, 148, Kit.serif(18), '#ffffff')
  },

  gears(S, hero) {
    const { g, t, T } = S
    // The stages meet end to end: the swing ends where the hit begins, at 0.3, and the hit ends
    // where the healing begins, at 0.5.
    const [swing, hit, heal] = [seg(t, 0.14, 0.3), seg(t, 0.3, 0.5), seg(t, 0.5, 0.8)]
    if (hit > 0 && hit < 0.2) Kit.shake(g, T, 5)
    Kit.plainBack(g, T, true)
    rect(g, '#6a4a2a', 218, 170, 4, 62)
    rect(g, '#c8a870', 206, 176, 28, 18)
    ell(g, '#c8a870', 220, 166, 9, 9)
    // The greatsword is painted separately below because it has to swing, so the figure starts
    // from the unarmed look. As const keeps 'open' a literal type instead of a plain string.
    const v = { ...Kit.unarmed({ look: S.look('rageplo') }), mouth: hit > 0 ? 'open' : undefined } as const
    Kit.actor(S, 'rageplo', 100, 232, 0.8, { v })
    const hand = Kit.figAt(100, 232, 1.6, 36, 54)
    // The trail is drawn only while the blade moves. The sword itself is drawn in every frame,
    // raised before the swing and lowered after it.
    if (swing > 0 && swing < 1) Kit.smear(g, hand.x, hand.y, 66, -2.4, 3.6 * swing - 2.4, 0.9)
    Kit.greatsword(g, hand.x, hand.y, lerp(-1.4, 1.9, eOut(swing)), 62)
    // She trembles by up to 1.5 either way from the hit until the healing ends, about t 0.3 to
    // 0.8.
    Kit.actor(S, hero, 180 + (hit > 0 && heal < 1 ? 1.5 * sin(40 * T) : 0), 232, 0.8, { flip: true })
    const run = eOut(seg(t, 0.44, 0.56))
    Kit.actor(S, 'zibek', lerp(350, 276, run), 232, 0.78, { flip: true, v: heal > 0 ? { mouth: 'open' } : undefined })
    if (hit > 0) {
      addGlow(g, 176, 160, 20 * (1 - hit), '#ffffff', 0.9)
      for (let i = 0; i < 7; i++) {
        const angle = 2.6 * hx(i, 1, 109) - 1.3
        const way = (40 + 40 * hx(i, 2, 109)) * eOut(hit)
        // The gears burst up to 1.3 radians to either side of straight up. The squared term draws
        // them down later and later harder: one thrown straight up by 60 ends at 160 - 60 + 70 =
        // 170.
        const y = 160 - way * cos(angle) + 70 * hit * hit
        gear(g, 178 + way * sin(angle), y > 232 ? 230 : y, 3 + 2 * (i % 3), y > 232 ? i : 8 * T + i, BRASS[i % 2])
      }
    }
    if (heal > 0 && heal < 1) {
      addGlow(g, 180, 170, 34, '#7aff9a', 0.4 * (0.5 + 0.5 * sin(10 * T)))
      for (let i = 0; i < 5; i++) {
        // The five crosses rise from y 200 to 130 a fifth of a cycle apart, and are fully faded
        // when they start over.
        const rise = (0.8 * T + i / 5) % 1
        cross(g, 160 + 10 * i, 200 - 70 * rise, 1 - rise)
      }
    }
    // The word comes up once the healing is 0.6 through, near t 0.68, and stays, since heal rests
    // at 1.
    if (heal >= 0.6) Kit.shout(g, 'ИММУНИТЕТ', 132, 78, 12, '#d8d0ff', 1, '#1a0806')
  },
}

/** His picture on the wall. */
function wanted(S: Kit.CineStage): void {
  const { g } = S
  rect(g, '#efe0c0', 184, 36, 88, 78)
  rect(g, '#c8b080', 184, 36, 88, 3)
  // The portrait goes on after the paper and before the lettering, so his name stays readable
  // across it. All three are centred on x 228.
  S.bust('pugrigre', 228, 104, 52)
  Kit.lettering(g, 'РАЗЫСКИВАЕТСЯ', 228, 48, Kit.serif(8), '#8a2a1a')
  Kit.lettering(g, 'ПУГРИГРЕ', 228, 110, Kit.serif(8), '#1a1418')
}

function crate(g: Kit.Context): void {
  // The crate spans x 222 to 278, centred on 250, the spot where he hides. Move both together.
  rect(g, '#6a4a2a', 222, 178, 56, 62)
  rect(g, '#8a6a3a', 222, 178, 56, 4)
  for (const band of [196, 216]) rect(g, '#4a3220', 222, band, 56, 4)
}

function cross(g: Kit.Context, x: number, y: number, a: number): void {
  // Rounding puts the bars on whole pixels, so the small cross stays sharp as it rises. Where the
  // two bars overlap, a half-clear cross is a little denser.
  rect(g, rgba('#8affb0', a), Math.round(x) - 1, Math.round(y) - 4, 3, 9)
  rect(g, rgba('#8affb0', a), Math.round(x) - 4, Math.round(y) - 1, 9, 3)
}

// Each entry is the speaker and then the line, under the name of the beat it belongs to.
Kit.LINES.mitolar = {
  hunt: ['Митолар', 'Правая рука за арест. Левая уже держит.'],
  gears: ['Митолар', 'Две шестерёнки воздержались и ушли.'],
}
Kit.QUOTES.mitolar = 'Решено: вступаю. Один палец против.'
