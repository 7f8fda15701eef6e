// Writes what is in a save that doesn't open.
#pragma once
#include <string>

#include "platform/scene/Component.h"

class CorruptSaveGame : public platform::Component {
public:
    // ---- Set by its template.
    std::string path;  // of the save

    void Start() override;
};
