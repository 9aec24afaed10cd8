// Rebozhyx's eidolon picture: her own house, the one address that she has not reached yet.
import { gift } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Lab from '../scenes/props.ts'

const { curve, disc, ell, halo, line, poly, rect } = Kit
const { sin } = Math

/**
 * Everything on the way to the house: the path, the letter box, the list and the parcel on its
 * balloon.
 */
function post(g: Kit.Context): void {
  poly(g, Kit.rgba('#fff0c8', 0.35), [208, 177, 225, 177, 200, 240, 110, 240])
  rect(g, '#7a4a24', 110, 168, 4, 22)
  Kit.arch(g, 102, 152, 20, 19, '#5a7ae8')
  rect(g, '#20285c', 106, 160, 12, 2)
  rect(g, '#d03838', 122, 150, 2, 12)
  Lab.letter(g, 112, 106, 1.1, 0.25)
  curve(g, '#fff4d8', 8, [130, 34, 156, 34, 132, 56, 158, 56])
  // Four strokes, 4 apart and each shifted by 0.6, follow the slant of the ribbon under them.
  for (let i = 0; i < 4; i++) rect(g, '#a06838', 140 + 0.6 * i, 37 + 4 * i, 5, 1)
  // The balloon, its string and the parcel are placed by hand to touch: 34 + 7 = 41, where the
  // string starts, and it ends at 50, just above the parcel at 54. Move all three together.
  ell(g, '#e86878', 178, 34, 6, 7)
  line(g, '#fff4d8', 1, 178, 41, 178, 50)
  gift(g, 178, 54, 5, 0.1)
}

function home(g: Kit.Context): void {
  // Puffs of smoke: each is 3 further left, 6 higher, 1 wider and fainter than the last, with
  // opacity 0.7, 0.55 and 0.4.
  for (let i = 0; i < 3; i++) disc(g, Kit.rgba('#fffaf0', 0.7 - 0.15 * i), 213 - 3 * i, 97 - 6 * i, 3 + i)
  Lab.toyHouse(g, 232, 176, 1.1, 0)
  rect(g, '#fffaf0', 211, 151, 8, 7)
  rect(g, '#a06838', 212, 154, 6, 1)
}

Kit.addScene('rebozhyx', {
  title: 'Домик в конце маршрута',
  aura: 'quant',
  frags: [
    ['Её почтовый ящик', 'У неё есть свой домик. Она в нём ещё не была: всё время не по пути.'],
    ['Письмо самой себе', 'Чтобы туда попасть, она дважды написала себе. Почта же обязана дойти.'],
    ['Улетевший список', 'В списке оно последнее. Сверху всё время дописываются чужие, поважнее.'],
    ['Посылка на шарике', 'Адресаты узнали, где домик, и стали носить туда сами, кто что может.'],
    ['Дым из трубы', 'Один покрасил крышу, другой посадил цветы. Два короля топят по четвергам.'],
    ['Записка на двери', 'На двери записка: «Не торопись, мы подождём. Нам не привыкать».'],
  ],
  paint(g, _X, live) {
    // The time is fixed at 2, so the painted sky stands still. The meadow is painted after the
    // house and covers whatever reaches down into it.
    Lab.goldSky(g, 2, 176)
    post(g)
    home(g)
    Lab.meadow(g, 188, 12)
    // The still picture needs its own letter. A live one gets it from `life`, which swings it
    // around this same point, (92, 84), and painting both would show two.
    if (!live) Lab.letter(g, 92, 84, 1.3, -0.2)
  },
  decor(g, t) {
    Lab.seeds(g, t, 12, 177, 0.85)
    halo(g, 240, 50, 64, '#fff0c0', 0.2 + 0.06 * sin(1.4 * t))
  },
  // The letter sways by 26 sideways and 10 up and down at different speeds, so its path is not a
  // plain line. The glow by the house pulses between 0.2 and 0.4.
  life(g, t) {
    Lab.letter(g, 92 + 26 * sin(0.7 * t), 84 + 10 * sin(1.3 * t), 1.3, 0.25 * sin(t))
    halo(g, 216, 160, 30, '#ffe08a', 0.3 + 0.1 * sin(2 * t))
  },
})
