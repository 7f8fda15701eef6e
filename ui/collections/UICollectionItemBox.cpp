#include "ui/collections/UICollectionItemBox.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/KeyHint.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/Resale.h"
#include "simulation/stories/StoryFactory.h"
#include "ui/collections/UICollectionShelf.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/widgets/AllowUnless.h"

using namespace platform;

COMPONENT(UICollectionItemBox, sleeve, caratula, stars, trend, botonCrear, sellButton, buttons,
          encargoSignObject)

void UICollectionItemBox::Awake() {
    Listen(botonCrear->clicked, [this] { OnOK(); });
    Listen(sellButton->clicked, [this] { OpenSellMenu(); });
}

void UICollectionItemBox::Init(UICollectionShelf& shelf, std::int64_t itemId) {
    parent = shelf;
    GetObject().SetActive(true);
    if (std::exchange(itemId_, itemId) != itemId) {
        ShowItem();
        caratula->picture = std::shared_ptr<Picture>();
        InitializePhoto([self = Ref(this), itemId](std::shared_ptr<Picture> cover) {
            if (self && self->itemId_ == itemId) self->caratula->picture = std::move(cover);
        });
    }
    sellButton->GetObject().SetActive(!Tutorial::IsRunning());
    const auto sale = Resale::Of({GetSellType(), itemId});
    const bool bringsMoney = sale && sale->Reward() > 0;
    sellButton->icon = bringsMoney ? "_sell" : "trash";
    AllowUnless(*sellButton, RefuseIf(sale && sale->IsLent(), "refused_lent"),
                bringsMoney ? "_sell" : "_throw_away");
    encargoSignObject->SetActive(!Engine::Get()->storyFactory->GetActiveStoiesyWithEntity(itemId).empty());
    Refresh();
}

bool UICollectionItemBox::HasButtons() const {
    return buttons->IsActiveSelf();
}
bool UICollectionItemBox::IsChosen() const {
    return HasButtons() && (Focus::IsRingShown() ? botonCrear->IsFocused() : isHovered_);
}
void UICollectionItemBox::Update() {
    const bool isChosen = IsChosen();
    if (isChosen == std::exchange(isLifted_, isChosen)) return;
    constexpr float lift = 18, seconds = .16f;
    sleeve->MoveTo({0, isChosen ? -lift : 0}, seconds, Ease::OutBack);
    botonCrear->kind = isChosen ? ButtonKind::Go : ButtonKind::Plain;
    // Show the button's key only at the chosen item, because the key presses only that item's button.
    sellButton->GetObject().FindComponent<KeyHint>()->alpha = isChosen && sellButton->interactable ? 1 : 0;
}

// A click on the cover does the same as the button that starts a video.
void UICollectionItemBox::OnPointerClick(PointerEvent& event) {
    event.used = true;
    if (HasButtons()) botonCrear->Click();
}
void UICollectionItemBox::OnOK() {
    parent->OnButtonCreate(*this);
}

void UICollectionItemBox::CloseScreen() {
    if (GamepadGUIController::HasTheSay(parent->GetObject()) && !Tutorial::IsRunning()) parent->Leave();
}
void UICollectionItemBox::OpenSellMenu() {
    if (Tutorial::IsRunning()) return;
    ThingToSell thing{GetSellType(), itemId_, caratula->picture};
    CloseScreen();
    Ui::ShowScreen(std::move(thing));
}
