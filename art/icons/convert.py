#!/usr/bin/env python3
"""Turns the glyphs beside this script into assets/ui/glyphs.txt, which the game draws sharp at any size.

Usage: art/icons/convert.py
To add a glyph: draw it as NAME.svg on a grid of 24, with lines of 3.2 and round ends, and run this.
It knows <path>, <circle> and <rect>, which is what the glyphs are made of.
"""
import math
import re
import xml.etree.ElementTree as ET
from pathlib import Path

HERE = Path(__file__).resolve().parent
TARGET = HERE.parents[1] / "assets/ui/glyphs.txt"
STEPS = 12  # straight pieces for each curve


def curve(p0, p1, p2, p3):
    for i in range(1, STEPS + 1):
        t, u = i / STEPS, 1 - i / STEPS
        yield tuple(u**3 * a + 3 * u * u * t * b + 3 * u * t * t * c + t**3 * d for a, b, c, d in zip(p0, p1, p2, p3))


def arc(start, rx, ry, large, sweep, end):
    """A part of an ellipse that isn't turned, as SVG describes it."""
    dx, dy = (start[0] - end[0]) / 2, (start[1] - end[1]) / 2
    grow = math.sqrt(max(1, dx * dx / rx**2 + dy * dy / ry**2))
    rx, ry = rx * grow, ry * grow
    rest = max(0, (rx * ry) ** 2 - (rx * dy) ** 2 - (ry * dx) ** 2) / ((rx * dy) ** 2 + (ry * dx) ** 2)
    factor = math.sqrt(rest) * (1 if large != sweep else -1)
    cx, cy = factor * rx * dy / ry, -factor * ry * dx / rx
    first = math.atan2((dy - cy) / ry, (dx - cx) / rx)
    last = math.atan2((-dy - cy) / ry, (-dx - cx) / rx)
    if sweep and last < first:
        last += 2 * math.pi
    if not sweep and last > first:
        last -= 2 * math.pi
    mx, my = (start[0] + end[0]) / 2, (start[1] + end[1]) / 2
    for i in range(1, STEPS + 1):
        angle = first + (last - first) * i / STEPS
        yield mx + cx + rx * math.cos(angle), my + cy + ry * math.sin(angle)


def path_lines(data):
    tokens = re.findall(r"[A-Za-z]|-?\d*\.\d+|-?\d+", data)
    lines, at, command, handle = [], (0, 0), "", None
    place = 0

    def number():
        nonlocal place
        place += 1
        return float(tokens[place - 1])

    def flag():  # two flags may stand together: "018" is 0, 1, 8
        nonlocal place
        text = tokens[place]
        if len(text) > 1:
            tokens[place] = text[1:]
            return text[0] == "1"
        place += 1
        return text == "1"

    while place < len(tokens):
        if tokens[place].isalpha():
            command = tokens[place]
            place += 1
            if command in "Zz":
                lines[-1].append(lines[-1][0])
                at = lines[-1][0]
                continue
        relative = command.islower()
        ox, oy = at if relative else (0, 0)
        point = lambda: (ox + number(), oy + number())
        kind = command.upper()
        if kind == "M":
            at = point()
            lines.append([at])
            command = "l" if relative else "L"
            handle = None
            continue
        if kind == "L":
            added = [point()]
        elif kind == "H":
            added = [(ox + number(), at[1])]
        elif kind == "V":
            added = [(at[0], oy + number())]
        elif kind == "C":
            p1, p2, p3 = point(), point(), point()
            added, handle = list(curve(at, p1, p2, p3)), p2
        elif kind == "S":
            p1 = (2 * at[0] - handle[0], 2 * at[1] - handle[1]) if handle else at
            p2, p3 = point(), point()
            added, handle = list(curve(at, p1, p2, p3)), p2
        elif kind == "A":
            rx, ry, _ = number(), number(), number()
            large, sweep = flag(), flag()
            added = list(arc(at, rx, ry, large, sweep, point()))
        else:
            raise ValueError(f"a path with {command} isn't known here")
        if kind not in "CS":
            handle = None
        lines[-1] += added
        at = added[-1]
    return lines


def shape_lines(element):
    kind = element.tag.split("}")[-1]
    value = lambda name: float(element.get(name, 0))
    if kind == "path":
        return path_lines(element.get("d"))
    if kind == "circle":
        x, y, r = value("cx"), value("cy"), value("r")
        return [[(x + r * math.cos(i * math.pi / 16), y + r * math.sin(i * math.pi / 16)) for i in range(33)]]
    if kind == "rect":
        x, y, w, h, r = value("x"), value("y"), value("width"), value("height"), value("rx")
        corners = [(x + w - r, y + r, -90), (x + w - r, y + h - r, 0), (x + r, y + h - r, 90), (x + r, y + r, 180)]
        line = [(cx + r * math.cos(math.radians(start + i * 15)), cy + r * math.sin(math.radians(start + i * 15)))
                for cx, cy, start in corners for i in range(7)]
        return [line + line[:1]]
    raise ValueError(f"<{kind}> isn't known here")


def main():
    out = ["# Made by art/icons/convert.py from the .svg files there: on a grid of 24, kind, width of the line, points."]
    for file in sorted(HERE.glob("*.svg")):
        top = ET.parse(file).getroot()
        out.append(file.stem)
        for element in top:
            width = element.get("stroke-width", top.get("stroke-width"))
            kind = "fill" if element.get("fill", "none") != "none" else "line"
            for line in shape_lines(element):
                out.append(f"  {kind} {width} " + " ".join(f"{round(x, 2):g},{round(y, 2):g}" for x, y in line))
    TARGET.write_text("\n".join(out) + "\n")
    print(f"{len(list(HERE.glob('*.svg')))} glyphs in {TARGET}")


if __name__ == "__main__":
    main()
