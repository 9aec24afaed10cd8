// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Percentages and turns are plain text on both sides. When a rule's number changes, the Russian
// key changes with it, so the key here needs the new number as well as the translation. The
// entries for the hero's name also serve the blast film, which shows the full one on its card and
// the short one beside the subtitles. One-word keys go without quotes because Cyrillic letters are
// allowed in identifiers, while a key with a space or punctuation needs them.
addEnDict({
  'Трикешал Тиже': 'Trikeshal Tizhe',
  'Подвинься, пожалуйста': 'Move Along, Please',
  'Холодный компресс': 'Cold Compress',
  'Шапки, шарфы, стена': 'Hats, Scarves, Wall',
  'Один раз за бой, получив смертельный удар, Трикешал остаётся на ногах с 50% здоровья и без ослаблений.':
    'Once in a battle, Trikeshal survives a killing blow and stays on his feet with 50% of his HP and no debuffs.',
  Закалка: 'Hardening',
  'Надеть на врага шапку': 'Put a Hat on the Enemy',
  'Спеть колыбельную': 'Sing a Lullaby',
  'Непоколебимость!': 'Unshaken!',
  'Стену видно издалека': 'A Wall Seen From Afar',
  'Враги атакуют Трикешал втрое чаще.': 'Enemies attack Trikeshal three times as often.',
  'Вдох, выдох, щит': 'In, Out, Shield',
  'Устояв благодаря таланту, восстанавливает всю энергию.': 'Restores all Energy when the Talent keeps him on his feet.',
  'Тёплая подкладка': 'Warm Lining',
  'Атака повышается на 35% защиты.': 'ATK grows by 35% of DEF.',
  'Снег за воротник': 'Snow Down the Collar',
  'Базовый шанс заморозки навыка +35%.': 'Base chance of the Skill to freeze +35%.',
  Капель: 'Meltwater',
  'Замороженные им враги, оттаяв, замедлены на 20% на 1 ход.': 'Enemies he froze are slowed by 20% for 1 turn once they thaw.',
  'Колыбельная на посту': 'Lullaby on Duty',
  'Шапки застёгнуты': 'Hats Are Buttoned',
  'Сопротивление эффектам всех союзников +20%.': 'Effect RES of all allies +20%.',
  'Записка горшку': 'A Note to the Flowerpot',
  'Цветок жив': 'The Flower Lives',
  'Талант восстанавливает здоровье полностью, и Трикешал ходит сразу.': 'The Talent restores all HP, and Trikeshal acts at once.',
  Трикешал: 'Trikeshal',
})
