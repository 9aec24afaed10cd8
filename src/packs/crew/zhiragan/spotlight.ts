// Zhiragan wakes the queue, takes the medicine that a robot refuses, and corrects the height chart.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

// Registers her turn in the spotlight as four beats. The names booth, candy, height and pose tie
// the tables together: each has its length and sounds here, a painter in PAINTERS and a line in
// CUT_LINES, so a renamed beat must change in all three. The painters work out each picture from t
// and T alone and remember nothing between frames. Their turning points follow the sound times in
// these strings, so the two are tuned together.
Kit.CUTS.zhiragan = {
  brief: 'candy',
  jury: 'pose',
  beats: scene({
    booth: `${Kit.BAR}: 0.1 step, 0.5 text, 0.9 whoosh, 1.2 heal, 1.45 sparkle`,
    candy: `${Kit.BAR}: 0.1 select, 0.6 scan, 0.75 deny, 1.05 whoosh, 1.3 chest`,
    height: `${Kit.BAR}: 0.15 step, 0.45 step, 0.75 step, 1.15 heal, 1.5 shutter`,
    pose: `${Kit.BAR}: 0.05 lever, 0.3 heal, 0.6 cheer, 0.9 shutter, 1.4 star5`,
  }),
}

const { ell, eOut, hx, lerp, path, poly, rect, rgba, seg, addGlow } = Kit
const { cos, max, sin, PI } = Math
const SEA = '#7af0e0'
const HEAL = '#7aff9a'

/**
 * The parts of the booth that stay the same, drawn at fixed places and put down at 0, 0. The word
 * on the white board is lettered separately in booth, on every call.
 */
const paintedBooth = Kit.thing((g) => {
  rect(g, '#e0e8ee', 32, 174, 116, 48)
  for (let i = 0; i < 4; i++) rect(g, '#b8c8d4', 36 + 28 * i, 206, 24, 12)
  rect(g, '#8ab0b8', 30, 168, 120, 6)
  rect(g, '#ffffff', 42, 180, 96, 20)
  Kit.plus(g, 54, 190, 7, '#e03a4a', 1)
})

/**
 * Only the furniture: the beat called booth is painted by tonics, which calls this after drawing
 * her, so the counter covers her lower half.
 */
function booth(g: Kit.Context): void {
  ell(g, 'rgba(0, 0, 0, 0.4)', 90, 222, 66, 5)
  paintedBooth(g, 0, 0)
  Kit.lettering(g, 'МЕДПУНКТ', 101, 194, `bold 11px ${Kit.SERIF}`, '#2a4a5a')
}

/** A bottle of her tonic with its middle at the point. */
function tonic(g: Kit.Context, x: number, y: number): void {
  rect(g, '#3a8ae0', x - 4, y - 5, 8, 12)
  rect(g, '#a8dcff', x - 3, y - 4, 2, 9)
  rect(g, '#e8c060', x - 2, y - 9, 4, 4)
}

/**
 * She throws a bottle to each of three sleepers, and each wakes as it lands. One delay of 0.12 per
 * guest runs through the throw, the waking and the healing cross, which keeps the three in step
 * for everyone.
 */
function tonics(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, 90, 0.5)
    booth(g)
    for (let i = 0; i < 3; i++) tonic(g, 108 + 10 * i, 161)
    for (const [i, id] of ['shozhim', 'pugrigre', 'blipefor'].entries()) {
      const x = 190 + 46 * i
      // Waking starts just before the bottle arrives: for the first guest the throw lasts from 0.8
      // to 1.05 and the waking from 1 to 1.3. The third runs 0.24 later. The slump and the blue
      // tint both shrink with fading, so they are gone when perk reaches 1.
      const perk = seg(t, 1 + 0.12 * i, 1.3 + 0.12 * i)
      const fading = 1 - perk
      Kit.guest(S, Kit.lookOf(id, S.game, false), x, 0.56, { hop: -4 * fading, tint: '#5a6a90', ta: 0.35 * fading })
      // Two letters half a cycle apart, so one is rising while the other fades. Testing perk in
      // the loop's condition drops them altogether once the guest is awake.
      for (let k = 0; perk < 1 && k < 2; k++) {
        const phase = (0.7 * T + k / 2 + 0.3 * i) % 1
        const pale = rgba('#d0e0ff', (1 - phase) * fading)
        Kit.lettering(g, 'z', x + 16 + 4 * k, 84 - 20 * phase, `bold 11px ${Kit.SERIF}`, pale)
      }
      const thrown = eOut(seg(t, 0.8 + 0.12 * i, 1.05 + 0.12 * i))
      // The strict bounds hide the bottle before the throw and after the catch. The sine lifts the
      // straight path by 30 at its middle: there y is 141 - 30 = 111.
      if (thrown > 0 && thrown < 1) tonic(g, lerp(118, x, thrown), lerp(152, 130, thrown) - 30 * sin(PI * thrown))
      // The starts are staggered but all three end at 1.8, so the first cross has 0.5 to rise and
      // the third only 0.26.
      const k = seg(t, 1.3 + 0.12 * i, 1.8)
      if (k > 0 && k < 1) Kit.plus(g, x + 12, 90 - 20 * k, 4, HEAL, 1 - k)
    }
  })
}

