// The notes of one level, on a track that runs with the song.
#pragma once
#include <string>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class SoundSource;
}

class InstantiateNotas : public platform::Component {
public:
    // ---- Set by its template.
    std::string chart;   // a text: "time,level|time,level|…"
    std::string prefab;  // of a note, with a SpriteRenderer
    Node content;
    platform::Ref<platform::SoundSource> aus;
    float distancePerSec = 1;
    int levelSelected = 1;

    void Start() override;
    void Update() override;
};
