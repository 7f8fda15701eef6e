/*
 * Shows one channel type as a list row and reports a click to the page. Fill must come first,
 * because it stores the page and the row which the other methods use. OnClick only writes the
 * choice; the page then calls Select or UnSelect on its boxes, so the mark follows the shared
 * value.
 */
#include "ui/creation/UICCCanalesBox.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/ListRow.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "ui/creation/UICCCanales.h"

using namespace platform;

COMPONENT(UICCCanalesBox, channel, selectedByDefault)

void UICCCanalesBox::Fill(UICCCanales* uIccc, bool available) {
    UIccc = uIccc;
    row_ = GetObject().GetComponent<ListRow>();
    row_->title = ChannelDAO::GetChannelTypeName(channel);
    row_->text = available ? GetChannelDescription(channel) : LocaleManager::getLiteral("_channel_not_yet");
    row_->interactable = available;
    row_->endGlyph = available ? "" : "lock";
    // Only an available row starts to listen for clicks; a locked one just shows its name and a
    // notice.
    if (available) click_ = row_->clicked.Subscribe([this] { OnClick(); });
}
void UICCCanalesBox::OnClick() {
    Engine::InitialChannelType = channel;
    UIccc->onChannelTypeSelected();
}
std::string UICCCanalesBox::GetChannelDescription(ChannelType channel) {
    switch (channel) {
        case ChannelType::Gaming:
            return LocaleManager::getLiteral("_descripcion_canal_juegos");
        case ChannelType::Moda:
            return LocaleManager::getLiteral("_descripcion_canal_moda");
        case ChannelType::Cocina:
            return LocaleManager::getLiteral("_descripcion_canal_cocina");
        case ChannelType::Music:
            return LocaleManager::getLiteral("_descripcion_canal_musica");
        default:
            return {};
    }
}
void UICCCanalesBox::Select() {
    row_->isChosen = true;
    row_->endGlyph = "check";
}
void UICCCanalesBox::UnSelect() {
    row_->isChosen = false;
    // A row that is not interactable keeps its lock when the page unselects it.
    if (row_->interactable) row_->endGlyph = "";
}
