// A note as the song's chart has it.
#pragma once
struct BolaData {
    bool continous = false;  // ends a held note
    float time = 0;          // seconds
};
