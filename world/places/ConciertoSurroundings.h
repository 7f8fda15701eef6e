// What one sees around the stage: it depends on where the player lives. Each view brings its own sky, an
// Ambience.
//     <ConciertoSurroundings byHouse="Harbor, Harbor, Harbor, Harbor, Harbor, Moon"/>
#pragma once
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class ConciertoSurroundings : public platform::Component {
public:
    void InitChanges();

    std::vector<Node> byHouse;
};
