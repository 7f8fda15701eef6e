// One saved game. The whole card loads it; the bin in it deletes it.
#pragma once
#include <functional>
#include <string>
#include <string_view>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Icon;
class Label;
class ListRow;
class Tag;
}  // namespace platform
class UIMainLoad;
class UIPopupAlert;

class UIMainPanelSlot : public platform::Component {
public:
    using OnGameDeleted = std::function<void()>;
    platform::Ref<platform::Label> txtNombreCanal, txtNombre, txtFecha;
    platform::Ref<platform::Tag> txtNivel;
    platform::Ref<platform::Icon> spriteChannel;
    platform::Ref<platform::ListRow> buttonLoad;
    platform::Ref<platform::Button> buttonDelete;
    platform::Ref<platform::Button> playSign;  // says what a click on the card does
    std::string filename;

    void Fill(UIMainLoad& uiParent, std::string filename, platform::Ref<UIPopupAlert> popup,
              OnGameDeleted deleteCallback);
    void FillEmpty();
    void Prepare();  // the list comes: can it be loaded?
    void OnButtonLoadClicked();
    void OnDelete();

    void OnEnable() override;
    void Update() override;

private:
    void Delete();
    void TellThatItIsCorrupt(std::string_view reason);
    platform::Ref<UIMainLoad> uiParent;
    platform::Ref<UIPopupAlert> popup;
    OnGameDeleted deleteCallback;
};
