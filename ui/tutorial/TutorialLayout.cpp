#include "ui/tutorial/TutorialLayout.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"

using namespace platform;

COMPONENT(TutorialLayout, tips, skip)

namespace {

struct Spot {
    Anchor anchor;
    vec2 offset;
    float width = 380;
    bool isLow = false;  // no room for more than the list of objectives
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
            return {Anchor::Right, {-8, 90}, 236};
        case EPopup::CreateVideo:
            return {Anchor::BottomLeft, {36, -298}, 326};
        case EPopup::CollectionGames:
        case EPopup::CollectionMusic:
        case EPopup::CollectionRecetas:
        case EPopup::CollectionModa:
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
    if (std::exchange(laidFor_, screen) == screen) return;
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
}
