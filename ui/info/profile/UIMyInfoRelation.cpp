/*
 * Shows how far a friendship has come, as icon, name and bar, and keeps watching it. Update reads
 * the friendship into a small Standing and compares it with the one last shown, so that texts are
 * built only after a change. SetRelation picks the person and forces the first display.
 */
#include "ui/info/profile/UIMyInfoRelation.h"

#include "data/tables/Friend_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "simulation/people/FriendData.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT(UIMyInfoRelation, imgFriendStatus, labelRelationType, imageBarLabel, imageBarRelation,
          isEmptyForStrangers)

std::string UIMyInfoRelation::IconOf(EFriendRelation relation) {
    return Join("relation_", platform::NameOf(relation));
}

std::string UIMyInfoRelation::NameOf(EFriendRelation relation, const VidstarController& other) {
    const bool isCouple = relation == EFriendRelation::Dating || relation == EFriendRelation::Engaged;
    // Only couples have a text for each sex, so their key gets an ending; all other relations use
    // the plain name.
    const std::string_view sex = !isCouple ? "" : other.data->Sex == 1 ? "_Female" : "_Male";
    return LocaleManager::getLiteral(Join(platform::NameOf(relation), sex));
}

void UIMyInfoRelation::SetRelation(VidstarController& other) {
    vidstar = &other;
    // Back to relation -1, so that a new person is displayed even if their standing equals that of
    // the one before.
    shown_ = {};
    Update();
}

// Shows the friendship again if it has changed. Somebody without a row in `Friend_data` is a stranger.
void UIMyInfoRelation::Update() {
    if (!vidstar) return;
    const DAO::Friend_data* row = FriendData::GetByVidstar(vidstar->GetID());
    // Level is cut to a whole number and not allowed below 0. The next level is at least 1,
    // because Display divides by it.
    const Standing now = row ? Standing{int(row->Relation), int(std::max(row->Level, 0.f)),
                                        std::max(int(FriendData::GetNextLevel(*row)), 1)}
                             : Standing{int(EFriendRelation::Unknown)};
    // Stores the new standing and compares the old one in a single step.
    if (std::exchange(shown_, now) != now) Display(now);
}

void UIMyInfoRelation::Display(const Standing& standing) {
    const auto relation = EFriendRelation(standing.relation);
    imgFriendStatus->icon = IconOf(relation);
    imgFriendStatus->tooltip =
        LocaleManager::getLiteral(FriendData::SFriendRelationDescriptions.at(std::size_t(relation)));
    labelRelationType->text = NameOf(relation, *vidstar);
    // 30 of 40 points fill 0.75 of the bar, with 75 percent in the tooltip; 45 of 40 fill it just
    // once, though the text still says 45 / 40.
    const float part = std::min(float(standing.points) / float(standing.next), 1.f);
    const std::string points = Join(standing.points, " / ", standing.next);
    // Tests the relation, not the missing row, since somebody with a row can be a stranger too.
    imageBarRelation->value = isEmptyForStrangers && relation == EFriendRelation::Unknown ? 0 : part;
    imageBarRelation->tooltip = Join(points, " · ", LocaleManager::Percent(Join(int(part * 100))));
    if (imageBarLabel) imageBarLabel->text = points;
}
