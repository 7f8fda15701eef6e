// What one sees around the stage: it depends on the city in which the player lives.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

enum class Escenario : int;

class ConciertoSurroundings : public platform::Component {
public:
    struct ConciertoEscenarioChange {
        Escenario localization{};
        int casaActualJugador = 0;
        Node surroundings;
        std::string skyboxMaterial;
    };

    void InitChanges();

    std::vector<ConciertoEscenarioChange> changesList;
};
