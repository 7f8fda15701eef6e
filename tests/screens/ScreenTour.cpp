#include "tests/screens/ScreenTour.h"

#include <map>

#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/play/Hands.h"
#include "platform/play/ThingFinder.h"
#include "platform/render/Screen.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/ScrollView.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/interface/Ui.h"
#include "simulation/scene/Game.h"
#include "tools/scenes/PreparedGame.h"

using namespace platform;

namespace {

constexpr ivec2 sizes[] = {{2560, 1440}, {1024, 768}, {1280, 720}};  // the gamepad is tried in the last size
// Stop after so many controls, because a long list only repeats itself.
constexpr std::size_t mostControls = 120;

// The settings of a late game with much of everything, so that each screen has much to show.
std::vector<std::string> FullLife(const ScreenExample& screen) {
    static const std::map<ChannelType, std::string_view> owns{
        {ChannelType::Gaming, "games=30 learnt=1 history=60 online=1 strikes=1 extreme=1"},
        {ChannelType::Music, "song=1 song=3 song=12 song=26 musical=1 skill=60"},
        {ChannelType::Cocina, "recipes=12 pantry=3 chef=1 cookbook=8 skilled=1"},
        {ChannelType::Moda, "cosmetics=2 outfits=9 backdrops=1 fashionable=1"},
    };
    const auto settles = [](const std::string& word) {
        return word.starts_with("house=") || word.starts_with("level=");
    };
    std::string words(NameOf(screen.channel));
    if (std::ranges::none_of(screen.settings, settles))
        words += Join(
            " house=5 level=45 later=70 money=1987654 subs=98765432 ideas=40 team=4 good_friends=4 "
            "followers=8 wall=10 phone=3 sponsors=3 furnished=1 wardrobe=4 ",
            owns.at(screen.channel));
    for (const std::string& word : screen.settings) words += " " + word;
    std::vector<std::string> all;
    for (const std::string_view word : Split(words, ' ')) all.emplace_back(word);
    return all;
}

// Says if the gamepad has reached this control. In a VirtualList another row with the same name counts, too,
// because the list uses its few rows for all entries.
bool IsLikeOneOf(const std::vector<Ref<Control>>& reached, const Control& control) {
    const VirtualList* const list = control.GetObject().FindComponentAbove<VirtualList>();
    return std::ranges::any_of(reached, [&](const Ref<Control>& one) {
        return one == &control || (one && list && one->GetObject().name == control.GetObject().name &&
                                   one->GetObject().FindComponentAbove<VirtualList>() == list);
    });
}

// The tabs that can be opened, except the open one.
std::vector<Ref<Tab>> OtherTabs() {
    std::vector<Ref<Tab>> tabs;
    for (Control* control : Focus::Controls())
        if (auto* const tab = dynamic_cast<Tab*>(control))
            if (const auto* const all = tab->GetObject().FindComponentAbove<Tabs>();
                tab->IsUsable() && !tab->isLocked && !tab->text->empty() && all->chosen != all->IndexOf(*tab))
                tabs.emplace_back(tab);
    return tabs;
}

// The lists that can be scrolled.
std::vector<Ref<ScrollView>> LongLists() {
    std::vector<Ref<ScrollView>> lists;
    for (Control* control : Focus::Controls())
        if (ScrollView* const list = control->GetObject().FindComponentAbove<ScrollView>();
            list && list->GetEnd() > 0 && !std::ranges::count(lists, list))
            lists.emplace_back(list);
    return lists;
}

bool IsIn(const ScrollView& list, const Control* control) {
    return control && control->GetObject().FindComponentAbove<ScrollView>() == &list;
}

bool CanBeSeen(const Control& control) {
    const Rect whole = control.GetScreenRect(), shown = ThingFinder::ShownPart(control);
    return control.IsVisible() && 2 * shown.width * shown.height > whole.width * whole.height;
}

}  // namespace

ScreenTour::ScreenTour(std::vector<ScreenExample> screens, Path shots)
    : screens_(std::move(screens)), shots_(std::move(shots)) {
    visiting_ = routines_.Start(Visit());
}

void ScreenTour::Fault(std::string what) {
    hasFailed_ = true;
    LogError(screen_, ": ", what);
}

Routine ScreenTour::Visit() {
    co_await NextFrame();  // the first scene opens in this frame
    for (const ScreenExample& screen : screens_) {
        if (!screen.isAtHome) continue;
        screen_ = NameOf(screen.kind);
        co_await Open(screen);
        if (!Ui::IsScreenActive(screen.kind)) continue;
        co_await LookAround("");
        for (const std::string& page : screen.pages) co_await Turn(page, ThingFinder::Find(page));
        for (const Ref<Tab>& tab : OtherTabs())
            if (tab) co_await Turn(tab->text, tab->GetObject());
        co_await Leave(screen);
    }
}

Routine ScreenTour::Turn(std::string page, Ref<SceneObject> button) {
    std::string problem = "there is no " + page;
    const auto spot = button ? ThingFinder::FindSpot(*button, problem) : std::nullopt;
    if (!spot) co_return Fault(problem);
    co_await Hands::ClickAt(*spot);
    co_await RealSeconds(1);
    co_await LookAround(page);
}

Routine ScreenTour::LookAround(std::string page) {
    if (!shots_.empty())
        for (const ivec2 size : sizes) {
            Screen::SetSize(size);
            co_await RealSeconds(.3);
            co_await Shoot(Join(size.x, "/", screen_, page.empty() ? "" : " ", page));
        }
    co_await Walk();
}

