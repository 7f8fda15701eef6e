#include "world/objects/furniture/TTelevision.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/TCollectionGames.h"
#include "world/objects/consoles/TConsole.h"

COMPONENT_FROM(TTelevision, TActionObject)

static constexpr int createVideo = 0, continueVideo = 1;

void TTelevision::Start() {
    TActionObject::Start();
    if (!Game::instance) return;
    for (const auto& thing : Game::instance->tObjects) {
        const auto* console = dynamic_cast<TConsole*>(thing.Get());
        if (!console || console->associatedTelevision != this) continue;
        group = console->group;
        literalName = "TV " + std::to_string(group + 1);
        return;
    }
}

static bool MayBeginVideo() {
    const auto video = Engine::Get()->GetMyVidstarWorkingVideo();
    return !video || VideoMaker::CanCreateNewVideo(video->status);
}

bool TTelevision::CheckOutline() const {
    if (!canDoClick || !Engine::Get() || !Game::instance || Game::instance->player.empty()) return false;
    if (!ChannelDAO::getChannel(ChannelType::Gaming)) return false;
    using enum EObjective;
    for (const EObjective objective : {SeleccionarColaborador_Video, SeleccionarColaborador_ModaCurso,
                                       SeleccionarColaborador_ModaCreate, SeleccionarColaborador_ModaResult})
        if (Tutorial::IsActiveObjective(objective)) return false;
    return MayBeginVideo() || !HouseRules::IsOrdered(EOrderActions::OA_CreateVideo);
}

std::vector<MenuData> TTelevision::Offer() {
    if (!ChannelDAO::getChannel(ChannelType::Gaming) ||
        Tutorial::IsActiveObjective(EObjective::SeleccionarColaborador_Video))
        return {};
    if (MayBeginVideo())
        return AllUnless(HouseRules::WhyNotBeforeOuting(), {Option("create_video_gaming", createVideo)});
    if (HouseRules::IsOrdered(EOrderActions::OA_CreateVideo)) return {};
    return AllUnless(HouseRules::WhyNotBeforeOuting(), {Option("continue_video", continueVideo)});
}

void TTelevision::OnActionClicked(int action) {
    NotClickedObject();
    HouseRules::ForgetDuoVideos();
    PlayerStateManager& player = HouseRules::GetPlayer();
    const std::int64_t whose = Engine::Get()->vidstarSelected();
    if (action == createVideo)
        player.EnqueueAction({EOrderActions::OA_Collection, player,
                              platform::Ref<TObject>(FindThing<TCollectionGames>()), whose});
    if (action == continueVideo) {
        Errands::Get().pc_group_selected = 0;
        player.EnqueueAction({EOrderActions::OA_CreateVideo, player, whose});
    }
}
