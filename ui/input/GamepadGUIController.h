// Moves through the interface with a gamepad: a stack of open panels, a cursor on one item of the top one.
// With pointer and keys it does nothing.
#pragma once
#include <memory>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Control;
class Image;
class Picture;
class SceneObject;
class ScrollView;
class Widget;
}  // namespace platform
enum class ButtonsJoystick : int;

class GamepadGUIController : public platform::Component {
public:
    static platform::Ref<GamepadGUIController> instance;

    void StartPanel(platform::SceneObject* panel);
    void EndPanel(platform::SceneObject* panel);
    void ResetPanel();                                // after its items changed
    void ResetCursor();                               // to its first item
    void SetFirstItem(platform::Control* item);       // none: the current one
    bool InItem(platform::SceneObject* panel) const;  // busy: a screen ignores "cancel" then
    bool IsPanelActive(platform::SceneObject* panel) const;
    bool IsGUIActive() const;
    platform::Control* GetSelectedItem() const;
    void CleanScene();

    bool IsCursorInsideOf(const std::vector<platform::SceneObject*>& objects) const;
    bool IsCursorInsideOfChildren(const platform::SceneObject& parent) const;
    static void moveScroll(platform::ScrollView& view, const platform::Widget& item);
    static bool RectContains(const platform::Rect& outer, const platform::Rect& inner);

    // Pictures of gamepad buttons.
    static std::shared_ptr<platform::Picture> GetButtonSprite(ButtonsJoystick button);
    static void SetButonSprite(platform::Image* image, ButtonsJoystick button);
    static void ClearCache();
    static void SetImageCursor(std::shared_ptr<platform::Picture> picture) {}
    void OnSteamOverlayChanged(bool active);

    platform::Ref<platform::SceneObject> flecha;  // the mark on the current item
    float dead = .5f, firstDelay = .4f, fastDelay = .1f, offset = 2;

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;

private:
    void OnNavigate(float up, float down, float left, float right);
    void OnOK();
    void OnCancel();
    void MoveCursor(bool vertical, bool positive);
    void PlaceCursor();

    std::vector<platform::Ref<platform::SceneObject>> panels;
    std::vector<platform::Ref<platform::Control>> items;
    int onItem = 0;
    bool blocked = false;  // a slider is being changed
    float lastVal = 0;     // of that slider, before
    platform::Subscription navigate_, ok_, cancel_;
};
