/*
 * Moves a widget to the place set for the screen's aspect ratio when enabled, and puts it back
 * when disabled. The original place is saved at the first enabling only, so changes made to it
 * later are lost on disabling.
 */
#include "ui/widgets/UIPosition.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/utilities/Utils.h"

using namespace platform;

COMPONENT(UIPosition, position_4_3, position_16_9, position_16_10, anchor_4_3, anchor_16_9, anchor_16_10,
          changeAnchor)

void UIPosition::OnEnable() {
    Widget& widget = GetObject().NeedComponent<Widget>();
    // exchange returns the old flag, so this block runs once; saving again could record a place
    // that had already been moved.
    if (!std::exchange(isMoved_, true)) {
        originalPosition = widget.offset;
        originalAnchor = widget.anchor;
    }
    const EAspectRatio shape = Utils::CheckAspectRatio();
    const auto choose = [shape](const auto& wide, const auto& less, const auto& narrow) {
        // Whatever is neither 16:9 nor 16:10 takes the 4:3 values.
        return shape == EAspectRatio::AR_16_9 ? wide : shape == EAspectRatio::AR_16_10 ? less : narrow;
    };
    widget.offset = choose(position_16_9, position_16_10, position_4_3);
    if (changeAnchor) widget.anchor = choose(anchor_16_9, anchor_16_10, anchor_4_3);
}

void UIPosition::OnDisable() {
    Widget& widget = GetObject().NeedComponent<Widget>();
    widget.offset = originalPosition;
    widget.anchor = originalAnchor;
}
