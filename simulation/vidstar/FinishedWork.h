// What screens open with when somebody has finished something.
#pragma once
#include <cstdint>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "services/interface/EPopup.h"

class PlayerStateManager;
class VidstarController;
namespace DAO {
struct Cocina_receta;
}

struct FinishedCourse {
    static constexpr EPopup screen = EPopup::CourseResults;
    std::int64_t yid = 0;  // whose it was
};

struct FinishedComposition {  // without it, the screen begins a new one
    static constexpr EPopup screen = EPopup::CreateComposition;
};

struct FinishedRecipe {  // somebody else's: keep it or not. Without it, the screen begins a new one
    static constexpr EPopup screen = EPopup::CrearReceta;
    platform::Ref<VidstarController> cook;
    DAO::Link<DAO::Cocina_receta> receta = {};  // none: what the cook has noted down
};

struct FinishedOutfit {
    static constexpr EPopup screen = EPopup::CreateModaSetResult;
    platform::Ref<VidstarController> designer;
};

struct OutfitToOrder {  // what a teammate is to finish
    static constexpr EPopup screen = EPopup::CreateModaSetCollaborator;
    platform::Ref<PlayerStateManager> playerCreator;
};
