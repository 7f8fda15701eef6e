// One row of the missions screen.
#pragma once
#include <cstdint>
#include <memory>
#include <string_view>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/missions/BoxMissionData.h"

namespace platform {
class Picture;
}
class UIMissions;

class UIMissionsBox : public platform::Component {
public:
    void Init(DAO::Mission& mission, const DAO::Mission_data& data, UIMissions& parent, bool complete);
    void InitLifeObjective(std::string_view key, const DAO::Mission_life_data& value, UIMissions& parent,
                           bool complete);
    void InitStory(Story& story, UIMissions& parent, bool complete);
    void InitNarrative(EObjetivo objective, UIMissions& parent, bool complete);
    void InitNetWork(const DAO::Network& net, DAO::Network_user& member, UIMissions& parent, bool complete);
    void InitExam(UIMissions& parent, DAO::Exam& exam);
    void OnSelect();
    void OnAddColab();
    void OnRemoveColab();
    std::shared_ptr<platform::Picture> GetCollaboratorPhoto(const Story& story) const;

    BoxMissionData data;
};
