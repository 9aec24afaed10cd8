// The databank's rules under one name, for its screens.
import { findEntry, isUnlocked } from './articles.ts'
import { isDocCollected, seriesProgress, worldBookCounts } from './books.ts'
import { foeGroup } from './foes.ts'
import { sync } from './record.ts'
import { nodeCounts } from './sections.ts'

export const DB = { sync, isUnlocked, findEntry, isDocCollected, seriesProgress, worldBookCounts, foeGroup, nodeCounts }
