#include "world/objects/collections/TModaSetShelf.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/ShelfOptions.h"

COMPONENT_FROM(TModaSetShelf, TActionObject, trDestiny)

static constexpr int album = 10;

void TModaSetShelf::Start() {
    TActionObject::Start();
    SetName("moda_set_shelf");
    if (!trDestiny) trDestiny = GetObject();
}

static bool IsForTwo() {
    return Tutorial::IsActiveObjective(EObjective::SeleccionarColaborador_Video);
}

static Refusal WhyNotCreateVideo() {
    const auto engine = Engine::Get();
    const auto selected = engine->GetSelectedVidstar();
    if (selected && selected->GetID() == 1) {
        const auto video = engine->GetCurrentWorkingVideo(selected->GetID());
        if (video && video->status < VideoMaker::EState::Published) return {"refused_video"};
    }
    if (const Refusal plans = HouseRules::WhyNotBeforeOuting()) return plans;
    return RefuseIf(ModaSetOwnedDAO::GetSetsOwnedCount() < 1, "refused_no_outfit");
}

std::vector<MenuData> TModaSetShelf::Offer() {
    if (!IsPlayerFree()) return {};
    const bool isAsked = !IsForTwo() && (Tutorial::IsFreeOr(EObjective::Estanteria) ||
                                         Tutorial::IsActiveObjective(EObjective::Creatividad));
    std::vector<MenuData> options{
        Option("create_video_moda", ShelfOptions::createVideo, isAsked).Unless(WhyNotCreateVideo())};
    if (HouseRules::CanFinishVideo())
        options.push_back(Option("continue_video", ShelfOptions::continueVideo,
                                 ChannelDAO::getChannel(ChannelType::Moda) && !IsForTwo())
                              .Unless(HouseRules::WhyNotBeforeOuting()));
    if (!Tutorial::IsRunning()) options.push_back(Option("_ui_moda_set_compendium", album));
    return options;
}

void TModaSetShelf::OnActionClicked(int action) {
    NotClickedObject();
    if (action == album) return Ui::ShowScreen(EPopup::ModaOutfitAlbum);
    PlayerStateManager& player = HouseRules::GetPlayer();
    HouseRules::ForgetDuoVideos();
    if (action == ShelfOptions::continueVideo) player.EnqueueAction({EOrderActions::OA_CreateVideo, player});
    if (action != ShelfOptions::createVideo) return;
    player.EnqueueAction({EOrderActions::OA_Collection, player, platform::Ref<TObject>(this),
                          Engine::Get()->vidstarSelected()});
    Tutorial::CompleteObjective(EObjective::Estanteria);
    HouseRules::EndTutorialOutline(this);
}
