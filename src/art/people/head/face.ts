// The face: skin, expression, nose and mouth, for women and youths and for men.
import { INK, MOUTH, mix } from '../../colours.ts'
import type { Pen } from '../../pen.ts'
import type { Colour, Look } from '../look.ts'
import { accOf, type Mood, manFace, moodOf, type PaletteTones } from '../palette.ts'
import { eye, eyeMale, otherEye } from './eyes.ts'
import { chinMarks, eyeMarks, manMarks } from './face-marks.ts'
import { faceOf } from './face-shape.ts'
import { paintHeadHair } from './hair.ts'
import { paintHeadAcc } from './head-pieces.ts'
import { paintVisor } from './visor.ts'

/** Fringes that lie over a man's brows. */
const OVER_BROWS: readonly Look['bangs'][] = ['wisp', 'sweep', 'sidepart', 'hide', 'swoop']

/** The whole head but for its cap: face, hair and what is worn on them. */
export function paintHead(p: Pen, tones: PaletteTones, look: Look): void {
  // A visor stands in for the whole face, so no eyes, brows or mouth are painted under it. Hair
  // and head pieces still follow.
  if (look.face === 'visor') {
    paintVisor(p, tones, look)
    paintHeadHair(p, tones, look)
  } else {
    const man = manFace(look)
    // A man with closed eyes gets no brows. Otherwise browsMale runs exactly once: before the hair
    // when the fringe is in OVER_BROWS, after it for other fringes. A woman's brows are part of
    // paintFace and thus come before the hair.
    const brows = man && !look.closed
    const covered = OVER_BROWS.includes(look.bangs)
    if (man) paintFaceMale(p, tones, look)
    else paintFace(p, tones, look)
    if (brows && covered) browsMale(p, tones, look)
    paintHeadHair(p, tones, look)
    if (brows && !covered) browsMale(p, tones, look)
  }
  paintHeadAcc(p, tones, look)
}

/** At small sizes only the plainest differences between expressions show. */
function seenMood(p: Pen, look: Look): Mood {
  const mood = moodOf(look)
  if (p.fine) return mood
  // Without a fine pen a narrow or soft eye becomes open, and brows other than low become level.
  // The mouth passes through unchanged because mouthShape does its own reduction to a plain bar.
  return { eye: mood.eye === 'half' ? 'half' : 'open', mouth: mood.mouth, brow: mood.brow === 'low' ? 'low' : 'level' }
}

function paintFace(p: Pen, tones: PaletteTones, look: Look): void {
  const { skin, skinSh, skinDk, lash } = tones
  // The ears come first, so that the face polygon covers their inner halves and only the outer
  // edges stick out.
  p.ell(skin, 18.4, 31.5, 2.2, 3.4)
  p.ell(skin, 45.6, 31.5, 2.2, 3.4)
  p.poly(skin, faceOf(look))
  // The outer points repeat corners of the outline FACE, such as (46, 28) and (39, 42.8). If the
  // outline changes, this shadow has to change with it.
  p.poly(skinSh, [43.5, 27, 46, 28, 44.5, 36.5, 39, 42.8, 36.5, 44, 41.5, 36.5])
  const mood = seenMood(p, look)
  browsFemale(p, tones, mood.brow)

  if (look.closed) {
    for (const x of [22, 35.2]) p.snap(lash, x, 32.4, 7, 1)
    // One short piece sits a unit above each lash line at its outer end: at 21.4 for the left eye
    // and at 42 for the right.
    for (const x of [21.4, 42]) p.snap(lash, x, 31.4, 1, 1)
  } else {
    // Bigger eyes start further out and higher, so that they grow around nearly the same middle.
    // At scale 1.2 the left eye is about 8.2 wide and centred near 25.3, against 25.4 at scale 1.
    const [left, right, y, scale] = look.bigEyes ? [21.2, 34.6, 27, 1.2] : [22, 35.2, 28, 1]
    eye(p, tones, left, y, -1, scale, mood.eye)
    eye(p, tones, right, y, 1, scale, mood.eye)
    // The eyes themselves are drawn fully open for this mood, since lidDrop gives 0 for it. Skin
    // is laid over their upper part, and the lash line at 30.2 overlaps the skin's lower edge at
    // 30.6, which leaves no gap.
    if (mood.eye === 'half') {
      for (const x of [21.4, 34.6]) {
        p.snap(skin, x, 28, 8.2, 2.6)
        p.snap(lash, x, 30.2, 8.2, 1)
        if (p.fine) p.snap(mix(skin, lash, 0.35), x + 0.6, 29.4, 7, 0.8)
      }
    }
  }
  eyeMarks(p, look)

  // eyeMarks has already painted this mask over the lower face, so a nose and mouth drawn now
  // would lie on top of it.
  if (!accOf(look, 'vyrnmask')) {
    p.snap(skinDk, 31.6, 37, 1.1, 1.1)
    const tiny = mood.mouth === 'tiny'
    if (look.mouth === 'open') {
      p.snap('#8a2a3a', 30.4, 41, 3.4, 1.8)
    } else {
      const lip = tiny ? mix(skinDk, MOUTH, 0.45) : look.youth ? mix(skinDk, MOUTH, 0.35) : MOUTH
      mouthShape(p, lip, mix(lip, skin, 0.45), tiny ? 30.8 : 30.4, 41, tiny ? 2.6 : look.youth ? 3.6 : 3.2, mood.mouth)
    }
  }
  if (look.blush) {
    const blush = mix(skin, '#ff6080', 0.35)
    p.snap(blush, 21.5, 36.5, 3.5, 1)
    p.snap(blush, 39, 36.5, 3.5, 1)
  }
  chinMarks(p, tones, look)
}

