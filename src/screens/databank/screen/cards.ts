// The card of each collection.
import type { ArticleSection } from '../model/articles.ts'
import type { SectionId } from '../model/sections.ts'
import type { Card } from './cards/card.ts'
import { coneCard } from './cards/cone.ts'
import { foeCard } from './cards/foe.ts'
import { heroCard } from './cards/hero.ts'
import { relicCard } from './cards/relic-set.ts'

export const CARDS: Readonly<Record<Exclude<SectionId, ArticleSection>, Card>> = {
  chars: heroCard,
  cones: coneCard,
  foes: foeCard,
  relics: relicCard,
}
