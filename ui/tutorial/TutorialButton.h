// Locks the control or the thing on its object while a tutorial runs that doesn't need it. A control says
// what it is needed for in its template; the things of a house get theirs from ObjectivePlaces.
//     <Button name="Cards"><TutorialButton workingTutorials="AbreMuro, AbreSelfie"/></Button>
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "services/interface/EObjective.h"

class TutorialButton : public platform::Component {
public:
    std::vector<EObjective> workingTutorials;  // it stays usable for these; End: for all

    static void CheckAll();
    void Checkavailability();
    bool IsLocked() const { return isLocked_; }

private:
    bool isLocked_ = false;
    std::string usualTooltip_;
};

// On the same object: the whole object is hidden while it is locked.
class TutorialSceneObjectHider : public platform::Component {};
