// The team, as a list of faces.
#pragma once
#include <functional>
#include <string>
#include <vector>

#include "platform/scene/Component.h"

class VidstarController;

class UIMyInfoMenuVidstar : public platform::Component {
public:
    using Members = std::vector<platform::Ref<VidstarController>>;

    void Fill(const Members& members, std::function<void(VidstarController&)> selected);
    void SetActiveLastAdded(const VidstarController& shown);  // marks that one

    std::string originalItem;  // a template
};
