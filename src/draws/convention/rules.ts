// The Tromito convention: registration, its four days and its badges.
import './convention.en.ts'
import './badges.ts'
