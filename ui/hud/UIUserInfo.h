// The selected Vidstar on the HUD: portrait, level, money and energy, and the ways to their screens.
#pragma once
#include <cstdint>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Alert;
class Control;
class Counter;
class Label;
class Portrait;
class ProgressBar;
class SceneObject;
class Widget;
}  // namespace platform
class GainPulse;
class UIGameCollaboratorButton;
class VidstarController;
struct EventMoneyChange;
struct EventVidstarPhotoUpdate;

class UIUserInfo : public platform::Component {
public:
    void UpdateXP(bool instant);
    void InitCollaborators();
    void ClearCollaborators();
    void UpdateCollaboratorsState();
    void OnPlayerChange();

    // ---- Buttons. Each opens its screen, if the HUD allows it now. (UIUserInfoScreens.cpp)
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
    void ShowNewLevel();

    void OnMoneyChange(const EventMoneyChange& message);
    void OnPhotoUpdate(const EventVidstarPhotoUpdate& message);
    void SetMoneyColor();

    // A month began, and the expenses weren't looked at since.
    static bool showExpensesAlert();
    static void SetExpensesAlert(bool shown);

    // ---- Set by its template.
    platform::Ref<platform::Portrait> imageAvatar;
    platform::Ref<platform::Control> buttonAvatar, buttonCenter;
    platform::Ref<platform::Alert> textLevel;
    platform::Ref<platform::Label> textName, textMoney;
    platform::Ref<platform::Widget> moneyWarning;
    platform::Ref<platform::Counter> textEnergy;
    platform::Ref<platform::ProgressBar> imgExpBar;
    platform::Ref<platform::SceneObject> needs;       // gets a bar for each
    platform::Ref<platform::Widget> hoverXP;          // what tells the experience when one points at it
    platform::Ref<platform::SceneObject> maxEXPText;  // this house has no higher level
    platform::Ref<GainPulse> animEffectEXP, animBombilla, animMoneyEffect;
    std::vector<platform::Ref<UIGameCollaboratorButton>> collaboratorButtons;

    void Awake() override;
    void OnEnable() override;
    void Update() override;

private:
    void BeginInScene();
    void ShowPhoto(VidstarController& whose);
    void UpdateEnergy();
    void UpdateMonth();
    platform::Routine CountExperience();
    void ShowExperience();
    platform::Routine CountMoney(bool isGain);

    platform::Ref<VidstarController> vidstar_;
    bool initialized_ = false;
    int month_ = -1;
    std::int64_t shownEnergy_ = -1;
    int shownMostEnergy_ = 0;
    float shownXP_ = 0, wantedXP_ = 0;
    int shownLevel_ = 1, wantedLevel_ = 1;
    std::size_t counting_ = 0;
};
