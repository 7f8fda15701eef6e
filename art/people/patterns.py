"""Where cloth changes its colour. A pattern gives the lines that cut the cloth, and a test for what gets the second colour."""
import numpy as np


def levels(*heights):
    """Every second zone between these heights."""
    return lambda body: ([lambda q, z=z: q[..., 2] - z for z in heights], lambda q: np.searchsorted(heights, q[:, 2]) % 2 == 1)


def sleeves(body):
    line = lambda q: body.arms(q) - body.trunk(q) - .012
    return [line], lambda q: line(q.astype(np.float32)) < 0


def halves(body):
    return [lambda q: q[..., 0]], lambda q: q[:, 0] > 0


def yoke(body):
    """Shoulders and upper arms, as on a western shirt."""
    line = lambda q: q[..., 2] - 1.035 - .35 * np.abs(np.abs(q[..., 0]) - .055)
    return [line], lambda q: line(q) > 0


def front(body):
    """A panel down the belly."""
    line = lambda q: np.abs(q[..., 0]) - .066 + 2.5 * np.maximum(q[..., 1] + .02, 0)
    return [line], lambda q: line(q) < 0


PATTERNS = dict(stripes=levels(*[.790 + .045 * i for i in range(6)]), wide=levels(*[.780 + .075 * i for i in range(4)]), chest=levels(.945, 1.015),
                sleeves=sleeves, halves=halves, yoke=yoke, front=front)
