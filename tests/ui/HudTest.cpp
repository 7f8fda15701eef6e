#include <doctest/doctest.h>

#include <cmath>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/render/Screen.h"
#include "platform/scene/Template.h"
#include "platform/scene/World.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Widget.h"
#include "simulation/engine/VidstarsEnums.h"
#include "tests/RunFrames.h"
#include "ui/hud/HoverFold.h"
#include "ui/hud/effects/Thumbs.h"
#include "ui/hud/effects/UIExpParticlesFX.h"
#include "ui/hud/menus/MenuPill.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/input/InputEventManager.h"
#include "ui/video/comments/UIBoxCommentsHintsLearned.h"

using namespace platform;

namespace {

struct Screen_ {
    explicit Screen_(std::string_view inside) {
        World::Get().Clear();
        canvas = &World::Get().Add(ReadTemplate(Join("<Canvas>", inside, "</Canvas>"), "test.xml"));
        Play(.1f);
    }
    ~Screen_() { World::Get().Clear(); }

    void Play(float seconds) { RunScreenFrames(int(std::ceil(seconds * 60))); }
    SceneObject* canvas;
};

}  // namespace

TEST_SUITE_BEGIN("hud");

constexpr std::string_view roundMenus = R"(<GamepadGUIController/>
    <UIBoxCursorPad cursor="Cursor" imageCursor="Picture"/><Widget name="Cursor"><Image name="Picture"/></Widget>
    <UISpawner menus="First, Second"/>
    <Use template="Prefabs/RoundMenu" name="First"/><Use template="Prefabs/RoundMenu" name="Second"/>)";

TEST_CASE("a round menu opens with none of its options under the pointer") {
    Screen_ screen(roundMenus);
    const vec2 size(Screen::Size());
    const std::vector<MenuData> few{{"Talk", 1}, {"Send home", 2}},
        many{{"Talk", 1}, {"Send home", 2}, {"Ask for a video", 3}, {"Hug", 4}, {"Give a present", 5}};
    for (const float side : {0.f, 60.f, 120.f, 180.f, 240.f, 300.f})
        for (const float x : {side, size.x - side})
            for (const auto& items : {few, many}) {
                const vec2 pointer(x, size.y * .4f);
                CAPTURE(pointer);
                Input::FeedPointer(pointer);
                screen.Play(.1f);
                REQUIRE(UISpawner::CreateMenu({}, items, [](int) {}, nullptr) == 0);
                screen.Play(.6f);
                for (const MenuPill* const option : screen.canvas->FindComponents<MenuPill>())
                    CHECK_FALSE(option->GetScreenRect().Contains(pointer));
                UISpawner::RemoveMenu(-1);
                screen.Play(.6f);
            }
}

TEST_CASE("a round menu is on the screen with all its options, wherever it opens") {
    Screen_ screen(roundMenus);
    const vec2 size(Screen::Size());
    std::vector<int> chosen;
    const auto open = [&](int options) {
        std::vector<MenuData> items;
        for (int i = 0; i < options; ++i) items.emplace_back(Join("Option with the number ", i), i * 7);
        return UISpawner::CreateMenu({}, items, [&](int id) { chosen.push_back(id); }, nullptr);
    };
    for (const vec2 corner : {vec2(0), size, vec2(size.x, 0), vec2(0, size.y), size / 2.f}) {
        CAPTURE(corner);
        Input::FeedPointer(corner);
        screen.Play(.1f);
        REQUIRE(open(9) == 0);
        screen.Play(1);
        for (const MenuPill* const option : screen.canvas->FindComponents<MenuPill>()) {
            const Rect box = option->GetScreenRect();
            CHECK((box.x >= 0 && box.y >= 0 && box.x + box.width <= size.x && box.y + box.height <= size.y));
        }
        UISpawner::GetActiveMenu()->ItemClicked(14);
        screen.Play(1);
        CHECK_FALSE(UISpawner::IsMenuOpen());
    }
    CHECK(chosen == std::vector(5, 14));

    open(2), open(2);
    CHECK(open(2) == -1);
    ForgetErrors();
    UISpawner::RemoveMenu(-1);
}

TEST_CASE("an option counts only if the clicked thing still offers it; if not, the menu says why, or goes") {
    Screen_ screen(roundMenus);
    const MenuData sleep("Sleep", 2), soup("Eat the soup", 1);
    MenuData hotSoup("Eat the soup", 1, false);
    hotSoup.note = "Too hot";
    const struct {
        std::string soup;
        std::vector<MenuData> now;
        std::string_view shown;  // afterwards, as the first option; nothing: the menu has closed
    } rows[] = {{"is there", {soup, sleep}, ""},
                {"is gone", {sleep}, "Sleep"},
                {"is grey", {hotSoup, sleep}, "Eat the soup: Too hot"},
                {"gave its id to another dish", {{"Eat the fish", 1}, sleep}, "Eat the fish"},
                {"is gone, with all the rest", {}, ""}};
    for (const auto& [soupNow, now, shown] : rows) {
        CAPTURE(soupNow);
        int chosen = 0;
        UISpawner::CreateMenu({}, {soup, sleep}, [&](int id) { chosen = id; }, nullptr);
        UISpawner::GetActiveMenu()->Follow([&] { return now; });
        screen.Play(.5f);
        screen.canvas->FindComponents<MenuPill>().front()->Click();
        CHECK(chosen == (soupNow == "is there" ? 1 : 0));
        screen.Play(.1f);
        REQUIRE(UISpawner::IsMenuOpen() == !shown.empty());
        if (shown.empty()) continue;
        const MenuPill& first = *screen.canvas->FindComponents<MenuPill>().front();
        CHECK(Join(first.text.Get(), first.note->empty() ? "" : ": ", first.note.Get()) == shown);
        UISpawner::RemoveMenu(-1);
    }
}

