// Blipefor's picture: a roof above the convention at night.
import * as K from '../../../cine/pictures/kit.ts'
import { device } from '../scenes/props.ts'

/**
 * Paints a night roof with a neon sign, a city below and a small device, and registers it as the
 * scene "blipefor" on import. The still layer is drawn once from fixed coordinates, and two timed
 * hooks add the glow of the sign and the moving device on top. Those hooks repeat coordinates of
 * the still layer, so moving the sign or the device means changing both places.
 */
const { rect, hx } = K
const { sin } = Math

const NEON = '#fb2894'
const CITY = '#0e0c1c'
const WINDOW = '#ffb040'
const CONCRETE = '#3a3450'
const EDGE = '#5a5470'

function city(g: K.Context): void {
  rect(g, CITY, 0, 150, 320, 90)
  for (let row = 0; row < 4; row++) {
    // Odd rows shift by 6, half a step, so windows do not line up in columns. The last one starts
    // at x = 310, still inside the 320 width. Brightness comes from the indices and not from
    // chance.
    for (let i = 0; i < 26; i++) K.chip(g, WINDOW, 0.5 + 0.4 * hx(i, row, 9), 4 + 12 * i + 6 * (row % 2), 156 + 9 * row, 2)
  }
  // The roof slab fills 140 to 150, exactly down to where the city begins.
  rect(g, CONCRETE, 0, 140, 320, 10)
  rect(g, EDGE, 0, 140, 320, 2)
}

function sign(g: K.Context): void {
  // The board ends at 112 + 28 = 140, so it stands on the roof's edge. Its middle is x = 100,
  // where the lettering is placed.
  rect(g, '#2a1a3a', 40, 112, 120, 28)
  rect(g, NEON, 40, 112, 120, 2)
  rect(g, '#5ae8f8', 40, 138, 120, 2)
  K.lettering(g, 'ТРОМИТО', 100, 132, 'bold 14px serif', NEON)
}

K.addScene('blipefor', {
  title: 'Крыша над Тромито',
  aura: 'imag',
  frags: [
    ['Огни в окнах', 'Она росла в бюро находок и знала, в каком окне что потеряли.'],
    ['Розовая вывеска', 'Вывеску бюро никто не замечал, и находки она разносила по домам сама.'],
    ['Ничьи звёзды', 'Звёзд тоже никто не ищет. Бабушка сшила ей уши из такой же ничьей шляпы.'],
    ['Небо над крышей', 'Днём возвращённому не радовались. Тогда она пришла ночью и сначала украла.'],
    ['Край крыши', 'За краденым зонтом хозяин бежал три квартала. С крыши было хорошо видно.'],
    ['Четыре лампочки', 'Прибор мигал возле всего, что не ищут, и возле неё. Потом явилась рейнджер.'],
  ],

  paint(g, _X, live) {
    K.wash(g, '#04041a', '#14103a', 0.55, '#2a1a3a')
    // The stars are left out of the live picture. Their height of 110 keeps them above the sign,
    // which starts at 112.
    if (!live) K.starDust(g, { n: 40, col: '#ffffff', h: 110, light: [0.4, 1], keys: [1, 2, 3, 7] })
    city(g)
    sign(g)
    device(g, 272, 134, 1.4, 0)
  },

  decor(g, t) {
    // Swings between 0 and 1, one full beat in about 2.1 units of t.
    const pulse = 0.5 + 0.5 * sin(3 * t)
    // The same rectangle as the sign's upper bar, so the light falls exactly on it.
    K.lighter(g, () => K.chip(g, NEON, pulse, 40, 112, 120, 2))
    K.halo(g, 100, 126, 50, NEON, 0.3 * pulse)
  },

  life(g, t) {
    // The red glow breathes between radius 6 and 10 and goes under the device, which is drawn next
    // at the place and scale of the still one.
    K.halo(g, 250, 132, 8 + 2 * sin(4 * t), '#ff2a3a', 0.8)
    device(g, 272, 134, 1.4, t)
  },
})
