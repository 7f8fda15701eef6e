#include "ui/video/cards/UISituationBox.h"

#include "data/tables/Action_card.h"
#include "data/tables/Situation_card.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "ui/video/cards/CardSections.h"
#include "ui/video/scores/SkillChip.h"

using namespace platform;

COMPONENT(UISituationBox, front, back, rules, counter, counterOnBack, situationText, section, badges)

void UISituationBox::Fill(const DAO::Situation_card* shown, int clip, int clips) {
    situation = shown;
    counter->text = counterOnBack->text = LocaleManager::getLiteral(
        "cards_clip_counter", "n", ToText(std::int64_t(clip + 1)), "total", ToText(std::int64_t(clips)));
    Show(rules, shown);
    Show(section, shown);
    if (!shown) return;
    section->text = SectionName(shown->Section);
    section->fill = SectionTone(shown->Section).Alpha(.22f);

    // Draw two of the situation's three modifiers.
    const int first = Random::Shared().Range(1, 4), other = Random::Shared().Range(1, 3);
    modifiers[0].setSituationModifierValues(*shown, first);
    modifiers[1].setSituationModifierValues(*shown, other >= first ? other + 1 : other);
    for (std::size_t i = 0; i < modifiers.size(); ++i) {
        const SituationModifier& modifier = modifiers[i];
        badges[i]->Show(modifier.skill, Join(modifier.operation, modifier.value));
        badges[i]->isLoss = modifier.operation == "-";
    }
}

void UISituationBox::startRecording() {
    Show(back, false);
    Show(front, true);
    front->scale = .92f;
    front->ScaleTo(1);
}

void UISituationBox::stopRecording() {
    front->FadeTo(0, .7f);
}

void UISituationBox::endRecording() {
    Show(rules, false);
}

void UISituationBox::PopModifiersOf(const DAO::Action_card& card) {
    for (std::size_t i = 0; i < modifiers.size(); ++i)
        if (modifiers[i].skill == card.Skill || modifiers[i].skill == card.Skill2) {
            badges[i]->isMarked = !badges[i]->isLoss;
            badges[i]->Pop();
        }
}
