"""Writes templates as one would by hand: components beside each other, objects below each other."""
import numpy as np


def words(value):
    if isinstance(value, (bool, np.bool_)):
        return 'true' if value else 'false'
    if isinstance(value, str):
        return value
    return ' '.join(f'{round(float(v), 3) + 0:g}' for v in np.atleast_1d(value))


class Tag:
    def __init__(self, tag, /, *children, **fields):
        self.tag, self.fields, self.children = tag, fields, [c for c in children if c]

    def add(self, child):
        self.children.append(child)
        return child

    def is_component(self):
        return self.tag not in ('Object', 'Use')

    def text(self, indent=''):
        head = f'<{self.tag}' + ''.join(f' {k}="{words(v)}"' for k, v in self.fields.items() if v is not None)
        components = ''.join(c.text() for c in self.children if c.is_component())
        objects = [c for c in self.children if not c.is_component()]
        if not objects:
            return f'{head}>{components}</{self.tag}>' if components else f'{head}/>'
        lines = ([components] if components else []) + [c.text(indent + '  ') for c in objects]
        return f'{head}>' + ''.join(f'\n{indent}  {line}' for line in lines) + f'\n{indent}</{self.tag}>'


def placed(at, turn, scale=1):
    degrees = turn if np.ndim(turn) else (0, (turn + 180) % 360 - 180, 0)
    return dict(position=at if np.any(at) else None, degrees=degrees if np.any(np.round(degrees, 3)) else None, scale=None if np.all(np.equal(scale, 1)) else scale)


def obj(name, *children, at=(0, 0, 0), turn=0, scale=1, **fields):
    return Tag('Object', *children, name=name, **placed(at, turn, scale), **fields)


def use(template, name=None, at=(0, 0, 0), turn=0, scale=1, **fields):
    return Tag('Use', template=template, name=name, **placed(at, turn, scale), **fields)


def shown(model, **fields):
    return Tag('ModelRenderer', model=model, **fields)


def name_of(model):
    return ''.join(word.capitalize() for word in model.split('/')[-1].split('_'))


def thing(model, at, turn=0, *children, name=None, scale=1, **looks):
    return obj(name or name_of(model), shown(model, **looks), *children, at=at, turn=turn, scale=scale)


def fades(name, left=0):
    """For what stands in a wall whose room lies towards +z."""
    return Tag('FadeObject', fadeAlfa=left, forward=name), obj(name, turn=180)


def sinks():
    """For tall furniture at a wall that fades."""
    return Tag('FadeObject', sinksTo=.2, forward='Behind'), obj('Behind', turn=180)


def document(about, source, root):
    return f'<!-- {about}\n     Written by art/homes/{source}: change it there. -->\n{root.text()}\n'
