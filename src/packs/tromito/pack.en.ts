// The English of pack.ts and applause.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Дусайт! Общий выход': 'Dusaith! All on Stage',
  'Три удара по всем врагам и Оковы, коконы союзникам, 2 Блестяшки. Шожим превращается, гиноиды стреляют отрядом.':
    'Three hits on all enemies and Shackles, cocoons for allies, 2 Shinies. Shozhim transforms, and the gynoids fire as a squad.',
  'Погоня по сценарию': 'The Scripted Chase',
  'Стреляют друг в друга, попадают во врага. Кража хода и Оковы на 3 хода.':
    'They fire at each other and hit the enemy. Time is stolen, and Shackles for 3 turns.',
  'Она первая начала': 'She Started It',
  'Спина к спине: ветер и кванты по всем врагам, Оковы, коконы союзникам. Шожим превращается.':
    'Back to back: Wind and Quantum on all enemies, Shackles, cocoons for allies. Shozhim transforms.',
  'Сердце не заперто': 'An Unlocked Heart',
  'Кошка выходит из кокона прямо на врага и его соседей. Коконы союзникам, 3 Блестяшки. Шожим превращается.':
    'The cat slips out of the cocoon onto an enemy and its neighbours. Cocoons for allies, 3 Shinies. Shozhim transforms.',

  'Гостьи Тромито': 'The Guests of Tromito',
  'Дусайт! На главной сцене Тромито три гостьи: воровка Блипефор, защитница Шожим и рейнджер Клидрифакс.':
    'Dusaith! The main stage of Tromito has three guests: Blipefor the thief, Shozhim the defender and Klidryfax the ranger.',
  'Первая приехала за главным призом, третья за первой. Вторую просто не отпустили со смены.':
    'The first came for the grand prize, the third for the first. The second could not get off her shift.',
  'Хлопайте погромче: аплодисменты дают энергию всему отряду. Нефрита в конверте было больше, но вместо остального лежит расписка.':
    'Clap hard: applause gives Energy to the whole party. There was more jade in the envelope, but the rest is now a receipt.',

  'Зал аплодирует!': 'The hall applauds!',
})
