// Thutuvrak's eidolon picture: the stage when the audience has gone, and the second concert begins.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { disc, ell, hx, line, poly } = Kit

Kit.addScene('rise', {
  title: 'Второе отделение',
  aura: 'notes',
  frags: [
    ['Пустая сцена', 'До развоза два часа. Она остаётся и поёт ещё раз: для тех, кто моет зал.'],
    ['Гостья с зонтом', 'Без микрофона голос у неё низкий, с трещинкой. Ланукс такой и просила.'],
    ['Недомытый пол', 'Уборщицы не хлопают: руки заняты. Зато под хорошую песню моют медленнее.'],
    ['Первый луч', 'Осветитель засекает время. Так она и решает, что войдёт в альбом.'],
    ['Второй луч', 'Второй он включил под колыбельную: мыли до утра. Её она не издаёт.'],
    ['Розовая рампа', 'Должно же у людей быть что-то своё. А рампу она потом домывает сама.'],
  ],
  paint(g, _X, live) {
    Saihy.concertHall(g)
    if (!live) Saihy.rageflethBack(g, 'lanux', 92, 0.55)
  },
  decor(g, t) {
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
    Saihy.risingHearts(g, 0.3 * t, 7, 0.8)
  },
})
