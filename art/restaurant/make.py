"""Makes the food and the tools of restaurant night: assets/Cocina/3DModels/.   python3 art/restaurant/make.py"""
import importlib.util
import sys
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path += [str(HERE), str(HERE.parent / 'house'), str(HERE.parent / 'common')]
spec = importlib.util.spec_from_file_location('house', HERE.parent / 'house/make.py')
house = importlib.util.module_from_spec(spec)
spec.loader.exec_module(house)

import food  # noqa: E402
import glb
import tools
from forms import Piece
from shade import bake

OUT = HERE.parents[1] / 'assets/Cocina/3DModels'


def save(name, build, *options, burned=False):
    piece = Piece(Path(name).name)
    build(piece, *options)
    bake(piece)
    if burned:
        for _, _, colours, _ in piece.meshes.values():
            colours[:] = [c.mean(-1, keepdims=True) * (.26, .21, .2) for c in colours]
    file = glb.Glb()
    house.write(piece, file)
    file.save(OUT / f'{name}.glb')
    print(f'{piece.count():5} triangles  {name}')


for name, (raw, done) in food.MAINS.items():
    save(f'MainRaws/{name}_raw', raw)
    save(f'MainRaws/{name}_rawCooked', done)
    save(f'MainRaws/{name}_rawBurned', done, burned=True)
for name, heap in food.TOPPINGS.items():
    save(f'Toppings/{name}', heap)
    save(f'Toppings/side_{name}', food.bowl, heap)
save('Toppings/side_empty', food.bowl)
save('plate', food.plate)
save('tray', food.tray)
save('glass', food.glass)
for name, build in tools.TOOLS.items():
    save(name, build)
