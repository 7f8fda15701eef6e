// A thing in a scene: a name, a place, children, and components that make it do something.
// Its parent owns it. Code elsewhere holds a Ref<SceneObject>.
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {

class SceneObject : public Object {
public:
    explicit SceneObject(std::string name = {});
    ~SceneObject() override;

    std::string name;
    std::string tag;
    int layer = 0;  // see Layers.h: which cameras, rays and lights meet it

    // ---- Tree. A new child of an object that is in the world wakes up at once.
    SceneObject& AddChild(std::string name);
    SceneObject& AddChild(std::unique_ptr<SceneObject> child, int index = -1);
    SceneObject* GetParent() const { return parent_; }
    void SetParent(SceneObject& parent, bool keepPlaceInWorld = true);
    const std::vector<std::unique_ptr<SceneObject>>& GetChildren() const { return children_; }
    int GetIndex() const;  // among its parent's children
    void SetIndex(int index);
    // Grows when any object gets another parent or another place among its siblings: the interface follows
    // it.
    static std::uint32_t CountRearrangements() { return rearrangements_; }
    // "Desk" finds it anywhere below; "Desk/Lamp" goes step by step from where Desk is found.
    SceneObject* Find(std::string_view path) const;
    SceneObject& Need(std::string_view path) const;  // throws if it isn't there
    std::string Path() const;

    // Gone at the end of the frame, or later; inactive things go too.
    void Destroy(float afterSeconds = 0);
    bool IsDying() const { return dying_; }

    // ---- Active: a thing lives only while it and all its parents are active.
    void SetActive(bool active);
    bool IsActiveSelf() const { return activeSelf_; }
    bool IsActive() const { return active_; }  // in the scene

    // ---- Components.
    template <class T, class... Args>
    T& AddComponent(Args&&... args) {
        auto made = std::make_unique<T>(std::forward<Args>(args)...);
        Component::SetCallbacks<T>(*made);
        T& component = *made;
        AddComponent(std::unique_ptr<Component>(std::move(made)));
        return component;
    }
    Component& AddComponent(std::unique_ptr<Component> component);
    const std::vector<std::unique_ptr<Component>>& GetComponents() const { return components_; }

    template <class T>
    T* GetComponent() const {  // on this very object
        for (const auto& component : components_)
            if (T* found = dynamic_cast<T*>(component.get())) return found;
        return nullptr;
    }
    template <class T>
    T& NeedComponent() const {
        if (T* found = GetComponent<T>()) return *found;
        throw NoneError();
    }
    template <class T>
    T* FindComponent() const {  // here or below, inactive ones too
        if (T* found = GetComponent<T>()) return found;
        for (const auto& child : children_)
            if (T* found = child->template FindComponent<T>()) return found;
        return nullptr;
    }
    template <class T>
    T* FindComponentAbove() const {  // here or in a parent
        for (const SceneObject* at = this; at; at = at->parent_)
            if (T* found = at->GetComponent<T>()) return found;
        return nullptr;
    }
    template <class T>
    std::vector<T*> FindComponents(bool inactiveToo = true) const {  // here and below
        std::vector<T*> found;
        ForEach([&](const SceneObject& object) {
            if (!inactiveToo && !object.active_) return false;
            for (const auto& component : object.components_)
                if (T* one = dynamic_cast<T*>(component.get())) found.push_back(one);
            return true;
        });
        return found;
    }
    template <class Visit>  // this and all below; `visit` returns false to leave out what is below
    void ForEach(Visit&& visit) const {
        if (!visit(*this)) return;
        for (const auto& child : children_) child->ForEach(visit);
    }

    // ---- Place. "Local" is as seen from the parent.
    vec3 GetLocalPosition() const { return position_; }
    quat GetLocalTurn() const { return turn_; }
    vec3 GetLocalScale() const { return scale_; }
    void SetLocalPosition(vec3 position);
    void SetLocalTurn(quat turn);
    void SetLocalDegrees(vec3 degrees) { SetLocalTurn(TurnFromDegrees(degrees)); }
    void SetLocalScale(vec3 scale);
    void SetLocalScale(float scale) { SetLocalScale(vec3(scale)); }

    const mat4& GetMatrix() const;  // from here to the world
    vec3 GetPosition() const { return vec3(GetMatrix()[3]); }
    quat GetTurn() const;
    vec3 GetScale() const;
    vec3 GetForward() const { return GetTurn() * vec3(0, 0, 1); }
    vec3 GetRight() const { return GetTurn() * vec3(1, 0, 0); }
    vec3 GetUp() const { return GetTurn() * vec3(0, 1, 0); }
    void SetPosition(vec3 position);
    void SetTurn(quat turn);
    void SetDegrees(vec3 degrees) { SetTurn(TurnFromDegrees(degrees)); }
    void LookAt(vec3 point);
    vec3 ToWorld(vec3 local) const { return vec3(GetMatrix() * vec4(local, 1)); }
    vec3 ToLocal(vec3 world) const;
    // Grows whenever this or a parent moves: what depends on the place compares it.
    std::uint32_t GetMoves() const { return moves_; }

private:
    friend class Component;
    friend class World;
    void RefreshActive();
    void Activate(Component& component, bool active);
    void Moved();
    std::unique_ptr<SceneObject> Detach();

    static std::uint32_t rearrangements_;
    SceneObject* parent_ = nullptr;
    std::vector<std::unique_ptr<SceneObject>> children_;
    std::vector<std::unique_ptr<Component>> components_;
    vec3 position_{0}, scale_{1};
    quat turn_{1, 0, 0, 0};
    mutable mat4 matrix_{1};
    mutable bool matrixIsStale_ = false;
    std::uint32_t moves_ = 0;
    bool activeSelf_ = true, active_ = false, isRoot_ = false, dying_ = false;
};

}  // namespace platform
