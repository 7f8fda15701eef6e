// The view of the monitor while the star uses the computer.
#include <doctest/doctest.h>

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/render/Camera.h"
#include "platform/render/Screen.h"
#include "platform/render/SkinnedModel.h"
#include "platform/scene/World.h"
#include "platform/ui/Interface.h"
#include "services/interface/Ui.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/widgets/MonitorGlass.h"
#include "world/furnishing/Placing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/MonitorView.h"
#include "world/objects/computer/TMonitor.h"

using namespace platform;

TEST_CASE("the shop lies exactly on the glass of each monitor, and the view comes back") {
    struct Case {
        const char* model;
        ivec2 window;
    };
    constexpr Case cases[] = {{"0", {1280, 720}},  {"1", {1024, 768}}, {"2", {2560, 1080}},
                              {"4", {1920, 1080}}, {"5", {800, 600}},  {"6", {1280, 800}},
                              {"8", {1280, 720}}};
    const ivec2 before = Screen::Size();
    LivingHouse house(ChannelType::Gaming);
    const CameraControllers& cameras = *Game::instance->cameras;
    const auto seenOfStar = [] {
        return HouseRules::GetPlayer().GetObject().FindComponent<SkinnedModel>()->GetSeenAlpha();
    };
    for (const auto& [model, window] : cases) {
        CAPTURE(model);
        Screen::SetSize(window);
        const Node monitor = Placing::Create(std::string("PC_PARTS/MONITOR/MONITOR_") + model);
        monitor->SetPosition({1, 1, 0});
        monitor->SetDegrees({0, 40, 0});
        monitor->FindComponent<TMonitor>()->ActivateUI(TMonitor::UIType::Shop, nullptr);
        REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Shop); }, 5));
        house.LiveSeconds(1);

        REQUIRE(cameras.ActiveCamera == monitor->FindComponent<MonitorView>()->worldCam);
        const MonitorGlass& page = *World::Get().FindComponent<MonitorGlass>();
        CHECK(page.alpha == 1);
        const Rect there = page.GetScreenRect();
        const vec3 corner = cameras.ActiveCamera->WorldToScreen(monitor->Need("screen/corner").GetPosition()),
                   middle = cameras.ActiveCamera->WorldToScreen(monitor->Need("screen").GetPosition());
        CHECK(glm::distance(vec2(corner), vec2(there.Right(), there.y)) < 1);
        CHECK(glm::distance(vec2(middle), there.Centre()) < 1);
        CHECK(seenOfStar() == 0);  // because a star who leans over the desk would hide the glass

        Ui::HideAllScreens();
        house.LiveSeconds(1);
        CHECK(cameras.GetActiveCamera() == cameras.mainCamera);
        CHECK(seenOfStar() == 1);
        monitor->Destroy();
    }

    const Node hidden = Placing::Create("PC_PARTS/MONITOR/MONITOR_0");
    hidden->SetActive(false);
    hidden->FindComponent<TMonitor>()->ActivateUI(TMonitor::UIType::Shop, nullptr);
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Shop); }, 5));
    house.LiveSeconds(1);
    // The shop can be used even if the monitor is hidden.
    CHECK(World::Get().FindComponent<MonitorGlass>()->alpha == 1);
    Screen::SetSize(before);
}
