// Bethoth's eidolon picture: her office, where every case gets a second verdict.
import * as Kit from '../../../cine/pictures/kit.ts'
import { inLang } from '../../../core/language.ts'
import * as Fours from '../scenes/kit.ts'

const { disc, ell, fade, halo, lampGlow, ledge, dustMotes, path, poly, rect, turned } = Kit
const { sin, PI } = Math

const PAPER = '#f0e4c8'
const INK = '#241820'
const GREEN = '#6ae8a0'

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
  for (let i = 0; i < 7; i++) rect(g, '#d8b8a0', 19, 44 + 14 * i, 62, 1)
  Fours.brush(g, [26, 52, 72, 48, 48, 66, 28, 88, 70, 80, 46, 104, 72, 114], 1, INK, 3)
  Fours.stamp(g, 50, 140, 0.8, inLang('КАРМА'), 1)
  Fours.coffin(g, 278, 200, 76, 108)
  // The window that does not shut.
  rect(g, '#7a3428', 161, 29, 32, 32)
  fade(g, 32, 58, '#283878', '#6878b8', 164, 26)
  disc(g, '#fff4d8', 181, 41, 4)
  poly(g, '#a05438', [190, 32, 201, 27, 201, 64, 190, 58])
  poly(g, '#8898c8', [192, 34, 199, 31, 199, 60, 192, 56])
  rect(g, '#a08868', 144, 0, 1, 44)
  paperBird(g, 144, 48, 1.1, 1)
}

function desk(g: Kit.Context): void {
  Fours.stool(g, 110, 174, '#7a3428')
  ledge(g, '#484058', '#8880a0', 100, 169, 15, 5)
  path(g, '#c88850', 1.5, [109, 168, 121, 151])
  Fours.hangingSheet(g, 103, 94, 18, 22)
  for (let i = 0; i < 4; i++) rect(g, INK, 106, 98 + 4 * i, i < 3 ? 12 : 6, 1)
  // The seal.
  Fours.shelf(g, 208, 116, '#7a3428')
  rect(g, '#d83a3a', 201, 113, 14, 3)
  rect(g, '#70b890', 202, 106, 12, 7)
  rect(g, '#70b890', 206, 100, 4, 6)
  disc(g, '#a0e0b8', 208, 98, 4)
  // The lantern stands on the month's volumes.
  Fours.shadow(g, 208, 196, 36)
  for (let i = 0; i < 4; i++) ledge(g, i % 2 ? '#5c2848' : '#7a3428', PAPER, 194 + 2 * (i % 2), 176 + 5 * i, 26, 5)
  halo(g, 208, 165, 44, GREEN, 0.4)
  ell(g, GREEN, 208, 165, 8, 9)
  ell(g, '#e0ffe8', 208, 165, 4, 7)
  for (const y of [154, 173]) rect(g, INK, 203, y, 10, 3)
}

Kit.addScene('bethoth', {
  title: 'Кабинет после полуночи',
  aura: 'phys',
  frags: [
    ['Лишняя тушь', 'К каждому делу она пишет два приговора. Второй — оправдательный.'],
    ['Второй приговор', 'Закон такого не знает, и основания приходится искать самой: «хорошо пел».'],
    ['Бумажная птица', 'Подшить его нельзя, сжечь жалко. Она складывает из него птицу.'],
    ['Неисправная форточка', 'Форточка в кабинете не закрывается. Заявку на ремонт судья отклонила.'],
    ['Печать на крыле', 'Родные осуждённых находят птиц на подоконниках. Печать на крыле настоящая.'],
    ['Нераскрытое дело', 'Записано: виновный не установлен. Следствие ведёт Бетот. Девятый год.'],
  ],
  paint(g) {
    office(g)
    desk(g)
  },
  decor(g, t) {
    lampGlow(g, t, 208, 165, 26, GREEN, 3)
    dustMotes(g, t, { n: 10, speed: 0.12, seed: 46, col: GREEN, peak: 0.9, x: 186, w: 46, y: 170, dy: -70 })
  },
  life(g, t) {
    for (let i = 0; i < 4; i++) {
      const flown = (0.11 * t + i / 4) % 1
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
