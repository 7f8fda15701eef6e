"""What one can buy for the homes after the first. Each piece has the name that `Decoration_item` gives it."""
import csv
from dataclasses import dataclass

import numpy as np
from places import ASSETS, bounds
from xml_text import Tag, obj, shown

from . import figures, furniture, pictures, seasons, toys  # noqa: F401  (they fill KINDS)
from .kinds import KINDS

SEASONS = None, 'Halloween', 'Christmas', 'Easter', 'Lunar', 'Summer', 'Autumn', 'Spring'
# Those of the first room are made by art/house. All others of them go on a shelf.
OF_THE_OLD_ROOM = dict(trash_bin='floor', laundry_basket='floor', sock_tree='floor', big_egg='floor',
                       carpet_knows='rug', poster_of_poster='wall', poster_goose='wall', kite='wall', lantern='wall')
# The class of each thing that one can use. It is one for the floor, with room to stand before it.
USED = dict(arcade_machine='TRecreativa', second_arcade_machine='TRecreativa')


@dataclass
class Item:
    id: int
    name: str
    house: int
    season: int
    level: int   # from which on it is sold

    @property
    def model(self):
        return f'homes/decoration/{self.name}' if self.house else f'house/{self.name}'

    @property
    def kind(self):
        return KINDS[self.name] if self.house else OF_THE_OLD_ROOM.get(self.name, 'floor' if self.is_used else 'shelf')

    @property
    def is_used(self):
        return self.name in USED

    @property
    def scale(self):
        return .23 if self.name == 'indoor_parasol' else 1

    def bounds(self):
        return [end * self.scale for end in bounds(self.model)]

    def area(self):
        size = np.subtract(*self.bounds()[::-1])
        return size[0] * size[2 if self.kind in ('rug', 'middle') else 1]


def up_to(house):
    with open(ASSETS / 'tables' / 'Decoration_item.tsv') as file:
        items = [Item(int(row['Id']), row['Prefab'], int(row['Num_house']), int(row['Season']), int(row['Level'])) for row in csv.DictReader(file, delimiter='\t')]
    return [item for item in items if item.house <= house]


def templates():
    for item in up_to(5):
        if not item.house:
            continue
        tag = obj(item.name, shown(item.model, castsShadow=False if item.kind == 'rug' else None), Tag('Collider') if item.kind in ('floor', 'middle') else None)
        if item.is_used:
            tag.add(Tag(USED[item.name], trStart='PlayerSpot'))
            tag.add(obj('PlayerSpot', at=(0, 0, .62), turn=180))
        else:
            tag.add(Tag('TDecoration', type=item.id))
        yield f"Deco{SEASONS[item.season] or f'Room{item.house + 1}'}/{item.name}.xml", tag.text() + '\n'
