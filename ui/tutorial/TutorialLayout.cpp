#include "ui/tutorial/TutorialLayout.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Label.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/tutorial/FreeRoom.h"

using namespace platform;

COMPONENT(TutorialLayout, tips, skip, arrow, guide)

namespace {

struct Spot {
    Anchor anchor;
    vec2 offset;
    float width = 380;
    bool isLow = false;  // no room for more than the list of objectives
    bool stays = false;  // nothing comes there, and it would jump about where cards and clips move
};

Spot SpotOfTip(EPopup screen) {
    switch (screen) {
        case EPopup::Empty:
        case EPopup::Mobile:
            return {Anchor::BottomLeft, {96, -104}, 340};
        case EPopup::Creativity:
        case EPopup::CreativityMusic:
            return {Anchor::TopRight, {-32, 104}};
        case EPopup::VideoCardsGame:
            return {Anchor::Right, {-8, 90}, 226, false, true};
        case EPopup::CreateVideo:  // the end of the strip
            return {Anchor::BottomRight, {-84, -136}, 326, false, true};
        case EPopup::CollectionGames:
        case EPopup::CollectionMusic:
        case EPopup::CollectionRecetas:
        case EPopup::CollectionModa:
        case EPopup::CrearReceta:
            return {Anchor::TopRight, {-16, 2}, 420, true};
        case EPopup::InfoPC:
        case EPopup::CreateModaSetCollaborator:
            return {Anchor::TopRight, {-16, 6}, 420};
        case EPopup::Courses:
            return {Anchor::BottomLeft, {32, -8}, 380, true};
        case EPopup::TallerTintes:
        case EPopup::HairStyleWorkSpace:
            return {Anchor::Top, {40, 6}};
        case EPopup::Shop:
            return {Anchor::BottomRight, {-16, -8}};
        default:
            return {Anchor::BottomLeft, {32, -8}};
    }
}

Rect PlaceOf(const Spot& spot, vec2 size) {
    const vec2 part(int(spot.anchor) % 3 / 2.f,
                    int(spot.anchor) / 3 / 2.f);  // 0 left or top, 1 right or bottom
    const vec2 corner = (Interface::GetSize() - size) * part + spot.offset;
    return {corner.x, corner.y, size.x, size.y};
}

// Whoever lies on something goes where there is clearly less.
void MoveOffContent(std::span<const Ref<Widget>> boxes, std::initializer_list<Spot> spots,
                    const Widget* arrow) {
    constexpr float worthIt = .5f;
    const auto shown = std::ranges::find_if(boxes, [](const auto& box) { return box->IsVisible(); });
    if (shown == boxes.end()) return;
    const Widget* const box = shown->Get();
    float least = FreeRoom::Covered(box->GetRect(), {box, arrow}) * worthIt;
    for (const Spot& spot : spots)
        if (const float there = FreeRoom::Covered(PlaceOf(spot, box->GetSize()), {box, arrow});
            there < least) {
            least = there;
            for (const Ref<Widget>& one : boxes) one->anchor = spot.anchor, one->offset = spot.offset;
        }
}

Spot SpotOfSkip(EPopup screen) {
    if (screen == EPopup::Empty) return {Anchor::TopRight, {-16, 100}};
    if (screen == EPopup::Mobile) return {Anchor::TopLeft, {16, 16}};
    if (screen == EPopup::VideoCardsGame) return {Anchor::BottomLeft, {32, -4}};
    return {Anchor::Bottom, {0, -4}};
}

}  // namespace

void TutorialLayout::Update() {
    const Ref<UIGenericScreen> open = UIController::instance->activePopup;
    const EPopup screen = open && open->IsShown() ? open->kind : EPopup::Empty;
    if (std::exchange(laidFor_, screen) == screen) return KeepOffContent();
    looked_ = Time::RealNow();
    const Spot ofTip = SpotOfTip(screen), ofSkip = SpotOfSkip(screen);
    hasRoomForHint_ = !ofTip.isLow;
    for (const Ref<Widget>& tip : tips) {
        tip->anchor = ofTip.anchor;
        tip->offset = ofTip.offset;
        tip->width = ofTip.width;
        const auto& text = tip->GetObject().Need("Text").NeedComponent<Label>();
        text.GetObject().SetActive(!text.text->empty() &&
                                   !(ofTip.isLow && tip->GetObject().Need("Goals").IsActiveSelf()));
    }
    skip->anchor = ofSkip.anchor;
    skip->offset = ofSkip.offset;
    // What it says about a screen mostly stands in its upper half.
    guide->anchor = screen == EPopup::Empty ? Anchor::Centre : Anchor::Bottom;
    guide->offset = vec2(0, screen == EPopup::Empty ? 0 : -20);
}

// Screens fill after they have opened, and have pages.
void TutorialLayout::KeepOffContent() {
    constexpr double looksEvery = .5;  // seconds
    if (Time::RealNow() < looked_ + looksEvery) return;
    looked_ = Time::RealNow();
    if (!SpotOfTip(*laidFor_).stays)
        MoveOffContent(tips,
                       {{Anchor::BottomLeft, {32, -8}},
                        {Anchor::BottomRight, {-32, -8}},
                        {Anchor::TopRight, {-16, 8}},
                        {Anchor::Bottom, {0, -8}},
                        {Anchor::Top, {0, 8}},
                        {Anchor::Top, {230, 4}},
                        {Anchor::Right, {-8, 0}},
                        {Anchor::Left, {8, 0}}},
                       arrow.Get());
    MoveOffContent({&skip, 1},
                   {{Anchor::Bottom, {0, -4}},
                    {Anchor::BottomLeft, {16, -4}},
                    {Anchor::BottomRight, {-16, -4}},
                    {Anchor::Top, {0, 4}},
                    {Anchor::TopRight, {-16, 100}},
                    {Anchor::Left, {16, 0}}},
                   arrow.Get());
}
