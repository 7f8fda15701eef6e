#include "ui/video/cards/UICardBox.h"

#include "data/tables/Action_card.h"
#include "data/tables/Action_card_owned.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/video/cards/CardSections.h"
#include "ui/video/scores/SkillChip.h"

using namespace platform;

COMPONENT_FROM(UICardBox, Control, rises, face, strip, energyDisc, cardIcon, desc, energyPoints, numCard,
               cardLevelReq, skill, skill2, CardsPrice, copyrightGO, isNewImage, friendMark,
               blockerNotAvailable)

namespace {
constexpr float flies = .5f;  // seconds
constexpr Tone friendCardColor(0xD8F0EA);
}  // namespace

void UICardBox::Fill(const DAO::Action_card& shown) {
    card = &shown;
    isFriendGiven = isNew = isAnimatingSelected_ = false;
    offset = vec2(0), turn = 0, scale = 1, alpha = 1, depth = 0;
    cardIcon->picture =
        AssetsLoader::Instance().GetImage(Join("Cards/action_card_", std::int64_t(shown.Id))).sprite;
    strip->fill = SectionTone(shown.Section);
    energyPoints->text = LocaleManager::formatNumber(shown.Energy_cost);
    desc->text = CardsDAO::GetCardName(shown.Id);
    skill->Show(shown.Skill, LocaleManager::formatNumber(shown.Skill_points));
    skill2->Show(shown.Skill2, LocaleManager::formatNumber(shown.Skill2_points));
    copyrightGO->SetActive(shown.Copyright > 0);
    tooltip = shown.Copyright > 0 ? LocaleManager::getLiteral("card_borrowed_tip") : "";
    EnableCard();
}

std::string UICardBox::ShownText() const {
    return desc->text;
}

void UICardBox::MarkAsFriends() {
    isFriendGiven = true;
    face->fill = friendCardColor;
    friendMark->SetActive(true);
}

void UICardBox::MarkAsNew() {
    isNewImage->SetActive(true);
}

void UICardBox::MarkSkills(std::span<const CardsDAO::SituationModifier> modifiers) {
    const auto mark = [&](SkillChip& chip, std::int64_t number, std::int64_t points) {
        std::int64_t changed = points;
        for (const auto& modifier : modifiers)
            if (modifier.skill == number) changed = modifier.CalculateSkillModified(changed);
        chip.isMarked = changed > points;
        chip.isLoss = changed < points;
    };
    mark(*skill, card->Skill, card->Skill_points);
    mark(*skill2, card->Skill2, card->Skill2_points);
}

// ---- A card that the player can play.

void UICardBox::DisableCard(bool isTooDear) {
    interactable = false;
    if (!isTooDear) return;
    face->grey = true;
    face->alpha = .6f;
    energyDisc->fill = Style::badTint;
    energyPoints->tone = Style::tooDear;
}

void UICardBox::EnableCard() {
    interactable = true;
    face->grey = false;
    face->alpha = 1;
    energyDisc->fill = Style::sun;
    energyPoints->tone = Style::ink;
}

void UICardBox::AnimAddCard(vec2 way, Callback landed) {
    isAnimatingSelected_ = true;
    depth = 2;
    GetTweens().Start(flies, Ease::InOutCubic,
                      [this, way, from = offset.Get(), turned = turn.Get()](float t) {
                          const float arc = 4 * t * (1 - t);
                          offset = glm::mix(from, way, t) - vec2(0, 70 * arc);
                          turn = turned * (1 - t) - 10 * arc;
                          scale = 1 + .2f * arc + .08f * t;
                      },
                      std::move(landed), {0, false});
}

void UICardBox::Update() {
    const bool isPointedAt = Focus::IsRingShown() ? IsFocused() : IsHovered();
    const bool raised = isPointedAt && interactable && !isAnimatingSelected_;
    if (std::exchange(isRaised_, raised) == raised) return;
    face->MoveTo(vec2(0, raised ? -rises : 0), .14f);
    if (!isAnimatingSelected_) depth = raised ? 1 : 0;
}

Rect UICardBox::FocusBox(Rect box) const {
    box.y += face->offset->y;
    return box;
}

void UICardBox::OnClicked() {
    isNewImage->SetActive(false);
}

// ---- A card in the album.

void UICardBox::FillForAlbum(const DAO::Action_card& shown, int cardNum) {
    Fill(shown);
    const auto owned = CardsDAO::GetIfCardOwned(shown);
    isAvailable = std::max(Engine::Get()->vidstar->mainLevel, 1) >= shown.Min_level;
    isOwned = bool(owned);
    isNew = owned && owned->Card_read < 1;
    if (isNew) CardsDAO::markCardAsRead(*owned);

    numCard->text = ToText(std::int64_t(cardNum));
    isNewImage->SetActive(isNew);
    cardIcon->grey = !isOwned;
    face->fill = isOwned ? Style::white : Style::flat;
    blockerNotAvailable->SetActive(!isOwned && !isAvailable);
    cardLevelReq->text = LocaleManager::getLiteral("card_back_bloq", "level", ToText(shown.Min_level));
    CardsPrice->GetObject().SetActive(!isOwned && isAvailable);
    const std::int64_t price = CardsDAO::PriceOf(shown);
    // Keep the warning of borrowed material, because it matters more than how the player gets cards.
    if (!isOwned && isAvailable && price && tooltip->empty())
        tooltip = LocaleManager::getLiteral("_card_not_found");
    CardsPrice->text =
        price ? LocaleManager::formatNumber(price) : LocaleManager::getLiteral("card_price_none");
    CardsPrice->kind = CanBeBought() ? TagKind::Sun : TagKind::Bad;
}

bool UICardBox::CanBeBought() const {
    return !isOwned && isAvailable && Engine::Get()->personality_points >= CardsDAO::PriceOf(*card);
}

void UICardBox::OnBuyButton(Callback bought) {
    if (!CanBeBought()) return;
    const std::int64_t price = CardsDAO::PriceOf(*card);
    const std::string question =
        LocaleManager::getLiteral(price ? "_confirm_personality_points" : "card_take_present", "card",
                                  desc->text, "n", LocaleManager::formatNumber(price));
    Ui::ShowConfirmPopup(question, LocaleManager::getLiteral("_aceptar"),
                         LocaleManager::getLiteral("_cancelar"),
                         [self = Ref<UICardBox>(this), bought = std::move(bought)](bool accepted) {
                             if (!accepted || !self) return;
                             if (!CardsDAO::BuyCard(*self->card))
                                 return Ui::ShowAlertPopup(LocaleManager::getLiteral("_shop_no_money_desc"));
                             SoundManager::playSound("purchase");
                             bought();
                             self->scale = 1.15f;
                             self->ScaleTo(1, .5f);
                         });
}
