// Taiplo halves a debt before Zibek trebles it, and doubles an explosion.
import { fmt } from '../../../core/format.ts'
import { inLang } from '../../../core/language.ts'
import { staff } from '../../../draws/blast/hill.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

// Stages Taiplo's part in the blast's film: a card, a debt halved and then trebled, an explosion
// doubled, and a pose. The beats give each stretch a length and its sound cues, and the painters
// of the same names draw it from the progress `t` and the running clock `T`. Cues and painters
// share no constants, only matching numbers: the fall in `boost` starts at 0.82 and its last cue
// is at 0.84. Shift one and the other has to follow.
Kit.CUTS.taiplo = {
  rim: '#8ae0d0',
  brief: 'debt',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
    debt: '1.2: 0.1 text, 0.3 select, 0.45 select, 0.62 crit, 0.7 debuff, 0.84 deny',
    boost: '1.2: 0.12 whoosh, 0.3 tech, 0.44 buff, 0.58 rumble, 0.62 break, 0.84 cancel',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, eOut, fan, hx, lerp, rect, rgba, seg } = Kit
const { PI, round, sin } = Math
const SILK = '#2a8a7a'

Kit.PAINTERS.taiplo = {
  card: Kit.advCard({
    name: 'Тайпло',
    cls: 'брокер',
    stats: [
      ['Сила', 0.2],
      ['Ловкость', 0.46],
      ['Магия', 0.56],
      ['Интеллект', 0.7],
    ],
    big: ['Красноречие', '#2a9a8a', '#d8fff4'],
    stamp: 'СДЕЛКА ЗАКРЫТА',
    // Six fans fall in a loop, a sixth of the way apart. With T = 1 and i = 3, `fall` is 0.9, so
    // that fan is at y = 205 with 0.64 of the opacity in `wow`.
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 6; i++) {
        const fall = (0.4 * T + i / 6) % 1
        const turn = 2 * T + i
        g.save()
        // Multiplied, not assigned, so a fade already set on the canvas still counts; the restore
        // keeps one fan's fade from building up on the next.
        g.globalAlpha *= wow * (1 - 0.4 * fall)
        fan(g, 140 + 170 * hx(i, 2, 102), 250 * fall - 20, 12, turn, turn + 1.8, SILK)
        g.restore()
      }
    },
  }),

  // The talk brings the bill down from 340 to 170, then the outburst drives it up to 510, three
  // times the halved sum. The tests against exactly 0 and 1 need `seg` to rest on those values
  // outside its span.
  debt(S, hero) {
    const { g, t, T } = S
    const talk = seg(t, 0.2, 0.55)
    const pop = seg(t, 0.6, 0.68)
    if (pop > 0 && pop < 1) Kit.shake(g, T, 5)
    Kit.guildBack(g, T)
    // Between 0.55 and 0.6 `talk` rests at 1, so she goes on talking until the outburst cuts her
    // off.
    const talks = talk > 0 && pop === 0
    const open = talks && sin(14 * T) > 0
    // The look loses its own fan because a separate one, which can wave, is painted below.
    S.bust(hero, 70, 240, 124, { v: { ...Kit.without({ look: hero }, 'fan'), ...(open && { mouth: 'open' }) } })
    S.bust('pugrigre', 252, 240, 124, { flip: true, v: pop > 0 ? { mouth: 'open' } : undefined })
    const wave = pop > 0 ? 0 : 0.25 * sin(6 * T)
    fan(g, 118, 176, 24, wave - 2.4, wave - 0.9, SILK)
    // Rounded to whole millions for the bill: halfway through the talk it reads 255.
    bill(g, round(pop > 0 ? lerp(170, 510, eOut(pop)) : lerp(340, 170, talk)), pop)
    for (let i = 0; i < 3 && talks; i++) {
      // Each puff has faded to nothing by the time it wraps round, which hides the jump back to
      // her mouth.
      const blow = (0.9 * T + i / 3) % 1
      ell(g, rgba('#d8fff4', 0.7 * (1 - blow)), 130 + 40 * blow, 150 + 6 * i - 30 * blow, 4, 2)
    }
    // What follows belongs to the outburst alone, and is painted last so that it lies over the
    // table talk.
    if (pop === 0) return
    S.bust('zibek', 168, lerp(280, 220, eOut(pop)), 104, { v: { mouth: 'open' } })
    // The position, size and flip repeat those of the bust drawn above; if they differ, the tear
    // leaves the face.
    const eye = Kit.bustAt(S.look('pugrigre'), 252, 240, 124, 1, { flip: true })
    ell(g, rgba('#bfe8ff', pop), eye.x - 18 * eye.u, eye.y - 10 * eye.u, 2.2, 3.4)
    Kit.anger(g, 112, 120, 1.1, seg(t, 0.74, 0.8))
  },

  // Three spans follow one another: the charge, the fire, and the fall, which begins at 0.82 just
  // as the fire is complete.
  boost(S, hero) {
    const { g, t, T } = S
    const zap = seg(t, 0.26, 0.42)
    const fire = seg(t, 0.58, 0.82)
    const down = seg(t, 0.82, 0.9)
    if (fire > 0 && fire < 0.4) Kit.shake(g, T, 6)
    Kit.hillBack(g, T)
    Kit.blast2d(g, T, 168, 96, fire, '#ff4a3a')
    if (down === 0) {
      Kit.actor(S, 'grorax', 120, 232, 0.8)
      // Uses the same 120, 232 as the actor. The returned point holds the rune and is also where
      // the bolt ends, so both follow the staff as it moves.
      const { x, y } = staff(S, { x: 120, y: 232, h: 1.6 * 89 }, 0.4 + zap)
      Kit.rune2d(g, x, y, 10 + 16 * zap, 4 + 7 * zap, 2 * T, '#ff6a5a', 0.4 + 0.6 * zap)
      // The floor changes the last argument 20 times per unit of T, not on every frame.
      if (zap > 0 && fire === 0) Kit.lighter(g, () => Kit.bolt(g, 238, 150, x, y, '#c8f0ff', 0.9, Math.floor(20 * T)))
      if (zap === 1 && fire === 0) Kit.flash(g, '#d8f0ff', 0.12 + 0.08 * sin(30 * T))
    } else {
      ell(g, 'rgba(0, 0, 0, 0.25)', 124, 216, 70, 6)
      S.fig('grorax', 50, 212, { k: 2, s: 0.8, rot: PI / 2 })
      Kit.bubble(g, 96, 160, '…', down)
    }
    Kit.actor(S, hero, 250, 232, 0.8, { flip: true, v: Kit.without({ look: hero }, 'fan') })
    const wave = 0.2 * sin(5 * T)
    fan(g, 238, 156, 18, wave - 2.6, wave - 1.1, SILK)
    if (zap === 1) Kit.shout(g, '×2', 70, 70, 14, '#c8f0ff', 1, '#1a0806')
  },
}

