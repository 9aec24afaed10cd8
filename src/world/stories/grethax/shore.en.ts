// The English of shore.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Рецепт: вода, сон и не спорить со старшими. Старшая здесь я. Не поднимать.':
    'Prescription: water, sleep, and no arguing with your elders. The elder here is me. Do not lift.',
  'Прошение об отставке подаю каждую весну. Весна мне отказывает.':
    'I hand in my resignation every spring. Spring turns it down.',
  'Леденец? Взятка принята. Язык покажите.': 'A lollipop? Bribe accepted. Put out your tongue.',
  'К морю пускаю по моему рецепту: шарф, хлеб, свидетель. Свидетеля можно с рогами.':
    'I let people down to the sea on prescription: a scarf, bread, and a witness. The witness may have horns.',
  'Подписали! Я свободна. Завтра приём с восьми, не опаздывать.':
    "They signed it! I'm free. Surgery starts at eight tomorrow. Don't be late.",
  'Эта от горла, эта от головы. А эта просто рада, что ты {пришёл|пришла}.':
    'This one is for throats, this one for heads. And this one is just glad you came.',
  'Докторицу не поднимай. Один поднял. До сих пор пьёт полынь.':
    "Don't lift the doctor. Somebody did once. He is still on wormwood.",
  'Алтарь водного двора. Вода в чаше стоит ровно, хотя корабль идёт.':
    'The altar of the water court. The water in the bowl stays level, though the ship is moving.',
  'На краю детская рука выцарапала пару рожек и слово «Потом».': `On its rim a child's hand has scratched two little horns, and the word "Later".`,
  'Вода в чаше пошла кругами. Наверху корабль стоит, а вода, видно, решила размяться.':
    'Rings run over the water in the bowl. The ship has stopped, and the water seems to be stretching its legs.',
  'Печать нижнего берега снята. Она скатывается в рулон, как вчерашняя афиша.':
    "The seal of the lower beach is off. It rolls itself up like yesterday's poster.",
  'Один нефритовый уголок остаётся у вас в руке.': 'One jade corner stays in your hand.',
  'Четвёртая лампа горит ни для кого. Печать вздыхает и уступает.':
    'The fourth lamp burns for nobody. The seal sighs, and gives way.',
  'Зелёные прутья печати. Рука проходит, а человек почему-то нет.':
    "The green bars of a seal. A hand goes through. The person, for some reason, doesn't.",
  'Печать держат четыре лампы этого берега. Порядок у них свой.':
    'The four lamps of this beach hold the seal. They have an order of their own.',
  'На камне колыбельная водного двора. «Солнце легло на воду». «Двое ждут на берегу».':
    'On the stone, the lullaby of the water court. "The sun lay down on the water." "Two are waiting ashore."',
  '«Один поднимает руки». «И никого. Спи». Последней строчке картинку не нарисовали.':
    '"One lifts up both arms." "And nobody. Sleep." The last line was never given a picture.',
  'Море стоит стеной и делает вид, что плещется. Закрыто изнутри, аккуратно, детским почерком.':
    "The sea stands like a wall and pretends to lap. It was shut from inside, neatly, in a child's hand.",
  'Волна подходит, смотрит и уходит докладывать.': 'A wave comes up, takes a look, and goes off to report.',
  'Море закрыто. Ключ ушёл с мальчиком, мальчик уехал на поезде. Я сторожу, чтобы не унесли.':
    "The sea is closed. The key left with a boy, the boy left on a train. I'm here so that nobody walks off with it.",
  'Ругать его не буду. Скажу: «Где шапка». И всё.': `I won't scold him. I'll say "Where's your hat". That's all.`,
  'Открыл. Вырос. Шапки нет. Я отдал свою.': 'He opened it. He has grown. No hat. I gave him mine.',
  'Старейшина водного двора с посохом. Стоит на дне, но колени сухие: так велел скульптору.':
    'An elder of the water court with his staff. He stands on the sea bed with dry knees. He had told the sculptor so.',
  'У его ног камень с дырой. В неё кто-то говорил, и она ещё не всё вернула.':
    "At his feet lies a stone with a hole. Somebody talked into it, and it hasn't given everything back yet.",
  'На постаменте: «Якорь бросать здесь». Стрелка показывает на ваши ноги.':
    'On the plinth: "Drop anchor here". The arrow points at your feet.',
  'Золотое сердце мачты. Бьётся медленно, с расстановкой, как человек, который ещё не решил.':
    "The golden heart of the mast. It beats slowly, with pauses, like somebody who hasn't decided yet.",
  'Корни вокруг держат его не крепко. Скорее за руку.': "The roots around it don't hold it tight. They hold it by the hand.",
  'Сердце бьётся ровно. Вокруг пахнет не древесиной, а садом.':
    "The heart beats steadily. It doesn't smell of timber here any more. It smells of a garden.",
})
