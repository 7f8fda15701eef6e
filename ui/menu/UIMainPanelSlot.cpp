#include "ui/menu/UIMainPanelSlot.h"

#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Tag.h"
#include "services/saving/GameSaver.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/texts/CalendarDate.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "ui/framework/UILoading.h"
#include "ui/input/InputEventManager.h"
#include "ui/menu/UIMainController.h"
#include "ui/menu/UIMainLoad.h"
#include "ui/menu/UIPopupAlert.h"

using namespace platform;

COMPONENT(UIMainPanelSlot, txtNombreCanal, txtNombre, txtNivel, txtFecha, spriteChannel, buttonLoad,
          buttonDelete, playSign)

namespace {

struct ChannelLook {
    std::string_view icon, accent;
};
ChannelLook LookOf(int channelType) {
    switch (ChannelType(channelType)) {
        case ChannelType::Gaming:
            return {"gaming", "Gaming"};
        case ChannelType::Moda:
            return {"fashion", "Fashion"};
        case ChannelType::Life:
            return {"life", ""};
        case ChannelType::Cocina:
            return {"cooking", "Cooking"};
        case ChannelType::Music:
            return {"music", "Music"};
        default:
            return {};
    }
}

}  // namespace

static std::string WhenSaved(std::string_view slot) {
    const std::string saved = SaveGameDataManager::Instance().GetSaveSlotDate(slot);  // 31/12/2026 18:05
    if (saved.size() != 16) return saved;
    const std::optional<CalendarDate> date = CalendarDate::Parse(
        Join(saved.substr(6, 4), saved.substr(2, 4), saved.substr(0, 2), saved.substr(10), ":00"));
    return date ? date->Format(LocaleManager::getLiteral("_saved_at")) : saved;
}

void UIMainPanelSlot::Fill(UIMainLoad& list, std::string slot, Ref<UIPopupAlert> alert,
                           OnGameDeleted whenDeleted) {
    filename = std::move(slot);
    uiParent = list;
    popup = alert;
    deleteCallback = std::move(whenDeleted);

    const SaveMetadata metadata = SaveMetadata::parse(filename);
    txtFecha->text = WhenSaved(filename);
    txtNombreCanal->text = metadata.channel_name;
    txtNombre->text =
        filename.starts_with(SaveGameDataManager::autoPrefix)
            ? metadata.alias + LocaleManager::InBrackets(LocaleManager::getLiteral("_autosaved_savegame"))
            : metadata.alias;
    txtNivel->text =
        LocaleManager::getLiteral("level_n", "n", metadata.level < 1 ? "?" : Join(metadata.level));
    const ChannelLook look = LookOf(metadata.channel_type);
    spriteChannel->GetObject().SetActive(!look.icon.empty());
    spriteChannel->icon = std::string(look.icon);
    buttonLoad->accent = std::string(look.accent);
    buttonLoad->interactable = true;
    buttonDelete->interactable = true;
    GetObject().SetActive(true);
}

void UIMainPanelSlot::FillEmpty() {
    txtNombreCanal->text = LocaleManager::getLiteral("_vacio");
    txtNombre->text = txtFecha->text = txtNivel->text = std::string();
    buttonLoad->interactable = false;
    buttonDelete->interactable = false;
}

void UIMainPanelSlot::Prepare() {
    const SaveMetadata metadata = SaveMetadata::parse(filename);
    LogInfo("meta.channel_type SLOT LOAD: ", metadata.channel_type);
    buttonLoad->interactable = metadata.IsPlayable();
}

// ---- Loading

void UIMainPanelSlot::OnButtonLoadClicked() {
    buttonLoad->interactable = false;
    UILoading::instance().ShowLoading();
    SaveGameDataManager::Instance().LoadSlot(filename, [self = Ref(this)](bool loaded) {
        LogInfo("Loaded result = ", loaded ? "True" : "False");
        if (!self || (loaded && GameSaver::StartGameLoaded(self->filename))) return;
        self->TellThatItIsCorrupt(loaded ? "Currupt Savegame D" : "Currupt Savegame A");
        UILoading::instance().HideLoading();
    });
}

void UIMainPanelSlot::TellThatItIsCorrupt(std::string_view reason) {
    LogError(reason);
    if (popup) popup->showAlertMessage(SaveGameDataManager::WhyNotPlayable());
    uiParent->enableAllSlots();
    buttonLoad->interactable = false;
}

// ---- Deleting

void UIMainPanelSlot::OnDelete() {
    LogInfo("OnDelete");
    UIMainController::GetInstance()->showPopupConfirmation(
        "_confirm_delete", "_menu_delete", "_menu_keep",
        [self = Ref(this)](bool accepted) {
            if (accepted && self) self->Delete();
        },
        LocaleManager::getLiteral("_menu_delete_which", "name", txtNombre->text.Get(), "channel",
                                  txtNombreCanal->text.Get()));
}

void UIMainPanelSlot::Delete() {
    Guarded(
        [this] {
            // When the file is gone, the callback deletes the game's pictures. It finds them by the hash,
            // which is empty if another save may need them.
            const auto hash = std::make_shared<std::string>();
            *hash = SaveGameDataManager::Instance().DeleteSlot(
                filename, [hash, list = uiParent, alert = popup](bool deleted) {
                    if (deleted) return GameSaver::DeleteSlot(*hash);
                    if (!list) return;
                    list->RefreshSlots();  // show the card again, because the save still exists
                    if (alert) alert->showAlertMessage(LocaleManager::getLiteral("_menu_not_deleted"));
                });
        },
        [this] { return Join("Can't delete the save ", filename); });
    FillEmpty();
    GetObject().SetActive(false);
    uiParent->GetObject().SetActive(false);
    uiParent->Init();
    uiParent->In({});
    if (deleteCallback) deleteCallback();
}

// While the ring is hidden, the player can't see what has the focus.
static bool IsMeant(const Control& button) {
    return Focus::IsRingShown() ? button.IsFocused() : button.IsHovered();
}

// The key for `OnAlt1` asks the player whether to delete the save whose card is under the
// pointer or has the focus.
void UIMainPanelSlot::OnEnable() {
    ListenWhileEnabled(buttonLoad->clicked, [this] { OnButtonLoadClicked(); });
    ListenWhileEnabled(buttonDelete->clicked, [this] { OnDelete(); });
    ListenWhileEnabled(InputEventManager::OnAlt1, [this] {
        if (!UIMainController::GetInstance()->IsInControl()) return;
        if (IsMeant(*buttonLoad) || IsMeant(*buttonDelete)) OnDelete();
    });
}

void UIMainPanelSlot::Update() {
    playSign->kind = IsMeant(*buttonLoad) ? ButtonKind::Go : ButtonKind::Plain;
}
