// The notes of one level, on a track that runs with the song.
#pragma once
#include "platform/scene/Component.h"

class InstantiateNotas : public platform::Component {
public:
    float GetSongTime() const;

    // ---- Set by its template.
    float distancePerSec = 0;
    int levelSelected = 1;

    void Start() override;
    void Update() override;
};
