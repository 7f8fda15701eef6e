"""Starts a game of two lines by ./play, as players do over the years: it plays, whatever has happened around it."""
import os
import re
import shutil
import subprocess
import sys
import tempfile
from pathlib import Path

ROOT = Path(__file__).resolve().parent.parent
TOOLS = "apt-get", "ccache", "clang++-19", "cmake", "dpkg-query", "ninja", "sudo"
CMAKE = """cmake_minimum_required(VERSION 3.25)
project(Small VERSION 1.0 LANGUAGES CXX)
include(scripts/precompile.cmake)
precompile(${CMAKE_SOURCE_DIR}/Standard.h "-std=c++20" with_standard_headers)
add_executable(home-on-air main.cpp)
target_compile_options(home-on-air PRIVATE -std=c++20 ${with_standard_headers})
target_compile_definitions(home-on-air PRIVATE GAME_VERSION="${PROJECT_VERSION}")
"""
GAME = 'int main(int count, char**) { std::puts(count > 1 ? "Small " GAME_VERSION : "%s"); }\n'


def expect(words, game, happened, **environment):
    started = subprocess.run([game / "play"], cwd="/", env=os.environ | environment, stdin=subprocess.DEVNULL,
                             stdout=subprocess.PIPE, stderr=subprocess.STDOUT, text=True)
    if started.returncode != 0 or not re.fullmatch(words + "\n", started.stdout, re.DOTALL):
        sys.exit(f"{started.stdout}\nFAILED: after this, ./play didn't say \"{words}\": {happened}")


def main(folder):
    cache, system, no_tools = folder / "cache", folder / "system", folder / "no tools"
    os.environ |= {"XDG_CACHE_HOME": str(cache), "CCACHE_DIR": str(cache / "ccache"), "CPLUS_INCLUDE_PATH": str(system)}
    system.mkdir()
    (system / "cstdio").write_text("#include_next <cstdio>\n")
    no_tools.mkdir()
    for tool in TOOLS:
        (no_tools / tool).write_text("#!/bin/sh\necho There is no $0; exit 1\n")
        (no_tools / tool).chmod(0o755)
    without_tools = {"PATH": f"{no_tools}:{os.environ['PATH']}"}

    game = folder / "my game"
    shutil.copytree(ROOT / "scripts", game / "scripts")
    shutil.copy(ROOT / "play", game)
    (game / "CMakeLists.txt").write_text(CMAKE)
    (game / "Standard.h").write_text("#include <cstdio>\n")
    (game / "main.cpp").write_text(GAME % "one")
    expect("one", game, "nothing")

    game = game.rename(folder / "moved")
    shutil.rmtree(cache)
    expect("one", game, "the folder was moved, the caches were emptied, and no tool is left", **without_tools)

    copy = shutil.copytree(game, folder / "copy")
    for source in copy.glob("*.*"):
        source.touch()
    expect("one", copy, "the folder was copied with new dates, and no tool is left", **without_tools)

    (copy / "main.cpp").write_text(GAME % "two")
    expect("two", copy, "a source was changed in a copy")

    for left in b"", bytes(100):
        (copy / "build" / "home-on-air").write_bytes(left)
        expect("two", copy, "a power cut left nothing or zeros instead of the game")

    (system / "cstdio").write_text("// An update.\n#include_next <cstdio>\n")
    (copy / "main.cpp").write_text(GAME % "three")
    (copy / "CMakeLists.txt").write_text(CMAKE.replace("1.0", "1.1"))
    expect("three", copy, "a header of the system was updated, then the game")

    (copy / "main.cpp").write_text("mistake\n")
    expect(".*mistake.*The game starts as it was last built.\nthree", copy, "a source has a mistake")


with tempfile.TemporaryDirectory() as there:
    main(Path(there))
