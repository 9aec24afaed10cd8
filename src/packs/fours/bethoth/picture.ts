// Bethoth's eidolon picture: her office, where every case gets a second verdict.
import * as Kit from '../../../cine/pictures/kit.ts'
import { inLang } from '../../../core/language.ts'
import * as Fours from '../scenes/kit.ts'

const { dustMotes, poly, rect, turned } = Kit
const { sin, PI } = Math

const PAPER = '#f0e4c8'
const INK = '#241820'
const GREEN = '#6ae8a0'

/**
 * `flap` scales only the height of the wing tips, so a negative value swings them below the body.
 * The seal's height takes the same factor, which keeps it on the near wing. The order of drawing
 * is far wing, body, near wing, seal.
 */
function paperBird(g: Kit.Context, x: number, y: number, s: number, flap: number): void {
  turned(g, x, y, -0.15, () => {
    g.scale(s, s)
    poly(g, '#c8b898', [-2, 0, 5, -9 * flap, 5, 1])
    poly(g, PAPER, [-11, -5, -3, 1, 4, 0, 9, -7, 13, -4, 10, -4, 6, 4, -2, 5])
    poly(g, '#fffaf0', [-4, 2, -3, -11 * flap, 4, 2])
    rect(g, '#d83a3a', -2, -3 * flap, 2, 2)
  })
}

function office(g: Kit.Context): void {
  Fours.courtRoom(g)
  Fours.hangingSheet(g, 14, 34, 72, 124)
  // Seven rules at y = 44 to 128 leave the foot of the sheet free for the stamp at 140.
  for (let i = 0; i < 7; i++) rect(g, '#d8b8a0', 19, 44 + 14 * i, 62, 1)
  Fours.brush(g, [26, 52, 72, 48, 48, 66, 28, 88, 70, 80, 46, 104, 72, 114], 1, INK, 3)
  Fours.stamp(g, 50, 140, 0.8, inLang('КАРМА'), 1)
  Fours.coffin(g, 278, 200, 76, 108)
}

Kit.addScene('bethoth', {
  title: 'Кабинет после полуночи',
  aura: 'phys',
  frags: [
    ['Росчерк тушью', 'К каждому делу она пишет два приговора. Второй — оправдательный.'],
    ['Семь строк', 'Закон такого не знает, и основания приходится искать самой: «хорошо пел».'],
    ['Бумажная птица', 'Подшить его нельзя, сжечь жалко. Она складывает из него птицу.'],
    ['Тёмный кабинет', 'Форточка в кабинете не закрывается. Заявку на ремонт судья отклонила.'],
    ['Красная печать', 'Родные осуждённых находят птиц на подоконниках. Печать на крыле настоящая.'],
    ['Гроб у стены', 'Записано: виновный не установлен. Следствие ведёт Бетот. Девятый год.'],
  ],
  // `paint` gets no time, so it holds what stands still; whatever moves belongs in `decor` or
  // `life`, which get `t`.
  paint(g) {
    office(g)
  },
  decor(g, t) {
    dustMotes(g, t, { n: 10, speed: 0.12, seed: 46, col: GREEN, peak: 0.9, x: 186, w: 46, y: 170, dy: -70 })
  },
  life(g, t) {
    for (let i = 0; i < 4; i++) {
      // The four birds share one path, a quarter of it apart: at t = 0 they are at 0, 0.25, 0.5
      // and 0.75. A round takes 1 / 0.11, about 9 units of `t`.
      const flown = (0.11 * t + i / 4) % 1
      // Each bird swings further left than the one before: halfway up, the first is at 143 - 30 =
      // 113 and the last at 143 - 72 = 71. The size below grows over the first eighth and shrinks
      // over the last quarter, reaching zero at both ends, which hides the jump back to the start.
      const x = Kit.lerp(108, 178, flown) - (30 + 14 * i) * sin(PI * flown)
      paperBird(
        g,
        x,
        Kit.lerp(164, 44, Kit.eOut(0.2 * flown) + 0.5 * flown),
        Math.min(1, 8 * flown, 4 - 4 * flown),
        sin(7 * t + i),
      )
    }
  },
})
