// The English of tydem.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Жнец Вома': 'Voma Reaper',
  Надкус: 'First Bite',
  Ножницы: 'Scissors',
  'Ест с последней страницы к первой. Законченное обходит: невкусно.':
    'Eats from the last page to the first. Leaves what is finished: no taste.',
  'Вычёркиватель Вома': 'Voma Striker-Out',
  'Жирная черта': 'Bold Stroke',
  'Правка по живому': 'Live Editing',
  'Проводит черту через всё, что не дописано: через планы, мосты и тех, кто стоит на мосту.':
    'Strikes out whatever is unfinished: plans, bridges, and those who stand on the bridge.',
  'Огрызок Вома': 'Voma Core',
  'Осколок фразы': 'Piece of a Phrase',
  'То, что осталось от чьего-то замысла. Кружит и ищет, кому не договорить.':
    "What is left of somebody's plan. It circles, looking for a sentence to cut short.",
  'Глазастый огрызок': 'Wide-Eyed Core',
  'Косой взгляд': 'Sidelong Glance',
  'Смотрит на часы, пока они не остановятся.': 'Stares at a clock until it stops.',
  'Искажатель Вома': 'Voma Distorter',
  'Открытая скобка': 'Open Bracket',
  'Искажатель берёт цель в скобки!': 'The Distorter puts its target in brackets!',
  'Закрытая скобка': 'Closed Bracket',
  'Стоит на цыпочках, чтобы видеть, чем кончится чужая мысль. Не досматривает.':
    'Stands on tiptoe to see how your thought will end. Never stays for the ending.',
  'Зверь Вома': 'Voma Beast',
  'Копыта по графику': 'Hooves on Schedule',
  'Заряд антиматерии': 'Antimatter Charge',
  'Зверь копит антиматерию! Пробейте его, пока он не выстрелил.': 'The beast is gathering antimatter! Break it before it fires.',
  'Выстрел антиматерией': 'Antimatter Shot',
  Топот: 'Stampede',
  'Ходит по потолкам недостроенных залов и выбирает место, где провалиться.':
    'Walks the ceilings of unfinished halls and picks the spot to fall through.',
})
