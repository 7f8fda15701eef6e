// The make-up of an outfit.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform
namespace DAO {
struct Moda_makeup_data;
}  // namespace DAO
class UIModaSetCreationClothes;

class UIModaSetCreationMakeup : public platform::Component {
public:
    void Init(UIModaSetCreationClothes& clothesPanel);
    void SetUp();
    void Hide();
    void PopulateList();
    void ShowNewBox(const DAO::Moda_makeup_data& makeup);
    void HideAllBoxes();
    void SelectMakeup(const DAO::Moda_makeup_data& makeup);
    void PreviewMakeup(platform::Ref<platform::SceneObject> anchor, const DAO::Moda_makeup_data& makeup);
    void ClearPreviewMakeup();
};
