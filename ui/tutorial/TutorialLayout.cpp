#include "ui/tutorial/TutorialLayout.h"

#include <algorithm>

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Label.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/framework/UISavingWarning.h"
#include "ui/tutorial/FreeRoom.h"
#include "ui/widgets/MonitorGlass.h"

using namespace platform;

COMPONENT(TutorialLayout, tips, skip, arrow, guide)

namespace {

constexpr double looksEvery = .4;  // seconds between two looks, because screens change while they are open
constexpr int patience = 2;        // looks before a tip moves, because a card or a clip may only pass by

struct Form {              // a shape of the tip; the first one that covers nothing is taken
    float width;           // 0: everything in one line
    bool isBrief = false;  // leaves out the hint, finished tasks, and the text if there are tasks
};
constexpr Form forms[] = {{380}, {300}, {560}, {226}, {420, true}, {560, true}};
constexpr float flat = 500;  // from this width on, tasks stand side by side if they fit
constexpr float frame = 2;   // distance from a monitor's glass to a line of text on its frame

struct Build {
    Layout layout;  // of the tip and its words
    float gap, face;
    Sides padding, hintPadding{6, 12};
};
constexpr Build inRoom{Layout::Column, 2, 60, 12}, onPage{Layout::Column, 2, 44, {8, 12}},
    inOneLine{Layout::Row, 12, 32, {3, 14, 3, 4}, {1, 12}};

void Rebuild(Widget& tip, const Build& build) {
    SceneObject& object = tip.GetObject();
    Widget &words = object.Need("Text").GetParent()->NeedComponent<Widget>(),
           &face = object.Need("Face").NeedComponent<Widget>();
    tip.layout = words.layout = build.layout;
    // In a row, parts are only as wide as their texts.
    const Length width = build.layout == Layout::Row ? content : fill;
    SceneObject& goals = object.Need("Goals/Lines");
    words.width = goals.NeedComponent<Widget>().width = width;
    object.Need("Hint/HintText").NeedComponent<Widget>().width = width;
    for (const auto& goal : goals.GetChildren()) goal->Need("Line").NeedComponent<Widget>().width = width;
    words.gap = build.gap;
    face.width = face.height = build.face;
    tip.padding = build.padding;
    object.Need("Hint").NeedComponent<Widget>().padding = build.hintPadding;
}

void Shape(Widget& tip, const Form& form) {
    SceneObject& object = tip.GetObject();
    const auto show = [&](SceneObject& part, const Label& words, bool hasRoom) {
        part.SetActive(hasRoom && !words.text->empty());
    };
    tip.width = form.width > 0 ? Length(form.width) : content;
    Widget& goals = object.Need("Goals/Lines").NeedComponent<Widget>();
    goals.layout = form.width <= 0 ? Layout::Row : form.width < flat ? Layout::Column : Layout::Grid;
    goals.gap = form.width <= 0 ? 14.f : 5.f;
    for (const auto& goal : goals.GetObject().GetChildren())
        goal->SetActive(!form.isBrief || goal->Need("Open").IsActiveSelf());
    SceneObject &text = object.Need("Text"), &hint = object.Need("Hint");
    show(text, text.NeedComponent<Label>(), !form.isBrief || !object.Need("Goals").IsActiveSelf());
    show(hint, hint.Need("HintText").NeedComponent<Label>(), !form.isBrief);
}

void Put(Widget& box, vec2 corner) {
    box.MoveTo(corner, 0);
}

void GlideFrom(vec2 before, Widget& box) {
    const vec2 place = box.offset;
    if (place == before) return;
    Put(box, before);
    box.MoveTo(place);
}

bool IsInRoom() {
    const Ref<UIGenericScreen> open = UIController::instance->activePopup;
    return !open || !open->IsShown();
}

// Whether the open page is still almost invisible, because it has only begun to fade in.
bool IsPageStillUnseen() {
    if (IsInRoom()) return false;
    const Widget* const page = UIController::instance->activePopup->GetObject().FindComponent<Widget>();
    return page && page->alpha < .05f;
}

// The monitor's glass, if a page of the computer is open. The monitor's frame has room for a line of text.
const Widget* OpenGlass() {
    return IsInRoom() ? nullptr
                      : UIController::instance->activePopup->GetObject().FindComponent<MonitorGlass>();
}

}  // namespace

