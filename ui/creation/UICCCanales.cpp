/*
 * Offers the channel types and keeps the choice in Engine::InitialChannelType, which page and
 * boxes share. OnEnter fills the boxes, then clicks the default one; a click writes the choice and
 * comes back to onChannelTypeSelected, which updates the rows, the next button and the accent
 * colour together.
 */
#include "ui/creation/UICCCanales.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "ui/creation/UICCCanalesBox.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/ChannelAccent.h"

using enum ChannelType;

COMPONENT(UICCCanales, boxes, buttonNext, coloured)

// Fills the page and chooses the default channel at once, because a fast double click can leave the page
// before the next frame.
void UICCCanales::OnEnter() {
    // A later visit keeps the earlier choice and only repaints, since filling again would reset
    // it.
    if (!available_channels.empty()) return onChannelTypeSelected();
    available_channels = {Gaming, Music, Cocina, Moda};
    Engine::InitialChannelType = Undefined;
    for (const auto& box : boxes)
        box->Fill(this, std::ranges::find(available_channels, box->channel) != available_channels.end());
    SetFirstSelected();
}
void UICCCanales::SetFirstSelected() {
    for (const auto& box : boxes)
        if (box->selectedByDefault) box->OnClick();
}
void UICCCanales::onChannelTypeSelected() {
    const ChannelType chosen = Engine::InitialChannelType;
    AllowUnless(*buttonNext, RefuseIf(chosen == Undefined, "refused_not_chosen"));
    for (const auto& box : boxes) box->channel == chosen ? box->Select() : box->UnSelect();
    coloured->accent = std::string(NameOf(AccentOf(chosen)));
}
