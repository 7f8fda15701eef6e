#include "simulation/vidstar/UITalent.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/Talent.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"

COMPONENT(UITalent, talentID, boxActive, boxEnabled, boxDisabled, boxTextDescription, padboxActivesAction,
          rankText, textTitleHover, textTitleHover2, textRankHover, textRequisito, descriptionRank1,
          descriptionRank2, active1, active2, requiredLevel, talentImage, talentImage2)

namespace {
using platform::Label;
using platform::SceneObject;

void Write(const platform::Ref<Label>& label, std::string text) {
    if (label) label->text = std::move(text);
}

void Enable(const platform::Ref<Label>& mark, bool enabled) {
    if (mark) mark->SetEnabled(enabled);
}
}  // namespace

void UITalent::Awake() {
    if (auto* button = GetObject().GetComponent<platform::Button>())
        clicked_ = button->clicked.Subscribe([this] { OnButtonRankUp(); });
}

void UITalent::UpdateData(Talent* shown, platform::Ref<SceneObject> hint) {
    talent = shown;
    padboxActivesAction = std::move(hint);
    if (!talent) return;
    if (talentImage && talentImage2) talentImage->picture = talentImage2->picture;

    const std::string rank = platform::Join(talent->rank, " / ", talent->rankMax);
    Write(rankText, rank);
    Write(textRankHover, rank);
    const std::string title = talent->literal.empty() ? "" : LocaleManager::getLiteral(talent->literal);
    Write(textTitleHover, title);
    Write(textTitleHover2, title);

    const auto describe = [&](int value) {
        return LocaleManager::getLiteral(talent->literal + "_desc", "value", platform::Join(value));
    };
    Write(descriptionRank1, describe(talent->value1));
    if (descriptionRank2) {
        if (talent->rankMax > 1) descriptionRank2->text = describe(talent->value2);
        if (SceneObject* box = descriptionRank2->GetObject().GetParent()) box->SetActive(talent->rankMax > 1);
    }
    Write(requiredLevel, LocaleManager::getLiteral("_level_requiered", "level",
                                                   platform::Join(talent->conditions.requirementLevel)));
    ShowState();
}

void UITalent::ShowState() {
    const bool isFull = talent->rank > 0 && talent->rank == talent->rankMax;
    const bool canBuy = !isFull && talent->isAvailable, isBlocked = !isFull && !canBuy;
    Show(boxActive, isFull || (isBlocked && talent->rank > 0));
    Show(boxEnabled, canBuy || (isFull && !boxActive));
    Show(boxDisabled, isBlocked);
    Show(padboxActivesAction, canBuy && talent->rank == 0);
    Enable(active1, talent->rank > 0);
    Enable(active2, isFull);
    if (!textRequisito) return;
    textRequisito->GetObject().SetActive(isBlocked);
    if (isBlocked)
        textRequisito->text = LocaleManager::getLiteral("_requires_talent") + " " +
                              Engine::Get()->talentController->getConditionsAsString(*talent);
}

void UITalent::OnButtonRankUp() {
    if (!talent || !talent->isAvailable || talent->rank >= talent->rankMax) return;
    if (Engine::Get()->vidstar->talentPoints < 1) return;
    if (rankUp) rankUp(*talent);
    UpdateData(talent, padboxActivesAction);
}

void UITalent::OnButtonOpenInfo() {
    UpdateData(talent, padboxActivesAction);
}
