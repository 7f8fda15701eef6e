#include "world/objects/collections/TMusicShelf.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TMusicShelf, TActionObject)

static constexpr int chooseSong = 0, shop = 1, continueVideo = 5;

void TMusicShelf::Start() {
    TActionObject::Start();
    SetName("music_shelf");
}

void TMusicShelf::ClickedObject(platform::vec3 point) {
    if (!BeginMenu()) return;
    HouseRules::HidePhoneHint();
    if (HouseRules::HasPlans()) return;
    std::vector<MenuData> options{Option("_open_music_collection", chooseSong)};
    if (ChannelDAO::getChannel(ChannelType::Music) &&
        !HouseRules::IsObjectiveActive("SeleccionarColaborador_Video") &&
        Engine::Get()->GetMyVidstarWorkingVideo() && !HouseRules::IsOrdered(EOrderActions::OA_CreateVideo))
        options.push_back(Option("continue_video", continueVideo));
    if (!HouseRules::IsTutorialRunning()) options.push_back(Option("OA_Shop", shop));
    OpenMenu(point, options);
}

void TMusicShelf::OnActionClicked(int action) {
    NotClickedObject();
    if (action < 0 || HouseRules::HasPlans()) return;
    PlayerStateManager& player = HouseRules::GetPlayer();
    if (action == shop) HouseRules::OpenWebShop(HouseRules::Store::Music);
    if (action == continueVideo) player.EnqueueAction({EOrderActions::OA_CreateVideo, player});
    if (action != chooseSong) return;
    HouseRules::ForgetDuoVideos();
    player.EnqueueAction({EOrderActions::OA_Collection, player, platform::Ref<TObject>(this),
                          Engine::Get()->vidstarSelected()});
    HouseRules::CompleteObjective("Estanteria");
    HouseRules::EndTutorialOutline(this);
}
