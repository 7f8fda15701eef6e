#include "world/objects/work/TModaDesk.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TModaDesk, TGenericTaller)

using Type = ModaShopDAO::WorkshopType;
static constexpr int workshops = 1, createSet = 3, hair = 4, dyes = 5, makeUp = 6;

void TModaDesk::Start() {
    TGenericTaller::Start();
    SetName("moda_desk");
}
bool TModaDesk::CheckOutline() const {
    return TActionObject::CheckOutline() && !Tutorial::IsRunning();
}

// What no workshop was ever bought for has no name yet.
static std::string_view NameOf(Type type, std::string_view key) {
    return ModaShopDAO::HasDiscoveredWorkshop(type) ? key : "_ui_unknown_feature";
}
static bool Has(Type type) {
    return bool(ModaShopDAO::GetWorkshopOwned(type));
}

void TModaDesk::ClickedObject(platform::vec3 point) {
    if (!BeginMenu()) return;
    Ui::HideArrow();
    std::vector<MenuData> options;
    const bool isFree = !Tutorial::IsRunning(),
               isAsked = Tutorial::IsActiveObjective(EObjective::AbreMesaModa);
    // A lesson leaves only what it is about.
    const auto offer = [&](bool isLesson, std::string_view title, int id, bool isEnabled) {
        if (isFree || (isLesson && isAsked)) options.push_back(Option(title, id, isEnabled));
    };
    const auto offerBench = [&](PostTutorial lesson, Type type, std::string_view title, int id) {
        offer(Tutorial::IsRunning(lesson), NameOf(type, title), id, Has(type));
    };
    offer(false, "_ui_moda_manage_workshop", workshops, true);
    offer(Tutorial::IsMainRunning(), "_ui_moda_set_creation_title", createSet,
          Has(Type::sewing) && !HouseRules::IsOrdered(EOrderActions::OA_CreateModaSet) &&
              !Engine::Get()->vidstar->hasModaSetReady);
    offerBench(PostTutorial::ModaPeluqueria, Type::hairdress, "_ui_moda_change_hair_color", hair);
    offerBench(PostTutorial::ModaTintes, Type::dyeing, "_ui_moda_dyeing_compendium", dyes);
    offerBench(PostTutorial::ModaMaquillaje, Type::makeup, "_ui_moda_makeup_compendium", makeUp);
    OpenMenu(point, options);
}

static void CreateSet() {
    const auto owned = ModaShopDAO::GetWorkshopOwned(Type::sewing);
    if (!owned) return;
    for (const auto& thing : Game::instance->tObjects) {
        auto* machine = dynamic_cast<TGenericTaller*>(thing.Get());
        if (!machine || platform::NameOf(machine->taller) != owned->Product) continue;
        PlayerStateManager& player = HouseRules::GetPlayer();
        player.EnqueueAction({EOrderActions::OA_CreateModaSet, player, thing});
        return;
    }
}

void TModaDesk::OnActionClicked(int action) {
    NotClickedObject();
    const auto complete = [] { Tutorial::CompleteObjective(EObjective::AbreMesaModa); };
    switch (action) {
        case workshops:
            Ui::ShowScreen(EPopup::ManageWorkshopsDesk);
            return;
        case createSet:
            CreateSet();
            break;
        case hair:
            Ui::ShowScreen(EPopup::HairStyleWorkSpace);
            break;
        case dyes:
            Ui::ShowScreen(EPopup::TallerTintes);
            break;
        case makeUp:
            Ui::ShowScreen(EPopup::MakeUpCollection, complete);
            HouseRules::EndTutorialOutline(this);
            return;
        default:
            return;
    }
    HouseRules::EndTutorialOutline(this);
    complete();
}
