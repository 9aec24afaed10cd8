// Bloklovar's eidolon picture: the ring, and how he came to be only a finalist.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { black, ell, halo, hx, dustMotes, path, poly, rect } = Kit
const { sin } = Math

function hall(g: Kit.Context): void {
  Kit.wash(g, '#140608', '#5c2018', 0.6, '#200c0c')
  for (let i = 0; i < 40; i++)
    rect(g, black(0.14), 40 * (i % 8) + (Math.floor(i / 8) % 2) * 20, 16 * Math.floor(i / 8) + 6, 37, 13)
  for (let i = 0; i < 12; i++) {
    const [x, y] = [12 + 27 * i, 112 + 12 * hx(i, 1, 42)]
    ell(g, '#1c0a0c', x, y, 7, 8)
    ell(g, '#1c0a0c', x, y + 42, 15, 35)
  }
  Kit.perspFloor(g, 160, '#8c7468', '#40302c', '#000000', 0.1)
  Fours.ropes(g, 120)
  poly(g, '#e0b040', [12, 22, 98, 22, 98, 62, 55, 74, 12, 62])
  rect(g, '#7a3428', 8, 20, 94, 3)
  path(g, '#a02c24', 1, [16, 28, 94, 28, 94, 59, 55, 69, 16, 59, 16, 28])
  Fours.sign(g, 'ЧЕМПИОН', 55, 50, 13, '#5c1410')
  halo(g, 153, 150, 130, '#ffd8b0', 0.22)
}

Kit.addScene('bloklovar', {
  title: 'Ринг за кузницей',
  aura: 'phys',
  frags: [
    ['Пол ринга', 'В финале он вёл по очкам. Оставался один удар, и рука уже шипела.'],
    ['Двенадцать зрителей', 'Тут он узнал девочку из младшей группы. Она держала папино полотенце.'],
    ['Механическая перчатка', 'Раз — повернул кулак. Два — нашёл свою челюсть. Дальше считали без него.'],
    ['Золотой стяг', 'Медаль он перековал в свисток. Золото, говорит, всё равно не свистит.'],
    ['Канаты ринга', 'В понедельник она пришла раньше всех. Сказала: «Вы нарочно. Я видела».'],
    ['Надпись на стяге', 'За молчание она берёт страшную цену: морковка в день. И он ест.'],
  ],
  paint(g, _X, live) {
    hall(g)
    Fours.shadow(g, 52, 208, 56)
    if (live) return
    Fours.gauntlet(g, 54, 195, 1.1, 0, 0)
  },
  decor(g, t) {
    dustMotes(g, t, { n: 16, speed: 0.1, seed: 42, col: '#ffe8d0', peak: 0.8, x: 90, w: 130, y: 60, dy: 120 })
  },
  life(g, t) {
    Fours.gauntlet(g, 54, 195, 1.1, -0.12 * Math.max(0, sin(3 * t)), 0.45 + 0.3 * sin(3 * t))
    Fours.threePuffs(g, t, 38, 184)
  },
})
