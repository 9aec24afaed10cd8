// The English of pack.ts, titles.ts and what several of the heroes say alike.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Урок, которого не было': 'The Lesson That Never Was',
  'Лёд и молния по врагу и соседям. Гегламайн становится мечом, Зантрувел получает 3 удара.':
    'Ice and lightning on an enemy and its neighbours. Geglamain becomes the sword, Zantruvel gains 3 strikes.',
  'Единственный риск': 'His One Risk',
  'Молния по врагу и соседям, следом мечи. Бигар входит в Единение, Зантрувел получает 2 удара.':
    'Lightning on an enemy and its neighbours, then the swords. Bigar enters Unity, Zantruvel gains 2 strikes.',
  'Прогул по расчёту': 'A Calculated Absence',
  'Кванты по всем врагам, Матрица на 2 хода, у Греглайр четыре одинаковые фишки.':
    'Quantum on all enemies, the Matrix for 2 turns, and four of a kind for Greglair.',
  'Старая история болезни': 'An Old Case History',
  'Три удара воды по врагу и соседям, 2 Чешуи, лечение всем союзникам.':
    'Three blows of water on an enemy and its neighbours, 2 Scales, and healing for all allies.',
  'Ночное заседание': 'A Night Sitting',
  'Бетот налагает Ношу, обе бьют подсудимого. Кусайт получает Жертвенность жизни и 15 энергии.':
    "Bethoth lays the Burden, and both strike the accused. Kusaith gains Life's Offering and 15 Energy.",
  'Версия 1.6: девять героев 5★': 'Version 1.6: Nine 5★ Heroes',
  'Здравствуйте, пассажир! Немок уверяет, что это письмо вы уже прочли и остались довольны.':
    'Hello, passenger! Nemok assures us that you have already read this letter and were pleased.',
  'Билеты взяли сразу девять героев 5★. У каждого свой Прыжок события с тремя героями 4★, а их именные конусы ждут в Прыжке конусов.':
    'Nine 5★ heroes have bought tickets at once. Each has an event Warp with three 4★ heroes, and their signature cones wait in the cone Warp.',
  'Героя выбирают в столбце справа. Все в него не влезли, поэтому теперь он прокручивается: стрелками, колесом и клавишами вверх и вниз.':
    'The hero is chosen in the column on the right. They did not all fit, so it now scrolls: by its arrows, the wheel, and the up and down keys.',
  'К письму приложены 300 нефрита и 10 особых пропусков. Греплек предлагал их вложить, но мы успели заклеить конверт.':
    'Attached are 300 jade and 10 special passes. Greplek offered to invest them, but we sealed the envelope in time.',
  'ещё 1 атака': '1 more attack',
  'ещё 1 атаки': '1 more attacks',
  'Зона Кваврол': "Quavrol's Zone",
  Знание: 'Knowledge',
  'Беда отменена': 'Misfortune Cancelled',
  'Жертвенность жизни': "Life's Offering",
  'Метка глупости': 'Mark of Folly',
  Затмения: 'Eclipses',
  'Раны союзников усиливают следующую атаку.': 'The wounds of allies strengthen the next attack.',
})
