// On a camera that leaves out what is near it: people and furniture that would be cut open there aren't seen
// at all.
#pragma once
#include <vector>

#include "characters/camera/CutThings.h"
#include "characters/camera/LeftOut.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class KeepsWhole : public platform::Component {
public:
    void OnEnable() override;
    void LateUpdate() override;
    void OnDisable() override;

private:
    bool IsCutOpen(platform::vec3 feet) const;
    void LeaveOutFurniture();

    std::vector<LeftOut> people_;
    CutThings furniture_;
    platform::vec3 place_{0};  // from where that was judged
};
