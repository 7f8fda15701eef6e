// One of the team on the HUD: portrait, and what goes on with them. A click leads there.
#pragma once
#include <cstdint>

#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class UIUserInfo;
class VidstarController;
struct Event_CollaboratorContractChange;

class UIGameCollaboratorButton : public platform::Component {
public:
    ENUM_IN_CLASS(VidstarBoxState, int, InVacations, VideoEnded, Working, Mood, Shopping, Nothing)

    void Init(int index, VidstarController* vidstar, UIUserInfo& parent);
    void Clear();
    void UpdateSelectState(std::int64_t selectedId);
    void OnSelectButton();
    void Select();
    void CheckBoxPriorities(VidstarBoxState state);
    void OncolaboratorContractChange(const Event_CollaboratorContractChange& message);

    void OnEnable() override;
    void OnDisable() override;
    void Update() override;
};
