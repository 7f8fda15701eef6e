// Builds a plain character to look at its face.
#pragma once
#include <memory>

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class AvatarData;
class PlayerCustomizer;

class TestFaceAnim : public platform::Component {
public:
    bool loaded = false;
    std::shared_ptr<AvatarData> avatar;

    // ---- Set by its template.
    platform::Ref<PlayerCustomizer> customizer;

    void Start() override;

private:
    platform::Routine Build();
};
