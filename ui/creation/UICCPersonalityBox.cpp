#include "ui/creation/UICCPersonalityBox.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/ListRow.h"
#include "services/texts/LocaleManager.h"
#include "ui/creation/UICCPersonality.h"

using namespace platform;

COMPONENT(UICCPersonalityBox, selectedByDefault)

void UICCPersonalityBox::Awake() {
    row_ = GetObject().GetComponent<ListRow>();
    step_ = GetObject().FindComponentAbove<UICCPersonality>();
    Listen(row_->clicked, [this] { OnClick(); });
}
void UICCPersonalityBox::Fill(VidstarDAO::Perks newPerk, bool selected) {
    perk = newPerk;
    const std::string key = Lower(NameOf(perk));
    row_->icon = Join("perk_", NameOf(perk));
    row_->title = LocaleManager::getLiteral(key);
    row_->text = LocaleManager::getLiteral(key + "_hover_good");
    row_->isChosen = selected;
    row_->endGlyph = selected ? "check" : "";
}
void UICCPersonalityBox::OnClick() {
    if (!row_->isChosen) step_->OnToggleChanged(int(perk) - 1);
}