TEST_CASE("thumbs rise one after the other, however many come at once and again") {
    Screen_ screen(R"(<Widget name="Video" width="100" height="50" anchor="BottomRight"/>)");
    auto& video = screen.canvas->Need("Video").NeedComponent<Widget>();
    for (int i = 0; i < 3; ++i) {
        Thumbs::Emit(video, "like", Thumbs::Lane::Near, 4);
        screen.Play(.5f);
    }
    std::vector<float> heights;
    for (const auto& thumb : video.GetObject().GetChildren())
        if (const Widget& one = thumb->NeedComponent<Widget>(); one.alpha > 0)
            heights.push_back(one.offset->y);
    std::ranges::sort(heights);
    REQUIRE(heights.size() > 3);
    for (std::size_t i = 1; i < heights.size(); ++i) CHECK(heights[i] - heights[i - 1] > 12);
}

TEST_CASE("what a comment has taught doesn't stay for ever over a head that was out of sight for a moment") {
    Screen_ screen(R"(<EventMessagingManager/><Use template="Prefabs/CommentsBox" name="Box"/>)");
    SceneObject& shown = screen.canvas->Need("Shown");
    auto& hint = *screen.canvas->FindComponent<UIBoxCommentsHintsLearned>();
    shown.SetActive(true);
    hint.ShowHint({});
    CHECK(hint.IsActive());
    shown.SetActive(false);
    const auto returns = [&] {
        shown.SetActive(true);
        return hint.IsActive();
    };
    CHECK_FALSE(returns());
    shown.SetActive(false);
    hint.ShowHint({});
    CHECK_FALSE(returns());
}

TEST_CASE("a folded part opens at its handle, wherever that stands, and on the way from there") {
    Screen_ screen(R"(<Button name="Bell" width="40" height="40" anchor="TopRight"/>
        <Panel name="News" width="200" height="100" anchor="TopRight" margin="60 0 0 0"><HoverFold handle="Bell"/></Panel>
        <Panel name="Shop" width="fill" height="fill" takesPointer="true" active="false"/>)");
    const HoverFold& news = *screen.canvas->FindComponent<HoverFold>();
    const auto isOpenAt = [&](std::string_view name, float seconds) {
        const vec2 at = name.empty()
                            ? vec2(5)
                            : screen.canvas->Need(name).NeedComponent<Widget>().GetScreenRect().Centre();
        Input::FeedPointer(at);
        screen.Play(seconds);
        return news.IsOpen();
    };
    CHECK_FALSE(isOpenAt("News", .2f));
    CHECK(isOpenAt("Bell", 1));
    for (const bool isOpen : {true, false, true}) {  // a slow hand clicks when it is open already
        screen.canvas->Need("Bell").NeedComponent<Control>().Click();
        CHECK(isOpenAt("Bell", 1) == isOpen);
    }
    CHECK(isOpenAt("", .1f));
    CHECK(isOpenAt("News", 1));
    CHECK_FALSE(isOpenAt("", 1));

    SceneObject& shop = screen.canvas->Need("Shop");
    shop.SetActive(true);
    CHECK_FALSE(isOpenAt("Bell", 1));
    shop.SetActive(false);
    CHECK_FALSE(isOpenAt("Bell", 1));
    CHECK_FALSE(isOpenAt("", .1f));
    CHECK(isOpenAt("Bell", .2f));
}

TEST_CASE("each gain arrives once; what finds no icon to carry it, at once") {
    Screen_ screen(R"(<UIExpParticlesFX desti="Goal"/><Widget name="Goal" width="10" height="10"/>)");
    auto& gains = *screen.canvas->FindComponent<UIExpParticlesFX>();
    std::vector<int> arrived(23);
    for (int& one : arrived) gains.Add({}, {}, FXType::money, [&one] { ++one; }, false);
    CHECK(std::ranges::count(arrived, 1) == 3);
    screen.Play(3);
    CHECK(std::ranges::count(arrived, 1) == 23);

    arrived.assign(3, 0);
    for (int& one : arrived) gains.Add({}, {}, FXType::money, [&one] { ++one; }, false);
    screen.Play(.6f);
    gains.LandAll();
    CHECK(std::ranges::count(arrived, 1) == 3);
    screen.Play(3);
    CHECK(std::ranges::count(arrived, 1) == 3);

    // Each gain brings another one, until the last has arrived.
    int left = 6;
    const std::function<void()> addNext = [&] {
        if (--left == 0) return;
        if (left < 3)
            gains.Add({}, {}, FXType::xp, addNext, false);
        else
            gains.AddTextUpFX(TextUpFx(FXType::xp, addNext, {}, 5, true));
    };
    addNext();
    gains.LandAll();
    CHECK(left == 0);

    arrived.assign(3, 0);
    for (int& one : arrived) gains.AddTextUpFX(TextUpFx(FXType::xp, [&one] { ++one; }, {}, 5, true));
    gains.LandAll();  // also the gains that wait for their turn
    screen.Play(9);
    CHECK(std::ranges::count(arrived, 1) == 3);
}