/** What they owe, in millions. It turns red as `pop` begins. */
function bill(g: Kit.Context, millions: number, pop: number): void {
  rect(g, '#f4ead0', 110, 40, 100, 60)
  rect(g, '#d8c8a0', 110, 96, 100, 4)
  rect(g, '#8a3a2a', 110, 40, 100, 12)
  Kit.lettering(g, 'ДОЛГ', 160, 49, Kit.serif(9), '#ffffff')
  // The sum arrives in millions and is written out in full: 510 becomes 510,000,000 before
  // formatting.
  Kit.lettering(g, fmt(millions * 1_000_000), 160, 72, Kit.serif(12), pop > 0 ? '#c82a2a' : '#2a1a10')
  Kit.lettering(g, inLang('докло'), 160, 86, Kit.serif(9, false), '#5a4a3a')
}

// Keyed by beat, with the speaker first and the Russian line second; that line is also the key in
// blast.en.ts.
Kit.LINES.taiplo = {
  debt: ['Тайпло', 'Сойдёмся на середине. Половину я уже уговорила.'],
  boost: ['Тайпло', 'Взрыв вдвое больше. Обморок тоже, по договору.'],
}
Kit.QUOTES.taiplo = 'Вы меня не вытянули, вы меня арендовали. Поздравляю!'
