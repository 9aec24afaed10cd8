// What the third and the fifth eidolon of every hero do.
export const SKILL_UP = 'Уровень навыка и таланта +2.'
export const ULT_UP = 'Уровень абсолютной техники +2, обычной атаки +1.'
