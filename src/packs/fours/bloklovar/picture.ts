// Bloklovar's eidolon picture: the ring, and how he came to be only a finalist.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { black, disc, ell, halo, hx, dustMotes, path, poly, rect, ring } = Kit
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

function corner(g: Kit.Context): void {
  Fours.stool(g, 110, 164, '#b87840')
  rect(g, '#7090a8', 106, 152, 7, 12)
  // The towel on its post.
  rect(g, '#3c3844', 108, 94, 7, 60)
  poly(g, '#f0ece4', [103, 94, 120, 94, 122, 118, 112, 116, 102, 120])
  rect(g, '#3858b0', 103, 111, 18, 2)
  path(g, '#a89078', 1, [144, 0, 144, 34])
  disc(g, '#a87828', 144, 45, 12)
  ring(g, '#f0d078', 1.5, 144, 45, 8)
  disc(g, '#f0d078', 144, 45, 3)
  // The whistle on a medal's ribbon.
  path(g, '#3858b0', 2, [170, 0, 176, 42, 182, 0])
  disc(g, '#d8dce4', 174, 48, 5)
  rect(g, '#d8dce4', 174, 43, 13, 4)
  rect(g, '#3c3844', 176, 43, 2, 2)
  rect(g, '#3c3844', 205, 92, 7, 68)
  for (const side of [-1, 1]) {
    path(g, '#f0ece4', 1, [208, 93, 208 + 6 * side, 102])
    rect(g, '#f0ece4', 205 + 6 * side, 101, 6, 3)
    ell(g, '#f078a0', 208 + 6 * side, 109, 5, 6)
  }
  Fours.stool(g, 208, 170, '#b87840')
  poly(g, '#ff8828', [196, 169, 214, 163, 215, 170])
  path(g, '#50b048', 1.5, [221, 160, 214, 166, 223, 166])
}

Kit.addScene('bloklovar', {
  title: 'Ринг за кузницей',
  aura: 'phys',
  frags: [
    ['Табурет в углу', 'В финале он вёл по очкам. Оставался один удар, и рука уже шипела.'],
    ['Чужое полотенце', 'Тут он узнал девочку из младшей группы. Она держала папино полотенце.'],
    ['Последний гонг', 'Раз — повернул кулак. Два — нашёл свою челюсть. Дальше считали без него.'],
    ['Серебряный свисток', 'Медаль он перековал в свисток. Золото, говорит, всё равно не свистит.'],
    ['Детские перчатки', 'В понедельник она пришла раньше всех. Сказала: «Вы нарочно. Я видела».'],
    ['Плата за молчание', 'За молчание она берёт страшную цену: морковка в день. И он ест.'],
  ],
  paint(g, _X, live) {
    hall(g)
    corner(g)
    Fours.shadow(g, 52, 208, 56)
    if (live) return
    Fours.gauntlet(g, 54, 195, 1.1, 0, 0)
  },
  decor(g, t) {
    dustMotes(g, t, { n: 16, speed: 0.1, seed: 42, col: '#ffe8d0', peak: 0.8, x: 90, w: 130, y: 60, dy: 120 })
    Kit.shine(g, 172, 46, 4, Math.max(0, sin(1.5 * t)))
  },
  life(g, t) {
    Fours.gauntlet(g, 54, 195, 1.1, -0.12 * Math.max(0, sin(3 * t)), 0.45 + 0.3 * sin(3 * t))
    Fours.steam(g, t, 38, 184)
  },
})
