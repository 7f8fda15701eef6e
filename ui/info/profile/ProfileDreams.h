// What the player wants to become, and how far that is.
#pragma once
#include <string>

#include "platform/scene/Component.h"

class ProfileDreams : public platform::Component {
public:
    void Fill();

    // ---- Set by its template.
    std::string rowTemplate;
    platform::Ref<platform::SceneObject> list, noDreams;
};
