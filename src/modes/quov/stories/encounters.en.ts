// The English of encounters.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The labels state prices and rewards, and the same numbers stand in both languages, so a changed
// stake has to be changed in key and value alike. The bet costs 60 and returns 160, a gain of 100,
// or nothing. Some wording is echoed on purpose: "big letters" comes back in the title "In Big
// Letters", and "Round three is over" in "Round Three". Bloklovar counts his sentences, so "One:"
// and "Two:" must stay in order. Brackets hold what the piggy does rather than says. {name} opens
// its sentence in both languages and must be kept.
addEnDict({
  'Бой в круге остановился на третьем раунде: один боец ушёл попить. Блокловар до сих пор держит руку у гонга.':
    "The fight in the ring stopped in round three, when one of the boxers went for a drink. Bloklovar's hand is still at the gong.",
  'Верёвочный круг, табурет, гонг. По гонгу никто не бил с третьего раунда.':
    'A ring of rope, a stool, a gong. Nobody has struck the gong since round three.',
  'Раз: боец ушёл попить. Два: не вернулся. Три: стою, жду.':
    "One: boxer goes for a drink. Two: doesn't come back. Three: here I stand.",
  'Кто выйдет? Или опять одни зрители?': "Who's stepping in? Or is it all spectators again?",
  'Выйти в круг: бой с элитой, потом благословение 3★': 'Step into the ring: an elite fight, then a 3★ blessing',
  'Поставить 60 фрагментов: вернётся 160 или ничего': 'Bet 60 fragments: 160 come back, or nothing',
  'Подержать полотенце: +25% HP': 'Hold the towel: +25% HP',
  'Раз: выдохнули. Два: подбородок вниз. Овощи не предлагать.': 'One: breathe out. Two: chin down. No vegetables, thank you.',
  'Гонг! Третий раунд закончен. Блокловар вытирает глаза железной рукой, и это больно.':
    'The gong! Round three is over. Bloklovar wipes his eyes with the iron hand, and it hurts.',
  'Третий раунд': 'Round Three',
  'Падают оба. Тот, на кого ставили, падает вторым: по правилам круга это победа.':
    "Both go down. Yours goes down second, and by the rules of the ring that's a win.",
  'Тот, на кого ставили, уходит попить.': 'Yours goes for a drink.',
  'Раз, два... Традиция.': 'One, two... Tradition.',
  'Полотенце держат все вместе. Боец утирается и уступает табурет.':
    'They all hold the towel together. The boxer dries his face and offers them the stool.',
  'Раз: сели. Два: отдохнули. Хороший угол, дружный.': 'One: sit. Two: rest. Good corner, this. Friendly.',
  'Раз: карман. Два: второй карман. Пусто, ставка не принята.': 'One: this pocket. Two: that pocket. Nothing there. No bet.',

  'Золотая свинка носит в себе кусочки пространства и звенит ими. Расстаться с ними она готова по-разному.':
    'A golden piggy carries bits of space around and jingles with them. There is more than one way to part her from them.',
  'Над полом висит золотая свинка с крылышками. Внутри у неё звенит и перекатывается чей-то угол.':
    "A golden piggy with little wings hangs in the air. Inside her, the corner of somebody's room rolls about and jingles.",
  'Хрю. (Делает вид, что звенит кто-то другой.)': 'Oink. (Pretends that the jingling is somebody else.)',
  'Ловить: бой со свинками, потом ещё +80 фрагментов': 'Catch her: a fight with piggies, then another +80 fragments',
  'Покормить: диковина за 60 фрагментов': 'Feed her: a curio for 60 fragments',
  'Почесать за ухом: +15% HP, +30 энергии': 'Scratch her behind the ear: +15% HP, +30 Energy',
  'Хрю! (Звон сразу в трёх местах.)': 'Oink! (Jingling in three places at once.)',
  'На полу остаётся сдача.': 'Some change is left on the floor.',
  'Свинка жуёт, думает и выкладывает то, что мешало ей лететь прямо.':
    'The piggy chews, thinks, and puts down the thing that has kept her from flying straight.',
  'Из копилки': 'From the Piggy Bank',
  'За ухом у неё щель между мирами. Чесалась, видимо, с самого начала.':
    'Behind her ear is a crack between worlds. It must have itched since the beginning.',
  'Хрю-у-у. (Закрывает глаза. Пространство вокруг мурлычет.)': 'Oi-i-ink. (Closes her eyes. The space around her purrs.)',
  'Хрю. (Обнюхивает пустую ладонь. Не осуждает.)': 'Oink. (Sniffs the empty hand. Does not judge.)',

  'Вома нашли в симуляции раму и зовут своих: недоделанного здесь много. Зебрер просит не уходить именно сейчас.':
    'The Voma have found a frame in the simulation and are calling their own: plenty here was never finished. Zebrer asks everybody not to leave just now.',
  'В раме висит тёмная рогатая маска. Она неподвижна. Шевелится темнота за ней.':
    'A dark horned mask hangs in the frame. It is quite still. What moves is the darkness behind it.',
  'Это Вома. Они едят недоделанное. А я здесь... я здесь весь.':
    "It's the Voma. They eat whatever isn't finished. And I'm... well, look around.",
  'Обычно я говорю: «Ничего, идите». Можно, сегодня не скажу?':
    'This is where I say: "It\'s all right, you go". May I not say it today?',
  'Встретить их: тяжёлый бой, потом 3★ и диковина': 'Face them: a hard fight, then 3★ and a curio',
  'Подпереть раму: благословение 2★, −30% HP': 'Hold the frame shut: a 2★ blessing, −30% HP',
  'Доделать раму: +60 фрагментов, −1 благословение': 'Finish the frame: +60 fragments, −1 blessing',
  'Вы остались. Я запишу это крупными буквами. Вот такими.': "You stayed. I'm putting that down in big letters. This big.",
  'Крупными буквами': 'In Big Letters',
  'Рама дрожит полчаса. Потом темнота уходит искать кого-нибудь менее упрямого.':
    'The frame shakes for half an hour. Then the darkness goes to find somebody less stubborn.',
  'Больно? Сейчас убавлю. Нет. Не убавляется. Простите.':
    "Does it hurt? Let me turn it down. No. It doesn't turn down. I'm sorry.",
  Упрямство: 'Stubbornness',
  '{name} кладёт ладонь на раму. Рама закончена, есть в ней больше нечего. Маска вежливо гаснет.':
    '{name} lays a hand on the frame. The frame is finished, with nothing left in it to eat. The mask goes out politely.',
  'Бамос, как всегда, доделал и лишнее.': 'As ever, Bamos has finished one thing too many.',
})
