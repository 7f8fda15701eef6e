"""Makes the homes:   python3 art/homes/make.py [names]   (all without names)

A name is that of a home (flat), of a model (boat_bed), or `corners`.
"""
import importlib
import importlib.util
import sys
from multiprocessing import Pool
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path += [str(HERE.parent / 'house'), str(HERE.parent / 'common')]

import corners
import decorations
import glb
from kit import MODELS
from places import ASSETS
from shade import bake
from xml_text import document

HOMES = {name: importlib.import_module(name) for name in ('teapot_lane', 'flat', 'corner_house', 'keepers_house', 'greenhouse', 'moon_house') if (HERE / f'{name}.py').exists()}
furniture = importlib.util.module_from_spec(importlib.util.spec_from_file_location('furniture', HERE.parent / 'house' / 'make.py'))
furniture.__spec__.loader.exec_module(furniture)


def save(path, text):
    (ASSETS / path).parent.mkdir(parents=True, exist_ok=True)
    (ASSETS / path).write_text(text)


def make_model(path):
    piece, file = MODELS[path](), glb.Glb()
    bake(piece)
    furniture.write(piece, file)
    (ASSETS / path).parent.mkdir(parents=True, exist_ok=True)
    file.save(ASSETS / f'{path}.glb')
    return piece.count()


def make_models(paths):
    with Pool(2) as pool:
        return sum(pool.map(make_model, paths))


def make_home(name):
    home = HOMES[name].plan()
    if home.number:
        homeless = [item.name for item in home.furnish(decorations.up_to(home.number))]
        if homeless:
            print(f"{name} has no room for: {', '.join(homeless)}")
        save(f'scenes/habitacio_tavo_house{home.number}.xml', document(home.about, f'{name}.py', home.scene()))
        save(f'homes/{name}/arrival.controller', home.arrival())
        save(f'homes/{name}/daylight.controller', home.daylight.controller(f'{name}.py'))
    else:   # its scene is written by hand
        save(f'homes/{name}/surroundings.xml', document(home.about, f'{name}.py', home.outdoors))
        save(f'homes/{name}/other_walls.xml', document('The two walls that one sees when the camera is turned round.', f'{name}.py', home.tags[0]))
    MODELS.update(home.models)
    print(f'{make_models(list(home.models)):6} triangles  {name}')
    return not home.number or not homeless


if __name__ == '__main__':
    models = {path.split('/')[-1]: path for path in MODELS}
    names = sys.argv[1:] or [*models, 'corners', *HOMES]
    unknown = [name for name in names if name not in (*models, 'corners', *HOMES)]
    if unknown:
        sys.exit(f"No such home or model: {', '.join(unknown)}")
    print(f'{make_models([models[name] for name in names if name in models]):6} triangles  furniture and decoration')
    for path, text in decorations.templates():
        save(path, text)
    if 'corners' in names:
        for path, text in corners.templates():
            save(path, text)
    sys.exit(0 if all([make_home(name) for name in names if name in HOMES]) else 1)
