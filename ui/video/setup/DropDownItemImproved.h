// One line of an open DropDownImproved.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
class SceneObject;
}  // namespace platform

class DropDownItemImproved : public platform::Component {
public:
    // ---- Set by its template.
    platform::Ref<platform::SceneObject> goFX, goAudio, goEnergy, goActing, goScript, imageBG;
    platform::Ref<platform::Label> labelFXNum, labelAudioNum, labelEnergyNum, labelActingNum, labelScriptNum;
};
