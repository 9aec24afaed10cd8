// What the player collects between the runs.
import './meta.en.ts'
