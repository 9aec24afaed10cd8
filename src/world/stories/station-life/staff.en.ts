// The English of staff.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Эвакуация идёт по плану. План кто-то унёс.': 'The evacuation is going to plan. Somebody has walked off with the plan.',
  'Передаю: мы в порядке. Жду, чтобы кто-нибудь подтвердил.': 'Sending: we are all right. Waiting for somebody to confirm it.',
  'Перетрайн к врачу не пойдёт. Поэтому врач стоит у лифта.':
    "Peretrain won't go to the doctor. So the doctor stands by the lift.",
  'Я накрыла ужин на сорок человек. Теперь накрываю заново.': "I'd laid supper for forty. Now I'm laying it again.",
  'Последняя коробка. Я так говорю с утра.': "The last box. I've been saying that since morning.",
  'Берите. Недобранную коробку они едят первой.': "Do buy something. It's the half-packed boxes that they eat first.",
  'Я помню пункт один: «Объявить». Объявили! Дальше по памяти не могу.':
    'I remember point one: "Announce". Well, we\'ve announced! After that my memory gives out.',
  'Идём по плану. Второй круг.': 'We are following the plan. Second lap.',
  'Тревога кончилась, эвакуация нет. Это разные бланки.':
    "The alarm is over. The evacuation isn't. Those are two different forms.",
  'Отбой даёт тот, кто объявлял. А он эвакуировался. Первым, для примера.':
    'The all-clear is given by whoever raised the alarm. And he has evacuated. First, to set an example.',
  'Коробок не убавилось. Носим их по кругу, чтобы не терять темп.':
    'There are as many boxes as ever. We carry them round in a circle, to keep the pace up.',
  'Четыре последние коробки и один дежурный. Больше инструкция ничего не просит.':
    'Four last boxes and one duty officer. The regulations ask for nothing more.',
  'Разбираю коробки. В первой была вторая.': "I'm unpacking the boxes. In the first one there was the second.",
  'Отбой подписан, подшит и вывешен. Хожу мимо и любуюсь.':
    'The all-clear is signed, filed and hung on the wall. I keep walking past it on purpose.',
  'Пункт два': 'Point Two',
  '{name} возвращает Орсел план эвакуации. Теперь ясно, почему она не кончается.':
    '{name} returns the evacuation plan to Orsel. Now it is clear why the evacuation never ends.',
  'Нашёлся план. Пункт три: «См. пункт два».': 'The plan has turned up. Point three: "See point two".',
  'А пункт два?': 'And point two?',
  '«Взять последнюю коробку».': '"Take the last box."',
  'Вот почему мы все такие сильные...': "So that's why we've all got so strong...",
  'Он поднимается по лестнице. Лестницы здесь нет. Упрямый.':
    'He takes the stairs instead. There are no stairs here. Stubborn man.',
  'Пока жду, полечу вас. Скажите «а». Спасибо, и остальные тоже.':
    'While I wait, I\'ll treat you. Say "ah". Thank you, and the others as well.',
  'Перетрайн прислал вместо себя собаку. Собака здорова, я выписала ей косточку.':
    'Peretrain sent the dog in his place. The dog is healthy. I have prescribed it a bone.',
  'Раз уж стоите: язык, пульс, колено. Готово. Видите, не страшно. Передайте ему.':
    "Since you're standing here anyway: tongue, pulse, knee. Done. You see, it doesn't hurt. Do tell him.",
  'Пишет коллега из Бригевро, Вайхо. Предлагает ловить пациентов вдвоём: она гонит, я встречаю.':
    'A colleague in Brigevro has written. Vaiho. She suggests that we catch patients together: she does the chasing, I wait at the door.',
  'Пришли сами! Покажитесь. Отлично. Так бы все.':
    'You came of your own accord! Let me look at you. Excellent. If only everybody did.',
  'Перетрайн зашёл! Сам! Спросил, где выход.': 'Peretrain came in! By himself! He asked where the exit was.',
  'Осмотр бесплатный. Бояться тоже можно бесплатно.': 'The examination is free. So is being afraid of it.',
  'Это Оценивающий пистолет. Не стреляет, только судит.': "This is the Rating Gun. It doesn't shoot, it only judges.",
  'Вслух не сомневайтесь. Он обидчивый.': 'Keep your doubts to yourselves. It takes offence.',
  'Он вас ждал. Говорит, что не ждал.': "It has been waiting for you. It says that it hasn't.",
  'Он оценил тревогу: «Слабо. Видел громче». Теперь ваша очередь.':
    'It has rated the alarm: "Weak. I\'ve seen louder". Now it\'s your turn.',
  'Сегодня он добрый: стулу дал целых девять.': "It's in a kind mood today: it gave the chair a whole nine.",
  'Про вас передавали в новостях. Пистолет смотрел и молчал. Для него это овация.':
    'You were on the news. The gun watched and said nothing. For the gun that is a standing ovation.',
  'Отбой он оценил и попросил на бис.': 'It has rated the all-clear, and asked for an encore.',
  'Кто-то дожал мой рычаг внизу. А я ещё на перерыве! Со вторника.':
    "Somebody has pulled my lever down there. And I'm still on my break! Since Tuesday.",
  'Осталась последняя. Та же самая. Мы с ней уже на «ты».': "One left. The same one. We're on first-name terms by now.",
  'В Мабреске, говорят, снег носят туда, а потом обратно. Уважаю.':
    'In Mabreska they carry the snow over there, I hear, and then back. I respect that.',
  'Скидок нет. Могу перевязать верёвочкой, будет как подарок.':
    'No discounts. I can tie it up with string, then it looks like a present.',
  'Открыл последнюю. Торт. Я всё это время носил торт.':
    "I've opened the last one. A cake. All this time I've been carrying a cake.",
  'Теперь ношу пустые. Легко. Скучаю.': 'Now I carry empty ones. Easy. I miss it.',
  'У всей смены пропали правые носки. Левые на месте! Ну кто так ворует?':
    'The whole shift has lost its right socks. The left ones are still there! What sort of thief does that?',
  'Никто не воровал.': 'Nobody stole anything.',
  'Попробуйте суп. Соль эвакуировали первой, так что представьте её себе.':
    "Try the soup. The salt was evacuated first, so you'll have to imagine it.",
  'Вома доели только то, что недоели люди. Воспитанные.':
    'The Voma ate only what people had left on their plates. Well brought up.',
  'Накрываю на сорок. Садятся одиннадцать, едят за сорок. Всё сходится.':
    'I lay the table for forty. Eleven sit down, and they eat for forty. So it all adds up.',
  'Соль вернулась. Говорит, за бортом пресно.': 'The salt is back. It says that life outside is bland.',
  'Суп теперь варим в две смены. Дневная пробует, ночная молчит. Лучший отзыв.':
    'We cook the soup in two shifts now. The day shift tastes it, the night shift says nothing. The best review there is.',
  'Четыре последние коробки, четыре торта. Не помню, чтобы пекла. Но крем мой.':
    "Four last boxes, four cakes. I don't remember baking them. But the icing is mine.",
  Подтверждаю: 'Confirmed',
  'А вы в порядке?': 'Are you all right?',
  'Принято! Передаю: нас подтвердили. Жду, чтобы подтвердили это.':
    'Received! Sending: we have been confirmed. Waiting for somebody to confirm that.',
  'Не знаю. Я только передаю.': "I don't know. I only send.",
  'В эфире тихо. Я на всякий случай отвечаю.': "It's quiet on the air. I answer all the same, just in case.",
  'Поймал станцию, которой нет в списке. Говорит одно слово: «Приезжайте».':
    'I\'ve picked up a station that is on no list. It says two words: "Do come".',
  'В груди у {name} кто-то поворачивается на другой бок.': "Somebody in {name}'s chest turns over on the other side.",
  'Я спросил, куда. Она повторила: «Приезжайте». Вежливая.': 'I asked where to. It said it again: "Do come". Polite.',
  'Та станция на связи каждую ночь. Слово прежнее, паузы длиннее.':
    'That station is on the air every night. The same words, longer pauses.',
  'Я ей ответил: «Едут». Она целую минуту молчала. Кажется, обрадовалась.':
    'I answered: "They\'re on their way". It said nothing for a whole minute. I think it was glad.',
  'Теперь она говорит два слова: «Приезжайте. Жду».': 'Now it says one thing more: "Do come. I\'m waiting".',
  'Передал отбой. Подтвердили все. Даже те, кого не спрашивали.':
    "I've sent the all-clear. Everybody confirmed it. Even those who weren't asked.",
  'Та станция тоже услышала отбой. Спросила, что это такое.': 'That station heard the all-clear too. It asked what that is.',
  'Не наступайте, здесь мыто. Здесь тоже. Летайте.': "Don't step there, it's clean. Nor there. Fly.",
  'Они едят недоделанное. Мытьё полов доделанным не бывает. Жду их со шваброй.':
    "They eat what isn't finished. A floor is never finished. I'm waiting for them with a mop.",
  'На платформу упал зверь. Мне говорят: «Приберите». Одной шваброй!':
    'A beast has fallen on the platform. They tell me: "Tidy up". With one mop!',
  'Всюду крошки от стен. Кто же ест стену без тарелки?': 'Crumbs of wall everywhere. Who eats a wall without a plate?',
  'Это у вас снег на сапогах? Хороший. Чистый. Оставьте.': 'Is that snow on your boots? Good snow. Clean. Leave it.',
  'Ночью кто-то моет полы босиком. Вот это культура.': 'At night somebody washes the floors barefoot. Now that is manners.',
  'Пол сухой, никто не бежит, коробок нет. Не знаю, на что сердиться.':
    "The floor is dry, nobody runs, no boxes. I don't know what to be cross about.",
  'Меня попросили подержать провод. Минутку. Это было во вторник.':
    'I was asked to hold this wire. Just for a minute. That was on Tuesday.',
  'Держу. Руку уже не чувствую, но она молодец.': "I'm holding it. I can't feel my hand any more, but it's doing very well.",
  'Давай подержу': 'Let me hold it',
  'Не отпускай': "Don't let go",
  'Да я уже и не помню, как отпускают.': "I don't even remember how one lets go.",
  '{name} берёт провод. Провод сам находит гнездо, и на экране включается прогноз погоды: в космосе ясно.':
    '{name} takes the wire. It finds its socket by itself, and a weather forecast comes up on the screen: clear skies in space.',
  'Ого! А мне теперь что держать?': 'Oh! And what do I hold now?',
  'Мне дали коробку. Сказали, последняя. Держу.': "They gave me a box. The last one, they said. I'm holding it.",
  'Спросил, когда можно опустить. Сказали, хороший вопрос.': 'I asked when I may put it down. They said it was a good question.',
  'Я сдал стажировку! Наполовину. Вторую половину принимает тот, кто ушёл на перерыв.':
    "I've passed my traineeship! Half of it. The other half is marked by the one who's on his break.",
  'Когда-нибудь и я скажу кому-нибудь: «Подержи».': 'One day I\'ll say to somebody: "Hold this".',
  'У меня {ученица|ученик}! Молчит, делает медленно, и всё потом держится. Я записываю.':
    "I've got a pupil! Says nothing, works slowly, and afterwards everything stays up. I'm taking notes.",
  'Вчера я сказал: «Подержи». И сразу вернулся. Сразу!': 'Yesterday I said: "Hold this". And I came back at once. At once!',
})
