#!/usr/bin/python3
"""Makes the drawings of menu, onboarding, logo and map again: python3 make.py [part of a name ...]"""
import importlib
import importlib.util
import sys

import kit

if not importlib.util.find_spec("shapely"):
    sys.exit("The icons need shapely, which isn't installed: apt-get install python3-shapely")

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


def check_card(source):
    """Some cards are drawn by hand. Whoever copies such a game's file begins without one."""
    scene = source.LANDMARK[0]
    if not hasattr(source, "CARDS") and not any((kit.ART / "cards").glob(f"{scene}*.svg")):
        sys.exit(f"{source.__file__} draws no card: it needs CARDS, as games/baker.py has it.")


if __name__ == "__main__":
    parts = sys.argv[1:]
    is_found = not parts
    for name in (*GAMES, "shell_icons", "shell_drawings", "logo"):
        source = importlib.import_module(name)
        if name in GAMES:
            check_card(source)
        for path, draw in drawings(source):
            if not parts or any(part in path for part in parts):
                write(path, draw)
                is_found = True
    if not is_found:
        sys.exit(f"No drawing has {' or '.join(parts)} in its name.")
