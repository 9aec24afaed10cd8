// The online client, friends and visits.
import './link/start.ts'
import './link/lumox.en.ts'
