// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { brigevro } from './brigevro.ts'

// Pairs the Russian ability texts of these kits with their English. The key is the whole Russian
// sentence, so it has to match the string in the kit letter for letter, punctuation included; a
// sentence reworded there needs the same change here. The marks # and @ stand for the numbers that
// the kit lists after its text, and that list has no names, so the English keeps the marks in the
// Russian order. For Bigroth's answers that is hit, most, rage. Durations such as "2 turns" are
// plain words and do not follow the code.
addKitEnglish(brigevro, {
  'Костёр от навыка перекидывается на соседей цели: огненный урон # и Горение # на 2 хода.':
    "The bonfire of her Skill spreads to the target's neighbours: # Fire DMG and a # Burn for 2 turns.",
  'Горящим врагам Тодрем наносит на # больше урона. Великий Мрак это одобряет.':
    'Todrem deals # more DMG to burning enemies. The Great Gloom approves.',
  'Серия ударов кончается ещё одним: физический урон #. После абсолютной техники Кровотечение цели сразу срабатывает на #.':
    "His series of punches ends with one more: # Physical DMG. After his Ultimate, the target's Bleed deals # of its DMG at once.",
  'Врагов с Кровотечением бьёт на # сильнее: лежачих Блокловар уважает, остальных считает.':
    'Hits bleeding enemies # harder: Bloklovar respects those who are down and counts the rest.',
  'Лечит на # сильнее. После навыка и абсолютной техники принимает всех без очереди: союзники восстанавливают # её HP и признаны здоровыми, урон +# на 2 хода.':
    'Heals # more. After her Skill and Ultimate she sees everyone, no appointment needed: allies regain # of her HP and are declared healthy, DMG +# for 2 turns.',
  'Следит за чужими целями. Когда союзник бьёт врага, у которого осталось не больше # HP, Вегикс гасит лампу: квантовый урон #, скорость +# на 3 хода. Не чаще раза за каждый ход любого участника боя.':
    "Watches other people's targets. When an ally hits an enemy that has no more than # HP left, Vegyx puts out a lamp: # Quantum DMG, SPD +# for 3 turns. At most once for each turn that anyone in the battle takes.",
  'Чтобы никого не разбудить, весь её урон ниже на #. Тихо.': 'So as not to wake anyone, all her DMG is # lower. Hush.',
  'Кто ударит любого союзника, тому отвечает Тресодрун: физический урон #. За бой ответов @, и 2 следующих после абсолютной техники в @ раза сильнее.':
    'Whoever hits an ally is answered by Tresodrun: # Physical DMG. Answers in a battle: @. The 2 after her Ultimate are @ times as strong.',
  'Получивший ответ запомнен, и все бьют его на # сильнее. После навыка Бигрот каждому врагу достаётся ещё #, а запомненному сверх того #, и счёт закрыт. Он только помахал.':
    "Whoever got an answer is remembered, and everyone hits them # harder. After Bigroth's Skill every enemy takes another #, a remembered one # on top, and that settles it. He only waved.",
})
