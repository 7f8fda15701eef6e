// One box of the HUD's missions: title, how far it is, and what it brought once it is done. What counts for
// each kind stands in MissionBoxProgress.cpp.
#pragma once
#include <cstdint>
#include <string>
#include <utility>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/missions/BoxMissionData.h"

namespace platform {
class Control;
class Icon;
class Label;
class ProgressBar;
class Widget;
}  // namespace platform
class UIHUDMissionsBoxRewards;

class UIHUDMissionsBox : public platform::Component {
public:
    using LifeObjective = std::pair<std::string, const DAO::Mission_life_data*>;

    void Init();
    void InitMission(DAO::Mission& mission, const DAO::Mission_data& missionData);
    void InitObjective(LifeObjective objective);
    void InitStory(Story& story);
    void InitNarrativa(EObjetivo objective);
    void InitNetwork(const DAO::Network& network, DAO::Network_user& member);
    void InitExam();
    void RefreshMission();
    void RefreshObjective();
    void RefreshStory();
    void RefreshNarrativa();
    void RefreshNetwork();
    void Hide();
    void DoAnimationIn_New();
    void DoAnimationOut_Success();
    void DoAnimationOut_Fail();
    void DoAnimationOut_Normal();
    void Leave();  // at the end of its rewards

    // ---- What happened: each box takes what it cares for.
    void OnChannelSubsChange();
    void OnChannelViewsChange();
    void OnMissionRefresh();
    void OnVideoOrPost();
    void OnExamDone();

    bool isActive = false;  // it shows something that still goes on
    std::string title, progress;
    float progressAmount = 0;  // 1: all of it
    BoxMissionData data;

    BoxType type = BoxType::None;

    // ---- Set by its template.
    platform::Ref<platform::Control> button;
    platform::Ref<platform::Icon> icon;
    platform::Ref<platform::Label> descriptionText, progressText;
    platform::Ref<platform::ProgressBar> bar;
    platform::Ref<platform::Widget> content;
    platform::Ref<UIHUDMissionsBoxRewards> rewards;

    void Update() override;

private:
    void OnClicked();
    void ShowItem();      // with its title
    void ShowProgress();  // and the box, if it should show
    void ShowProgress(float value, float target);
    void ShowNoProgress();
    void ShowTimeLeft(float days, float outOf);
    void RefreshExam();
    void Return();  // to its place, as it looks while something goes on
    platform::Widget& Box() const;

    double refreshed_ = 0;
    platform::Subscription clicked_;
};
