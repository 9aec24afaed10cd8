// Gabesku's courtesy takes an hour, her command a word.
import { t as inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

// Adds Gabesku to the blast film by filling the kit's tables under one key: CUTS for timing and
// sounds, PAINTERS for pictures, LINES for spoken text and QUOTES for her motto. The names card,
// speech, rageplo and order tie a beat to its painter, and the last three also to a line, so a
// rename must be made in each table. Painters compute everything from t and T and keep nothing
// between frames. The moments they test follow the sound times in the beats, so the two should be
// changed together.
Kit.CUTS.gabesku = {
  rim: '#6ae0a8',
  brief: 'rageplo',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
    speech: '1.1: 0.1 confirm, 0.4 text, 0.6 cancel',
    rageplo: '1: 0.06 text, 0.36 deny',
    order: '1.2: 0.05 buff, 0.4 swing, 0.5 rumble, 0.52 break, 0.74 text',
    pose: '1.4: 0.1 glint, 0.2 star5',
  }),
}

const { ell, eOut, lerp, poly, rect, rgba, seg } = Kit
const { round, sin } = Math
const GREEN = '#6ae0a8'

/** A standard on its pole. */
function wavingBanner(g: Kit.Context, x: number, y: number, T: number, s = 1): void {
  // Adding x to the phase keeps banners at different places from waving in step.
  const wave = 2 * sin(3 * T + x)
  Kit.placed(g, x, y, 0, s, () => {
    rect(g, '#5a4a3a', -1, -4, 2, 44)
    // The edge at the pole stays put and only the free edge at x = 22 moves, by up to 2 either
    // way.
    poly(g, '#2d5bd3', [1, -2, 22, wave, 22, 34 + wave, 12, 28, 1, 34])
    // The emblem sits halfway along the cloth, so it takes half of the wave and seems to be sewn
    // on.
    const middle = 13 + wave / 2
    poly(g, '#d8b050', [11, middle - 7, 15, middle, 11, middle + 7, 7, middle])
    rect(g, '#ffffff', 10, middle - 2, 2, 4)
  })
}

