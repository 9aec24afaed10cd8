// Plagyl's eidolon picture: her pitch on the freight quay, and who the eighth viewer is.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { disc, ell, fade, halo, hx, ledge, path, poly, rect, ring } = Kit
const { sin } = Math

const GOLD = '#e0b048'

function street(g: Kit.Context): void {
  Fours.alley(g, 0)
  for (const [i, x] of [2, 48, 230, 276].entries()) {
    fade(g, 128, 170, '#f0a048', '#7c3018', x + 2, 38)
    for (let ware = 0; ware < 4; ware++) disc(g, '#481810', x + 8 + 9 * ware, 167, 3 + hx(i, ware, 49))
    ledge(g, '#4c2416', '#b87840', x, 170, 42, 26)
    poly(g, i % 2 ? '#b42c28' : '#2c6858', [x + 3, 118, x + 39, 118, x + 44, 131, x - 2, 131])
    rect(g, GOLD, x + 8, 106, 26, 10)
    for (let letter = 0; letter < 3; letter++)
      Fours.brush(
        g,
        [0, 0, 5, 0, 2, 0, 2, 5, 5, 3 + (i % 2)].map((v, j) => v + (j % 2 ? 108.5 : x + 11 + 7.5 * letter)),
        1,
        '#5c1410',
        1,
      )
  }
  halo(g, 153, 160, 100, '#ff8a30', 0.25)
}

function studio(g: Kit.Context): void {
  path(g, '#6a6470', 2, [100, 198, 112, 118, 124, 198])
  Kit.monitor(g, 93, 92, 38, 26, '#1c2440')
  Fours.sign(g, '• ЭФИР', 112, 108, 8, '#ff5050')
  Kit.crate(g, 99, 174, 24, 24, '#7c4c28')
  // Her matches, never opened.
  rect(g, '#f0d878', 103, 165, 16, 8)
  Kit.flame(g, 111, 170, 0.4, '#d03020', '#ff8030')
  // What the fire left of the warehouse's sign.
  poly(g, '#7c5434', [166, 42, 192, 40, 190, 48, 193, 54, 167, 56])
  poly(g, '#140808', [183, 41, 192, 40, 190, 48, 193, 54, 178, 55, 185, 49])
  path(g, '#a08868', 1, [168, 42, 168, 31])
  path(g, '#a08868', 1, [186, 41, 186, 31])
  rect(g, '#e8d8b0', 169, 47, 11, 2)
  // The telephone on its tripod.
  path(g, '#8a8490', 1.5, [208, 114, 208, 150])
  ring(g, '#fff0d8', 2.5, 208, 104, 13)
  rect(g, '#14141c', 202, 94, 12, 20)
  rect(g, '#88ecff', 203, 96, 10, 16)
  Fours.sign(g, '7', 208, 108, 11, '#14385c')
  Fours.stool(g, 208, 176, '#7c4c28')
  rect(g, '#8a8490', 207, 150, 1.5, 20)
  path(g, '#e8c890', 1, [208, 168, 220, 156])
  ell(g, '#f8d870', 208, 168, 8, 3)
  poly(g, '#f0ece4', [198, 168, 218, 168, 213, 176, 203, 176])
  rect(g, '#d03838', 201, 170, 14, 1)
}

Kit.addScene('plagyl', {
  title: 'Эфир на грузовом причале',
  aura: 'fire',
  frags: [
    ['Нетронутые спички', 'Огня она боится с детства. Плиту ей до сих пор зажигает соседка.'],
    ['Красная точка', 'Страх проходит, только когда кто-нибудь смотрит. Хватает и одного.'],
    ['Ночной фонарь', 'Когда горел причал, все семеро спали. А на складе остался сторож.'],
    ['Обгорелая вывеска', 'Она стояла у двери и не могла войти. Тут пискнуло: «Зрителей: 1».'],
    ['Чёрная запись', 'Сторожа она вынесла. Запись вышла чёрная: палец закрывал камеру.'],
    ['Лапша для восьмого', 'Кто-то два часа смотрел в темноту и не ушёл. Его она и зовёт восьмым.'],
  ],
  paint(g, _X, live) {
    street(g)
    studio(g)
    if (!live) Fours.hoop(g, 46, 200, 22, 0, 0.9)
  },
  decor(g, t) {
    for (let i = 0; i < 9; i++) halo(g, 16 + 36 * i, 47, 13, '#ff9a40', 0.2 + 0.15 * sin(4 * t + i))
    halo(g, 112, 105, 18, '#ff5050', 0.2 + 0.2 * sin(4 * t))
    Fours.steam(g, t, 206, 165)
  },
  life(g, t) {
    Fours.hoop(g, 46 + 12 * sin(t), 200 - 10 * Math.abs(sin(2 * t)), 22, t, 0.9)
    Fours.firework(g, 62, 76, (0.4 * t) % 1.3, '#ffd060', 1)
    Fours.firework(g, 262, 72, (0.4 * t + 0.6) % 1.3, '#ff80c8', 2)
  },
})
