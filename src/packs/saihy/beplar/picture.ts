// Beplar's eidolon picture: the store at closing time, and the sale that never was.
import { shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Saihy from '../scenes/kit.ts'

Kit.addScene('beplar', {
  title: 'После закрытия',
  aura: 'wind',
  frags: [
    ['Светлая витрина', 'После закрытия он пишет здесь листовки и до утра возит их по городу.'],
    ['Окна магазина', 'Спереди скидки. На обороте, мелко: у кого пропал кот и кому нужны дрова.'],
    ['Закат над крышей', 'Однажды в метель он всю ночь кричал с крыши про распродажу вёдер.'],
    ['Красная вывеска', 'Вёдер не было. Был мальчик, который за снегом не разглядел вывески.'],
    ['Угол магазина', 'Мальчик вышел на голос. Беплар осип на неделю, и город плохо спал.'],
    ['Мостовая у входа', 'Утром за вёдрами пришли все. Знали, что их нет. Одно принесли с собой.'],
  ],
  paint(g, _X, live) {
    Saihy.store(g)
    if (!live) Saihy.rageflethBack(g, 'saiplyr', 92, 0.55)
  },
  decor(g, t) {
    for (let i = 0; i < 15; i++) Kit.disc(g, (i + Math.floor(4 * t)) % 3 ? '#f08070' : '#fff8c0', 10 + 12 * i, 83, 1.5)
  },
  life(g, t, X) {
    for (let i = 0; i < 3; i++) {
      const k = (0.12 * t + i / 3) % 1
      Saihy.leaflet(g, 350 - 380 * k, 222 - 9 * Math.abs(Math.sin(14 * k)), 14 * k, '#ffe860', '#c8242e')
    }
    shadow(g, 250, 212, 28)
    X.S.fig('pazhaglyn', 250, 212)
    Saihy.swirl(g, t, 288, 206, 8, 24, '#5fe0a8', 0.6, 3)
  },
})
