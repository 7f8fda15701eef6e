#include "ui/creation/UICCPersonality.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "ui/creation/CharacterCreation.h"
#include "ui/creation/UICCPersonalityBox.h"
#include "ui/widgets/AllowUnless.h"

using Perks = VidstarDAO::Perks;

COMPONENT(UICCPersonality, cc, buttonNext, boxes)

void UICCPersonality::OnEnter() {
    for (const auto& box : boxes)
        if (box->selectedByDefault && cc->selectedPerks == Perks::Undefined)
            cc->selectedPerks = Perks(&box - boxes.data() + 1);
    FillBoxes();
}
void UICCPersonality::FillBoxes() {
    for (std::size_t i = 0; i < boxes.size(); ++i) {
        const auto perk = Perks(i + 1);  // 0 is Undefined
        boxes[i]->Fill(perk, perk == cc->selectedPerks);
    }
    AllowUnless(*buttonNext, RefuseIf(cc->selectedPerks == Perks::Undefined, "refused_not_chosen"));
}
void UICCPersonality::OnToggleChanged(int index) {
    cc->selectedPerks = boxes.at(std::size_t(index))->perk;
    FillBoxes();
}