void TutorialLayout::LateUpdate() {
    if (UIController::instance->IsTherePopupVisible()) return;  // it covers the tips, which stay as they are
    if (IsPageStillUnseen()) return;
    const auto shown = std::ranges::find_if(tips, [](const auto& tip) { return tip->IsVisible(); });
    Widget* const tip = shown == tips.end() ? nullptr : shown->Get();
    const void* const page = IsInRoom() ? nullptr : UIController::instance->activePopup.Get();
    const Laid now{page, tip, tip ? tip->GetSize() : vec2(0), skip->IsVisible(), Interface::GetSize()};
    const bool isOther = now != laid_;
    const bool isOtherPage = now.page != laid_.page || now.screen != laid_.screen || now.skips != laid_.skips;
    if (!isOther && Time::RealNow() < looked_ + looksEvery) return;
    looked_ = Time::RealNow();
    if (!isOther) {
        inTheWay_ = IsInTheWay(*skip) || (tip && IsInTheWay(*tip)) ? inTheWay_ + 1 : 0;
        if (inTheWay_ < patience) return;
    }
    inTheWay_ = isOtherPage ? patience - 1 : 0;  // a new page still fills, so one more look is enough
    // On a screen, the guide stands at the bottom left. In a room, it stands in the middle.
    guide->anchor = page ? Anchor::BottomLeft : Anchor::Centre;
    guide->offset = page ? vec2(20, -20) : vec2(0);
    guide->width = page ? 470.f : 640.f;
    Widget& face = guide->GetObject().Need("GuidePerson").NeedComponent<Widget>();
    face.width = face.height = page ? 110.f : 190.f;
    const vec2 skipWas = skip->offset, tipWas = tip ? tip->offset.Get() : vec2(0);
    if (isOtherPage || IsInTheWay(*skip)) PlaceSkip();
    if (tip) PlaceTip(*tip);
    // Start the movements only now, because `PlaceTip` needs the final place of the skip button.
    if (!isOtherPage) GlideFrom(skipWas, *skip);
    if (!isOtherPage && tip && laid_.tip == tip) GlideFrom(tipWas, *tip);
    laid_ = now;
    if (tip) laid_.tipSize = tip->GetSize();
}

bool TutorialLayout::IsInTheWay(const Widget& box) const {
    return box.IsVisible() && FreeRoom({&box, arrow.Get()}).Covered(box.GetRect()) > 0;
}

void TutorialLayout::PlaceSkip() {
    if (const Widget* const glass = OpenGlass()) {
        const Rect page = glass->GetRect();
        return Put(*skip, {page.Right() - skip->GetSize().x, page.Bottom() + frame});
    }
    const vec2 size = skip->GetSize(), wish(Interface::GetSize().x - size.x - 16, IsInRoom() ? 100 : 16);
    FreeRoom room({skip.Get(), arrow.Get(), tips[0].Get(), tips[1].Get(), tips[2].Get()});
    Put(*skip, room.Nearest(size, wish).corner);
}

bool TutorialLayout::PutBelow(const Widget& glass, Widget& tip) {
    const Rect page = glass.GetRect();
    const vec2 corner(page.x, page.Bottom() + frame);
    const vec2 end(skip->IsVisible() ? skip->GetRect().x : page.Right(), Interface::GetSize().y);
    Rebuild(tip, inOneLine);
    Put(tip, corner);
    for (const bool isBrief : {false, true}) {
        Shape(tip, {0, isBrief});
        if (const vec2 size = tip.GetSize(); corner.x + size.x < end.x && corner.y + size.y < end.y)
            return true;
    }
    return false;
}

void TutorialLayout::PlaceTip(Widget& tip) {
    if (const Widget* const glass = OpenGlass(); glass && PutBelow(*glass, tip)) return;
    Rebuild(tip, IsInRoom() ? inRoom : onPage);
    FreeRoom room({&tip, arrow.Get(), skip.Get()});
    if (skip->IsVisible()) room.Take(skip->GetRect());  // the button may have only just moved here
    if (const auto* const saving = World::Get().FindComponent<UISavingWarning>())
        room.Take(saving->warningIcon->GetRect());  // this icon can appear at any time
    // Prefer the bottom left of the screen in a room, and the top right on a page.
    const auto wish = [](vec2 size) {
        const vec2 screen = Interface::GetSize();
        return IsInRoom() ? vec2(96, screen.y - size.y - 104) : vec2(screen.x - size.x - 16, 8);
    };
    FreeRoom::Place best{vec2(0), endless};
    const Form* bestForm = nullptr;
    for (const Form& form : forms) {
        Shape(tip, form);
        const vec2 size = tip.GetSize();
        if (const FreeRoom::Place place = room.Nearest(size, wish(size)); place.covered < best.covered)
            best = place, bestForm = &form;
        if (best.covered <= 0) break;
    }
    Shape(tip, *bestForm);
    Put(tip, best.corner);
}
