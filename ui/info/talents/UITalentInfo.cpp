#include "ui/info/talents/UITalentInfo.h"

#include <algorithm>

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "ui/info/talents/UITalent.h"

using namespace platform;

COMPONENT(UITalentInfo, talentImage, active1, active2, textTitleHover, descriptionRank1, descriptionRank2,
          textRequisito, textRankHover, requiredLevel, padboxActivesAction)

namespace {

void ShowRank(const Talent& talent, int rank, Label& description, Icon& mark) {
    description.text = TalentTreeController::GetDescription(talent, rank);
    description.GetObject().GetParent()->SetActive(rank <= talent.rankMax);
    mark.tone = talent.rank >= rank ? Style::white : Style::lip;
    mark.backing = talent.rank >= rank ? Style::accent : Style::white;
}

// Says why the talent can't be learned now; empty if it can, or if it is fully learned.
std::string WhyNot(const UITalent& box) {
    const Talent& talent = *box.talent;
    if (talent.rank >= talent.rankMax || box.CanBeBought()) return {};
    if (talent.isAvailable) return LocaleManager::getLiteral("talents_no_points");
    const TalentTreeController& controller = *Engine::Get()->talentController;
    const bool isLearnedTwice = std::ranges::any_of(talent.conditions.requirementTalents, [&](int other) {
        return controller.talentTree->talentsData.at(TalentTree::TalentType(other)).rankMax > 1;
    });
    return LocaleManager::getLiteral(isLearnedTwice ? "_requires_talent_twice" : "_requires_talent",
                                     "talents", controller.getConditionsAsString(talent));
}

}  // namespace

void UITalentInfo::UpdateData(const UITalent& box) {
    const Talent& talent = *box.talent;
    talentImage->icon = talent.picture;
    textTitleHover->text = LocaleManager::getLiteral(talent.literal);
    textRankHover->text = Join(talent.rank, " / ", talent.rankMax);
    requiredLevel->text =
        LocaleManager::getLiteral("_level_requiered", "level", Join(talent.conditions.requirementLevel));
    ShowRank(talent, 1, *descriptionRank1, *active1);
    ShowRank(talent, 2, *descriptionRank2, *active2);
    textRequisito->text = WhyNot(box);
    textRequisito->GetObject().GetParent()->SetActive(!textRequisito->text->empty());
    Show(padboxActivesAction, box.CanBeBought());
}
