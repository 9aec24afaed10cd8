// The screens of the hero-defence arena and its tables.
import './art/manipulator.ts'
