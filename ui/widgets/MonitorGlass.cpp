/*
 * Gives a panel the size and place of the monitor's glass, and updates its opacity from how near
 * the view is; without a monitor it is fully opaque.
 */
#include "ui/widgets/MonitorGlass.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Backdrop.h"
#include "world/objects/computer/MonitorView.h"

using namespace platform;

COMPONENT_FROM(MonitorGlass, Panel, backdrop)

MonitorGlass::MonitorGlass() {
    width = MonitorView::glassSize.x;
    height = MonitorView::glassSize.y;
    anchor = Anchor::Centre;
    margin = Sides(0, 0, 2 * MonitorView::glassRises, 0);
    clip = true;
}

void MonitorGlass::OnEnable() {
    Panel::OnEnable();
    Show(backdrop, !MonitorView::inUse);
    // Sets alpha at once, so that the page doesn't reappear with the value of its last use.
    Update();
}

void MonitorGlass::Update() {
    alpha = MonitorView::inUse ? MonitorView::inUse->HowNear() : 1;
}
