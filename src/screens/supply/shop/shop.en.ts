// The English of the supply shop.
import { addEnDict } from '../../../core/english/record.ts'

// Supplies the English for the shop's Russian texts, each entry keyed by the Russian string
// itself. A key has to match the text in the code letter for letter, so rewording the line about a
// new hero in shelves.ts or a name in CUR_NAME means rewording its key here too. The marks {0} and
// {1} are places for values and must stay in the translation. Numbers such as 60 or 5,000 are
// plain text that follows no rule in the code. Sentences built with t() in wording.ts carry their
// own English, so "Limit reached" is also written out in limitRefusal.
addEnDict({
  'Один прыжок события. Билет с красной полосой: пассажир едет к кому-то определённому.':
    'One event warp. A ticket with a red stripe: this passenger is on the way to somebody in particular.',
  'Один стандартный прыжок. Станция назначения не указана, но кто-нибудь да встретит.':
    'One standard warp. It names no destination, but somebody is sure to meet you there.',
  'Нужна для высших Следов. Стрелочник уверяет, что запасная и что никто никуда не свернёт.':
    "Needed for the highest Traces. The signalman swears that it's a spare and that nobody will take a wrong turn.",
  'Восстанавливает 60 энергии освоения. Одна банка в одни руки: остальное нужно самому поезду.':
    'Restores 60 Exploration Power. One can to a customer: the train needs the rest.',
  'Заменяют недостающие материалы Путей в Следах. Собраны в спальном вагоне, с согласия спящих.':
    "They stand in for missing Path materials in Traces. Gathered in the sleeping car, with the sleepers' consent.",
  'Материал для Следов и возвышения. Кромвиль возит его издалека и не любит вопросов о дороге.':
    'A material for Traces and ascension. Kromvil brings it from far away and dislikes questions about the trip.',
  'Материал для Следов и возвышения. Кромвиль отсчитывает по девять: десятый всегда куда-то уползает.':
    'A material for Traces and ascension. Kromvil counts them out by nines: the tenth always crawls off.',
  'По 5 000 опыта герою. Забыты в купе прежними пассажирами, закладки на месте.':
    '5,000 hero EXP each. Left behind by earlier passengers, bookmarks and all.',
  'По 2 000 опыта световому конусу. Оседает на окнах после каждого прыжка.':
    '2,000 Light Cone EXP each. It settles on the windows after every warp.',
  'Пепел по весу, кредиты по счёту. Курс не менялся с тех пор, как потеряли табличку.':
    "Embers by weight, credits by count. The rate hasn't changed since the sign got lost.",
  'Новый герой присоединяется к экипажу, знакомый получает эйдолон.':
    'A new hero joins the crew; one who is with you gains an Eidolon.',
  'неугасаемого звёздного света': 'Undying Starlight',
  'неугасаемого пепла': 'Undying Embers',
  'звёздного нефрита': 'Star Jade',
  'Доступно: {0}/{1}': 'Available: {0}/{1}',
  'Достигнут лимит': 'Limit reached',
  Выгода: 'Deal',
  'Кредитов: {0}': 'Credits: {0}',
  'Эйдолон {0} из {1}': 'Eidolon {0} of {1}',
  'Ещё нет в экипаже': 'Not in the crew yet',
  'В инвентаре: {0}': 'In the inventory: {0}',
  'Можно купить: {0} из {1}': 'Available: {0} of {1}',
  'Лимит исчерпан': 'Limit reached',
  'Персонажи меняются каждый час': 'Characters change every hour',
  'Все эйдолоны': 'All Eidolons',
  Распродано: 'Sold Out',
  'После покупки останется {0}': 'Left after purchase: {0}',
  'Покупка не прошла.': "The purchase didn't go through.",
  Покупка: 'Purchase',
  'Звёздный свет и пепел остаются после прыжков. Повторный персонаж и световой конус 4★ или 5★ дают неугасаемый звёздный свет, конус 3★ даёт 20 неугасаемого пепла.':
    'Warps leave starlight and embers behind. A duplicate character and a 4★ or 5★ Light Cone give Undying Starlight; a 3★ cone gives 20 Undying Embers.',
  'Ассортимент с лимитом обновляется каждый час. Каждый час меняется и пара персонажей 4★ за звёздный свет.':
    'Goods with a limit are restocked every hour. The pair of 4★ characters sold for starlight changes every hour too.',
  'За прошлые прыжки начислено:': 'Credited for earlier warps:',
})
