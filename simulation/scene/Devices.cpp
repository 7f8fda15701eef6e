// The computers and consoles of the house.
#include <algorithm>
#include <glm/geometric.hpp>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/AnybodyHere.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/LeftAlone.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/consoles/TConsole.h"

static bool IsFreeFor(TObject& object, const PlayerStateManager* somebody) {
    const Game::Character next = object.NextUser();
    return !next || (somebody && next->vidstarID == somebody->vidstarID);
}

bool IsLeftAlone(TGenericConsole& device, PlayerStateManager* by) {
    constexpr float inTheWay = .5f;  // metres
    const auto standsThere = [&](const PlayerStateManager& one) {
        return &one != by && device.trStart &&
               glm::distance(one.GetObject().GetPosition(), device.trStart->GetPosition()) < inTheWay;
    };
    return IsFreeFor(device, by) && !Game::instance->PlayerIsWillBeUsing(&device, by) &&
           !IsAnybodyHere(standsThere);
}

bool Game::IsPCGroupComplete(int g) const {
    const TComputer* const computer = ComputerAt(g);
    return computer && computer->IAmcomplete;
}

bool Game::IsComputerFree(TComputer& computer, PlayerStateManager* exclude) const {
    return IsFreeFor(computer, exclude);
}

bool Game::IsComputerRenderingOrUploading(TComputer& computer) const {
    return std::ranges::any_of(engine->videoMaker, [&](const Engine::Video& video) {
        return video && video->data && VideoMaker::IsVideoPostProducing(video->status) &&
               video->data->Id_group_pc == computer.GetGroup();
    });
}

platform::Ref<TComputer> Game::GetRealFreeComputer(PlayerStateManager* exclude) const {
    return FindThing<TComputer>([&](TComputer& computer) {
        return IsPCGroupComplete(computer.GetGroup()) && IsLeftAlone(computer, exclude);
    });
}

platform::Ref<TComputer> Game::GetBestRealComputer() const {
    TComputer* best = nullptr;
    for (const auto& object : tObjects)
        if (auto* computer = dynamic_cast<TComputer*>(object.Get()))
            if (IsPCGroupComplete(computer->GetGroup()) && (!best || computer->group > best->group))
                best = computer;
    return best;
}

void Game::CreateBestVideoTechnology(VideoMaker& video) {
    const auto computer = GetBestRealComputer();
    if (!computer) return;
    using enum TechonolgyItem::TYPE;
    const auto webcam = TechnologyDAO::GetItemTypeOwned(computer->group, WEBCAM);
    const auto micro = TechnologyDAO::GetItemTypeOwned(computer->group, MICRO);
    if (!webcam || !micro) return;
    int croma = -1;
    if (Engine::GetChannelType() == ChannelType::Music) {
        const auto screen = TechnologyDAO::GetItemTypeOwned(0, CROMA);
        croma = screen && video.videoType == VideoType::VideoClip
                    ? std::min(2 * int(screen->Model_level) + 2, 5)
                    : 0;
    }
    video.CreateVideo(1, computer->group, int(webcam->Special_feature_1), int(micro->Special_feature_1),
                      int(micro->Special_feature_2), croma);
}

platform::Ref<TConsole> Game::GetRealFreeConsole(PlayerStateManager* exclude) const {
    return FindThing<TConsole>([&](TConsole& console) {
        // Consoles that were sold are inactive.
        return console.IsActive() && console.trStart && IsLeftAlone(console, exclude);
    });
}

// Returns another console on the same table that somebody else uses or wants to use.
platform::Ref<TGenericConsole> Game::GetUsedConsoleInGroup(PlayerStateManager* exclude,
                                                           TGenericConsole& objectExclude) const {
    return FindThing<TGenericConsole>([&](TGenericConsole& console) {
        return !dynamic_cast<TComputer*>(&console) && console.group == objectExclude.group &&
               console.platform != objectExclude.platform && !IsFreeFor(console, exclude);
    });
}

void Game::SetConsoleOntheTable(TGenericConsole& console) {
    GamingPlatformDAO::SetActive(int(console.platform), console.group);
    engine->objectsLoader->ReUpdateConsoles();
}
