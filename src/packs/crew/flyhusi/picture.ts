// Flyhusi's picture: her box at the opera.
import * as K from '../../../cine/pictures/kit.ts'

/**
 * Paints the scene on a field 320 wide and sets it moving. `paint` builds the still picture from
 * far to near: wall, distant theatre, the rail of the box with its coats, then violin and record
 * player. `decor` and `life` add what depends on time, reusing `spotlight` and `spider` at
 * changing positions. Their coordinates repeat those of the still picture, so the lamp, the record
 * and the beam have to be moved in both places.
 */
const { rect, ell, disc, poly, line } = K
const { sin, PI } = Math

const GOLD = '#d8b050'
const IRON = '#2a2228'
const CANDLELIGHT = '#ffd8a0'

/**
 * `x` is the middle of the coat and `y` the level it hangs from; `length` is measured from `y`,
 * not from the collar. The cloth flares from 18 wide at the shoulders to 24 at the hem.
 */
function coat(g: K.Context, x: number, y: number, col: string, lining: string, length: number): void {
  poly(g, col, [x - 9, y + 4, x + 9, y + 4, x + 12, y + length, x - 12, y + length])
  poly(g, lining, [x - 2, y + 6, x + 2, y + 6, x + 4, y + length, x - 4, y + length])
  rect(g, K.shade(col, 0.25), x - 9, y + 4, 18, 2)
  line(g, IRON, 1, x, y - 2, x, y + 4)
  K.ring(g, '#8a8090', 1, x, y - 4, 2)
}

/** A spider whose thread comes down from the ceiling. */
function spider(g: K.Context, x: number, y: number): void {
  const black = '#1a1018'
  // The upper end stays fixed at x 120 while the lower end follows the spider, so any sideways
  // drift looks like a swing on the thread.
  line(g, K.rgba('#f0dcff', 0.6), 1, 120, 0, x, y - 2)
  ell(g, black, x, y, 2.4, 2)
  ell(g, black, x, y - 2.4, 1.6, 1.4)
  for (let i = 0; i < 4; i++) for (const s of [-1, 1]) line(g, black, 1, x + s, y - 0.5 + 0.6 * i, x + 4 * s, y - 2 + 1.6 * i)
}

/**
 * `swing` moves only the upper edge. The foot stays between 120 and 200, so the beam tilts about
 * its pool on the stage and does not slide across it.
 */
const spotlight = (g: K.Context, a: number, swing: number): void =>
  K.lighter(g, () => poly(g, K.rgba('#ffe0f0', a), [150 + swing, 24, 170 + swing, 24, 200, 110, 120, 110]))

function theatre(g: K.Context): void {
  rect(g, '#0a0206', 60, 24, 200, 110)
  K.fade(g, 24, 134, '#1a0812', '#3a1220', 62, 196)
  for (let m = 0; m < 10; m++) {
    // The remainder gives hems of 48, 52 and 56 in turn, for an uneven lower edge.
    const [x, hem] = [62 + 20 * m, 48 + 4 * (m % 3)]
    poly(g, m % 2 ? '#6a1228' : '#8a1a34', [x, 24, x + 20, 24, x + 22, hem, x - 2, hem])
  }
  // `s` mirrors the side curtain: 26 wide at the top, drawn in to 12 at the foot, always measured
  // inward from its edge.
  for (const [edge, s] of [
    [62, 1],
    [258, -1],
  ]) {
    poly(g, '#7a1630', [edge, 24, edge + 26 * s, 24, edge + 12 * s, 134, edge, 134])
  }
  rect(g, '#2a1218', 96, 108, 128, 10)
  rect(g, GOLD, 96, 108, 128, 2)
  // Lit before the five figures are painted, so that they stand as dark shapes in front of the
  // beam.
  spotlight(g, 0.16, 0)
  for (let x = 116; x < 210; x += 22) {
    rect(g, '#14060c', x, 94, 6, 14)
    disc(g, '#14060c', x + 3, 92, 3.4)
  }
  for (const y of [20, 134]) rect(g, GOLD, 56, y, 208, 4)
  rect(g, GOLD, 160, 0, 1, 14)
  for (let m = 0; m < 5; m++) ell(g, GOLD, 146 + 7 * m, 16, 2.4, 1.4)
  ell(g, '#c8a040', 160, 14, 16, 4)
}

