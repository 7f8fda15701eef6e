"""The grounds of the lander: for each a picture, and a template with its shape and its stops.

A ground is a row of heights. `=` before one makes the way there a stop: it has to be flat."""
from math import atan2, degrees, hypot

from pen import box, disc, faint, line, save

LEFT, WIDTH, STOP = -7, 14, 1.1  # the last is the length of a stop
GROUNDS = (
    'map_hills 2.6 1.2 -0.6 -1.5 -1.9 =x1 -1.9 -1.2 -2.3 -2.5 =x2 -2.5 -1.6 -0.9 =x4 -0.9 -1.7 -2.4 -2.2 -1.2 0.3 1.6 2.8 3',
    'map_valley 2.8 1.5 0.4 -0.3 =x3 -0.3 -1.3 -1.8 -2.45 =x4 -2.45 -1.9 -2.2 =x1 -2.2 -1.5 -1.9 -1.1 =x2 -1.1 -0.2 1.0 2.2 3 3 3',
    'map_steps 3 2.2 0.8 -0.9 -1.6 =x2 -1.6 -2.1 -2.4 =x1 -2.4 -2.7 -1.7 -0.4 =x4 -0.4 -1.4 -2.3 =x2 -2.3 -1.4 0 1.3 2.4 3 3',
)


def read(text):
    name, *words = text.split()
    heights, stops, kind = [], {}, None
    for word in words:
        if word[0] == '=':
            kind = word[1:]
            continue
        if kind:
            assert float(word) == heights[-1], f'{name}: the stop before {word} is not flat'
            stops[len(heights) - 1] = kind
            kind = None
        heights.append(float(word))
    step = (WIDTH - STOP * len(stops)) / (len(heights) - 1 - len(stops))
    points = [(LEFT, heights[0])]
    for i, height in enumerate(heights[1:]):
        points.append((points[-1][0] + (STOP if i in stops else step), height))
    return name, points, stops


def picture(points, folder, name, pixels):
    place = lambda x, y: (round((x - LEFT) * 100), round((3.2 - y) * 100))
    top = ' '.join('{} {}'.format(*place(*p)) for p in points)
    ground = f'<path d="M0 640 L{top} L1400 640Z" fill="#b9b3d1" stroke="#f2eefb" stroke-width="10" stroke-linejoin="round"/>'
    holes = ''.join(faint(disc('#9089b0', x * 100 + 60, 640 - (x * 29) % 50, 16 + x * 7 % 20, 7), .7) for x in range(14))
    save(ground + holes, folder / f'{name}.png', 1400, 640, round(11 * pixels))


def template(points, stops):
    out = [f'<!-- Made by art/arcade/moon.py. -->', '<Object>', '  <MiniGameLunarMap/>',
           f'  <Object name="Ground" position="0 0 -1"><SpriteRenderer texture="New_GUI/UIMiniGame/lunar/PICTURE" size="14 6.4" facesCamera="true" order="2"/></Object>']
    thick = .3
    for i, ((x, y), (x2, y2)) in enumerate(zip(points, points[1:])):
        long, turn = hypot(x2 - x, y2 - y), atan2(y2 - y, x2 - x)
        middle = f'{(x + x2) / 2:.3f} {(y + y2) / 2:.3f} 0'
        shape = f'<Collider2D size="{long:.3f} {thick}" centre="0 {-thick / 2}"/>'
        if i in stops:
            out.append(f'  <Object name="Stop_{stops[i]}" position="{middle}">{shape}<MiniGameLunarBase multiplicator="{stops[i]}" sign="Sign"/>')
            out.append('    <Object position="0 0.02 0"><SpriteRenderer texture="New_GUI/UIMiniGame/lunar/platform" size="1.1 0.12" facesCamera="true" order="3"/></Object>')
            out.append('    <Object name="Sign" position="0 -0.32 0"><SpriteRenderer size="0.44 0.44" facesCamera="true" order="4"/></Object></Object>')
        else:
            out.append(f'  <Object position="{middle}" degrees="0 0 {degrees(turn):.2f}">{shape}</Object>')
    return '\n'.join(out + ['</Object>', ''])


def make(folder, pixels):
    save(box('#33294a', 0, 4, 150, 12, 4) + box('#ffc53d', 0, 0, 150, 10, 4) + line('#33294a', ''.join(f'M{x} 5 h8 ' for x in range(12, 140, 20)), 4), folder / 'platform.png', 150, 17, round(1.1 * pixels))
    for text in GROUNDS:
        name, points, stops = read(text)
        picture(points, folder, name, pixels)
        (folder / f'{name}.xml').write_text(template(points, stops).replace('PICTURE', name))
