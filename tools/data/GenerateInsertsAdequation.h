// Writes how well each instrument suits each kind of music, as rows for their table.
#pragma once
#include "platform/scene/Component.h"

class GenerateInsertsAdequation : public platform::Component {
public:
    void Start() override;
};
