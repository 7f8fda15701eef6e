// Which of the team takes over a commission? The clock waits for the answer.
#pragma once
#include <cstdint>
#include <functional>
#include <vector>

#include "platform/scene/Component.h"
#include "platform/scene/SceneObject.h"

namespace DAO {
struct Story;
}
namespace platform {
class Button;
}
class Story;
class UIAssignEncargoCollaboratorButton;

class UIAssignEncargo : public platform::Component {
public:
    using OnCollaboratorAssgined = std::function<void(std::int64_t vidstarId)>;

    static bool CanBeAssigned(const DAO::Story& row);  // there is a team, and it could do without the player

    // `goBack` returns to where it was opened, if nobody is chosen.
    void Fill(Story& story, OnCollaboratorAssgined callback, std::function<void()> goBack = {});
    void Assign(std::int64_t vidstarId);  // accepts the commission, if it was only offered
    bool IsActive() const { return GetObject().IsActiveSelf(); }
    void Close();
    void OnCloseButton();

    // ---- Set by its template.
    std::vector<platform::Ref<UIAssignEncargoCollaboratorButton>> collaboratorButtons;
    platform::Ref<platform::Button> closeButton;

    void OnEnable() override;
    void OnDisable() override;

private:
    void HandOver(std::int64_t vidstarId);
    platform::Ref<Story> storyToAssign;
    OnCollaboratorAssgined callback_;
    std::function<void()> goBack_;
};
