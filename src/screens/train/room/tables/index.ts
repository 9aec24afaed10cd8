// The tables of the room.
import './builds.en.ts'
import './logs.en.ts'
import './milestones.en.ts'
import './slots.en.ts'
import './tasks.en.ts'
import './trophies.en.ts'

export * from './builds.ts'
export * from './logs.ts'
export * from './milestones.ts'
export * from './slots.ts'
export * from './tasks.ts'
export * from './trophies.ts'
