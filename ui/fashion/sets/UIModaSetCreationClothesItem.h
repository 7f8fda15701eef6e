// One garment to choose.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Image;
class SceneObject;
struct PointerEvent;
}  // namespace platform
namespace DAO {
struct Cloth_item;
struct Cloth_owned;
}  // namespace DAO
class UIModaSetCreationClothes;

class UIModaSetCreationClothesItem : public platform::Component {
public:
    // Null until something sets it. The class declares no destructor, so the item doesn't free the
    // garment it points to.
    DAO::Cloth_item* cloth = nullptr;
    void Init(UIModaSetCreationClothes& panel, DAO::Cloth_item& cloth);
    void InitializeStats();
    // Static, so the dots can be filled in without an item: what it works on comes in through the
    // parameters. The garment is a reference and must exist, while owned is a pointer, which
    // leaves room for a garment with no owned record.
    static void InitializeColorsIcon(const std::vector<platform::Ref<platform::SceneObject>>& dots,
                                     const std::vector<platform::Ref<platform::Image>>& dotImages,
                                     const DAO::Cloth_item& cloth, const DAO::Cloth_owned* owned);
    void MarkAsSelected(bool state);
    void UpdateInteractable(bool state);
    bool Visible() const;
    void Hide();
    void OnClothClicked();
    void SelectItem();
    void RemoveItem();
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