Routine ScreenTour::Open(ScreenExample screen) {
    const std::shared_ptr<SceneLoading> loading =
        World::Get().LoadSceneInBackground(PreparedGame::Prepare(FullLife(screen)));
    while (!loading->IsDone()) co_await NextFrame();
    for (int frame = 0; frame < 3600 && !(Game::instance && Game::instance->loaded); ++frame)
        co_await NextFrame();
    co_await RealSeconds(2);
    screen.open();
    for (int frame = 0; frame < 3600 && !Ui::IsScreenActive(screen.kind); ++frame) co_await NextFrame();
    if (!Ui::IsScreenActive(screen.kind)) Fault("it didn't open");
    co_await RealSeconds(2);
}

Routine ScreenTour::Shoot(std::string name) {
    wantsPicture_ = true;
    // Draw three frames, because a live picture of a person has the right pose only then.
    for (int frame = 0; frame < 3; ++frame) co_await NextFrame();
    wantsPicture_ = false;
    const Path path = shots_ / (name + ".png");
    if (!Files::MakeFolder(path.parent_path()) || !Screen::SaveShot(path)) Fault(Files::Problem());
}

// Presses each direction on every control that the gamepad reaches. It must reach all controls, and each
// must be visible when it has the focus.
Routine ScreenTour::Walk() {
    co_await Hands::Press("Pad.Down");
    if (!Focus::Get()) co_await Hands::Press("Pad.Down");
    if (!Focus::Get() && Focus::Controls().empty()) co_return;  // a screen without controls
    if (!Focus::Get()) co_return Fault("the gamepad finds nothing to begin with");
    std::vector<Ref<Control>> reached{Focus::Get()};
    // A list uses its few rows for all entries, so the loop below may meet the first row only while it shows
    // another entry. So try here what lies above the first one.
    for (const Ref<ScrollView>& list : LongLists()) {
        if (list) co_await GoToBeginning(list);
        co_await Hands::Press("Pad.Up");
        if (Focus::Get() && !std::ranges::count(reached, Focus::Get())) reached.emplace_back(Focus::Get());
    }
    for (std::size_t i = 0; i < reached.size() && reached.size() < mostControls; ++i)
        for (const char* direction : {"Pad.Down", "Pad.Right", "Pad.Up", "Pad.Left"}) {
            if (!reached[i]) break;
            Focus::Set(reached[i].Get());
            co_await NextFrame();
            co_await Hands::Press(direction);
            Control* const now = Focus::Get();
            if (!now) {
                Fault(Join("the focus is lost after ", direction, " on ",
                           reached[i] ? reached[i]->GetObject().Path() : "a control that is gone"));
                co_return;
            }
            if (std::ranges::count(reached, now)) continue;
            if (!CanBeSeen(*now)) co_await RealSeconds(.5);  // until the list has scrolled to the control
            if (Focus::Get() && !CanBeSeen(*Focus::Get()))
                Fault(Join("the focus can't be seen on ", now->GetObject().Path()));
            reached.push_back(now);
        }
    if (reached.size() < mostControls)
        for (Control* control : Focus::Controls())
            if (!IsLikeOneOf(reached, *control))
                Fault(Join("the gamepad doesn't reach ", control->GetObject().Path()));
    for (const Ref<ScrollView>& list : LongLists())
        if (list) co_await GoThrough(list);
}

Routine ScreenTour::GoToBeginning(Ref<ScrollView> list) {
    list->ScrollTo(0);
    co_await NextFrame();
    for (Control* const control : Focus::Controls())
        if (list && IsIn(*list, control)) co_return Focus::Set(control);
}

// Checks that the gamepad can scroll the list to its end, as the mouse wheel can.
Routine ScreenTour::GoThrough(Ref<ScrollView> list) {
    co_await GoToBeginning(list);
    if (!list || !IsIn(*list, Focus::Get())) co_return;
    const char* const onwards = list->direction == ScrollDirection::Vertical ? "Pad.Down" : "Pad.Right";
    for (std::size_t i = 0; i < mostControls && list && list->GetPlace() + 1 < list->GetEnd(); ++i) {
        const Ref<Control> before = Focus::Get();
        const float place = list->GetPlace();
        co_await Hands::Press(onwards);
        co_await RealSeconds(.2);                 // until the list has scrolled
        const Control* const now = Focus::Get();  // none in a part with nothing but text
        if (!list || ((!now || IsIn(*list, now)) && (before != now || list->GetPlace() != place))) continue;
        Fault(Join("the gamepad gets no further than ", place, " of ", list->GetEnd(), " in ",
                   list->GetObject().Path()));
        co_return;
    }
}

Routine ScreenTour::Leave(ScreenExample screen) {
    for (int step = 0; step < 8 && Ui::IsScreenActive(screen.kind); ++step) {
        // If the screen asks before it closes, A answers.
        co_await Hands::Press(Ui::IsTherePopupVisible() ? "Pad.A" : "Pad.B");
        co_await RealSeconds(.6);
    }
    if (screen.closesOnCancel && Ui::IsScreenActive(screen.kind)) Fault("B doesn't lead back");
    Ui::HideAllScreens();  // so that none is still open in the next scene
    co_await RealSeconds(1);
}
