/*
 * Runs the rounds of the landing game and keeps its points, fuel and lifes. NewMap hangs the
 * module over a random map, CountDownEnd lets it go, and a touchdown comes back through
 * LunarLanded, after which the caller must also call EndRound. Two seconds later the next round
 * starts or the result is shown. partialScore grows during flight and joins totalPoints in
 * LunarLanded.
 */
#include "minigames/arcade/lunar/MiniGameLunar.h"

#include <cmath>

#include "minigames/arcade/ArcadePanel.h"
#include "minigames/arcade/lunar/MiniGameLunarMap.h"
#include "minigames/arcade/lunar/MiniGameLunarModule.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/space/Body2D.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT_FROM(MiniGameLunar, MiniGameAbstract, module, maps, secondsToAddGoodLanding, barFuel, textFuel,
               goFuelIsLow)

static constexpr float fullTank = 100, lowFuel = 25, softLanding = 50;

void MiniGameLunar::Init(int level, GameEndedDelegate OnGameEnded) {
    MiniGameAbstract::Init(level, std::move(OnGameEnded));
    currentMap = nullptr;
    partialScore = 0;
    fuel = fullTank;
    end = false;
    // NewMap switches off just currentMap, which is null here, so all maps are hidden first.
    for (const auto& map : maps) map->GetObject().SetActive(false);
    NewMap();
}

void MiniGameLunar::NewMap() {
    module->GetReady();
    // The old map goes off before the draw, as the same map may be drawn again and Init must leave
    // it on.
    if (currentMap) currentMap->GetObject().SetActive(false);
    currentMap = maps.at(Random::Shared().Index(maps.size()));
    currentMap->Init();
}

// ---- A round

void MiniGameLunar::StartNextRound() {
    MiniGameAbstract::StartNextRound();
    partialScore = 0;
    fuel = fullTank;
}
void MiniGameLunar::CountDownEnd() {
    MiniGameAbstract::CountDownEnd();
    module->StartGame();
}

void MiniGameLunar::LunarLanded(bool good, float mult) {
    if (good) {
        PlaySound("landing");
        // With 30 points from flying and mult 2, this gives (30 + 50) * 2 = 160. A crash ignores
        // mult and keeps the 30.
        partialScore = (partialScore + softLanding) * mult;
        timeLeft = std::floor(timeLeft) + float(secondsToAddGoodLanding);
        panel->ShowPlusTime(secondsToAddGoodLanding);
        panel->Announce("minigame_lunar_landed", Join(int(partialScore)));
        module->Success();
    } else {
        --lifes;
        PlaySound("explosion");
        panel->Announce("minigame_lunar_crashed", {});
        module->Disable();
    }
    totalPoints += partialScore;
}

void MiniGameLunar::OnTimeOut() {
    // Makes OnRoundEndDoNext show the result, whatever lifes and rounds are left.
    end = true;
    module->Success();
    EndRound();
}

void MiniGameLunar::EndRound() {
    module->GetObject().NeedComponent<Body2D>().SetVelocity(vec2(0));
    MiniGameAbstract::EndRound();
}
void MiniGameLunar::OnRoundEnd() {
    // After a landing or crash these points are already in totalPoints, and the panel shows the
    // sum of both.
    partialScore = 0;
    CallLater(2, [this] { OnRoundEndDoNext(); });
}
void MiniGameLunar::OnRoundEndDoNext() {
    // Starting from 3 lifes, the fourth crash makes it -1 and ends the game. A negative `rounds`
    // sets no limit.
    if (lifes < 0 || end || (rounds >= 0 && actualRound >= rounds)) return ShowResult();
    NewMap();
    StartNextRound();
}

// ---- Points and fuel on the panel

std::string MiniGameLunar::GetPoints() const {
    return LocaleManager::formatNumber(std::trunc(totalPoints + partialScore), 0);
}
void MiniGameLunar::ShowFigures() {
    MiniGameAbstract::ShowFigures();
    panel->ShowScore(totalPoints + partialScore);
    panel->ShowLifes(lifes);
    // The last burn can take the fuel below zero, which the bar and the text must not show.
    const float left = std::max(fuel, 0.f);
    barFuel->value = left / fullTank;
    textFuel->text = ArcadePanel::InPlaces(3, std::trunc(left));
    Show(goFuelIsLow, fuel < lowFuel);
}
