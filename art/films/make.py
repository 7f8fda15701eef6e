"""Makes the models of assets/films/:   python3 art/films/make.py

They are shown unlit, like what stands around the homes: tint 3 is the light of the hour, tint 4 that of windows.
"""
import sys
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path += [str(HERE.parent / folder) for folder in ('house', 'homes', 'common')]

import glb
from cast import flame, mayor, sailing_boat, tram
from harbor import clouds, harbor, night_sky
from kit import made
from moon import moon, space
from outdoors import paint_in

sys.path.remove(str(HERE))
from make import write  # that of art/house

SHINE_BY_THEMSELVES = flame, night_sky, space

for build in (harbor, clouds, tram, mayor, sailing_boat, moon, *SHINE_BY_THEMSELVES):
    piece, file = paint_in(made(build), build in SHINE_BY_THEMSELVES), glb.Glb()
    write(piece, file)
    file.save(HERE.parent.parent / 'assets' / 'films' / f'{piece.name}.glb')
    print(f'{piece.count():6} triangles  {piece.name}')
