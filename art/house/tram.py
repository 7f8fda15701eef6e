"""Port Pudding's only tram, as small as a toy: places scale it up."""
from catalogue import piece
from forms import rectangle
from letters import write
from looks import CORAL, CREAM, INK, METAL, SUN, gloss, light


@piece
def line_4(p):
    """The tram. Nobody asks about lines 1 to 3."""
    p.box(gloss(SUN), (.56, .15, .19), (0, .115, 0), .022, without='bottom')
    p.box(CREAM, (.565, .085, .194), (0, .225, 0), .024, without='bottom')
    p.box(gloss(CORAL), (.52, .026, .165), (0, .278, 0), .010, without='bottom')
    for side in (-1, 1):
        for i in range(5):
            p.sheet(light('ffe9b0', .45), rectangle(.080, .056), ((i - 2) * .104, .226, side * .0985), (0, 0 if side > 0 else 180, 0))
        p.strokes(INK, write('4'), (-.012, .115, side * .0962), .011, .058, (0, 0 if side > 0 else 180, 0))
        for x in (-.17, .17):
            p.lathe(INK, [(.040, 0), (.040, .012), (.040, .012), (0, .012)], (x, .040, side * .088), (90 * side, 0, 0), around=10)
    p.rod(METAL, (-.06, .29, 0), (.04, .40, 0), .006, around=4, caps='')
    p.ball(light('fff0c0'), .020, (.284, .10, 0), 1, 8, 5)
