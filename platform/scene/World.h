// Everything that exists right now: the open scene, scenes added to it, and what outlives them.
//     World::Get().LoadScene("first_room");
//     auto loading = World::Get().LoadSceneInBackground("first_room");   // loading->Progress()
//     SceneObject& lamp = World::Get().Instantiate("house/lamp", parent);
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Event.h"
#include "platform/scene/SceneObject.h"

namespace platform {

// A scene on its way. Its files are read on another thread, its objects are made over several frames.
class SceneLoading {
public:
    float Progress() const { return progress_; }  // 0 to 1
    bool IsDone() const { return done_; }
    bool HasFailed() const { return failed_; }    // the reason is logged; the old scene stays
    bool mayEnter = true;  // false holds it ready just before the change

private:
    friend class World;
    std::string name_;
    bool adding_ = false;
    float progress_ = 0;
    bool done_ = false, failed_ = false;
};

class World {
public:
    static World& Get();

    // ---- Scenes: templates under assets/scenes/. The change happens between two frames.
    void LoadScene(std::string_view name);
    std::shared_ptr<SceneLoading> LoadSceneInBackground(std::string_view name, bool addToOpenOnes = false);
    void CloseScene(std::string_view name);  // one that was added
    const std::string& GetSceneName() const { return sceneName_; }
    SceneObject& GetScene() const { return *scene_; }  // its topmost object
    Event<const std::string&> sceneLoaded;
    Event<const std::string&> sceneClosing;

    // What is kept stays when the scene changes; it moves to the top of the tree.
    void KeepAcrossScenes(SceneObject& object);

    // ---- Templates: assets/PATH.xml. Without a parent the copy stands in the open scene.
    SceneObject& Instantiate(std::string_view path, SceneObject* parent = nullptr);
    // For tests and tools: the same from a text.
    SceneObject& InstantiateText(std::string_view xml, std::string_view nameForMessages, SceneObject* parent = nullptr);

    // ---- Finding, active things only. These walk the whole tree: keep what you found.
    SceneObject* Find(std::string_view path) const;
    SceneObject* FindTagged(std::string_view tag) const;
    std::vector<SceneObject*> FindAllTagged(std::string_view tag) const;
    template <class T>
    T* FindComponent() const {
        const std::vector<T*> all = FindComponents<T>();
        return all.empty() ? nullptr : all.front();
    }
    template <class T>
    std::vector<T*> FindComponents() const { return top_.FindComponents<T>(false); }

    // ---- The frame, called by the main loop after Time::Advance.
    void Update();      // scene changes, FixedUpdate, Start, Update, routines, calls, tweens
    void LateUpdate();  // LateUpdate, then what was destroyed goes
    void TellPause(bool paused);
    void TellFocus(bool focused);
    void TellQuit();
    Event<> fixedStep;  // physics listens here, after every FixedUpdate
    void Clear();       // back to an empty world, as tests need it

private:
    friend class Component;
    friend class SceneObject;
    World();
    ~World();
    using Callback = void (Component::*)();
    void Enlist(Component& component, bool wanted);
    void Run(int list, Callback callback);
    void StartNewOnes();
    void RunTasks();
    void RemoveDestroyed();
    void ContinueLoading();
    void Enter(SceneLoading& loading, std::unique_ptr<SceneObject> scene);

    struct Pending;
    SceneObject top_;
    SceneObject* scene_ = nullptr;
    SceneObject* kept_ = nullptr;
    std::string sceneName_;
    std::vector<Component*> updated_[3];  // Update, LateUpdate, FixedUpdate; gaps are null
    std::vector<Ref<Component>> starting_, busy_;
    std::vector<Ref<SceneObject>> destroyed_;
    std::vector<Ref<Component>> destroyedComponents_;
    std::vector<std::unique_ptr<Pending>> loading_;
    float fixedRest_ = 0;
};

}  // namespace platform
