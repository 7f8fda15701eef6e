"""Makes assets/town/*.glb:   python3 art/town/make.py [places and pieces]   (all without names)"""
import importlib.util
import sys
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path += [str(HERE.parent / 'house'), str(HERE.parent / 'common')]
spec = importlib.util.spec_from_file_location('house', HERE.parent / 'house/make.py')
house = importlib.util.module_from_spec(spec)
spec.loader.exec_module(house)   # its furniture can stand in town too

import carpets, catwalks, cinema, discos, fairs, films, halls, open_air, parties, photo_days, photo_studio, restaurants, stages, wedding  # noqa: E401,F401  (they fill MODELS)
import glb
from building_site import MODELS
from shade import bake

for name in sys.argv[1:] or MODELS:
    for piece in MODELS[name]():
        bake(piece)
        file = glb.Glb()
        house.write(piece, file)
        file.save(HERE.parents[1] / f'assets/town/{piece.name}.glb')
        print(f'{piece.count():6} triangles  {piece.name}')
