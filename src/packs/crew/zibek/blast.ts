// Zibek comes as a goddess and goes home in a cage. Everything between counts as a miracle.
import { t as inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

// Tells her blast as a row of beats, from her card through the spring, the lake, the gators and
// the sledge to the pose. The beat names join the tables: lengths and sounds stand here, pictures
// in PAINTERS, speech in LINES. Every picture is worked out afresh from t and T, and hx with fixed
// arguments gives drops and sparks the same scatter each frame. The two lake beats share bathing,
// and sunset is the backdrop of the drag.
Kit.CUTS.zibek = {
  rim: '#8ad0ff',
  brief: 'gators',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
    rise: '1.3: 0.1 splash, 0.55 buff',
    cage: '1: 0.1 splash, 0.45 heal',
    gators: '1: 0.2 hit, 0.45 hit, 0.7 break',
    drag: '1.1: 0.15 step, 0.6 step',
    pose: '1.4: 0.1 glint, 0.2 star5',
  }),
}

const { ell, eOut, hx, LH, LW, lerp, path, poly, rect, rgba, seg, addGlow, vgrad } = Kit
const { max, PI, round, sin } = Math
const DROP = '#bfe8ff'

Kit.PAINTERS.zibek = {
  card: Kit.advCard({
    name: 'Зибек',
    cls: 'верховная жрица',
    stats: [
      ['Сила', 0.9],
      ['Ловкость', 0.86],
      ['Магия', 0.96],
      ['Интеллект', 0.12],
    ],
    big: ['Удача', '#5aa0e0', '#d8f0ff'],
    bigMax: 0.05,
    stamp: 'НИЖЕ НЕ БЫВАЕТ',
    // Rain over the card, which grows visible with wow. Each drop falls from y -20 to 230 and
    // loses half its opacity on the way.
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 14; i++) {
        const fall = (0.6 * T + hx(i, 1, 61)) % 1
        ell(g, rgba(DROP, wow * (1 - 0.5 * fall)), 130 + 190 * hx(i, 2, 61), 250 * fall - 20, 1.4, 2.4)
      }
    },
  }),

  rise(S, hero) {
    const { g, t, T } = S
    const holy = seg(t, 0.4, 0.9)
    // Her feet travel from 370, far below the basin, to 176, which is 26 above the water line at
    // 202. The jet, the clip and the splashes all take their cue from this one number.
    const foot = lerp(370, 176, eOut(seg(t, 0.05, 0.65)))
    vgrad(g, 0, LH, [
      [0, '#0a1430'],
      [0.6, '#1a2a5a'],
      [1, '#0a1020'],
    ])
    Kit.lighter(g, () => {
      for (let i = 0; i < 9; i++) {
        const x = 40 + 30 * i + 6 * sin(T + i)
        poly(g, rgba('#fff6d0', holy * (0.1 + 0.06 * sin(2 * T + 2 * i))), [x - 6, 0, x + 6, 0, x + 26, LH, x - 26, LH])
      }
    })
    addGlow(g, 160, 40, 90, DROP, 0.4 * holy)
    ell(g, '#5a6070', 160, 202, 84, 14)
    ell(g, '#3a4050', 160, 202, 78, 11)
    ell(g, '#4aa0d8', 160, 202, 70, 8)
    // Cuts off everything below the water line, so she seems to come up out of the basin. Without
    // it her legs would show across the stone while foot is still greater than 202.
    Kit.clip(g, -60, 0, 440, 202, () => {
      // The jet fills the gap between the water and her feet. Until they are above the surface its
      // height, 202 - foot, would be negative.
      if (foot < 202) {
        rect(g, rgba('#8ad0ff', 0.85), 146 + sin(9 * T), foot, 28, 202 - foot)
        for (let i = 0; i < 4; i++) rect(g, '#ffffff', 149 + 7 * i, round(foot + ((30 * T + 9 * i) % 24)), 1, 7)
      }
      S.fig(hero, 160, foot, { k: 2, s: 0.8 })
    })
    // The limit of 230 starts the splashing a little before her feet break the surface.
    for (let i = 0; i < 16 && foot < 230; i++) {
      const way = (1.6 * T + i / 16) % 1
      const x = 160 + (i % 2 ? 1 : -1) * (14 + (24 + 26 * hx(i, 1, 62)) * way)
      // The product way * (1 - way) is 0 at both ends and 0.25 in the middle, so each drop leaves
      // the water at 200, arcs and falls back. With a factor of 1 it rises 37.5 pixels.
      ell(g, DROP, x, 200 - 150 * (0.5 + hx(i, 2, 62)) * way * (1 - way), 1.6, 2.2)
    }
    rect(g, '#5a6070', 76, 206, 168, 6)
    // Her worshippers bow.
    for (let i = 0; i < 14; i++) {
      // The bow is a dip of up to 6 pixels that grows with holy, so they stand still until she
      // shines. The shift of 0.6 per head sends it along the row as a wave.
      const [x, y] = [10 + 23 * i, 224 + 6 * holy * max(0, sin(5 * T + 0.6 * i))]
      ell(g, '#120a14', x, y, 9, 9)
      ell(g, '#120a14', x, y + 20, 13, 15)
    }
  },

  cage(S, hero) {
    const { g, t, T } = S
    const lit = seg(t, 0.2, 0.4)
    // The lake clears from 0 to 0.6 by the end of this beat, and gators starts at 0.6, so the
    // water matches across the cut.
    bathing(S, 0.6 * seg(t, 0.2, 1), () => {
      Kit.cage(g, 160, 70, 100, 130)
      S.bust(hero, 160, 196, 116, { v: { closed: true } })
    })
    // The cage is drawn twice at the same place: inside bathing it stands behind her and under the
    // water's tint, here its bars pass in front of her. Both calls need the same numbers.
    Kit.cage(g, 160, 70, 100, 130)
    for (const from of [0.2, 0.42, 0.64]) {
      // Each ring takes 0.7 to spread and fade. The last starts at 0.64, so it is only half way
      // out when the beat ends at 1.
      const q = seg(t, from, from + 0.7)
      if (q > 0 && q < 1) Kit.arc(g, rgba(DROP, 1 - q), 1, 160, 152, lerp(50, 200, q), lerp(6, 24, q))
    }
    addGlow(g, 160, 140, 60, DROP, 0.4 * seg(t, 0.2, 0.5))
    for (let i = 0; i < 14; i++) {
      const up = (0.5 * T + hx(i, 1, 63)) % 1
      Kit.star4(g, 70 + 180 * hx(i, 2, 63), lerp(160, 50, up), 2.5, '#ffffff', lit * (1 - up))
    }
  },

  gators(S, hero) {
    const { g, t, T } = S
    const hits = [0.2, 0.45, 0.7]
    // The jaws and the count of bites run on this clock, so they pause together, while the shards,
    // the words and the shaking go on with t.
    const clock = Kit.freeze(t, hits, 0.06)
    const landed = hits.filter((hit) => clock >= hit).length
    if (t > 0.2) Kit.shake(g, T, 3 * (1 - seg(t, 0.7, 0.85)))
    bathing(S, 0.6, () => {
      S.bust(hero, 160, 196, 116, { v: { mouth: 'open' } })
      Kit.tears(S, hero, 160, 196, 116, seg(t, 0.1, 0.3))
    })
    // The first bite bends the left bars by 4 and 2, the second the right ones by -2 and -5. The
    // third changes nothing here, since no bar waits for more than two.
    const bend = [4, 2, 0, 0, 0, 0, 0, -2, -5].map((aside, i) => (landed > (i < 4 ? 0 : 1) ? aside : 0))
    Kit.cage(g, 160, 70, 100, 130, bend)
    // A jaw opens and shuts within 0.25, from 0.15 before its bite to 0.1 after. For the first
    // bite that is 0.05 to 0.3. Outside that span the sine is 0 and the mouth stays shut.
    const jaw = (i: number): number => sin(PI * seg(clock, hits[i] - 0.15, hits[i] + 0.1))
    Kit.gator(g, 68, 150, 1, jaw(0))
    Kit.gator(g, 252, 154, 1, jaw(1), -1)
    Kit.gator(g, 200, 214, 1.5, jaw(2), -1)
    const font = Kit.serif(12)
    // The points are matched to hits by index, so the order has to be left, right, bottom, like
    // the gators above.
    for (const [i, [x, y]] of [
      [108, 140],
      [212, 144],
      [164, 196],
    ].entries()) {
      const q = seg(t, hits[i], hits[i] + 0.3)
      if (q <= 0 || q >= 1) continue
      Kit.shards(g, q, x, y, 8, 5 + i, '#8a8a98', 30)
      const word = inLang('Хрусь!', 'Crunch!')
      // The dark copy goes first and the white one lies a pixel up and to the left, which leaves a
      // thin shadow that keeps the word readable.
      Kit.lettering(g, word, x - 18, y - 22 - 10 * q, font, rgba('#1a0c06', 1 - q), 'left')
      Kit.lettering(g, word, x - 19, y - 23 - 10 * q, font, rgba('#ffffff', 1 - q), 'left')
    }
  },

  drag(S, hero) {
    const { g, t, T } = S
    const pull = (from: number): number => eOut(seg(t, from, from + 0.25))
    // Two tugs of 10 pixels with a rest between them: x is 96 at first, 106 from 0.35 to 0.55 and
    // 116 from 0.8 on. The sledge, the cage, the tears and the track all hang on x.
    const x = 96 + 10 * pull(0.1) + 10 * pull(0.55)
    sunset(g, T)
    // The track trails off to the left in eight dashes, paling from 0.7 to 0.21, and i % 2 sets
    // every other one a pixel lower so that it looks rough.
    for (let i = 0; i < 8; i++) rect(g, rgba('#7a5c38', 0.7 - 0.07 * i), round(x - 62 - 16 * i), 211 + (i % 2), 11, 2)
    rect(g, '#6a4424', round(x - 50), 206, 100, 6)
    S.bust(hero, x, 204, 92, { v: { closed: true } })
    Kit.tears(S, hero, x, 204, 92, 0.6)
    // It stands on the sledge: no chain holds it.
    Kit.clip(g, -60, 86, 440, 154, () => Kit.cage(g, x, 106, 84, 100))
    const lean = -0.2 - 0.06 * sin(PI * seg(t, 0.1, 0.35))
    Kit.actor(S, 'pugrigre', 250, 226, 0.85, { rot: lean })
    // Repeats the place, scale and lean given to the actor, so the rope ends in the hand even as
    // the puller leans into the first tug.
    const hand = Kit.handOf(S, 'pugrigre', 250, 226, { k: 2, s: 0.85, rot: lean }, -1)
    path(g, '#c8a060', 2, [x + 42, 188, hand.x, hand.y])
    if (t > 0.35) Kit.sweat(g, T, 208, 92)
  },
}

