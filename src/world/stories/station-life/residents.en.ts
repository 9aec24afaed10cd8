// The English of residents.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'А почему лифт не едет вбок?': "But why doesn't the lift go sideways?",
  'А почему все бегут с коробками, а не от коробок?': 'But why does everybody run with boxes and not from them?',
  'А почему зверь упал? Он споткнулся?': 'But why did the beast fall? Did it trip?',
  'А почему поезд дышит, если он поезд?': "But why does the train breathe if it's a train?",
  'А почему вы уезжаете, если вы возвращаетесь?': 'But why do you go away if you come back?',
  'А почему снег тает, если его никто не ел?': 'But why does snow melt if nobody has eaten it?',
  'А почему я спрашиваю, а мне никто не отвечает?': 'But why do I ask and ask, and nobody answers?',
  'Потому.': 'Because.',
  'А-а!': 'Oh!',
  'Я теперь всем так отвечаю. А почему они сердятся?': "That's what I answer everybody now. But why are they cross?",
  'Розовая полоса привела меня на кухню. А почему зелёная не умеет?':
    "The pink line took me to the kitchen. But why can't the green one do that?",
  'А почему суп один, а ложек сорок?': 'But why is there one soup and forty spoons?',
  'Я дособрала чемодан! Теперь не помню зачем.': "I've finished packing the suitcase! Now I can't remember what for.",
  'Та, в красном, сказала: они приходят за недособранным. С тех пор всё складываю сразу.':
    'The one in red said that they come for half-packed things. Since then I put everything away at once.',
  'Разбираю чемодан. Половина вещей не моя, и она мне больше нравится.':
    "I'm unpacking. Half of these things aren't mine, and that's the half I like better.",
  'Вот эта шапка чья? Ну и хорошо.': 'Whose hat is this? Well, all the better.',
  'Полка, крючок, тапочки. Объявляю себя дома.': 'A shelf, a hook, slippers. I declare myself home.',
  'Нам велели ждать объявления об отбо...': 'We were told to wait for the all-cl...',
  '...е.': '...ear.',
  'Спасибо! Только это должен сказать кто-нибудь в форме.': 'Thank you! But it has to be somebody in uniform.',
  'Работа почти готова. Осталось нача...': "My paper is nearly done. All that's left is to sta...",
  'Я открыл закон незакончен...': "I've discovered the law of the unfini...",
  'Результат превзошёл все ожида...': 'The result has exceeded all expecta...',
  'Отбой! Целиком! До последней буквы!': 'All clear! The whole of it! To the last letter!',
  'Статья сдана. Рецензент пишет: «Начало хоро...»': 'The paper is handed in. The reviewer writes: "A good begin..."',
  'Жду эвакуационный поезд. У него нет номера, поэтому я его ни с чем не спутаю.':
    "I'm waiting for the evacuation train. It has no number, so I can't mistake it for another.",
  'Вышел первым и уеду первым. Показываю пример.': "First out, first to leave. I'm setting an example.",
  'Поезд без номера опаздывает. Хороший знак: значит, он есть.':
    'The train without a number is late. A good sign: it must exist, then.',
  'Отойти не могу: вдруг подадут. Бутерброды кончились во вторник.':
    "I can't leave: it might pull in. The sandwiches ran out on Tuesday.",
  'Я снова дежурный. Если что случится, объявлю. Но сначала спрошу, чем это кончится.':
    "I'm on duty again. If anything happens, I'll announce it. But first I'll ask how it ends.",
  'Написал на бумажке оба слова: «уходите» и «возвращайтесь». Ношу с собой.':
    'I\'ve written both things on a slip of paper: "leave" and "come back". I carry it with me.',
  'Гав. (Разрешает себя погладить.)': 'Woof. (You may.)',
  'Лайдут уходит за ящик и приносит книгу. Она немного пожёвана, но главное сохранилось.':
    'Laiduth walks off behind a crate and brings a book. It is a little chewed, but the main part has survived.',
  'Гав. (Одна рука для спины, другая для уха. Спасибо.)': 'Woof. (One hand for the back, the other for the ear. Thank you.)',
  'Гав. (Докладывает: чужих нет. Жаль.)': 'Woof. (Reports: no strangers. A pity.)',
  'Гав. (Вам доверяет. Сапогам нет.)': 'Woof. (Trusts you. Not your boots.)',
  'Гав. (Нюхает сапоги: снег, снег, ещё снег. Завидует.)': 'Woof. (Sniffs your boots: snow, snow, more snow. Is envious.)',
  'Гав. (Просит привезти один сугроб. Небольшой.)': 'Woof. (Would like you to bring one snowdrift. A small one.)',
  'Гав. (Знает, кто ходит по ночам. Не выдаст.)': "Woof. (Knows who walks about at night. Won't tell.)",
  'Гав. (Ночной гость гладит правильно. Учитесь.)': 'Woof. (The visitor of the night does it properly. Take notes.)',
})
