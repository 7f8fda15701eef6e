#include "simulation/stories/commissions/StoryMakeVideoCocina.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliveryDataDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/stories/AskedThing.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/vidstar/VidstarController.h"

const VideoCommission::Traits StoryMakeVideoCocina::traits{.kind = EStoryType::MakeVideoCocina,
                                                           .channel = ChannelType::Cocina,
                                                           .leastViews = 1000,
                                                           .networkVariants = 1,
                                                           .stem = "story_cocina",
                                                           .offer = "cocina",
                                                           .delivery = "receta",
                                                           .parcel = "receta"};

static CocinaLibraryDAO::Recipe ChooseRecipe(const DAO::Story_data& design) {
    if (const auto fixed = DAO::DAOExcel::Cocina_receta->getByid(design.Param1)) return fixed;
    CocinaLibraryDAO::Recipes newest = CocinaLibraryDAO::GetOwnedRecetas(0, -1, -1);
    if (CocinaRecetaOwnedDAO::FreeRecetasSpace() >= 1 || newest.empty())
        return CocinaLibraryDAO::CreateRandomReceta();
    std::ranges::stable_sort(newest, std::greater(), &DAO::Cocina_receta::Launch_date);
    newest.resize(std::min<std::size_t>(newest.size(), 10));
    return Extensions::PickRandom(newest);
}

static UtensilioDAO::Rows ToolsToAskFor(const DAO::Story_data& design) {
    if (const UtensilioDAO::Row fixed = UtensilioDAO::GetById(design.Param3)) return {fixed};
    UtensilioDAO::Rows choice;
    if (Engine::Get()->current_house >= 2) choice = UtensilioDAO::GetActiveNotOwnedUtensilios();
    for (const auto* owned : UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased))
        choice.push_back(owned);
    std::erase_if(choice, [](const DAO::Cocina_utensilio_data* tool) {
        return tool->Id_family == int(UtensilioDAO::UtensilioFamilyType::ChefDesk) ||
               !AskedThing::IsInReach(*tool);
    });
    return choice;
}

bool StoryMakeVideoCocina::ChooseSubject(const DAO::Story_data& design, bool) {
    utensilio = Extensions::PickRandom(ToolsToAskFor(design));
    receta = utensilio ? ChooseRecipe(design) : nullptr;
    if (!receta) {
        platform::LogWarning("There is no recipe or no tool that somebody could ask for");
        return false;
    }
    data->Param1 = receta->Id;
    data->Param2 = int(DrawVideoType(design, IsNew(receta->Launch_date)));
    data->Param3 = utensilio->Id;
    data->Money = std::int64_t(receta->Valoracion * float(Engine::Get()->vidstar->mainLevel)) * 3;
    return true;
}

bool StoryMakeVideoCocina::FindSubject() {
    utensilio = UtensilioDAO::GetById(data->Param3);
    return (receta = DAO::DAOExcel::Cocina_receta->getByid(data->Param1));
}

bool StoryMakeVideoCocina::IsValidVideo(const VideoMaker& video) const {
    const auto* made = dynamic_cast<const VideoMakerCocina*>(&video);
    if (!data || !made || !made->receta || made->receta->Id != data->Param1 ||
        int(video.videoType) != data->Param2)
        return false;
    return !utensilio || (made->utensilio1 && Allows(made->utensilio1->Id)) ||
           (made->utensilio2 && Allows(made->utensilio2->Id));
}

bool StoryMakeVideoCocina::Allows(std::int64_t id) const {
    const auto one = UtensilioDAO::GetById(id), asked = UtensilioDAO::GetById(data->Param3);
    return one && asked && AskedThing::WillDo(*one, *asked);
}

std::string StoryMakeVideoCocina::HowToGetWhatIsMissing() const {
    return utensilio ? AskedThing::HowToGet(AskedThing::OneToUse(*utensilio)) : "";
}

float StoryMakeVideoCocina::GetExternalRatio() const {
    return receta->Valoracion / 5;
}

std::int64_t StoryMakeVideoCocina::Company() const {
    return utensilio ? utensilio->Id_companyia : 0;
}

bool StoryMakeVideoCocina::IsOwned() const {
    return CocinaRecetaOwnedDAO::isRecetaOwned(data->Param1) != PuchaseState::NotOwned;
}

void StoryMakeVideoCocina::Lend(float arrival) {
    DeliveryDataDAO::AddRecetaDelivery(*receta, arrival);
    CocinaRecetaOwnedDAO::AddPurchasedReceta(receta->Id, PuchaseState::Delivering, true);
}

void StoryMakeVideoCocina::TakeBack() {
    if (receta) CocinaRecetaOwnedDAO::FreeBorrowedReceta(receta->Id);
}

LocaleManager::Labels StoryMakeVideoCocina::SubjectLabels() const {
    const std::string tool =
        utensilio ? UtensilioDAO::GetUtensilioName(AskedThing::OneToUse(*utensilio).Id) : "";
    return {{"recipe_name", receta ? receta->Name : ""}, {"utensilio", tool}, {"platform_name", tool}};
}

std::string StoryMakeVideoCocina::OfferKey(bool isOwned) const {
    return platform::Join("narrativa_encargo_1_", GetSimpleRandom(data, 4), "_cocina",
                          isOwned ? "_no_send" : "");
}
