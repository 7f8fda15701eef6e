#include "ui/hud/HudSheet.h"

#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "simulation/engine/VidstarsEnums.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/effects/TextUpFx.h"
#include "ui/hud/menus/UISpawner.h"

using namespace platform;

COMPONENT(HudSheet)

namespace {

template <class Part>
Part& Find(std::string_view name) {
    return *World::Get().Find(name)->GetComponent<Part>();
}

void Write(std::string_view name, std::string text) {
    Find<Label>(name).text = std::move(text);
}
void Fill(std::string_view name, float part) {
    Find<ProgressBar>(name).MoveTo(part, 0);
}

void FillPanels() {
    Write("Name", "Mia Marlow"), Write("Money", "$1,240"), Write("Hour", "9:41"), Write("Date", "Tue 14 Apr");
    Fill("Experience", .62f), Fill("EnergyBar", .71f), Fill("FoodBar", .28f);
    Fill("ContentBar", .8f), Fill("PostsBar", .45f), Fill("EventsBar", .15f);
    Find<Counter>("Inspiration").text = "3", Find<Counter>("Subscribers").text = "4.8K";
    Find<Counter>("Views").text = "92K";
}

void OpenMenu() {
    UISpawner::CreateMenu(
        {},
        {{"Record a video", 0},
         {"Play a game", 1},
         {"Edit", 2},
         {"Answer comments", 3},
         {"Buy parts for it", 4, false}},
        [](int) {}, nullptr, "computer");
}

void SendGains() {
    const UIGame& hud = *UIController::instance->uiGame;
    UISpawner::StartExpFX({}, {}, FXType::xp, hud.uiLevelBox, false, {});
    UISpawner::StartExpFX({.5f, 0, 0}, {}, FXType::money, hud.uiMoneyBox, false, "+$40");
}

}  // namespace

void HudSheet::Start() {
    UIController::instance->ShowCanvasHUD();
    FillPanels();
    clicks_.push_back(Find<Button>("ShowMenu").clicked.Subscribe(OpenMenu));
    clicks_.push_back(Find<Button>("ShowGains").clicked.Subscribe(SendGains));
}
