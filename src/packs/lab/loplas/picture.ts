// Loplas's eidolon picture: the tower, her first audience, and the first mistake that she wrote down.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Lab from '../scenes/props.ts'

const { disc, halo, line, path, poly, rect, ring, turned } = Kit
const { sin } = Math

const BRASS = '#e0c078'

function audience(g: Kit.Context): void {
  rect(g, '#3a2c64', 30, 176, 140, 4)
  path(g, '#8a7ac8', 2, [50, 176, 62, 154, 74, 176])
  Lab.mirror(g, 62, 122, 24, 0, false)
  for (let i = 0; i < 6; i++) {
    rect(g, '#2a2050', 100 + 12 * i, 158, 7, 18)
    disc(g, '#c8bce4', 103.5 + 12 * i, 154, 4)
    for (const eye of [101, 104]) rect(g, '#2a2050', eye + 12 * i, 153, 1, 2)
  }
}

function instruments(g: Kit.Context): void {
  halo(g, 112, 105, 20, Lab.RUNE, 0.4)
  poly(g, '#7a4ad8', [98, 98, 126, 98, 126, 114, 98, 114])
  for (const side of [-1, 1]) {
    poly(g, Lab.STARLIGHT, [112, 99, 112 + 12 * side, 95, 112 + 12 * side, 110, 112, 113])
    for (let i = 0; i < 3; i++)
      line(g, i === 1 ? '#d04868' : '#6a58a8', 1, 112 + 2 * side, 102 + 3 * i, 112 + 10 * side, 99 + 3 * i)
  }
  turned(g, 144, 45, -0.4, () => {
    for (const x of [-13, 5]) rect(g, '#5a8ae0', x, -3, 8, 6)
    disc(g, '#e0e4f0', 0, 0, 4)
    line(g, '#e0e4f0', 1, 0, 0, 0, -9)
  })
  path(g, BRASS, 1.6, [200, 116, 207, 96, 216, 114])
  disc(g, BRASS, 207, 95, 2.4)
  ring(g, BRASS, 2, 171, 39, 4)
  path(g, BRASS, 2, [174, 42, 184, 52, 180, 56])
  path(g, BRASS, 2, [180, 48, 177, 51])
  path(g, '#8a7ac8', 1.4, [199, 192, 208, 166, 217, 192])
  turned(g, 208, 163, 0.7, () => {
    rect(g, BRASS, -14, -3.4, 16, 6.8)
    rect(g, '#a88448', 2, -2, 10, 4)
  })
}

Kit.addScene('loplas', {
  title: 'Башня с точным временем',
  aura: 'ice',
  frags: [
    ['Шесть первых слушателей', 'В детстве она читала лекции куклам. Те ни разу не ответили неверно.'],
    ['Тетрадь номер ноль', 'Самая толстая тетрадь не про других. Её она читает вслух только зеркалу.'],
    ['Ненастоящая звезда', 'Запись первая: загадала желание на спутник. Приняла его за звезду.'],
    ['Ключ от часов', 'Желание не сбылось, и она стала проверять всё. Даже часы на башне.'],
    ['Круг без ошибки', 'Однажды у неё вышел безупречный круг. Показать его оказалось некому.'],
    ['Подзорная труба', 'Спутник проходит в полночь. Она загадывает то же самое, для статистики.'],
  ],
  paint(g, _X, live) {
    Lab.towerNight(g, 0, 176)
    audience(g)
    instruments(g)
    if (!live) Lab.runeRing(g, 200, 96, 44, 0, Lab.RUNE, 0.6)
  },
  decor(g, t) {
    halo(g, 62, 122, 34, '#9ac8ff', 0.16 + 0.06 * sin(2 * t))
    Lab.fallingStars(g, t, 5, 149, 0.7)
  },
  life(g, t) {
    Lab.runeRing(g, 200, 96, 44 + 3 * sin(t), 0.6 * t, Lab.RUNE, 0.75)
    Lab.runeRing(g, 200, 96, 26, -0.9 * t, Lab.STARLIGHT, 0.6)
  },
})
