// The English of console.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Щиту нужно три часа калибровки, станция продержится двадцать минут. Фогор извиняется перед пультом.':
    'The shield needs three hours to calibrate, the station will hold for twenty minutes. Fogor apologises to the console.',
  'Простите, пульт, я вас перебью. Здравствуйте! Щит почти готов: осталось три часа.':
    'Forgive me, console, I must interrupt. Hello! The shield is nearly ready: three hours to go.',
  'Станции осталось двадцать минут. Записано.': 'The station has twenty minutes left. Noted.',
  'Запишите, пожалуйста, и ущерб. Весь, какой будет, на моё имя.':
    'Do note the damage too, please. Whatever there is going to be. In my name.',
  'А {name} умеет доделывать! Само выходит.': 'But {name} can finish things! It just happens.',
  'Что именно доделывать?': 'Finish what, exactly?',
  'Пока всё.': 'So far, everything.',
  'Положить руку на главный пульт': 'Put a hand on the main console',
  'Пульт вон там. Не бойтесь, он не бьётся током: я попросила.':
    "The console is over there. Don't worry, it won't shock you. I asked it not to.",
  'Лифт вниз открыт. Всё, что разобьёте по дороге, уже оплачено.':
    'The lift goes down now. Whatever you break on the way is paid for already.',
  'Лифт у входа. Простите, лифт, вам сегодня не присесть.':
    "The lift is by the entrance. Forgive me, lift, you're on your feet all day.",
  'За окнами черно от Вома. Чернота шевелится и подходит ближе.':
    'Outside it is black with Voma. The blackness stirs and comes closer.',
  'Вот это кадр! То есть ужас. Ужасный кадр!': 'What a shot! I mean, how awful. What an awful shot!',
  'У пульта Фогор. Рыжая. Разговаривает с приборами. Те слушаются.':
    'By the console: Fogor. Red hair. Talks to the instruments. They obey.',
  'Три часа за секунду': 'Three Hours in a Second',
  'Под рукой {name} калибровка завершается сразу. Заодно уходит письмо, которое Фогор писала два года.':
    "Under {name}'s hand the calibration is over at once. So is the letter that Fogor had been writing for two years.",
  'На экране: «Осталось 2 ч 58 мин». {name} кладёт руку на пульт. На экране: «Осталось 0 с».':
    'On the screen: "2 h 58 min left". {name} puts a hand on the console. On the screen: "0 s left".',
  'По всей станции разом звенят микроволновки.': 'All over the station every microwave goes ping.',
  'Три часа за секунду. Записано дважды.': 'Three hours in a second. Noted twice.',
  'Ой. Простите... Оно и письмо моё отправило. Домой! Я два года не могла придумать последнюю фразу.':
    "Oh. Forgive me... It has sent my letter as well. Home! For two years I couldn't think of the last sentence.",
  'На экране: «...и больше не присылайте женихов. Фогор».': 'On the screen: "...and send no more suitors. Fogor".',
  'Хорошая фраза': 'A good sentence',
  'Письмо можно вернуть?': 'Can you get it back?',
  'Ужасно грубая. Простите, я повешу её в рамку.': "It's dreadfully rude. Forgive me, I'm going to have it framed.",
  'Можно, конечно! Только... не надо. Простите, почта, пусть идёт.':
    "Of course I can! Only... I won't. Forgive me, mail, do carry on.",
  'Щит закрыт. Новых Вома не будет. Старые внизу, у поезда.': 'Shield closed. No new Voma. The old ones are below, by the train.',
  'А там Квайник! Одна, с полным кофейником!': 'And so is Quainyk! All alone, with a full coffee pot!',
  'Найти Квайник в зоне снабжения': 'Find Quainyk in the supply zone',
  'На экране по-прежнему: «Осталось 0 с». Щит держится.': 'The screen still says: "0 s left". The shield is holding.',
  'Чужой пульт. Сначала стоит спросить Фогор.': "It's somebody else's console. Better ask Fogor first.",
  'Тётя с нитками сказала вернуть, если не погаснет. А её нет. А ты тоже светишься.':
    "The lady with the threads said to bring it back if it doesn't go out. But she's gone. And you glow too.",
  'Давай мне.': "I'll take it.",
  'А почему ты светишься?': 'But why do you glow?',
  'Обновление.': 'An update.',
})
