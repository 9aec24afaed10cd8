// Plagyl has seven viewers, until somebody else is on her stream; and a target who is sorry to be missed.
import { fmt } from '../../../core/format.ts'
import { inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

// Sets up Plagyl's film: a table of beats with their sound cues, painters for three of those
// beats, and the spoken lines. The painters are keyed by beat name, so a renamed beat needs the
// same change in CUTS, PAINTERS and LINES. Inside a painter, t picks the stage of the action,
// while T drives motion that loops. The cues are tuned to those stages: the splash at 0.44 falls
// where the trick starts, and the whoosh at 0.58 just after the hoop leaves the hand at 0.56.
// Moving one means moving the other.
Kit.CUTS.plagyl = {
  rim: '#ff9a5a',
  brief: 'stream',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 confirm',
    stream: '1.2: 0.1 text, 0.36 whoosh, 0.44 splash, 0.52 glint, 0.6 chest, 0.78 deny',
    knives: '1.2: 0.16 swing, 0.26 hit, 0.36 hit, 0.46 hit, 0.58 whoosh, 0.82 deny',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, eOut, fan, firework, hoop, hx, lerp, rect, rgba, seg, addGlow } = Kit
const { cos, floor, min, PI, round, sin } = Math
const SPARKS = ['#ff6a3a', '#ffd040', '#ff8ad8', '#8ad8ff']
const NAMES = ['#ffd070', '#8ad8ff', '#ff8ad8', '#8affc0']
const REGULARS = ['привет, малышка!', 'Малышка Плагил!', 'огонька бы', 'ку']
/**
 * The order counts: the list is revealed from its end, so the question about the one in red is the
 * first line seen.
 */
const CROWD = ['ЗИБЕК!', 'ЗИБЕК!!!', 'вот это богиня', 'ещё фокус!', 'я за новенькую', 'чаевые: 100 докло', 'а кто в красном?']

Kit.PAINTERS.plagyl = {
  card: Kit.advCard({
    name: 'Плагил',
    cls: 'уличный артист',
    stats: [
      ['Сила', 0.4],
      ['Ловкость', 0.66],
      ['Магия', 0.5],
      ['Интеллект', 0.46],
    ],
    big: ['Харизма', '#e8502a', '#ffe0c0'],
    stamp: 'В ЭФИРЕ!',
    fx(g, wow, _, { T }) {
      g.save()
      // Multiplying keeps a fade that is already in force: 0.5 with a wow of 0.4 gives 0.2. The
      // restore below stops this alpha from leaking into later drawing.
      g.globalAlpha *= wow
      for (const [i, col] of SPARKS.entries()) {
        firework(g, 160 + 140 * hx(i, 1, 110), 30 + 120 * hx(i, 2, 110), (0.5 * T + i / 4) % 1, col, i)
      }
      g.restore()
    },
  }),

  stream(S, hero) {
    const { g, t, T } = S
    // Three stages follow one another: the guest rises while the hero is pushed from 110 to 58,
    // the trick runs from 0.44 to 0.62, and the anger grows from 0.66.
    const pop = eOut(seg(t, 0.34, 0.44))
    const trick = seg(t, 0.44, 0.62)
    const angry = seg(t, 0.66, 0.74)
    Kit.guildBack(g, T)
    if (pop > 0) S.bust('zibek', 180, lerp(290, 240, pop), 120, { flip: true, v: { mouth: 'open' } })
    const x = lerp(110, 58, pop)
    // Before 0.34 the mouth flaps with the sign of the sine. After that it stays shut until the
    // anger starts, and then stays open.
    const talks = t < 0.34 ? sin(12 * T) > 0 : angry > 0
    S.bust(hero, x, 240, 124, { v: talks ? { mouth: 'open' } : undefined })
    if (trick > 0) {
      fan(g, 216, 176, 16, -2.4, -0.7, '#4a9ad8', '#e8f0ff')
      // Twelve drops, a twelfth of a cycle apart, leave the fan at y 158. The product way * (1 -
      // way) is 0 at both ends and 0.25 halfway, so a drop going straight up peaks 60 above its
      // start and falls back to the same height.
      for (let i = 0; i < 12; i++) {
        const way = (1.4 * T + i / 12) % 1
        const angle = 1.6 * hx(i, 1, 111) - 0.8
        const up = 240 * way * (1 - way) * cos(angle)
        ell(g, '#bfe8ff', 216 + 60 * way * sin(angle), 158 - up, 2, 2.6)
      }
      // The flowers open one after another, flower i once trick passes i / 8. The factor 1.6 lets
      // the last one finish: at trick 1 it gets 1.6 - 0.6 = 1.
      for (let i = 0; i < 4; i++) Kit.flower(g, 160 + 26 * i, 136 - 10 * sin(1.7 * i), 1, Kit.cl(1.6 * trick - 0.2 * i), 0)
    }
    // Alone she has 7 viewers, then 8 from t 0.125 and 9 from t 0.25, which is what her line in
    // LINES counts aloud. With the guest there the count climbs from 12 to 4096.
    onAir(g, t < 0.34 ? 7 + floor(8 * t) : round(lerp(12, 4096, eOut(trick))))
    const lines = pop > 0 ? CROWD.slice(-min(7, 1 + floor(9 * trick))) : REGULARS
    // The offset gives a line the colour of its place in CROWD, not of its row. With two lines
    // shown it is 5, so the last line is still number 6 and keeps its colour as rows are added.
    chat(g, lines, pop > 0 ? CROWD.length - lines.length : 0)
    // Tips start at trick 0.4, about t 0.51, next to the glint cue at 0.52. They fly from the chat
    // panel towards the guest.
    for (let i = 0; i < 5 && trick > 0.4; i++) {
      const way = (1.1 * T + i / 5) % 1
      Kit.coin(g, lerp(276, 190, way), lerp(60, 150, way) - 30 * sin(PI * way), 2.6, 8 * T + i)
    }
    // Position and size repeat those of the hero's bust above, so the anger mark stays by her head
    // as she is pushed aside. Change both together.
    const eye = Kit.bustAt(S.look(hero), x, 240, 124, 1)
    Kit.anger(g, eye.x + 22 * eye.u, eye.y - 20 * eye.u, 1.2, angry)
  },

  knives(S, hero) {
    const { g, t, T } = S
    Kit.plainBack(g, T, true)
    rect(g, '#7a4a2a', 196, 92, 80, 140)
    rect(g, '#9a6a3a', 196, 92, 80, 3)
    for (let r = 0; r < 4; r++) Kit.arc(g, r % 2 ? '#e8e0d0' : '#c83a2a', 4, 236, 150, 34 - 8 * r, 52 - 12 * r)
    // The keys after the spread win. Until 0.6 mouth is an explicit undefined, which still
    // replaces a mouth that came from the spread.
    const v = { ...Kit.unarmed({ look: S.look('rageplo') }), blush: true, mouth: t > 0.6 ? 'open' : undefined } as const
    Kit.actor(S, 'rageplo', 236, 232, 0.78, { flip: true, v })
    Kit.actor(S, hero, 70, 232, 0.78, { v: Kit.without({ look: hero }, 'firehoop') })
    // The point is worked out from the same 70 and 232 at which the hero was drawn, and 1.56 is
    // twice her 0.78. If she is moved or resized, this and the temple below must follow, or the
    // knives leave from thin air.
    const hand = Kit.figAt(70, 232, 1.56, 36, 52)
    // SPOTS is declared further down. That works because this body runs only when the beat is
    // painted, after the module has loaded.
    for (const [i, [x, y]] of SPOTS.entries()) {
      // A throw takes 0.08 and the next one starts as it lands, so one knife is in the air at a
      // time. The fifth flies from 0.44 to 0.52, before the hoop leaves at 0.56.
      const fly = seg(t, 0.12 + 0.08 * i, 0.2 + 0.08 * i)
      if (fly === 0) continue
      if (fly < 1) {
        // The lift is 30 halfway and 0 at both ends, so the flight ends exactly on the spot where
        // the stuck knife is drawn.
        const at = { x: lerp(hand.x, x, fly), y: lerp(hand.y, y, fly) - 30 * sin(PI * fly) }
        addGlow(g, at.x, at.y, 8, '#ff7a3a', 1)
        knife(g, at.x, at.y, 20 * T)
      } else {
        // Stuck knives lean by the side they are on. The one at x 236, on the centre line, counts
        // as right.
        knife(g, x, y, x < 236 ? 0.3 : PI - 0.3)
        Kit.star4(g, x, y, 5, '#fff4b0')
      }
    }
    const ring = seg(t, 0.56, 0.74)
    // The hoop's path ends at x 330, well past the board's right edge at 276, and it is no longer
    // drawn once it gets there.
    if (ring > 0 && ring < 1) hoop(g, lerp(hand.x, 330, ring), lerp(hand.y, 120, ring) - 20 * sin(PI * ring), 16, T, 1)
    // The hearts begin with the target's open mouth at 0.6. They fade as they rise, so the jump
    // back to the bottom does not show.
    for (let i = 0; i < 4 && t > 0.6; i++) {
      const rise = (0.7 * T + i / 4) % 1
      Kit.heart(g, 214 + 14.7 * i, 120 - 50 * rise, 4.5, 1 - rise)
    }
    const temple = Kit.figAt(70, 232, 1.56, 30, 12)
    ell(g, rgba('#bfe8ff', seg(t, 0.74, 0.8)), temple.x + 12, temple.y, 2.2, 3.4)
  },
}

/** Where the knives go in, around the figure before the board. */
const SPOTS = [
  [204, 110],
  [268, 120],
  [200, 176],
  [272, 186],
  [236, 98],
]

/**
 * The origin lies where the blade meets the guard: the blade runs up to -18 and the grip down to
 * 12. So x and y place the guard, not the tip, and the spin turns about it.
 */
function knife(g: Kit.Context, x: number, y: number, angle: number): void {
  Kit.pinned(g, x, y, 1, angle, () => {
    rect(g, '#d8dce4', -1.5, -18, 3, 18)
    rect(g, '#ffffff', -1.5, -18, 1, 18)
    rect(g, '#d8b050', -4, 0, 8, 2)
    rect(g, '#5a3a20', -2, 2, 4, 10)
  })
}

/** Under the plate that counts the results. */
function onAir(g: Kit.Context, viewers: number): void {
  rect(g, '#c82a2a', 12, 18, 8, 8)
  Kit.lettering(g, 'ЭФИР', 24, 26, Kit.serif(9), '#ffffff', 'left')
  // The label is translated before the number is joined on. The joined text changes with the
  // count, so it could not be a dictionary key.
  Kit.lettering(g, `${inLang('Зрителей: ')}${fmt(viewers)}`, 12, 40, Kit.serif(9), '#ffd8a0', 'left')
}

/** `first` is the number of the first line, which decides the colours. */
function chat(g: Kit.Context, lines: readonly string[], first: number): void {
  // The panel ends at y 140 and rows are 14 apart from 42, so the seventh line sits at 126. An
  // eighth would land on the edge.
  rect(g, rgba('#000000', 0.45), 236, 30, 78, 110)
  for (const [i, line] of lines.entries()) Kit.words(g, line, 240, 42 + 14 * i, Kit.serif(8, false), 72, NAMES[(first + i) % 4])
}

// Keyed by beat, with the speaker first and then the words. The card and the pose have none here.
Kit.LINES.plagyl = {
  stream: ['Плагил', 'Восьмой! Девятый! ...Вы все к ней?'],
  knives: ['Рагепло', 'Мимо! Опять мимо! Прошу вас, ближе!'],
}
Kit.QUOTES.plagyl = 'Восьмой зритель — это ты! Стой там, я загораюсь!'
