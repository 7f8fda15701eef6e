// A little story asks a question; then it tells what came of the answer.
#pragma once
#include <optional>
#include <string>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/ui/Style.h"
#include "ui/popups/UIGenericPopup.h"

namespace platform {
class Button;
class Icon;
class Image;
class Label;
class SceneObject;
class Widget;
}  // namespace platform
namespace DAO {
struct Mini_historia;
}  // namespace DAO

class UIGenericPopupMiniHistoria : public UIGenericPopup {
public:
    platform::Ref<platform::SceneObject> panelQuestion, panelAnswer;
    platform::Ref<platform::Label> popupTitle, pregunta, respuesta;
    platform::Ref<platform::Button> buttonOk, buttonCancel, buttonExit;
    platform::Ref<platform::Image> sprite, sprite2;
    platform::Tone colorGood, colorBad;
    std::vector<platform::Ref<platform::Widget>> cajas;  // one box for each effect; its tooltip tells which
    std::vector<platform::Ref<platform::Icon>> iconos, flechasGood, flechasBad;
    std::vector<platform::Ref<platform::Label>> cambios;
    void Show(const Data* data);
    void Response(const DAO::Mini_historia& historia, std::string text, bool positive);
    void OnButtonOk();
    void OnButtonCancel();
    void OnButtonExit();

    const Data* Unanswered() const override { return question_ ? &*question_ : nullptr; }
    void In(delegate_InFinished callback, delegate_Result callbackResult) override;

    void Awake() override;

private:
    void OnClosed() override;
    void OnCancel() override;
    static void TellStories(bool isShowing);
    static std::string NameOfItem(const DAO::Mini_historia& historia);
    std::optional<Data> question_;   // none once it is answered
    bool alternate_buttons = false;  // the good answer stands on the other button
};