/** A wrapped one. */
const candy = Kit.thing((g) => {
  // Multiplying by side mirrors one wrapper end into the other. Everything is drawn around 0, 0,
  // so the sweet can be placed and scaled by its middle.
  for (const side of [-1, 1]) poly(g, '#ff9ac8', [8 * side, -1.5, 14 * side, -3, 14 * side, 3, 8 * side, 1.5])
  ell(g, '#d83a80', 0, 0, 9, 6)
  path(g, '#ffffff', 1, [-5, -2, 4, 3])
})

/**
 * The robot scans the sweet and refuses it, so she eats it herself. The phases follow each other:
 * held is done by 0.4, the scan runs from 0.6 to 0.95, eaten from 1 to 1.3, and only then does
 * puff begin.
 */
function sweet(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const held = eOut(seg(t, 0.1, 0.4))
  const scan = seg(t, 0.6, 0.95)
  const eaten = eOut(seg(t, 1, 1.3))
  const puff = seg(t, 1.3, 1.4)
  Kit.wash(g, '#143840', '#0c2028')
  // The shaking keeps full strength from the start of the scan to 0.9 and dies out by 0.95. The
  // test on scan keeps the robot still before that.
  const shake = scan > 0 ? 1 - seg(t, 0.9, 0.95) : 0
  Kit.gynoidAt(S, 238 + 4 * shake * sin(40 * T), 236, 150)
  if (scan > 0 && scan < 1) rect(g, '#ff5a5a', 196, lerp(120, 150, scan), 84, 1)
  if (t > 0.75 && t < 1.1) Kit.lettering(g, '✕', 238, 78, `bold 22px ${Kit.SERIF}`, '#ff4a4a')
  S.bust(hero, 96, 246, 141)
  // Asks for the eye with the same position and size as the bust above. The sweet's path, the
  // cheek and the blush hang on eye.y, so both calls must change together.
  const eye = Kit.bustAt(hero, 96, 246, 141, 1)
  if (eaten < 1) {
    // The inner lerp offers the sweet, from x 150 to 190, and the outer one brings it back to her
    // at 96. The offer is finished long before eaten leaves 0, so the way back starts at 190 and
    // its middle is at 143.
    const [x, y] = [lerp(lerp(150, 190, held), 96, eaten), lerp(160, eye.y + 30, eaten)]
    Kit.hand(g, x, y + 14, 0.6, 1, true, hero)
    candy(g, x, y, 1.4)
  }
  // Puff starts at 1.3, just as eaten reaches 1 and the hand and sweet stop being drawn, so the
  // full cheek takes over from them.
  if (puff > 0) {
    ell(g, hero.skin ?? '#fae4d8', 118, eye.y + 20, 7 * puff, 6 * puff)
    ell(g, rgba('#ff8aa0', 0.6 * puff), 120, eye.y + 20, 3, 2)
    for (let i = 0; i < 3; i++) {
      const k = (0.8 * T + i / 3) % 1
      Kit.heartAt(g, 150 + 12 * i, 120 - 30 * k, 6, puff * (1 - k))
    }
  }
  Kit.vignette(g, 0.4)
}

/**
 * Listed from the top down, since paintChart puts entry i at 70 + 28 * i: '180' gets y 70 and
 * '140' gets y 182. Another entry would land at 210, the lower edge of the board.
 */
