"""A decoration is marked by where it belongs."""
from kit import model

KINDS = {}


def kind(name):
    def mark(build):
        KINDS[build.__name__] = name
        return model(build, 'homes/decoration')
    return mark


on_wall, on_shelf, on_floor, rug = kind('wall'), kind('shelf'), kind('floor'), kind('rug')
in_the_middle = kind('middle')   # one walks round it
