#include "world/objects/work/TModaDesk.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Moda_shop_owned.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/ProgressController.h"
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

// The option of a workshop that the player hasn't discovered yet only says "Not yet".
static std::string_view NameOf(Type type, std::string_view key) {
    return ModaShopDAO::HasDiscoveredWorkshop(type) ? key : "_ui_unknown_feature";
}
// Returns nothing if the player hasn't ordered a workbench of this kind.
static Refusal WhyNotUnpacked(Type type) {
    for (const DAO::Moda_shop_data* bench : ModaShopDAO::GetProductsOfSubType(platform::NameOf(type)))
        if (ModaShopDAO::IsOnItsWay(*bench))
            return HouseRules::WhyNotUnpacked(
                PuchaseState(ModaShopDAO::GetProductOwned(bench->Id)->Purchase_state),
                ModaShopDAO::GetProductName(bench->Product));
    return {};
}
static Refusal BuyFirst(const DAO::Moda_shop_data& bench) {
    return {"refused_no_bench",
            HouseRules::WithPrice(bench.Product, float(ModaShopDAO::GetProductPrice(bench, true)))};
}
static Refusal WhyNoRoom() {
    if (const Refusal ordered = WhyNotUnpacked(Type::desk)) return ordered;
    for (const DAO::Moda_shop_data* desk : ModaShopDAO::GetProductsOfSubType(platform::NameOf(Type::desk)))
        if (desk->Product_level > ModaShopDAO::GetWorkshopLevel(Type::desk) &&
            ModaShopDAO::GetHouseRequirement(*desk).empty())
            return BuyFirst(*desk);
    return {"refused_desk_full"};
}
Refusal TModaDesk::WhyNoneOnSale() {
    const auto engine = Engine::Get();
    const bool isOpen =
        engine->progress->CheckProgressElement(ProgressController::ProgressElement::ModaShopWorkshops);
    return RefuseIf(!isOpen, engine->current_house == 0 ? "refused_bench_later" : "refused_bench_posts");
}
static Refusal WhyNotUse(Type type) {
    if (ModaShopDAO::GetWorkshopOwned(type)) return {};
    if (const Refusal closed = TModaDesk::WhyNoneOnSale()) return closed;
    if (const Refusal ordered = WhyNotUnpacked(type)) return ordered;
    const auto& bench = *ModaShopDAO::GetProductsOfSubType(platform::NameOf(type)).front();
    return ModaShopDAO::CanPurchaseWorkshop(bench.Product) ? BuyFirst(bench) : WhyNoRoom();
}
static Refusal WhyNotSew() {
    if (const Refusal noBench = WhyNotUse(Type::sewing)) return noBench;
    if (HouseRules::IsOrdered(EOrderActions::OA_CreateModaSet)) return {"refused_planned"};
    return RefuseIf(Engine::Get()->vidstar->hasModaSetReady, "refused_outfit_ready");
}

std::vector<MenuData> TModaDesk::Offer() {
    if (!IsPlayerFree()) return {};
    std::vector<MenuData> options;
    const bool isFree = !Tutorial::IsRunning(),
               isAsked = Tutorial::IsActiveObjective(EObjective::AbreMesaModa);
    // During a lesson, offer only the option that the lesson is about.
    const auto offer = [&](bool isLesson, std::string_view title, int id, const Refusal& refusal) {
        if (isFree || (isLesson && isAsked)) options.push_back(Option(title, id).Unless(refusal));
    };
    const auto offerBench = [&](PostTutorial lesson, Type type, std::string_view title, int id,
                                const Refusal& whyNotNow = {}) {
        const Refusal noBench = WhyNotUse(type);
        offer(Tutorial::IsRunning(lesson), NameOf(type, title), id, noBench ? noBench : whyNotNow);
    };
    // The star goes to these workbenches at once, so she must be at home.
    const Refusal isOut = RefuseIf(!HouseRules::GetPlayer().IsActive(), "refused_phone_out");
    offer(false, "_ui_moda_manage_workshop", workshops, {});
    offer(Tutorial::IsMainRunning(), "_ui_moda_set_creation_title", createSet, WhyNotSew());
    offerBench(PostTutorial::ModaPeluqueria, Type::hairdress, "_ui_moda_change_hair_color", hair, isOut);
    offerBench(PostTutorial::ModaTintes, Type::dyeing, "_ui_moda_dyeing_compendium", dyes, isOut);
    offerBench(PostTutorial::ModaMaquillaje, Type::makeup, "_ui_moda_makeup_compendium", makeUp);
    // Of neighbouring options that read the same, as for undiscovered workshops, show only one.
    const auto alike = std::ranges::unique(options, [](const MenuData& one, const MenuData& next) {
        return one.title == next.title && one.note == next.note;
    });
    options.erase(alike.begin(), alike.end());
    return options;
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
