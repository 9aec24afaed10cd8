// The English of what battles show of this hero.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// The keys are the Russian strings that the two overlays show, so a rewording there needs the same
// change here. The capsule's own name is absent because capsuleName passes both languages to t
// itself.
addEnDict({
  ГИНОИДЫ: 'GYNOIDS',
  'Клидрифакс вызывает подмогу': 'Klidryfax calls for backup',
  КАПСУЛА: 'CAPSULE',
  'вернётся в свой ход': 'back on her turn',
  'Оковы!': 'Shackles!',
  'Оковы 2': 'Shackles 2',
  'Враги её не достанут. Вернётся подлеченной.': 'Enemies cannot reach her. She will return patched up.',
  'Один раз за бой спасёт от смертельного удара.': 'Saves her from a lethal blow once a battle.',
  'Перед каждым действием врага бьют его квантовым уроном и снижают стойкость при любой уязвимости.':
    "Before each of the enemy's actions they deal Quantum DMG and lower its Toughness whatever its Weakness.",
  'Гиноиды стреляют в этого врага, а когда он падёт, возьмутся за самого крупного.':
    'The gynoids fire at this enemy, and turn to the largest one when it falls.',
  'на поле': 'on the field',
  'Ходят сами и стреляют во врага с Сигнатурой. Уйдут, если Клидрифакс падёт.':
    'They take turns of their own and fire at the enemy with the Signature. They leave if Klidryfax falls.',
  'Гиноиды стреляют по всем врагам вполсилы.': 'The gynoids fire at all enemies at half strength.',
  'Осталось действий: 1': 'Actions left: 1',
})

// The capsule event builds this line from the unit's name, so it needs a pattern with a slot
// instead of a fixed entry: whatever stands before the last two words goes into {a}.
addEnPhrases({ '{a} на корабле': '{a} is on the ship' })
