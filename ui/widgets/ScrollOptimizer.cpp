#include "ui/widgets/ScrollOptimizer.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/ScrollView.h"

using namespace platform;

COMPONENT(ScrollOptimizer, type, isDynamic)

// The platform paints only what can be seen of a ScrollView, and a VirtualList makes only the rows that show.
// What is left to save are the callbacks of rows far away: they sleep, and keep their place.
void ScrollOptimizer::Start() {
    if (!isDynamic) Post();
}
void ScrollOptimizer::Pre() {
    run = false;
}
void ScrollOptimizer::Post() {
    CallLater(0, [this] { run = true; });
}

void ScrollOptimizer::LateUpdate() {
    auto* const view = run ? GetObject().GetComponent<ScrollView>() : nullptr;
    if (!view) return;
    const Rect window = view->GetRect();
    for (Widget* row : view->GetChildWidgets()) {
        const Rect box = row->GetRect();
        const bool isSeen = box.x < window.Right() && box.Right() > window.x && box.y < window.Bottom() &&
                            box.Bottom() > window.y;
        for (const auto& part : row->GetObject().GetComponents())
            if (part.get() != row && part->IsEnabled() != isSeen) part->SetEnabled(isSeen);
    }
}
