// A row of the index, told in one line.

export const rowSource = ({ name, place }: { name: string; place: string }): string => (place ? `${name}, ${place}` : name)
