#include "world/objects/collections/TMusicShelf.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/ShelfOptions.h"

COMPONENT_FROM(TMusicShelf, TActionObject)

static constexpr int chooseSong = 0;

void TMusicShelf::Start() {
    TActionObject::Start();
    SetName("music_shelf");
}

std::vector<MenuData> TMusicShelf::Offer() {
    if (!IsPlayerFree()) return {};
    std::vector<MenuData> options{Option("_open_music_collection", chooseSong)};
    if (ChannelDAO::getChannel(ChannelType::Music) &&
        !Tutorial::IsActiveObjective(EObjective::SeleccionarColaborador_Video) &&
        HouseRules::CanFinishVideo())
        options.push_back(Option("continue_video", ShelfOptions::continueVideo));
    if (!Tutorial::IsRunning()) options.push_back(Option("OA_Shop", ShelfOptions::shop));
    return AllUnless(HouseRules::WhyNotBeforeOuting(), options);
}

void TMusicShelf::OnActionClicked(int action) {
    NotClickedObject();
    PlayerStateManager& player = HouseRules::GetPlayer();
    if (action == ShelfOptions::shop) HouseRules::OpenWebShop(HouseRules::Store::Music);
    if (action == ShelfOptions::continueVideo) player.EnqueueAction({EOrderActions::OA_CreateVideo, player});
    if (action != chooseSong) return;
    HouseRules::ForgetDuoVideos();
    player.EnqueueAction({EOrderActions::OA_Collection, player, platform::Ref<TObject>(this),
                          Engine::Get()->vidstarSelected()});
    Tutorial::CompleteObjective(EObjective::Estanteria);
    HouseRules::EndTutorialOutline(this);
}
