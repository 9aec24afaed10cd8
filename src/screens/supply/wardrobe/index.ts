// The wardrobe.
import './screen.ts'
import './wardrobe.en.ts'
