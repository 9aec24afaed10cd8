// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { vrofetha } from './vrofetha.ts'

// Supplies English for the texts in vrofetha, with the whole Russian sentence as the key, so
// punctuation and dashes count as much as words. The marks # and @ are unnamed, so their order
// alone tells which value goes where, and a translation has to keep it even when English would
// rather turn the sentence round. In the entry on Stars the limit comes first, then the bonus per
// Star, then the one for the Ultimate. The two kinds must not be exchanged either: # is used for
// shares of damage or defence, @ for plain numbers such as bullets or Energy.
addKitEnglish(vrofetha, {
  'После обычной атаки стреляет с колена: случайным врагам @ пуль по # физического урона.':
    'After his basic attack he shoots from one knee: random enemies take @ bullets of # Physical DMG.',
  'Каждая такая очередь даёт Звезду, до @: урон +#, а урон абсолютной техники +# за Звезду. После неё рыцарь начинает с чистого неба.':
    'Each such volley gives a Star, up to @: # more DMG a Star, or # more for his Ultimate. After that the knight begins again with a clear sky.',
  'Угощает самого крупного врага: квантовый урон #, соседям #. Затем открывает кейс, и защита всех врагов ниже на # на 3 хода.':
    'Treats the biggest enemy to a sweet: # Quantum DMG, # for its neighbours. Then the case opens, and all enemies lose # DEF for 3 turns.',
  'Абсолютная техника рассчитывается со всеми: врагам урон #, союзникам по @ энергии.':
    'Her Ultimate settles up with everyone: # DMG for the enemies, @ Energy for each ally.',
  'За каждой обычной атакой и навыком следует первый трек: электрический урон # вне очереди.':
    'Every basic attack and Skill of hers is followed by track one: # Electric DMG out of turn.',
  'Первое за бой пробитие подхватывает другой союзник: урон # его стихии. На полную громкость!':
    'The first Break of a battle is taken up by another ally: # DMG of their own element. Turn it up!',
  'Шутит над самым крупным врагом: электрический урон #, соседям #, и Шок # на 2 хода. Пока Гладрин в отряде, новая аномалия на враге взрывает прежние.':
    'Jokes about the biggest enemy: # Electric DMG, # for its neighbours, and a # Shock for 2 turns. While Gladryn is on the team, a new anomaly on an enemy sets off the old ones.',
  'Абсолютная техника зачитывает годовой отчёт: всем урон #, и периодический урон сразу срабатывает на #. Смеяться необязательно.':
    'Her Ultimate reads out the annual report: # DMG to all, and DoTs deal # at once. Laughter is optional.',
  'После навыка принимает и соседей цели: ледяной урон #. После абсолютной техники следующие все: урон #, и стойкость падает у любого.':
    "After her Skill she sees the target's neighbours too: # Ice DMG. After her Ultimate everyone is next: # DMG, and anyone's Toughness falls.",
  'Каждый, кого Зизет ударила, до конца боя теряет стойкость на # быстрее. Спасибо за терпение.':
    'Whoever Zyzeth has hit loses Toughness # faster until the end of the battle. Thank you for your patience.',
})
