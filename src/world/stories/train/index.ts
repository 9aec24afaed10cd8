// The train's own scenes.
import { addScripts } from '../../tables.ts'
import { boarding } from './boarding.ts'
import { cars } from './cars.ts'
import { crew } from './crew.ts'
import { moods } from './moods.ts'
import { parlor } from './parlor.ts'
import './boarding.en.ts'
import './broadcast.en.ts'
import './cars.en.ts'
import './crew.en.ts'
import './moods.en.ts'
import './parlor.en.ts'

addScripts(boarding, crew, moods, parlor, cars)
