// The English of Bigar's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Рыцарский учебный плац': "Knights' Training Ground",
  Чучело: 'Training Dummy',
  'На его чучеле ни царапины. Командиры думают, что он промахивается.':
    'His dummy has not a scratch on it. The officers think that he misses.',
  'Стойка с мечами': 'Sword Rack',
  'Он останавливает клинок за волос до цели. Каждый из ста десяти.':
    'He stops the blade a hair short. Every one of the hundred and ten.',
  'Знамя ордена': 'Banner of the Order',
  'В первом бою, под этим знаменем, он не остановил. Ему дали орден.':
    'In his first battle, under this banner, he did not stop. They gave him a medal.',
  'Облака над плацем': 'Clouds over the Yard',
  'Тот меч он ночью бросил с ялика в облака. Потом год его искал.':
    'That night he dropped the sword into the clouds. Then he sought it for a year.',
  'Истинный меч': 'The True Sword',
  'Нашёл и попросил прощения: меч был ни при чём. Рука была его.':
    'He found it and apologised. The sword was not to blame. The hand was his.',
  'Союз души и стали': 'Union of Soul and Steel',
  'С того дня мечи летают за ним сами. Они знают, что он умеет не ударить.':
    'Swords have followed him ever since. They know that he can keep from striking.',
})