const MARKS = ['180', '170', '160', '150', '140']

/**
 * Uses neither t nor T, so the picture is the same in every frame and can serve as a background
 * layer. Anything that moves belongs in height.
 */
function paintChart(g: Kit.Context): void {
  Kit.wash(g, '#5a6a80', '#38445a')
  rect(g, '#eef2f0', 20, 30, 280, 180)
  for (const [i, text] of MARKS.entries()) {
    rect(g, '#7a90a0', 20, 70 + 28 * i, 280, 1)
    Kit.lettering(g, text, 34, 68 + 28 * i, `bold 9px ${Kit.FONT}`, '#3a5064')
  }
}

function height(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const lift = eOut(seg(t, 1.1, 1.4))
  // Before 1.1 the sine gives hops of 10 pixels with peaks at 0.15 and 0.75, and max turns its
  // negative halves into standing still. At 1.1 the sine is negative and lift is 0, so the change
  // to the slow rise of 46 happens on the ground, without a jump.
  const hop = t < 1.1 ? 10 * max(0, sin((PI * t) / 0.3)) : 46 * lift
  Kit.bgLayer(g, 'height chart', paintChart)
  for (const [id, x] of [
    ['klidryfax', 70],
    ['shozhim', 220],
    ['blipefor', 270],
  ] as const)
    Kit.guest(S, Kit.lookOf(id, S.game, true), x, 0.6)
  addGlow(g, 150, 150 - hop, 40, SEA, lift)
  Kit.guest(S, hero, 150, 0.5, { hop })
  // Six short ripples, 60 degrees apart, circle a flat ellipse under her feet. Subtracting hop
  // carries them up with her, and nothing is drawn until lift leaves 0.
  for (let i = 0; lift > 0 && i < 6; i++) {
    const angle = (PI * i) / 3 + 3 * t
    const [x, y] = [150 + 20 * cos(angle), 224 - hop + 6 * sin(angle)]
    path(g, rgba('#b8fff4', lift), 1, [x - 5, y, x, y - 1, x + 5, y])
  }
  // A white flash on the shutter sound at 1.5, strongest at once and gone by 1.7.
  if (t > 1.5) addGlow(g, Kit.CX, Kit.CY, 200, '#ffffff', 0.6 * (1 - seg(t, 1.5, 1.7)))
  Kit.vignette(g, 0.4)
}

/**
 * Hands the shared pose shot two layers: behind is for the crosses and the rings of light, before
 * for the big gourd that slides in from the lower right corner.
 */
function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0.15, 0.6))
  Kit.poseShot(S, hero, SEA, {
    behind() {
      for (let i = 0; i < 12; i++) {
        // hx gets no time, so each cross keeps its own phase and column while T carries it from y
        // 230 up to 10. The sine makes it clear at both ends, which hides the jump back to the
        // bottom.
        const k = (0.25 * T + hx(i, 1, 67)) % 1
        Kit.plus(g, Math.round(30 + 260 * hx(i, 2, 67)), Math.round(lerp(230, 10, k)), 3, HEAL, 0.8 * sin(PI * k))
      }
      for (let i = 0; i < 3; i++) {
        // The three strokes start a third of a turn apart and each covers 1.1 radians, so there
        // are gaps between them as they circle.
        const from = 1.2 * T + (2 * PI * i) / 3
        Kit.arc(g, rgba('#d0fff8', 0.6), 2, 130, 130, 90 + 5 * i, 30 + 2 * i, from, from + 1.1)
      }
    },
    before() {
      Kit.gourd(g, lerp(250, 220, up), lerp(260, 196, up), 2)
    },
  })
}

// The keys have to be the beat names, while the functions may be called otherwise: tonics paints
// booth and sweet paints candy.
Kit.PAINTERS.zhiragan = { booth: tonics, candy: sweet, height, pose }
Kit.CUT_LINES.zhiragan = {
  booth: 'Рецепт: проснуться. Три раза в день.',
  candy: 'Пациент отказался. Приму сама.',
  height: 'Рост записываю я. Метр восемьдесят.',
  pose: 'Снимать только снизу вверх.',
}
Kit.QUOTES.zhiragan = 'Рецепт: аплодировать стоя. Мне так ничего не видно, но помогает.'
