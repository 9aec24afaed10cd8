// Banners with rules of their own.
import './night/rules.ts'
import './convention/rules.ts'
import './lab/rules.ts'
