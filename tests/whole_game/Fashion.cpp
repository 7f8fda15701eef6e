// Designs outfits for a fashion channel, and shows each of them in different ways.
#include <array>

#include "data/tables/Channel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/play/ThingFinder.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/video/VideoType.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Shopping.h"
#include "tests/whole_game/Touch.h"
#include "ui/collections/UICollectionModaSetInfo.h"
#include "ui/collections/options/UIBoxAtrezzoSelect.h"
#include "ui/collections/options/UICollectionModaSetOptions.h"
#include "ui/collections/options/UIVideoTypeBox.h"
#include "ui/creation/UICCEditorBox.h"
#include "ui/fashion/sets/UIModaSetCreation.h"

using namespace platform;

namespace {

using Library = ModaLibraryDAO;
using Clothes = ClothDAO::Clothes;

// ---- How good an outfit and a backdrop are

const DAO::Moda_shop_data* BackdropFor(ModaStyle style) {
    const Library::Products own = Library::GetOwnedAtrezzos();
    const auto best = std::ranges::max_element(own, {}, [style](const DAO::Moda_shop_data* one) {
        return Library::GetStyleAtrezzoAdecuation(style, one->Product);
    });
    return best == own.end() ? nullptr : *best;
}
float FitOf(ModaStyle style, const DAO::Moda_shop_data* backdrop) {  // 0 to 100
    return backdrop ? 20 * float(Library::GetStyleAtrezzoAdecuation(style, backdrop->Product)) : 0;
}
float HeatOf(const DAO::Moda_set& outfit) {
    return (Library::GetCurrentTrending(outfit) + 14 * outfit.Valoracion + 30) / 2;
}

// ---- Showing an outfit: viewers like to see it in another way each time

float NewsOf(const DAO::Moda_set& outfit, VideoType kind, const DAO::Moda_shop_data& backdrop) {
    constexpr float seen = 15, seenJustSo = 45;
    const auto style = ModaStyle(int(outfit.Id_style1));
    const bool wasShown = ChannelDAO::GetNumberVideosDone(ChannelDAO::getChannel()->Id, outfit.Id, kind) > 0;
    const bool isSame =
        wasShown && ChannelDAO::GetNumberVideosSameExtraID(outfit.Id, kind, backdrop.Id, "2") > 0;
    const bool isBig = Library::GetNumClothsFromSet(&outfit) >= 5;
    const float own = kind == VideoType::Outfit ? 30 : kind == VideoType::Haul ? (isBig ? 30 : 15) : 0;
    return own + FitOf(style, &backdrop) / 2 - (isSame ? seenJustSo : wasShown ? seen : 0);
}
float BestNewsOf(const DAO::Moda_set& outfit, VideoType kind) {
    float best = -100;
    for (const DAO::Moda_shop_data* backdrop : Library::GetOwnedAtrezzos())
        best = std::max(best, NewsOf(outfit, kind, *backdrop));
    return best;
}
float AppealOf(const DAO::Moda_set& outfit) {
    return HeatOf(outfit) + BestNewsOf(outfit, VideoType::Outfit);
}

Routine TakeOutfit() {
    const auto worth = [](const UICollectionModaSetInfo* box) {
        const DAO::Moda_set& outfit = *Library::GetModaSetForId(box->GetItemId());
        return box->encargoSignObject->IsActive() * 1000 + AppealOf(outfit);
    };
    const UICollectionModaSetInfo* best = nullptr;
    for (const UICollectionModaSetInfo* box : Touch::Usable<UICollectionModaSetInfo>())
        if (box->botonCrear && Touch::CanClick(box->botonCrear->GetObject()) &&
            (!best || worth(box) > worth(best)))
            best = box;
    best ? co_await Touch::Click(best->botonCrear->GetObject()) : co_await Touch::Click("Back");
    co_await RealSeconds(.4);
}

Routine ChooseHowToShow() {
    const UICollectionModaSetOptions& page = *Touch::Shown<UICollectionModaSetOptions>().front();
    const DAO::Moda_set& outfit = *Library::GetModaSetForId(page.info->GetItemId());
    const auto kindOf = [](const UIVideoTypeBox* box) {
        return FromName<VideoType>(box->GetObject().name).value_or(VideoType::Outfit);
    };
    const auto worth = [&](const UIVideoTypeBox* box) {
        return box->encargoSign->IsActive() * 1000 + BestNewsOf(outfit, kindOf(box));
    };
    const UIVideoTypeBox* kind = nullptr;
    for (const UIVideoTypeBox* box : Touch::Usable<UIVideoTypeBox>())
        if (!box->lock->IsActive() && (!kind || worth(box) > worth(kind))) kind = box;
    if (!kind) co_return;
    const VideoType chosen = kindOf(kind);
    co_await Touch::Click(kind->GetObject());
    co_await RealSeconds(.3);
    co_await Touch::Click("ChooseBackdrop");
    co_await RealSeconds(.5);
    const auto suits = [&](const UIBoxAtrezzoSelect* tile) {
        const auto backdrop = ModaShopDAO::GetProductByName(tile->GetObject().name);
        return tile->encargoSign->IsActive() * 1000 + NewsOf(outfit, chosen, *backdrop);
    };
    const UIBoxAtrezzoSelect* best = nullptr;
    for (const UIBoxAtrezzoSelect* tile : Touch::Usable<UIBoxAtrezzoSelect>())
        if (!tile->notOwned->IsActive() && (!best || suits(tile) > suits(best))) best = tile;
    if (best) co_await Touch::Click(best->GetObject());
    co_await RealSeconds(.4);
    co_await Touch::Click("Begin");
    co_await RealSeconds(1);
}

// ---- Designing an outfit

std::int64_t Me() {
    return Self::Star().GetID();
}
Clothes Wardrobe(ClothType place) {
    Clothes all = ClothDAO::GetClothPurchased(place, int(Self::Star().data->Sex));
    std::erase_if(all, [](const auto* one) { return ClothDAO::IsBasicCloth(*one); });
    return all;
}
// How good an outfit of these clothes would be; 0 if the same outfit exists already.
float WorthOf(const Clothes& clothes) {
    const DAO::Moda_set outfit = ModaSetCreatorDAO::Describe(Me(), clothes, nullptr);
    if (Library::GetModaSetByUniqueIdentifier(outfit.Identificador_unico)) return 0;
    const auto style = ModaStyle(int(outfit.Id_style1));
    return HeatOf(outfit) + FitOf(style, BackdropFor(style));
}

// Goes through the body's places twice, and takes for each the garment that makes the outfit best. A hat, for
// example, is left out if it improves nothing.
Clothes Design() {
    using enum ClothType;
    const auto room = std::size_t(ModaShopDAO::GetMaxClothCreateModaSet());
    Clothes best;
    float most = 0;
    for (int looks = 0; looks < 2; ++looks)
        for (const ClothType place : {torso, legs, shoes, jacket, hat, glasses, neck}) {
            Clothes others = best;
            std::erase_if(others, [place](const auto* one) { return one->Type == int(place); });
            if (others.size() >= room) continue;
            const bool isNeeded = place == torso || place == legs || place == shoes;
            if (isNeeded && others.size() == best.size()) most = 0;
            for (const auto* garment : Wardrobe(place)) {
                Clothes clothes = others;
                clothes.push_back(garment);
                if (const float worth = WorthOf(clothes); worth > most) most = worth, best = clothes;
            }
        }
    return best;
}

// Clicks the box of the garment. The boxes have the order of the wardrobe, after a first one for "nothing";
// the first lesson shows fewer of them.
Routine PutOn(const DAO::Cloth_item* garment) {
    const auto place = ClothType(int(garment->Type));
    co_await Touch::Click(LocaleManager::getLiteral(Join("name_", NameOf(place))));
    co_await RealSeconds(.3);
    const Clothes all = Wardrobe(place);
    const auto boxes = Touch::Shown<UICCEditorBox>();
    if (boxes.empty()) co_return;
    const auto number = std::size_t(std::ranges::find(all, garment) - all.begin()) + 1;
    Ref<const SceneObject> box = &boxes[std::min(number, boxes.size() - 1)]->GetObject();
    co_await Touch::ScrollUntil([box] { return !box || Touch::CanClick(*box); });
    co_await Touch::Click(box);
    co_await RealSeconds(.2);
}
Routine Dress() {
    for (const DAO::Cloth_item* garment : Design()) co_await PutOn(garment);
    co_await Touch::ClickInTurn({"Make"});
    if (Touch::CanClick("All right")) co_await Touch::ClickInTurn({"All right", "Back"});
}

Routine BeginOutfit() {
    std::string desk = "desk_slot_0";
    for (const char* better : {"desk_slot_1", "desk_slot_2", "desk_slot_3"})
        if (ThingFinder::Find(better)) desk = better;
    co_await Touch::Choose(desk, {"New outfit"});
    co_await RealSeconds(1);
}
// Says if a new outfit is needed: there is none yet, or the best one was shown twice or isn't good enough.
bool WantsOutfit() {
    constexpr int often = 2;  // videos
    constexpr float cold = 60;
    if (!Self::HasTime() || Engine::GetChannelType() != ChannelType::Moda || Self::Star().hasModaSetReady)
        return false;
    const Library::Sets own = Library::GetOwnedSets(0, -1, -1);
    const auto next = std::ranges::max_element(own, {}, [](const auto* one) { return AppealOf(*one); });
    return next == own.end() || HeatOf(**next) < cold ||
           ChannelDAO::GetNumberVideosDonePerEntity(ChannelDAO::getChannel()->Id, (*next)->Id) >= often;
}

// Orders an outfit from a teammate: in the basic style, for this season, with a top, trousers and shoes.
Routine OrderOutfit() {
    for (const std::string& wish :
         {std::string("Basic"), std::string("Maison Pocket"), Library::getSeasonName(Library::GetSeason()),
          std::string("Tops"), std::string("Legs"), std::string("Shoes")}) {
        co_await Touch::Click(wish);
        co_await RealSeconds(.2);
    }
    for (const Control* budget : Touch::Usable<Control>())
        if (budget->GetObject().GetParent() && budget->GetObject().GetParent()->name == "Budgets") {
            co_await Touch::Click(budget->GetObject());
            break;
        }
    co_await Touch::ClickInTurn({"Order"});
}

// ---- Buying clothes and backdrops

bool CanBuy(float spare) {
    return Engine::GetChannelType() == ChannelType::Moda && Self::HasTime() && !Self::IsSaving() &&
           Self::Spare() > spare;
}
// Buys a garment for another place on the body each time.
Routine BuyGarment() {
    constexpr std::array brands{"Maison Pocket", "Nice Cardigan"};
    constexpr std::array places{"jacket", "hat", "torso", "glasses", "legs", "shoes", "neck"};
    static std::size_t next = 0;
    ++next;
    return Buy("Sock Drawer", std::min(Self::Spare() * .15f, 120.f),
               {brands[next % brands.size()], places[next % places.size()]});
}

}  // namespace

Habits Fashion() {
    return {{"order an outfit",
             [] { return Touch::CanClick("Brass Button Club") && Touch::CanClick("Order"); }, OrderOutfit, 2},
            {"design an outfit", [] { return !Touch::Usable<UIModaSetCreation>().empty(); }, Dress, 2},
            {"choose how to show it", [] { return !Touch::Usable<UICollectionModaSetOptions>().empty(); },
             ChooseHowToShow},
            {"take an outfit", [] { return !Touch::Usable<UICollectionModaSetInfo>().empty(); }, TakeOutfit},
            {"invent an outfit", WantsOutfit, BeginOutfit, 90},
            {"buy clothes", [] { return CanBuy(40); }, BuyGarment, 240},
            {"buy a backdrop", [] { return CanBuy(60); },
             [] { return Buy("Thread Emergency", Self::Spare() * .3f, {"Backdrops"}); }, 900},
            {"buy a sewing bench", [] { return CanBuy(400); },
             [] { return Buy("Bobbin House", Self::Spare() * .8f, {"Sewing"}); }, 1500}};
}
