// The English of the outfits' screens.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Витрина моды': 'Fashion Window',
  'Все наряды': 'All Outfits',
  Надето: 'Worn',
  'В коллекции': 'Owned',
  'Не получен': 'Not owned',
  'Этот наряд уже надет.': 'This outfit is already being worn.',
  'Не хватает звёздного нефрита.': 'Not enough Star Jade.',
  'Покупка наряда': 'Buy an Outfit',
  'Наряд в коллекции': 'Outfit Acquired',
  'Надеть сейчас? Сменить наряд можно в любой момент: Персонажи → Наряды.':
    'Put it on now? You can change at any time: Characters → Outfits.',
  'Патч 1.6: Облики 4★ и 5★': 'Patch 1.6: 4★ and 5★ Outfits',
  Костюмы: 'Costumes',
  'К нарядам': 'To outfits',
  'Наряд по умолчанию': 'Default outfit',
  'Обычная одежда персонажа.': "The character's usual clothes.",
  'Других нарядов у персонажа пока нет.': 'This character has no other outfits yet.',
  'Картина эйдолонов': 'Eidolon Picture',
})

addEnPhrases({
  'Купить «{a}»?': 'Buy "{a}"?',
  '«{a}» теперь в коллекции.': '"{a}" is in your collection now.',
  'Наряд можно надеть, когда {a} будет в экипаже.': 'You can put it on once {a} joins the crew.',
  '{a}. На характеристики не влияет.': '{a}. It has no effect on stats.',
  'Продаётся в Снабжении, раздел «Магазин обликов», за {a} звёздного нефрита.':
    'Sold in Supplies, in the Outfit Shop, for {a} Star Jade.',
  'Бесплатно {a}.': 'Free {a}.',
  'Катсцены «{a}»': 'Cutscenes of "{a}"',
  'Класс облика теперь зависит от того, что облик меняет. Облик 4★ меняет только героя: в бою, в мире и в меню, и стоит {a} нефрита. Облик 5★ ещё и показывает свои катсцены абсолютной техники, Навыка, Слияний и прыжка и свою картину эйдолонов. Ваши облики подешевели, поэтому разница возвращена: {b} звёздного нефрита.':
    "An outfit's tier now depends on what it changes. A 4★ outfit changes only the hero, in battle, in the world and in the menus, and costs {a} jade. A 5★ outfit also shows its own cutscenes for the Ultimate, the Skill, Fusions and the warp, and its own eidolon picture. Your outfits have become cheaper, so the difference has been paid back: {b} Star Jade.",
  'Наряд в коллекции. Наденьте его, когда {a} будет в экипаже.':
    'The outfit is in your collection. Put it on once {a} joins the crew.',
  '{a}: надет наряд «{b}».': '{a} is wearing "{b}".',
  '{a}: обычный наряд.': '{a} is back in the usual outfit.',
})
