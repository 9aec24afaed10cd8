// The English of houses.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Следующий! Что болит?': 'Next! Where does it hurt?',
  'Ничего.': 'Nowhere.',
  'Ой, как запущено. Ну ничего, поищем.': "Oh dear, and you've left it so late. Never mind, we'll find something.",
  'Почитай пока памяточку. Я сама писала, чтобы люди не волновались.':
    'Have a little read of the leaflet. I wrote it myself, to put people at their ease.',
  'Заходи почаще. Можно по частям.': "Do drop in again. All in one piece or not, I don't mind.",
  'Одиннадцать обморожений за вечер. Я всегда хотела полную приёмную. Не так.':
    'Eleven cases of frostbite in one evening. I always wanted a full waiting room. Not like this.',
  'Покажи пальчики. Десять. Вот столько и принеси обратно.': "Show me your fingers. Ten. That's how many I want brought back.",
  'Заговорили, все до одного! Такого о себе наслушалась. Сижу и радуюсь.':
    "They're talking, every one of them! The things I've heard about myself. I could listen all day.",
  'Как записать твоё лечение? «Посидел{|а} рядом». А дозировочка какая?':
    'How do I write up your treatment? "Sat beside patient". But what\'s the dose?',
  'Наверху целый город, и все еле двигаются. Никто не убежит! То есть какой ужас. Грелочки уже кипят.':
    'A whole city up there, and they can barely move. Nobody can run away! I mean, how dreadful. The hot-water bottles are on.',
  'Первый солнечный ожог за четырнадцать лет! Я его всем показываю. Больной пока прилагается.':
    "The first sunburn in fourteen years! I've been showing it to everybody. The patient comes with it, for now.",
  'Я всё твердила маме, что больные меня обожают. А один взял и принёс цветочек. Выходит, не соврала.':
    "I kept telling Mum that my patients adore me. And then one of them brought me a flower. So it wasn't even a fib.",
  'Ты этот... эта... неважно. Ты мне ничего не {должен|должна}, я бы запомнил.':
    "You're what's-their-name... never mind. You don't owe me anything, I'd remember.",
  'Доктор, как её, велела лежать. Четыре жетона я ей должен, так что лежу.':
    "Doctor Thingummy says lie still. I owe her four tokens, so I'm lying still.",
  'Приходили эти, мелкие. Слушали со мной по очереди. Я им теперь должен. Не знаю сколько, много.':
    "Those little ones came by. Took turns listening with me. I owe them now. Don't know how much. A lot.",
  'Доктор сказала: не бегать. Я и не бегаю. Я быстро лежу.':
    "The doctor said no running. I'm not running. I'm lying down at speed.",
  'Она третью ночь не спит. Я вчера сам рукав закатал, чтобы ей за мной не гоняться.':
    "That's three nights she hasn't slept. Yesterday I rolled up my own sleeve, to save her the chase.",
  'Меня выписали. Сейчас отдышусь и поверю.': "I've been discharged. Let me get my breath back and I'll believe it.",
  'Пришёл за витаминкой. Витаминка оказалась с иглой.': 'I came in for a vitamin. The vitamin turned out to have a needle.',
  'Сосед два года молчал, золотой был человек. Теперь рассказывает про грибы.':
    "The man in the next bed didn't speak for two years. Lovely fellow. Now it's mushrooms, all day long.",
  'Говорят, от солнца витамин сам в человеке заводится. Только доктору не говори, расстроится.':
    "They say the sun puts the vitamin in you all by itself. Don't tell the doctor, it'd break her heart.",
  'Раз — здравствуй. Два — правила на стене. Три — прочти, пока оба глаза открываются.':
    'One: hello. Two: the rules are on the wall. Three: read them while both your eyes still open.',
  'За жетонами? Это на ринг. Только сперва к Тодрем: без секунданта не выпускаю.':
    "After tokens? That's the ring. See Todrem first, though. Nobody fights without a second.",
  'Секундант есть, сковорода есть. Выходи на середину.': "You've got a second, I've got a frying pan. Step into the middle.",
  'Удар у тебя есть. Защиты нет. Ты стоишь так, будто тебя сейчас понесут.':
    "You've got a punch. You've got no guard. You stand as if somebody were about to pick you up and carry you.",
  'Вайхо прописала мне капусту. Прикладываю к синякам, внутрь не рискую.':
    "Vaiho has prescribed me cabbage. I put it on my bruises. I'm not risking it internally.",
  'Боёв не будет. На ринге спят дети с нижних улиц: тут пол тёплый, натоптали.':
    "No bouts. The kids from the lower streets are sleeping in the ring. The floor's warm, from all the footwork.",
  'Тресодрун, говорят, с поста сняли? Раз — поздравь. Два — напомни про реванш на руках.':
    "I hear Tresodrun's been relieved of his post. One: congratulate him. Two: remind him about our arm-wrestling rematch.",
  'Приходил капитан сверху. Три раунда стояли: я бью, он спрашивает, не дует ли мне. Ничья.':
    "That captain came down from up top. Three rounds: I hit him, he asks if I'm in a draught. A draw.",
  'Наверху снег сошёл, и полезла зелень. Я предупреждал.':
    "The snow's gone up there and greens are coming out of the ground. I did warn people.",
  'Бойцам молоко, зрителям тоже. Пиво запретил Блокловар, оно мешает считать до десяти.':
    'Milk for the fighters, milk for the public. Bloklovar banned beer: it gets in the way of counting to ten.',
  'Откуда под землёй молоко? Пей, пока не спросил{|а} второй раз.':
    'Where do we get milk underground? Drink up before you ask twice.',
  'Сковороду я забрала. Гонг гонгом, а на ней двести оладий за ночь выходит.':
    "I've taken the frying pan back. Bell or no bell, it does two hundred pancakes a night.",
  'Завезли молоко сверху, коровье. Бойцы плюются: не тот вкус, и не светится.':
    "We've had milk in from up top, from a cow. The fighters won't touch it. Tastes wrong and doesn't glow.",
  'Ставлю жетон на красный угол. В обоих углах красное.': "My token's on the red corner. They're both red.",
  'Я на тебя поставил! По ошибке, но всю ночь грелся и думал о тебе хорошо.':
    'I had a token on you! By mistake, but I was warm all night and thought well of you.',
  'Ставок нет. Сложили жетоны в одну шапку, топим на всех. Никакого азарта, а сидим.':
    "No betting. We've put all the tokens in one hat and we're heating the room. No thrill in it, but nobody's gone home.",
  'Жетоны отменили. Ставлю на интерес. Интерес пока проигрываю.':
    "They've done away with tokens, so I bet for the fun of it. I'm down a good deal of fun.",
  'Великий Мрак меня научила: кулак сжимать, палец прятать.': 'The Great Gloom taught me: close the fist, hide the thumb.',
  'А почему тебе можно с битой?': 'Why are you allowed a bat?',
  'Это багаж.': "It's luggage.",
  'Я тоже хочу багаж.': 'I want luggage too.',
  'Я сплю в красном углу. А почему дома нельзя? Мама говорит, там проветривается.':
    "I sleep in the red corner. Why can't we sleep at home? Mum says it's being aired.",
  'А почему солнце на ночь выключают? Тоже экономят?': 'Why do they switch the sun off at night? Do they have to save it too?',
  'Вид на сталактиты включён. Вид на звёзды обещали подвезти.':
    'The view of the stalactites is included. A view of the stars is on order.',
  'Отель строили для приезжих. Вы первые. Простите, что без оркестра: он вышел на пенсию.':
    'The hotel was built for visitors. You are the first. Forgive us for not having the band out, it has retired.',
  'Дама в белой шинели на крыше. Чаю не просила. Я отнесла две чашки, на всякий случай.':
    "The lady in the white greatcoat is on the roof. She didn't ask for tea. I took up two cups, just in case.",
  'Ваша спутница так и не легла. Оставила подушке извинения, в письменном виде.':
    'Your companion never went to bed. She left the pillow a written apology.',
  'Мест нет! Верхние едут смотреть на темноту. Мест нет. Можно, я ещё раз скажу?':
    "No vacancies! They're coming from up top to look at the dark. No vacancies. May I say it once more?",
  'Считаю сталактиты. Сбился. Начну сначала.': "I'm counting stalactites. I lost count. I'll start again.",
  'Отсюда раньше был виден дальний край. Сталактиты там ещё есть, я их считаю по памяти.':
    'You used to be able to see the far side from here. The stalactites are still there. I count those from memory.',
  'Досчитал: четыре тысячи шесть. Вышел ночью наверх, поднял голову... Ну, работы хватит.':
    "Finished: four thousand and six. Then I went up top one night and lifted my head... Well, I shan't be short of work.",
  'Последняя запись: «Подушка хорошая. Потолок далеко». Ответ: «Передали потолку».':
    'The last entry: "The pillow is good. The ceiling is far away". The answer: "We have told the ceiling".',
})