function box(g: K.Context): void {
  rect(g, '#3a0c1a', 0, 150, 320, 6)
  rect(g, GOLD, 0, 150, 320, 2)
  for (let x = 6; x < 320; x += 14) K.ledge(g, '#5a1424', GOLD, x, 156, 6, 18)
  K.fade(g, 174, 240, '#2a0a14', '#14040a')
  rect(g, GOLD, 0, 174, 320, 2)
  // The coat stand comes after the rail and balusters so that it stands in front of them, and the
  // coats come after the stand to hide its post.
  rect(g, IRON, 270, 40, 3, 124)
  rect(g, IRON, 258, 40, 28, 3)
  rect(g, IRON, 262, 162, 20, 3)
  coat(g, 262, 46, '#22202a', '#6a1e48', 64)
  // Centred 18 from the first coat, so the shoulders meet exactly at x 271 while the flared hems
  // overlap by 6, this one on top.
  coat(g, 280, 48, '#4a1a2e', GOLD, 58)
}

function violin(g: K.Context): void {
  // The case.
  rect(g, '#1a0e14', 18, 186, 64, 30)
  rect(g, '#3a2026', 20, 188, 60, 26)
  poly(g, '#1a1418', [22, 178, 76, 178, 80, 190, 18, 190])
  poly(g, '#6a3a2a', [28, 176, 70, 172, 74, 182, 32, 186])
  ell(g, '#8a5032', 48, 178, 10, 4, -0.1)
  for (let m = 0; m < 4; m++) line(g, '#e8d8c0', 0.6, 38 + 4 * m, 176, 60 + 4 * m, 174)
}

function recordPlayer(g: K.Context): void {
  rect(g, '#2a1218', 210, 188, 46, 24)
  rect(g, '#1a0a10', 214, 190, 38, 4)
  // The record is centred on 233, 186, the point `life` turns its mark around.
  ell(g, '#0a0608', 233, 186, 16, 4)
  ell(g, IRON, 233, 186, 5, 1.6)
  ell(g, '#d83a5a', 233, 186, 2, 0.8)
  line(g, '#c8ccd4', 1, 248, 180, 238, 186)
}

// The title and fragment strings double as keys of the English table, so rewording one here leaves
// its translation unmatched until the key changes too.
K.addScene('flyhusi', {
  title: 'Ложа в опере',
  aura: 'elec',
  frags: [
    ['Дакапо', 'Одну оперу она пишет сама. Каждый год сжигает и снова поднимает занавес.'],
    ['Тутти', 'Раз она собрала оркестр, ночью, без нитей. Играли вразброд, она сияла.'],
    ['Тачет', 'Себе она оставила скрипку. В партии одни паузы: девочка стоит за кулисой.'],
    ['Соттовоче', 'Единственную арию положено шептать. В ней три слова: «Мама, поедем завтра».'],
    ['Элеганте', 'В ложе висят два пальто. Второе давно вышло из моды и пахнет гримом.'],
    ['Леджеро', 'В финале все опаздывают на мост и, ворча, идут ужинать. Осталось записать.'],
  ],

  paint(g, _X, live) {
    K.wash(g, '#14040c', '#2a0818', 0.6, '#12040a')
    for (let x = 0; x < 320; x += 14) rect(g, K.black(0.18), x, 0, 2, 170)
    theatre(g)
    box(g)
    violin(g)
    recordPlayer(g)
    // `life` draws its own moving spider, so this still one is for a picture that is not live;
    // with both there would be two.
    if (!live) spider(g, 120, 72)
    K.halo(g, 160, 30, 30, CANDLELIGHT, 0.35)
  },

  decor(g, t) {
    K.halo(g, 160, 30, 24 + 2 * sin(6 * t), CANDLELIGHT, 0.25)
    // Laid over the steady beam from `theatre`: opacity runs between 0.02 and 0.1, and the top
    // leans up to 20 either way.
    spotlight(g, 0.06 + 0.04 * sin(1.3 * t), 20 * sin(0.7 * t))
    // A chip rises from 104 to 34 as `p` goes from 0 to 1, and its opacity is zero at both ends,
    // so it neither pops in nor vanishes abruptly.
    K.procession(t, 5, 0.2, (p, m) => K.chip(g, '#ffb8e0', sin(PI * p), 110 + 24 * m + 4 * sin(t + m), 104 - 70 * p, 2))
  },

  life(g, t) {
    spider(g, 120 + 3 * sin(1.3 * t), 70 + 10 * sin(0.9 * t))
    // The bar is laid out around the origin, from -6 to 6, so that it spins about its own middle
    // at the centre of the record.
    K.turned(g, 233, 186, 3 * t, () => rect(g, '#5a4048', -6, -0.5, 12, 1))
    // The sine passes 0.97 for about 0.21 out of every 2.73 units of `t`, which makes a short,
    // regular flash.
    if (sin(2.3 * t) > 0.97) K.lighter(g, () => line(g, '#d890ff', 1, 150, 30, 140, 60))
  },
})
