// All that there is to say about a goal or an offer: on the journal's right page, on the card of an offer,
// and beside the network's board.
//     <Use template="New_GUI/UIMissions/Details"/>
#pragma once
#include <string>

#include "platform/scene/Component.h"
#include "ui/missions/BoxMissionData.h"

namespace platform {
class Counter;
class Icon;
class Label;
class ProgressBar;
}  // namespace platform
class UIDresscodeInfoPanel;

class UIMissionDetails : public platform::Component {
public:
    void Fill(const BoxMissionData& goal);
    void FillOffer(const DAO::Story& offer);  // that isn't accepted yet

    // ---- Set by its template.
    platform::Ref<platform::Icon> missionImage;
    platform::Ref<platform::Label> title, description, objective, progress;
    platform::Ref<platform::ProgressBar> bar;
    platform::Ref<platform::SceneObject> boxObjectives, boxSubscribersMood, boxRewards;
    platform::Ref<platform::Counter> subsContent, subsSocial, subsEvents, rewardCash, rewardXP,
        rewardPersonality;
    platform::Ref<UIDresscodeInfoPanel> drescodeInfo;

private:
    void Begin(BoxType type, std::string name, std::string text);
    void ShowStory(const DAO::Story& row);
    void ShowProgress(std::string what, const BoxMissionData::Progress& howFar);
    void ShowReward(const Reward& reward);
};
