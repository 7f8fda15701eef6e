#include "simulation/stories/commissions/StoryMakeVideoModaSet.h"

#include "data/DAOExcel.h"
#include "data/tables/Company.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/DeliveryDataDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/stories/AskedThing.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/shelves/GameShelf.h"

const VideoCommission::Traits StoryMakeVideoModaSet::traits{.kind = EStoryType::MakeVideoModa,
                                                            .channel = ChannelType::Moda,
                                                            .leastViews = 1000,
                                                            .networkVariants = 3,
                                                            .stem = "story_moda",
                                                            .offer = "moda",
                                                            .delivery = "set",
                                                            .parcel = "moda_set"};

// If the table names no outfit, a network asks for a new one by a fashion brand, and a friend for a new one
// of their own. If the player has no room for another outfit, they ask for one that the player has, and
// for one that the player has made only if there is no other.
static ModaLibraryDAO::Set ChooseOutfit(const DAO::Story_data& design, bool forNetwork, std::int64_t asker) {
    if (design.Param1) return ModaLibraryDAO::GetModaSetForId(design.Param1);
    if (ModaSetOwnedDAO::FreeSetsSpace() < 1) {
        const ModaLibraryDAO::Sets byOthers = ModaLibraryDAO::GetOwnedSetsNotComposed(6, -1);
        return Extensions::PickRandom(byOthers.empty() ? ModaLibraryDAO::GetOwnedSets(0, 6, -1) : byOthers);
    }
    const DAO::Company* house =
        forNetwork ? Extensions::PickRandom(CompanyDAO::UnlockedCompanies()) : nullptr;
    return ModaSetCreatorDAO::CreateRandomSet(ClothDAO::GetclothStyleRandom(), house ? house->Id_company : 0,
                                              house ? 0 : asker);
}

static ModaLibraryDAO::Products BackdropsToAskFor(const DAO::Story_data& design, bool mayBeBought) {
    if (const ModaLibraryDAO::Product fixed = ModaLibraryDAO::GetAtrezzo(design.Param3)) return {fixed};
    ModaLibraryDAO::Products choice =
        mayBeBought ? ModaLibraryDAO::GetAllAtrezzosByHouse() : ModaLibraryDAO::GetOwnedAtrezzos();
    std::erase_if(choice, [](const auto* one) { return !AskedThing::IsInReach(*one); });
    return choice.empty() ? ModaLibraryDAO::GetAllAtrezzosByHouse() : choice;
}

bool StoryMakeVideoModaSet::ChooseSubject(const DAO::Story_data& design, bool forNetwork) {
    const Engine& engine = *Engine::Get();
    const bool isEstablished = engine.current_house > 1;
    modaSet = ChooseOutfit(design, forNetwork, data->Id_vidstar);
    atrezzo = Extensions::PickRandom(BackdropsToAskFor(design, isEstablished));
    if (!modaSet || !atrezzo) {
        platform::LogWarning(modaSet ? "No se han encontrado atrezzo o moda set"
                                     : "No se han encontrado modaSets, es necesario crear una modaSet nueva");
        return false;
    }
    data->Param1 = modaSet->Id;
    data->Param2 = int(DrawVideoType(design));
    data->Param3 = atrezzo->Id;
    data->Money = std::int64_t(modaSet->Valoracion * float(engine.vidstar->mainLevel * 5));
    return true;
}

bool StoryMakeVideoModaSet::FindSubject() {
    atrezzo = ModaLibraryDAO::GetAtrezzo(data->Param3);
    return (modaSet = DAO::DAOExcel::Moda_set->getByid(data->Param1));
}

bool StoryMakeVideoModaSet::IsValidVideo(const VideoMaker& video) const {
    const auto* made = dynamic_cast<const VideoMakerModa*>(&video);
    return data && made && made->modaSet && made->atrezzo && made->modaSet->Id == data->Param1 &&
           made->atrezzo->Id == data->Param3 && int(video.videoType) == data->Param2;
}

std::string StoryMakeVideoModaSet::HowToGetWhatIsMissing() const {
    return atrezzo ? AskedThing::HowToGet(*atrezzo) : "";
}

float StoryMakeVideoModaSet::GetExternalRatio() const {
    return modaSet->Valoracion / 5;
}

std::int64_t StoryMakeVideoModaSet::Company() const {
    return modaSet ? modaSet->Id_brand : 0;
}

bool StoryMakeVideoModaSet::IsOwned() const {
    return ModaSetOwnedDAO::isSetOwned(data->Param1) != PuchaseState::NotOwned;
}

void StoryMakeVideoModaSet::Lend(float arrival) {
    DeliveryDataDAO::AddModaSetDelivery(*modaSet, arrival);
    ModaSetOwnedDAO::AddPurchasedSet(modaSet->Id, PuchaseState::Delivering, true);
}

void StoryMakeVideoModaSet::TakeBack() {
    if (modaSet) ModaSetOwnedDAO::FreeBorrowedSet(modaSet->Id);
    if (const auto& shelf = Engine::Get()->gamesShelf) shelf->InitShelves();
}

LocaleManager::Labels StoryMakeVideoModaSet::SubjectLabels() const {
    const std::string outfit = modaSet ? modaSet->Name : "";
    return {{"set", outfit},
            {"gamename", outfit},
            {"atrezzo", atrezzo ? ModaShopDAO::GetProductName(atrezzo->Product) : ""},
            {"platform_name", modaSet ? CompanyDAO::GetCompanyName(modaSet->Id_brand) : ""}};
}

std::string StoryMakeVideoModaSet::OfferKey(bool isOwned) const {
    const int variant = GetSimpleRandom(data, 5);
    return isOwned ? platform::Join("narrativa_encargo_1_", variant, "_moda_no_send")
                   : platform::Join("narrativa_encargo_moda_1_", variant);
}
