// Writes what is in a save that doesn't open. Which one says the setting BROKEN_SAVE.
#pragma once
#include "platform/scene/Component.h"

class CorruptSaveGame : public platform::Component {
public:
    void Start() override;
};
