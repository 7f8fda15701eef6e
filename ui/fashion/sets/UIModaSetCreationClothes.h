// The clothes to choose from, place by place, and the make-up; beside them what the outfit is like.
#pragma once
#include <memory>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Label;
class ScrollView;
}  // namespace platform
namespace DAO {
struct Cloth_item;
struct Moda_makeup_data;
}  // namespace DAO
class PlaceTabs;
class UICCEditorBox;
class UIModaSetCreation;
class UIModaSetCreationMakeup;
class UIModaSetCreationWearingInfo;
enum class ClothType : int;

class UIModaSetCreationClothes : public platform::Component {
public:
    void Init(UIModaSetCreation& screen);
    void OnLeftTab();
    void OnRightTab();
    void NextStep();

    // ---- For the make-up.
    void SelectMakeup(const DAO::Moda_makeup_data& makeup);
    void PreviewMakeup(const DAO::Moda_makeup_data& makeup);
    void ClearPreviewMakeup();

    // ---- Set by its template.
    platform::Ref<PlaceTabs> places;
    platform::Ref<platform::ScrollView> clothListPanel;
    platform::Ref<UIModaSetCreationMakeup> makeupPanel;
    platform::Ref<UIModaSetCreationWearingInfo> wearingInfoPanel;
    platform::Ref<platform::Button> nextButton;
    platform::Ref<platform::Label> nextText;
    void Awake() override;

private:
    void PopulateList(ClothType type);
    void ShowNewBox(const DAO::Cloth_item& cloth);
    void SelectCloth(const DAO::Cloth_item& cloth);
    void ShowSet();  // as it is now

    platform::Ref<UIModaSetCreation> screen_;
    struct Box {
        platform::Ref<UICCEditorBox> box;
        const DAO::Cloth_item* cloth;
    };
    void EndPreview();

    std::vector<Box> _boxes;
};
