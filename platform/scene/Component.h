// What makes a SceneObject do something. Derive from it, override what you need, and register it
// in your .cpp so that templates can name it and its fields:
//     COMPONENT(Lamp, brightness, bulb)
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/core/Tween.h"

namespace platform {

class Collider;
class SceneObject;
struct Collision2D;
struct PointerEvent;

class Component : public Object {
public:
    Component();
    ~Component() override;

    // ---- What the platform calls. An exception is logged with the object's path; the frame goes on.
    virtual void Awake() {}        // once, when the object first becomes active, before anything else
    virtual void OnEnable() {}     // each time it becomes active
    virtual void Start() {}        // once, before its first Update
    virtual void Update() {}       // every frame
    virtual void LateUpdate() {}   // every frame, after every Update and animation
    virtual void FixedUpdate() {}  // every Time::fixedStep
    virtual void OnDisable() {}
    virtual void OnDestroy() {}  // once, if it was ever awake

    virtual void OnPause(bool paused) {}   // the window was minimised or came back
    virtual void OnFocus(bool focused) {}  // the window lost or got the keyboard
    virtual void OnQuit() {}

    virtual void OnTriggerEnter(Collider& other) {}
    virtual void OnTriggerStay(Collider& other) {}
    virtual void OnTriggerExit(Collider& other) {}
    virtual void OnCollisionEnter2D(const Collision2D& collision) {}
    virtual void OnCollisionExit2D(const Collision2D& collision) {}
    virtual void OnTriggerEnter2D(const Collision2D& collision) {}
    virtual void OnTriggerExit2D(const Collision2D& collision) {}

    // Pointer events go to the thing under the pointer and then up its parents until one says it
    // used the event (see PointerEvent). They reach widgets and objects with a Collider alike.
    virtual void OnPointerEnter(PointerEvent& event) {}
    virtual void OnPointerExit(PointerEvent& event) {}
    virtual void OnPointerDown(PointerEvent& event) {}
    virtual void OnPointerUp(PointerEvent& event) {}
    virtual void OnPointerClick(PointerEvent& event) {}
    virtual void OnBeginDrag(PointerEvent& event) {}
    virtual void OnDrag(PointerEvent& event) {}
    virtual void OnEndDrag(PointerEvent& event) {}
    virtual void OnDrop(PointerEvent& event) {}
    virtual void OnScroll(PointerEvent& event) {}

    // An event at a frame of an animation: its name and what stands behind it.
    virtual void OnAnimationEvent(std::string_view name, std::string_view value) {}

    // ---- What a component can do.
    SceneObject& GetObject() const { return *object_; }
    bool IsEnabled() const { return enabled_; }
    void SetEnabled(bool enabled);
    bool IsActive() const { return active_; }  // enabled, and its object is active in the scene
    std::string Path() const;                  // for messages: "First room/Desk/Lamp (Light)"
    void Destroy();                            // this component alone, at the end of the frame

    // Hears an Event, or whatever else has Subscribe: for the rest of its life, or until it is disabled.
    //     Awake:     Listen(button->clicked, [this] { Buy(); });
    //     OnEnable:  ListenWhileEnabled(Engine::Get()->dayUpdated, [this] { Refresh(); });
    template <class Source, class Listener>
    void Listen(Source&& source, Listener listener) {
        Keep(source.Subscribe(std::move(listener)), false);
    }
    template <class Source, class Listener>
    void ListenWhileEnabled(Source&& source, Listener listener) {
        Keep(source.Subscribe(std::move(listener)), true);
    }

    // Routines end when the component is destroyed or its object is made inactive.
    Routines::Id StartRoutine(Routine routine);
    void StopRoutine(Routines::Id id);
    void StopAllRoutines();
    bool IsRunning(Routines::Id id) const;

    // Calls later, once or again and again (scaled seconds). A name lets one ask for it or cancel it.
    void CallLater(float seconds, std::function<void()> call, std::string_view name = {});
    void CallRepeatedly(float first, float every, std::function<void()> call, std::string_view name = {});
    bool IsCallWaiting(std::string_view name) const;
    void CancelCalls(std::string_view name = {});  // all of them without a name

    Tweens& GetTweens();  // end with the component

    // Notes which frame callbacks T overrides: what it doesn't override costs nothing.
    template <class T>
    static void SetCallbacks(Component& component) {
        component.wants_[0] = !std::is_same_v<decltype(&T::Update), void (Component::*)()>;
        component.wants_[1] = !std::is_same_v<decltype(&T::LateUpdate), void (Component::*)()>;
        component.wants_[2] = !std::is_same_v<decltype(&T::FixedUpdate), void (Component::*)()>;
    }

private:
    friend class SceneObject;
    friend class World;
    struct Tasks;
    Tasks& NeedTasks();
    void RunTasks();
    void Keep(Subscription subscription, bool whileEnabled);

    SceneObject* object_ = nullptr;
    std::unique_ptr<Tasks> tasks_;  // only if it ever had a routine, a call or a tween
    std::vector<Subscription> heardForLife_, heardWhileEnabled_;
    int places_[3] = {-1, -1, -1};  // in the world's lists of who is updated
    bool wants_[3] = {false, false, false};
    bool enabled_ = true, active_ = false, awake_ = false, started_ = false;
};

}  // namespace platform
