// Which of the team takes over a commission? The clock waits for the answer.
#pragma once
#include <cstdint>
#include <functional>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class Story;
class UIAssignEncargoCollaboratorButton;

class UIAssignEncargo : public platform::Component {
public:
    using OnCollaboratorAssgined = std::function<void(std::int64_t vidstarId)>;

    void Fill(Story& story, OnCollaboratorAssgined callback, bool fromEncargos);
    void Assign();
    void Close();
    void OnCloseButton();  // back to where it was opened

    std::int64_t colaboratorSelectedId = 0;  // 0: none yet

    // ---- Set by its template.
    std::vector<platform::Ref<UIAssignEncargoCollaboratorButton>> collaboratorButtons;

    void OnEnable() override;
    void OnDisable() override;
};
