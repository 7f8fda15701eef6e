// Locks the control on its object while a tutorial runs that doesn't need it.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "services/interface/EObjective.h"

class TutorialButton : public platform::Component {
public:
    std::vector<EObjective> workingTutorials;  // it stays usable for these; End: for all

    void Checkavailability();
};

// On the same object: the whole object is hidden while it is locked.
class TutorialSceneObjectHider : public platform::Component {};