Kit.PAINTERS.gabesku = {
  card: Kit.advCard({
    name: 'Габеску',
    cls: 'паладин?',
    stats: [
      ['Сила', 0.56],
      ['Ловкость', 0.62],
      ['Магия', 0.5],
      ['Интеллект', 0.7],
    ],
    // Elsewhere the same word is what one owes.
    get big() {
      // Inside a getter the language is asked for whenever the value is read, not once when the
      // module loads.
      return [inLang('Долг', 'Duty'), '#2a5ab8', '#d8e8ff'] as const
    },
    stamp: 'ДВОРЯНСТВО',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 16; i++) {
        // The remainder sends a flake back to the top after each fall, which takes 4 units of T;
        // the offset spreads the sixteen flakes over the height.
        const fall = (0.25 * T + Kit.hx(i, 1, 45)) % 1
        // A fall runs from y = -10, just above the picture, down to 240, so flakes do not pop into
        // view. wow sets their opacity.
        rect(g, rgba('#ffffff', 0.9 * wow), round(130 + 190 * Kit.hx(i, 2, 45) + 6 * sin(T + i)), round(250 * fall - 10), 2, 2)
      }
    },
  }),

  speech(S, hero) {
    const { g, t, T } = S
    Kit.guildBack(g, T)
    for (const x of [96, 206]) wavingBanner(g, x, 100, T, 1.4)
    // The lectern is drawn before her figure, whose feet at 186 are just below its top edge at
    // 184.
    rect(g, '#6a4226', 128, 184, 64, 20)
    rect(g, '#8a5a34', 128, 184, 64, 3)
    rect(g, '#4a2c16', 159, 187, 2, 17)
    S.fig(hero, 160, 186, { k: 2, s: 0.8, v: { mouth: 'open' } })
    if (t > 0.45) sweat(g, T, 186, 64)
    Kit.crowd(S, 0, 0, 0, (x, y, i) => {
      // Every third listener gets a mug and no snoring. Adding 3 keeps the remainder from going
      // negative for small negative indices: i = -2 gives 1, where -2 % 3 would be -2. The return
      // ends this listener only.
      if ((i + 3) % 3 === 1) return Kit.mug(g, x + 10, y - 8)
      // The 0.13 * i staggers the letters, and the added 1 again keeps the value positive for
      // slightly negative indices.
      const rise = (0.7 * T + 0.13 * i + 1) % 1
      // The first factor brings the snoring in as the speech drags on; the second fades each
      // letter while it climbs.
      const a = seg(t, 0.35, 0.5) * (1 - rise)
      if (a > 0) {
        // A letter grows from 7 to 12 pixels on its way up.
        const font = `bold ${round(7 + 5 * rise)}px ${Kit.SERIF}`
        Kit.lettering(g, 'z', x + 4 + 8 * rise, y - 12 - 22 * rise, font, rgba('#d8e8ff', a))
      }
    })
  },

  rageplo(S, hero) {
    const { g, t, T } = S
    // Drives the whole reaction: the changed face, the glow, the steam and the anger mark.
    const red = seg(t, 0.35, 0.5)
    Kit.vgrad(g, 0, Kit.LH, [
      [0, '#2a3a6a'],
      [1, '#14182a'],
    ])
    Kit.lighter(g, () => {
      for (let i = 0; i < 6; i++) {
        const x = 50 * i
        poly(g, rgba('#d8e8ff', 0.06), [40 + x, 0, 60 + x, 0, 30 + x, 240, 10 + x, 240])
      }
    })
    S.bust(hero, 66, 244, 130, { flip: true })
    // Until red rises above 0 no face is passed, so the bust keeps its default look while she is
    // being addressed.
    S.bust('rageplo', 256, 244, 130, { v: red > 0 ? { mouth: 'open', blush: true } : undefined })
    Kit.addGlow(g, 256, 140, 50, '#ff6a8a', 0.4 * red)
    // The greeting stays until 0.4, slightly past the start of the blush at 0.35, so she reacts
    // before it is finished.
    if (t < 0.4) Kit.bubble(g, 160, 40, 'Досточтимая Рагеплонда Тессим-Орвель!', seg(t, 0.05, 0.15), true)
    if (red <= 0) return
    for (let i = 0; i < 3; i++) {
      // The three puffs are a third of a cycle apart, so one is always at a different height from
      // the others.
      const rise = (1.2 * T + i / 3) % 1
      // A puff climbs 30, widens from 5 to 11 and is fully transparent at the top, which hides its
      // jump back to the start.
      ell(g, rgba('#ffffff', 0.6 * (1 - rise)), 236 + 20 * i, 100 - 30 * rise, 5 + 6 * rise, 3 + 4 * rise)
    }
    Kit.anger(g, 296, 104, 2, red)
  },

  order(S, hero) {
    const { g, t, T } = S
    // Starts before the slash ends at 0.55, so the blast goes off during the swing and not after
    // it.
    const boom = seg(t, 0.5, 0.95)
    const slash = seg(t, 0.4, 0.55)
    const rally = eOut(seg(t, 0.05, 0.3))
    // Shakes only for the first part of the blast, and is called ahead of the drawing that it is
    // meant to move.
    if (boom > 0 && boom < 0.4) Kit.shake(g, T, 4)
    Kit.plainBack(g, T, true)
    Kit.lighter(g, () => {
      Kit.arc(g, rgba(GREEN, 0.8 * rally), 2, 150, 226, 110 * rally, 14 * rally)
      for (let i = 0; i < 12; i++) {
        // Twelve streaks, each a twelfth of a cycle behind the next, rise by 80 and fade; rally
        // brings them in together with the ring.
        const rise = (1.6 * T + i / 12) % 1
        const [x, y] = [60 + 18 * i, 230 - 80 * rise]
        Kit.line(g, rgba('#c8ffe0', rally * (1 - rise)), 1, x, y, x + 4, y - 10)
      }
    })
    // The toad and the blast share x = 278 and exclude each other, so the toad vanishes on the
    // frame where the blast begins.
    if (boom > 0) Kit.blast2d(g, T, 278, 170, boom, '#ff8a3a')
    else Kit.toad(g, 278, 214, 0.62, T, { gape: 0.4 })
    // One open-mouthed face for the three who carry out the order; as const keeps 'open' a literal
    // type instead of a plain string.
    const v = { mouth: 'open' } as const
    Kit.actor(S, 'zibek', 104, 228, 0.74, { v })
    Kit.actor(S, 'grorax', 150, 228, 0.74, { v })
    ell(g, 'rgba(0, 0, 0, 0.25)', 200, 228, 16, 3)
    // She lunges 30 to the right, towards the toad, in time with the slash.
    S.fig('rageplo', 200 + 30 * eOut(slash), 228, { k: 2, s: 0.8, v })
    // Both ends are excluded, so no arc hangs in the air before or after the swing; its leading
    // angle sweeps from -2.4 to 1.
    if (slash > 0 && slash < 1) Kit.smear(g, 250, 170, 50, -2.4, lerp(-2.4, 1, slash), 1)
    Kit.actor(S, hero, 44, 230, 0.82)
    // Appears from 0.72, when the blast is already under way, next to the 'text' sound at 0.74.
    Kit.bubble(g, 160, 30, 'Всё… по плану?!', seg(t, 0.72, 0.84), true)
  },
}

function sweat(g: Kit.Context, T: number, x: number, y: number): void {
  // A drop slides down 12 and fades to nothing before it starts again, one and a half times per
  // unit of T.
  const fall = (1.5 * T) % 1
  ell(g, rgba('#bfe8ff', 1 - fall), x, y + 12 * fall, 2, 3)
}

// Each entry is the speaker followed by the words. The words are looked up as keys in blast.en.ts,
// so both files must agree.
Kit.LINES.gabesku = {
  speech: ['Габеску', 'Достопочтенные! Уважаемые! Многоуважаемые…'],
  rageplo: ['Рагепло', 'Только не полным именем!'],
  order: ['Габеску', 'Благородный отряд, не сочтите за труд… Огонь.'],
}
Kit.QUOTES.gabesku = 'Почтеннейшая гильдия, нижайше прошу вас… стройся.'
