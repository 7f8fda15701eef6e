// One garment of the catalogue: a button with its picture.
#pragma once
#include "data/Link.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace DAO {
struct Cloth_item;
}
namespace platform {
class Label;
}
class IUITestCustomizer;
class UIClothImage;

class UITestCustomizerConverterClothBox : public platform::Component {
public:
    // Comes before RefreshUI, which reads through cloth without a check. A second call binds the
    // box to another row.
    void Init(IUITestCustomizer& parent, DAO::Cloth_item& cloth);
    void RefreshUI();
    void SetSelected(bool selected);
    void Hide();
    bool IsHidden() const;

    DAO::Link<DAO::Cloth_item> cloth;

    // ---- Set by its template.
    platform::Ref<platform::Label> clothIdText;
    platform::Ref<UIClothImage> clothImage;
    Node selectedImage;

    void Awake() override;

private:
    // Not owned. It is set by Init and has to outlive the last click on this box.
    IUITestCustomizer* parent_ = nullptr;
};
