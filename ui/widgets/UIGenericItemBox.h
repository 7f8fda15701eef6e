// An entry of a shop or a list of choices.
#pragma once
#include <any>
#include <functional>
#include <memory>
#include <string>

#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Image;
class Label;
class Picture;
class SceneObject;
}  // namespace platform

class UIGenericItemBox : public platform::Component {
public:
    // The order matters: SetType compares with >=, so a value added after UNAVAILABLE would be
    // ignored there.
    ENUM_IN_CLASS(TYPE, int, CLOTHES, PC, CONSOLES, FOOD, GAMES, PROMOTE, DECORATION, UNAVAILABLE)
    using DelegateOnItemClicked = std::function<void(const std::any& data)>;
    // Each may be left unset as far as writing text goes.
    platform::Ref<platform::Label> textTitle, textDescUpper, textDescMid, textDescLow, textPrice, textExtra;
    platform::Ref<platform::Image> imageItem;
    // Must be set before Awake, which listens to it unchecked.
    platform::Ref<platform::Button> button;
    // SetData switches goCheck, SetCheckMark goMark, and setPrice and RemovePrice goCoinIcon.
    platform::Ref<platform::SceneObject> goCheck, goExclamation, goMark, goCoinIcon;
    // Handed to the callback on a click; std::any_cast there must name exactly the type that was
    // stored.
    std::any data;
    int id = 0;  // for whoever shows it

    // Replaces data and callback together, so a click never pairs the new data with an old
    // callback.
    void SetData(std::string title, std::string des, std::string button,
                 std::shared_ptr<platform::Picture> sprite, bool isButtonInteractable, bool isCheckMark,
                 std::any data, DelegateOnItemClicked callback);
    void SetDesMid(std::string text);
    void SetDesLow(std::string text);
    void SetExtra(std::string text);
    void SetExclamation(bool shown);
    void SetType(TYPE type);
    // Written with two decimals, and clears the button's text.
    void setPrice(float price);
    void RemovePrice();
    void SetButton(std::string text);
    void OnButtonClicked();
    void SetCheckMark(bool shown);
    bool GetCheckMark() const;
    void Awake() override;

private:
    // May be empty; then clicks have no effect.
    DelegateOnItemClicked callback;
};
