// Makes its button the main action while the pointer is on it, or while it has the focus. This component is
// for several equal buttons:
//     <Button text="Eat"><GoWhenChosen/></Button>
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"

using namespace platform;

class GoWhenChosen : public Component {
public:
    void Start() override { button_ = GetObject().NeedComponent<Button>(); }
    void Update() override {
        button_->kind = button_->IsHovered() || button_->IsFocused() ? ButtonKind::Go : ButtonKind::Plain;
    }

private:
    Ref<Button> button_;
};

COMPONENT(GoWhenChosen)
