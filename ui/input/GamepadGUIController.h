// Which part of the interface keys and gamepad work on. Every screen, popup or menu begins a panel when it
// opens and ends it when it closes; the focus stays in the last one, and returns to where it was in the one
// before. How the focus moves is platform/ui/Focus.h's business.
#pragma once
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Control;
class SceneObject;
}  // namespace platform

class GamepadGUIController : public platform::Component {
public:
    static platform::Ref<GamepadGUIController> instance;

    // A panel that is its owner's object. `onCancel` hears Escape and B while nothing lies above it.
    static void Open(platform::Component& owner, std::function<void()> onCancel = {});
    static void Close(platform::Component& owner);
    static inline platform::Event<> cancelledInHouse;  // Escape or B while no panel is open

    void StartPanel(platform::SceneObject* panel, std::function<void()> onCancel = {});
    void EndPanel(platform::SceneObject* panel);
    void ResetPanel();                           // its items changed
    void ResetCursor();                          // to its first item: the one with a FirstSelected
    void SetFirstItem(platform::Control* item);  // none: the current one
    // Busy in it: another panel lies above, a list is open, a slider is held, a text is being written, or
    // this frame's "cancel" has just ended one of these. Screens ignore "cancel" then: one press is one step
    // back.
    bool InItem(platform::SceneObject* panel) const;
    static bool HasTheSay(platform::SceneObject& panel);       // not InItem, or there is no navigator
    bool WasAnyPanelOpen() const { return bool(topBefore_); }  // when this frame began
    bool IsPanelActive(platform::SceneObject* panel) const;
    bool IsGUIActive() const;  // the gamepad is in a panel, not in the house
    void CleanScene();

    bool IsCursorInsideOfChildren(const platform::SceneObject& parent) const;

    void Awake() override;
    void Update() override;
    void LateUpdate() override;

private:
    platform::SceneObject* Top() const;
    void Cancel();
    struct Panel {
        platform::Ref<platform::SceneObject> object;
        std::function<void()> onCancel;
    };
    std::vector<Panel> panels;
    platform::Ref<platform::SceneObject> topBefore_;
    bool wasItemInUse_ = false, hidesCursor_ = false, looksAgain_ = false;
};
