#include "ui/video/cards/UINewCard.h"

#include "data/tables/Action_card.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Label.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "ui/framework/CardNews.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/input/InputEventManager.h"
#include "ui/video/VideoScreens.h"
#include "ui/video/cards/UICardBox.h"

using namespace platform;

COMPONENT_FROM(UINewCard, UIWindowScreen, textTitle, cardBoxes)

void UINewCard::Awake() {
    for (const Ref<UICardBox>& box : cardBoxes) Listen(box->clicked, [this, box] { Choose(*box); });
}

void UINewCard::FillData() {
    // If the player closed the screen right after a choice, the delayed call of `OnButtonOk` is still
    // waiting. Cancel it, or it would deal cards a second time.
    CancelCalls();
    ListenWhileEnabled(InputEventManager::OnHUDOption, [this](HUDOptions option) {
        if (option == HUDOptions::Cards) OnButtonClose();
    });
    if (const auto* const present = FindGiven<CardsOnOffer>())
        Offer(present->cards);
    else
        OnButtonOk();
}

void UINewCard::Offer(const std::vector<const DAO::Action_card*>& cards) {
    const std::string_view howToTake = cards.size() > 1 ? "_escoge_carta_reaccion" : "new_card_take";
    textTitle->text = LocaleManager::getLiteral("_new_card_awarded") + "\n<size=18>" +
                      LocaleManager::getLiteral(howToTake) + "</size>";
    for (std::size_t i = 0; i < cardBoxes.size(); ++i) {
        Show(cardBoxes[i], i < cards.size());
        if (i >= cards.size()) continue;
        cardBoxes[i]->Fill(*cards[i]);
        cardBoxes[i]->Appear(.12f * float(i));
    }
    SoundManager::playSound("carta_new");
    if (!cards.empty()) Focus::Set(cardBoxes.front().Get());
}

void UINewCard::Choose(UICardBox& chosen) {
    CardsDAO::rewardCard(Engine::GetSavegame(), chosen.card->Id, false);
    for (const Ref<UICardBox>& box : cardBoxes) {
        box->DisableCard(false);
        if (box.Get() != &chosen) box->FadeTo(0);
    }
    SoundManager::playSound("carta_ok");
    const Widget& row = chosen.GetObject().GetParent()->NeedComponent<Widget>();
    chosen.AnimAddCard(row.GetRect().Centre() - chosen.GetRect().Centre(), {});
    CallLater(1, [this] { OnButtonOk(); });
}

void UINewCard::OnButtonOk() {
    const CardsDAO::Cards next = CardPresent();  // none once all free cards are taken
    if (next.empty())
        Out({});
    else
        Offer(next);
}

void UINewCard::OnButtonClose() {
    const Ref<UIGame> hud = UIController::instance->uiGame;
    Out({});
    TellOfCardPresent();  // the player can take the remaining cards later
    if (hud) hud->ReturnToMenu();
}