/** The lake, in which `inside` paints who sits in the cage: the water covers what is below its surface. */
function bathing({ g, T }: Kit.CineStage, clean: number, inside: () => void): void {
  // lakeBack both paints the lake and returns the colour for the veil below, so it has to run
  // before inside and the veil after it.
  const water = Kit.lakeBack(g, T, clean)
  inside()
  g.save()
  // Multiplies instead of setting, so a fade already in force on the canvas still counts. The save
  // and restore keep the thinner alpha away from the surface line and from later drawing.
  g.globalAlpha *= 0.55
  vgrad(g, 150, LH, [
    [0, water],
    [1, '#0a2a4a'],
  ])
  g.restore()
  rect(g, rgba('#e8f8ff', 0.6), 0, 150, LW, 1)
}

/**
 * Stacks the sky, hills, water and shore from the back. The bands overlap by 2 pixels, hills to
 * 124 over water from 122 and water to 160 over shore from 158, so no gap can open between them.
 */
function sunset(g: Kit.Context, T: number): void {
  vgrad(g, 0, 122, [
    [0, '#f0a060'],
    [1, '#f8d8a8'],
  ])
  addGlow(g, 60, 96, 50, '#fff0c0', 0.5)
  ell(g, '#fff0c0', 60, 96, 14, 14)
  poly(g, '#3a5a3a', [0, 112, 60, 104, 130, 114, 210, 100, 270, 110, 320, 104, 320, 124, 0, 124])
  vgrad(g, 122, 160, [
    [0, '#6ab8e8'],
    [1, '#4a98d0'],
  ])
  for (let i = 0; i < 12; i++) {
    // The glints drift right and wrap after 440 pixels. Taking off 60 makes them run from -60 to
    // 380, so they come round outside the span of 0 to 320 that the hills cover.
    const x = ((440 * hx(i, 1, 64) + 8 * T) % 440) - 60
    rect(g, rgba('#ffffff', 0.5), round(x), round(126 + 30 * hx(i, 2, 64)), 8, 1)
  }
  vgrad(g, 158, LH, [
    [0, '#d8c090'],
    [1, '#a88a5a'],
  ])
}

// Each entry is the speaker and then the words, under the name of the beat in which they are said.
// The card and the pose have no speech.
Kit.LINES.zibek = {
  rise: ['Зибек', 'Узрите богиню источника! Монетки бросайте сюда!'],
  cage: ['Зибек', 'Я завариваюсь. Час, и озеро святое.'],
  gators: ['Зибек', 'Чудо засчитано! Поднимайте! ПОДНИМАЙТЕ!'],
  drag: ['Зибек', 'Не выйду! Теперь это мой храм!'],
}
Kit.QUOTES.zibek = 'Я пришла! Это чудо. Вычтите его из долга.'