function paintFaceMale(p: Pen, tones: PaletteTones, look: Look): void {
  const { skin, skinSh, skinDk, lash } = tones
  p.ell(skin, 17.9, 31.5, 2.6, 3.9)
  p.ell(skin, 46.1, 31.5, 2.6, 3.9)
  p.ell(skinSh, 46.4, 32, 1.2, 2)
  p.poly(skin, faceOf(look))
  // Both shadows reuse corners of the matching outline, FACE_V or FACE_M, along the right side and
  // under the chin. Keep them in step with those lists.
  if (look.jaw === 'v') {
    p.poly(skinSh, [43.6, 26, 46.4, 28, 45.4, 35.4, 41.6, 41.4, 35.6, 46.2, 37.8, 43, 41.8, 37.4])
    p.poly(skinSh, [28, 45.4, 36, 45.4, 32, 47.2])
  } else {
    p.poly(skinSh, [43.8, 26, 46.6, 28, 45.8, 35.5, 42.4, 41.8, 36.2, 46.6, 38.4, 43.4, 42.4, 37.6])
    p.poly(skinSh, [25.6, 45.4, 38.4, 45.4, 36.2, 46.6, 27.8, 46.6])
  }

  const mood = moodOf(look)
  if (look.closed) {
    for (const x of [21.6, 35]) p.snap(lash, x, 32, 7.4, 1.2)
  } else {
    // At small sizes a man's lids are open whatever the mood, whereas seenMood keeps the
    // half-closed lid for women and youths.
    const lid = p.fine ? mood.eye : 'open'
    eyeMale(p, tones, 21.4, 29.2, -1, lid)
    // eyeL recolours only the eye at the viewer's right. otherEye swaps the iris tones and leaves
    // lash and skin as they are.
    eyeMale(p, look.eyeL ? otherEye(tones, look.eyeL) : tones, 35.4, 29.2, 1, lid)
    if (lid === 'half') {
      for (const x of [20.4, 34.4]) {
        p.snap(skin, x, 29.2, 8.4, 1.6)
        p.snap(lash, x, 30.6, 8.4, 1)
      }
    }
  }
  manMarks(p, look)

  p.snap(skinDk, 31.6, 35.2, 1.1, 2.6)
  p.snap(skinSh, 30, 38, 4, 0.9)
  if (look.mouth === 'open') {
    p.snap('#6a2a30', 29.2, 41.8, 5, 1.8)
  } else {
    const tiny = mood.mouth === 'tiny'
    // Both widths stay centred on x 32: 30 plus half of 4, and 29.2 plus half of 5.6.
    mouthShape(p, mix(skinDk, INK, 0.25), mix(skinDk, INK, 0.1), tiny ? 30 : 29.2, 41.8, tiny ? 4 : 5.6, mood.mouth)
  }
  p.snap(skinSh, 30.4, 43.2, 3.2, 0.8)
  chinMarks(p, tones, look)
}

