// What an ability does: whom it reaches, its hits and their damage, and what lasts.
import './effects.ts'
import './hits.ts'
import './statuses.ts'
import './abilities.en.ts'
import './statuses.en.ts'
