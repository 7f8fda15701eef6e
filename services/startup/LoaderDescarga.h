// Stands in the empty scene "Descarga": lets go of the old scene, then loads the next.
#pragma once

#include "platform/scene/Component.h"

class LoaderDescarga : public platform::Component {
public:
    void Start() override;
};
