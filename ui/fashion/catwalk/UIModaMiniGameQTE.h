// Where rings to press appear while the model walks.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class UIModaMiniGameQTEPress;

class UIModaMiniGameQTE : public platform::Component {
public:
    UIModaMiniGameQTEPress& NewQTE();  // instead of the one that is still there

    std::vector<Node> anchorsPositions;
    std::string qtePress;  // its template

private:
    Node currentQTE;
};
