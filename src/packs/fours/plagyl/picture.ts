// Plagyl's eidolon picture: her pitch on the freight quay, and who the eighth viewer is.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

/**
 * Paints a night market with a streaming corner and registers it as Plagyl's picture. The ground
 * layer, paint, builds the street first and sets the tripod, screen and crate over it, without
 * using time. The moving parts are kept apart: decor pulses the lights, and life swings the hoop
 * and sets off fireworks, both from t. The live flag ties the layers together, because the hoop
 * belongs to paint in a still picture and to life in a moving one.
 */
const { disc, fade, halo, hx, ledge, path, poly, rect } = Kit
const { sin } = Math

const GOLD = '#e0b048'

function street(g: Kit.Context): void {
  Fours.alley(g, 0)
  // Four stalls, two on each side, leave the middle free. The parity of i alternates the awning
  // colour.
  for (const [i, x] of [2, 48, 230, 276].entries()) {
    fade(g, 128, 170, '#f0a048', '#7c3018', x + 2, 38)
    for (let ware = 0; ware < 4; ware++) disc(g, '#481810', x + 8 + 9 * ware, 167, 3 + hx(i, ware, 49))
    ledge(g, '#4c2416', '#b87840', x, 170, 42, 26)
    // The awning is as wide as the counter at the top and hangs 2 over it on both sides at the
    // bottom.
    poly(g, i % 2 ? '#b42c28' : '#2c6858', [x + 3, 118, x + 39, 118, x + 44, 131, x - 2, 131])
    rect(g, GOLD, x + 8, 106, 26, 10)
    // Three mock letters for a shop sign. The points are a flat list of x, y pairs, so even
    // entries get the letter's x offset and odd ones 108.5: on the first stall the second letter
    // starts at 20.5, 108.5. The last y differs by parity, so neighbouring signs are not
    // identical.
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
}

Kit.addScene('plagyl', {
  title: 'Эфир на грузовом причале',
  aura: 'fire',
  frags: [
    ['Огненный обруч', 'Огня она боится с детства. Плиту ей до сих пор зажигает соседка.'],
    ['Красная точка', 'Страх проходит, только когда кто-нибудь смотрит. Хватает и одного.'],
    ['Ночной фонарь', 'Когда горел причал, все семеро спали. А на складе остался сторож.'],
    ['Экран эфира', 'Она стояла у двери и не могла войти. Тут пискнуло: «Зрителей: 1».'],
    ['Пустой ящик', 'Сторожа она вынесла. Запись вышла чёрная: палец закрывал камеру.'],
    ['Золотые вывески', 'Кто-то два часа смотрел в темноту и не ушёл. Его она и зовёт восьмым.'],
  ],
  paint(g, _X, live) {
    street(g)
    studio(g)
    // Drawn only in the still picture. With it in the live one there would be a frozen hoop behind
    // the moving one.
    if (!live) Fours.hoop(g, 46, 200, 22, 0, 0.9)
  },
  decor(g, t) {
    // Strength swings between 0.05 and 0.35, so no lamp goes fully dark, and adding i to the phase
    // makes the light run along the row. The red glow below does drop to 0, like a blinking lamp.
    for (let i = 0; i < 9; i++) halo(g, 16 + 36 * i, 47, 13, '#ff9a40', 0.2 + 0.15 * sin(4 * t + i))
    halo(g, 112, 105, 18, '#ff5050', 0.2 + 0.2 * sin(4 * t))
  },
  life(g, t) {
    // At t 0 this is exactly the hoop of the still picture, at 46, 200 with the same size, so the
    // two agree at the start.
    Fours.hoop(g, 46 + 12 * sin(t), 200 - 10 * Math.abs(sin(2 * t)), 22, t, 0.9)
    Fours.firework(g, 62, 76, (0.4 * t) % 1.3, '#ffd060', 1)
    // It runs 0.6 of a phase ahead of the first, so the two do not burst together.
    Fours.firework(g, 262, 72, (0.4 * t + 0.6) % 1.3, '#ff80c8', 2)
  },
})
