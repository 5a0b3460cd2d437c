#!/usr/bin/python3
"""Makes the drawings of menu, onboarding, logo and map again: python3 make.py [part of a name ...]

The icons need shapely (Debian: python3-shapely); the rest needs only Python.
"""
import importlib
import sys

import kit

GAMES = [f"games.{file.stem}" for file in sorted((kit.HERE / "games").glob("*.py"))]


def write(path, draw):
    kit.begin()
    target = kit.ART / path
    target.parent.mkdir(parents=True, exist_ok=True)
    drawing = draw()
    target.unlink(missing_ok=True)  # built programs hold links to it
    target.write_text(drawing)


def landmark(draw, free_rows):
    """Stands on its lower edge. The map hangs its cards over the upper one, so free rows are left out there."""
    return kit.svg_file(256, 256 - free_rows, kit.put(draw, 128, 244), f"0 {free_rows}")


def drawings(source):
    """All that a file draws, by its path below content/art."""
    for activity, draw in getattr(source, "CARDS", {}).items():
        yield f"cards/{activity}.svg", draw
    for name, shape in getattr(source, "ICONS", {}).items():
        yield f"icons/{name}.svg", lambda shape=shape: source.icon(shape())
    if hasattr(source, "LANDMARK"):
        scene, draw, free_rows = source.LANDMARK
        yield f"map/landmark-{scene}.svg", lambda: landmark(draw, free_rows)
    for path, draw in getattr(source, "DRAWINGS", {}).items():
        yield f"{path}.svg", draw
    for figure, rig in getattr(source, "RIGS", {}).items():
        yield f"../characters/{figure}.json", rig


if __name__ == "__main__":
    parts = sys.argv[1:]
    for name in (*GAMES, "shell_icons", "shell_drawings", "logo"):
        for path, draw in drawings(importlib.import_module(name)):
            if not parts or any(part in path for part in parts):
                write(path, draw)
