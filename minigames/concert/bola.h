// A note of the rhythm game on its way to the marker.
#pragma once
#include "minigames/concert/BeatChart.h"

enum class NoteButton { Right = 1, Left, Up, Down, Action };

struct bola {
    enum class Hold { None, Start, End };

    BolaData data;
    NoteButton direccion = NoteButton::Action;
    Hold sostenido = Hold::None;
};