/**
 * The corners go one unit up for a smile and one down for the remaining kinds. With x 30.4 and w
 * 3.2 the middle runs from 31.2 to 32.8, and the corners fill 30 to 31.2 and 32.8 to 34, so the
 * pieces meet without overlap.
 */
function mouthShape(p: Pen, colour: Colour, edge: Colour, x: number, y: number, w: number, kind: Mood['mouth']): void {
  if (!p.fine || kind === 'line' || kind === 'tiny') {
    p.snap(colour, x, y, w, 1)
    return
  }
  const corner = kind === 'smile' ? y - 1 : y + 1
  p.snap(colour, x + 0.8, y, w - 1.6, 1)
  p.snap(edge, x - 0.4, corner, 1.2, 1)
  p.snap(edge, x + w - 0.8, corner, 1.2, 1)
}

/**
 * Smaller numbers sit higher on the face. The stern and arch entries only complete the Record, as
 * browsFemale handles those two kinds before it looks here.
 */
const LEVELS: Readonly<Record<Mood['brow'], number>> = { low: 26, high: 24.6, soft: 25, level: 25.4, stern: 25.4, arch: 25.4 }

function browsFemale(p: Pen, { hairDk }: PaletteTones, kind: Mood['brow']): void {
  const brow = (x: number, y: number, w: number): void => p.snap(hairDk, x, y, w, 0.9)
  // Each brow is made of two steps, with the inner one a unit lower, so that both slope down
  // toward the nose.
  if (kind === 'stern') {
    brow(22.4, 25, 2.8)
    brow(25.2, 26, 2.8)
    brow(36, 26, 2.8)
    brow(38.8, 25, 2.8)
  } else if (kind === 'arch') {
    brow(22.4, 25.4, 5.6)
    brow(36, 24.4, 5.6)
  } else {
    brow(22.4, LEVELS[kind], 5.6)
    brow(36, LEVELS[kind], 5.6)
  }
}

function browsMale(p: Pen, { hair, hairDk }: PaletteTones, look: Look): void {
  const colour = mix(hairDk, INK, 0.35)
  const brow = (x: number, y: number, w: number, h: number): void => p.snap(colour, x, y, w, h)
  // Without a mood of its own, or with a pen that is not fine, a man gets the base brows, which
  // have an extra piece at their inner ends.
  const kind = look.mood && p.fine ? moodOf(look).brow : 'base'
  switch (kind) {
    case 'base':
      brow(21, 26.4, 8, 1.8)
      brow(35, 26.4, 8, 1.8)
      brow(27, 27.6, 2.4, 1.2)
      brow(34.6, 27.6, 2.4, 1.2)
      break
    case 'stern':
      brow(21, 25.8, 4.4, 1.8)
      brow(25.2, 26.8, 3.8, 1.8)
      brow(27, 28, 2.4, 1.2)
      brow(38.6, 25.8, 4.4, 1.8)
      brow(35, 26.8, 3.8, 1.8)
      brow(34.6, 28, 2.4, 1.2)
      break
    case 'arch':
      brow(21, 26.4, 8, 1.8)
      brow(27, 27.6, 2.4, 1.2)
      brow(35, 25.2, 8, 1.6)
      brow(41, 26.4, 2, 1)
      break
    default: {
      const y = kind === 'low' ? 27 : kind === 'high' ? 25.4 : kind === 'soft' ? 26.2 : 26.4
      brow(21, y, 8, kind === 'soft' ? 1.2 : 1.8)
      brow(35, y, 8, kind === 'soft' ? 1.2 : 1.8)
    }
  }
  // This fringe is not in OVER_BROWS, so the brows were painted over the hair. A patch of hair
  // from 21 to 30 covers the left brow again.
  if (look.bangs === 'eye') p.snap(hair, 21, 25.4, 9, 4)
}
