// One box of the HUD's missions: title, how far it is, and what it brought once it is done.
#pragma once
#include <cstdint>
#include <string>
#include <utility>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/missions/BoxMissionData.h"

class UIHUDMissions;

class UIHUDMissionsBox : public platform::Component {
public:
    using LifeObjective = std::pair<std::string, const DAO::Mission_life_data*>;

    void Init(UIHUDMissions& parent);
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

    // ---- What happened: each box takes what it cares for.
    void OnChannelSubsChange();
    void OnChannelViewsChange();
    void OnMissionRefresh();
    void OnExamDone();

    bool isActive = false;  // it shows something that still goes on
    std::string title, progress;
    float progressAmount = 0;  // 1: all of it
    BoxMissionData data;

    // ---- Set by its template.
    BoxType type = BoxType::None;

    void Update() override;
};
