// The selected Vidstar on the HUD: portrait, level, money and energy, and the ways to their screens.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}
class GainPulse;
class UIGameCollaboratorButton;
struct EventMoneyChange;
struct EventVidstarPhotoUpdate;

class UIUserInfo : public platform::Component {
public:
    void UpdateXP(bool instant);
    void InitCollaborators();
    void ClearCollaborators();
    void UpdateCollaboratorsState();

    // ---- Buttons. Each opens its screen, if the HUD allows it now.
    void OnMyChannelButtonClicked();
    void OnButtonStatsClicked();  // the profile, or the level that was just reached
    void OnButtonTalentsClicked();
    void OnButtonCardsClicked();
    void OnButtonWeeklyExpensesClicked();
    void OpenMissions();
    void OpenNetworks();
    void OpenFriendsButton();
    void OpenMovilMainButton();
    void OnButtonCenterCharacter();

    void OnMoneyChange(const EventMoneyChange& message);
    void OnPhotoUpdate(const EventVidstarPhotoUpdate& message);
    void OnPlayerChange();
    void SetMoneyColor();
    void EnterHoverAvatar();
    void ExitHoverAvatar();
    void HoverMoneyIn();
    void HoverMoneyOut();
    void CallNewHoverIn();
    void CallNewHoverXPIn();

    bool showExpensesAlert = false;  // a month began, and the expenses weren't looked at since

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> talentAlert, cardsAlert, expensesAlert;
    platform::Ref<GainPulse> animEffectEXP;
    std::vector<platform::Ref<UIGameCollaboratorButton>> collaboratorButtons;

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;
};
