// The first step: what the new Vidstar looks like, piece by piece.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform
class CharacterCreation;
class UIBackToMenu;
enum class ClothType : int;

class UICCEditor : public platform::Component {
public:
    static constexpr float TimeBetweenanimations = 4;  // seconds from one happy jump to the next

    void OnEnter();
    void OnCancel();
    void OnButtonSex();
    void OnButtonHair();
    void OnButtonEyes();
    void OnButtonMouth();
    void OnButtonBeard();
    void OnButtonJacket();
    void OnButtonDress();
    void OnButtonTorso();
    void OnButtonLegs();
    void OnButtonShoes();
    void OnButtonHat();
    void OnButtonGlasses();
    void ActivateButtonAndMenu(int numButton, ClothType menutype);
    void OnActiveButton(int but);
    void OnActiveNextButton();
    void OnMenuNavigation(int dir);
    void OnbuttonRandomAvatar();
    void Fill(ClothType type, int sex);
    void FillSex(bool isRandom);
    void FillHairColors(ClothType type);
    void EquipSelected(bool applyCharacter);
    void TriggerPlayeranimation(ClothType bodyType);

    platform::Ref<CharacterCreation> cc;
    platform::Ref<platform::SceneObject> goPanelSex, goPanelOther;
    platform::Ref<UIBackToMenu> alertPanel;
    void Awake() override;
};
