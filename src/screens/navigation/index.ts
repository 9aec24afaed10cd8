// Star map, charts, minimap, atlas and guide.
