#include "characters/camera/MousePickerOutline.h"

#include "characters/camera/MousePick.h"
#include "platform/input/Pointer.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/utilities/Utils.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(MousePickerOutline, cam, item)

void MousePickerOutline::LateUpdate() {
    if (!cam) cam = GetObject().GetComponent<Camera>();
    if (!cam || !cam->IsActive() || !InputEventManager::IsGamePadControlled) return;
    const bool isBlocked = (Ui::IsPauseActive() || Ui::IsTherePopupVisible());
    Ref<SceneObject> under;
    if (!isBlocked)
        for (const Pointer::Hit& hit : Pointer::HitsAt(MousePick::CursorPosition()))
            if (hit.isInterface) {
                under = hit.object;
                break;
            }
    if (under == item) return;
    if (item) Utils::ItemExit(item.Get());
    item = under;
    if (item) Utils::ItemEnter(item.Get());
}
