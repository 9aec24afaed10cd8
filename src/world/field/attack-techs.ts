// Techniques that also make the hero strike when they are prepared.

export const ATTACK_TECHS: ReadonlySet<string> = new Set([
  'freezeAll',
  'fireAoe',
  'elecAoe',
  'slowAll',
  'stunOne',
  'burnAll',
  'delayAll',
  'defDownAll',
  'fireVuln',
  'weaken',
  'bigrothBait',
])
