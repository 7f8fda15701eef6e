#!/usr/bin/env bash
# Builds the game and its tests into build/ (or $BUILD_DIR). Arguments go to ninja.
set -euo pipefail
cd "$(dirname "$0")/.."
build=${BUILD_DIR:-build}

export CCACHE_BASEDIR=$PWD CCACHE_NOHASHDIR=1 CCACHE_DEPEND=1 CCACHE_INODECACHE=1
export CCACHE_SLOPPINESS=pch_defines,time_macros,include_file_mtime,include_file_ctime

if [ ! -f "$build/build.ninja" ]; then
    cmake -S . -B "$build" -G Ninja -DCMAKE_CXX_COMPILER=clang++-19 -DCMAKE_CXX_COMPILER_LAUNCHER=ccache \
        ${SANITIZE:+-DSANITIZE=ON} ${QUICK:+-DQUICK=ON} >"/tmp/cmake-$$.log" 2>&1 ||
        { cat "/tmp/cmake-$$.log" >&2; rm -rf "$build/build.ninja"; exit 1; }
    rm -f "/tmp/cmake-$$.log"
fi
log=$(mktemp)
trap 'rm -f "$log"' EXIT
# Ninja's line for each file becomes a line for each twentieth of a long build.
export NINJA_STATUS='[%f/%t] '
progress() {
    awk -W interactive -F '[][/]' '
        /^\[[0-9]+\/[0-9]+\] / {
            percent = int(20 * $2 / $3) * 5
            if ($3 > 40 && percent >= next_) { print "Building: " percent " %"; next_ = percent + 5 }
            next
        }
        !/^ninja: (Entering|no work)|^-- / { print }' 2>/dev/null
}
ninja -C "$build" "$@" 2>&1 | tee "$log" | progress && exit 0

# An update of the system's headers leaves the precompiled ones behind, and ninja can't see it.
grep -q 'since the precompiled header' "$log" || exit 1
find "$build" -name '*.pch' -delete
ninja -C "$build" "$@" 2>&1 | progress
