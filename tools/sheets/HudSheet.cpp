/*
 * Fills the HUD with fixed sample values at start and ties three buttons to a menu, a mission
 * reward and flying gains. Widgets are found by object name in the world, while mission boxes and
 * gain targets are reached through the UIController instance. The mission boxes carry state
 * between the steps: the ones that get sample text are marked active, and the reward button later
 * looks for that mark.
 */
#include "tools/sheets/HudSheet.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Alert.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "simulation/engine/VidstarsEnums.h"
#include "ui/framework/UIController.h"
#include "ui/hud/ChannelBar.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/effects/TextUpFx.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/missions/UIHUDMissions.h"
#include "ui/missions/UIHUDMissionsBox.h"
#include "ui/missions/UIHUDMissionsBoxRewards.h"

using namespace platform;

COMPONENT(HudSheet)

namespace {

// Both the named object and its component must exist in the scene, as the result is used without a
// test. Renaming an object there means changing the name here too.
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
    Write("Name", "Mia"), Write("Money", "$1,240"), Write("Hour", "9:41"), Write("Date", "Tue 14 Apr");
    Fill("Experience", .62f);
    float level = .71f;
    // The exchange hands out .71 once and leaves .28 behind, so the first bar stands high and the
    // bars after it all stand low.
    for (ProgressBar* const need : World::Get().Find("Needs")->FindComponents<ProgressBar>())
        need->MoveTo(std::exchange(level, .28f), 0);
    Find<ChannelBar>("ContentBar").SetValue(80), Find<ChannelBar>("PostsBar").SetValue(45);
    Find<Counter>("Inspiration").text = "3", Find<Counter>("Subscribers").text = "4.8K";
    Find<Counter>("Views").text = "92K";
}

void ShowMissions() {
    int shown = 0;
    for (const auto& box : UIController::instance->uiGame->uiBoxMissions->missionBoxes) {
        // Mission boxes are always taken, a story box only while nothing has been shown yet. Boxes
        // of other types are left as they are.
        if (box->type != BoxType::Mission && (box->type != BoxType::Story || shown > 0)) continue;
        // Counts the box and derives its progress in one step: the first shows 130/500 and a bar
        // at .26, the second 260/500 and .52.
        const int views = ++shown * 130;
        box->Show("Get 500 views", {Join(views, "/500"), float(views) / 500});
        box->isActive = true;
    }
}

// Rewards just the first active box and then stops. It depends on ShowMissions having marked a
// box; with none active, nothing happens.
void WinMission() {
    for (const auto& box : UIController::instance->uiGame->uiBoxMissions->missionBoxes)
        if (box->isActive) return box->rewards->init(*box, 40, 25, 1);
}

void OpenMenu() {
    // Options are enabled unless told otherwise; the repair entry passes false to show the
    // disabled look.
    const auto option = [](std::string title, std::string icon, bool enabled = true) {
        MenuData made(std::move(title), 0, enabled);
        made.icon = std::move(icon);
        return made;
    };
    UISpawner::CreateMenu(
        {},
        {option("Make a video", "create_video_gaming"), option("Go shopping", "OA_Shop"),
         option("Play a game", "OA_Play"), option("Repair: $40", "repair", false),
         option("Channel", "channel"), option("Comments", "comment"),
         option("Take a course", "start_course")},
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
    ShowMissions();
    Find<Alert>("Level").count = 7;
    UIController::instance->notificationLevelUp->SetActive(true);
    Listen(Find<Button>("ShowMenu").clicked, OpenMenu);
    Listen(Find<Button>("ShowWin").clicked, WinMission);
    Listen(Find<Button>("ShowGains").clicked, SendGains);
}
