// Thutuvrak's eidolon picture: the stage when the audience has gone, and the second concert begins.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { disc, ell, halo, loop, hx, line, path, poly, rect } = Kit

const STEEL = '#c8ccdc'

function rigging(g: Kit.Context): void {
  for (const x of [144, 178]) rect(g, '#6c5878', x, 0, 1, 38)
  Kit.clipDisc(g, 144, 45, 11, () => {
    for (let i = 0; i < 36; i++)
      rect(
        g,
        ['#8c80b0', '#f4ecff', '#d8a0d0'][Math.floor(3 * hx(i, 1, 99))],
        132 + 4 * (i % 6),
        33 + 4 * Math.floor(i / 6),
        3.4,
        3.4,
      )
  })
  poly(g, Kit.rgba('#ffe8b0', 0.1), [170, 50, 182, 54, 196, 222, 112, 222])
  ell(g, Kit.rgba('#ffe8b0', 0.16), 154, 222, 42, 7)
  Kit.turned(g, 178, 44, 0.2, () => {
    rect(g, '#585070', -7, -9, 14, 16)
    ell(g, '#fff4c8', 0, 7, 7, 2.6)
  })
}

function leftOnStage(g: Kit.Context): void {
  path(g, STEEL, 1.4, [112, 110, 104, 124, 104, 204])
  ell(g, '#585070', 113, 108, 2.4, 6, 0.5)
  disc(g, '#ff9ad8', 116, 102, 4.2)
  Kit.crate(g, 96, 180, 32, 26, '#383050', STEEL)
  poly(g, STEEL, [108, 154, 118, 154, 117, 159, 123, 164, 123, 180, 103, 180, 103, 164, 109, 159])
  rect(g, '#5880c8', 103, 168, 20, 5)
  loop(g, STEEL, 1, 113, 155, 7, 5)
  path(g, '#8c80a0', 1.4, [208, 116, 208, 140, 226, 204])
  rect(g, '#40385c', 195, 94, 26, 24)
  Saihy.leaflet(g, 208, 104, 0.06, '#fff4f8', '#ff6ab0')
  line(g, '#c89860', 2, 214, 148, 202, 196)
  for (let i = -3; i <= 3; i++) line(g, '#f0e8d8', 1.4, 202, 192, 200 + 2.6 * i, 207)
  poly(g, '#5880c8', [214, 192, 232, 192, 229, 208, 217, 208])
  ell(g, '#c8ecff', 223, 192, 9, 2)
}

Kit.addScene('rise', {
  title: 'Второе отделение',
  aura: 'notes',
  frags: [
    ['Бидон за кулисами', 'До развоза два часа. Она остаётся и поёт ещё раз: для тех, кто моет зал.'],
    ['Выключенный микрофон', 'Без микрофона голос у неё низкий, с трещинкой. Совсем как у бабушки.'],
    ['Зеркальный шар', 'Уборщицы не хлопают: руки заняты. Зато под хорошую песню моют медленнее.'],
    ['Дежурный софит', 'Осветитель засекает время. Так она и решает, что войдёт в альбом.'],
    ['Список песен', 'Рекорд у колыбельной: третий ряд мыли до утра. Её она не издаёт.'],
    ['Запасная швабра', 'Должно же у людей быть что-то своё. Потом она берёт швабру и домывает.'],
  ],
  paint(g, _X, live) {
    Saihy.concertHall(g)
    if (!live) Saihy.rageflethBack(g, 'lanux', 92, 0.55)
    rigging(g)
    leftOnStage(g)
  },
  decor(g, t) {
    halo(g, 177, 52, 18, '#ffe8b0', 0.4 + 0.1 * Math.sin(2 * t))
    for (let i = 0; i < 24; i++)
      ell(g, Kit.rgba('#ffd8f0', 0.4), (320 * hx(i, 2, 99) + 12 * t) % 320, 20 + 170 * hx(i, 3, 99), 2, 1.4)
  },
  life(g, t) {
    for (const [i, x] of [48, 272].entries()) {
      const sway = Math.sin(1.1 * t + 2 * i)
      line(g, '#c89860', 1.6, x + 6, 204, x + 18 + 6 * sway, 233)
      ell(g, '#f0e8d8', x + 18 + 6 * sway, 234, 7, 2)
      Kit.turned(g, x, 234, 0.06 * sway, () => {
        poly(g, '#4c5c98', [-6, -30, 6, -30, 10, 0, -10, 0])
        poly(g, '#d8d0e0', [-3, -26, 4, -26, 6, -5, -5, -5])
        disc(g, i ? '#e8c060' : '#e06080', 0, -36, 6.4)
        disc(g, '#f0c8a8', i ? -1.6 : 1.6, -35, 4)
      })
    }
    Saihy.hearts(g, 0.3 * t, 7, 0.8)
  },
})
