// The clothes to choose from, kind by kind.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
struct Moda_makeup_data;
struct Moda_set;
}  // namespace DAO
class UIModaSetCreation;
class UIModaSetCreationWearingInfo;
class UINavigationButton;
enum class ClothType : int;

class UIModaSetCreationClothes : public platform::Component {
public:
    platform::Ref<UIModaSetCreationWearingInfo> wearingInfoPanel;
    void SetUp();
    void Init(UIModaSetCreation& screen);
    void Show();
    void Hide();
    void PopulateList(ClothType type, platform::Ref<UINavigationButton> tabButton);
    void ShowNewBox(DAO::Cloth_item& cloth, bool interactable);
    void SelectCloth(DAO::Cloth_item& cloth);
    void RemoveCloth(ClothType type);
    void SetClothCheck(ClothType type, bool shown);
    void CheckNextStep(DAO::Moda_set* set);
    void PreviewCloth(DAO::Cloth_item& cloth);
    void ClearPreviewCloth();
    void OpenMakeupPanel();
    DAO::Moda_set* SelectMakeup(const DAO::Moda_makeup_data* makeup);
    DAO::Moda_set* PreviewMakeup(const DAO::Moda_makeup_data* makeup);
    void ClearPreviewMakeup();
    void NextStep();
    void OnLeftTab();
    void OnRightTab();
    std::vector<DAO::Cloth_item*> GetPurchasedClothsOf(ClothType type) const;
    bool DoesModaSetContainsCloth(const DAO::Cloth_item& cloth) const;
};
