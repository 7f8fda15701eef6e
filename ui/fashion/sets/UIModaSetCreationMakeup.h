// The make-up of an outfit: every kind there is, and what the one under the pointer needs.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class ScrollView;
}
namespace DAO {
struct Moda_makeup_data;
}
class UICCEditorBox;
class UIModaSetCreationClothes;
class UIModaSetCreationMakeupInfo;

class UIModaSetCreationMakeup : public platform::Component {
public:
    void Init(UIModaSetCreationClothes& clothesPanel, const DAO::Moda_makeup_data* chosen);

    // ---- Set by its template.
    platform::Ref<platform::ScrollView> anchorMakeups;
    platform::Ref<UIModaSetCreationMakeupInfo> requiredPanel;

private:
    void ShowNewBox(const DAO::Moda_makeup_data& makeup);
    void SelectMakeup(const UICCEditorBox& box, const DAO::Moda_makeup_data& makeup);

    platform::Ref<UIModaSetCreationClothes> parent;
    std::vector<platform::Ref<UICCEditorBox>> _boxes;
};
