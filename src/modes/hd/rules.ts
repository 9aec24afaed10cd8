// The hero-defence arena.
import './tables/constants.en.ts'
