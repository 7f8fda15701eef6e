// The first step: what the new Vidstar looks like, place by place. What the pointer rests on is tried on at
// once.
//     <Panel ...><UICCEditor sections="Sections" .../></Panel>       the tabs of `sections` are those of
//     `places`
#pragma once
#include <map>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Control;
class Label;
class Tabs;
}  // namespace platform
namespace DAO {
struct Cloth_item;
}
class CharacterCreation;
class UICCColorBox;
class UICCEditorBox;
enum class ClothType : int;

class UICCEditor : public platform::Component {
public:
    static constexpr float TimeBetweenanimations = 4;  // seconds from one happy jump to the next

    void OnEnter();
    void OnCancel();                                        // what was only tried on comes off
    bool IsInSection() const { return currentButton > 0; }  // not in the first one
    void OnButtonSex();
    void ActivateButtonAndMenu(int numButton, ClothType menutype);
    void OnActiveButton(int but);
    void OnMenuNavigation(int dir);
    platform::Control* GetChosen() const;  // the one that is worn in this section
    void OnbuttonRandomAvatar();
    void Fill(ClothType type, int sex);
    void FillSex(bool isRandom);
    void FillHairColors(ClothType type);
    void EquipSelected(bool applyCharacter);
    void TriggerPlayeranimation(ClothType bodyType);

    platform::Ref<CharacterCreation> cc;
    platform::Ref<platform::Tabs> sections;
    platform::Ref<platform::Label> panelTitle;
    platform::Ref<platform::SceneObject> goPanelSex, goPanelOther;  // sex and skin; pieces
    platform::Ref<platform::SceneObject> trContent, trContentColor, trSexContentColor, goColors;
    platform::Ref<UICCEditorBox> boxMale, boxFemale;
    platform::Ref<platform::Button> buttonRandomAvatar;

    void Awake() override;

private:
    using Box = platform::Ref<UICCEditorBox>;
    using Pieces = std::map<ClothType, const DAO::Cloth_item*>;
    void Choose(ClothType type, const DAO::Cloth_item& cloth, const Box& box);
    void Preview(ClothType type, const DAO::Cloth_item& cloth);
    Pieces With(ClothType type, const DAO::Cloth_item& cloth) const;  // what was chosen, and this
    void Wear(const Pieces& pieces);
    void ShowBox(ClothType type, const DAO::Cloth_item& cloth);
    void NewPerson(int sex);
    void ShowSections();
    void EmptyColor();
    UICCColorBox& AddSwatch(platform::SceneObject& parent);

    std::vector<Box> instances;  // boxes are hidden and used again
    std::size_t shown_ = 0;      // so many of them are in use
    Pieces _clothToEquip;
    std::map<ClothType, std::string> _colorToEquip;  // of hair and beard
    platform::Ref<UICCColorBox> chosenColor_;        // of the hair
    int currentButton = 0;
    double lastTimeAnimationTrigger = -TimeBetweenanimations;
};
