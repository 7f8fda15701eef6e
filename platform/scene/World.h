// Everything that exists right now: the open scene, scenes added to it, and what outlives them.
//     World::Get().LoadScene("developers/drawing_sheet");
//     auto loading = World::Get().LoadSceneInBackground("developers/drawing_sheet");   // loading->Progress()
//     SceneObject& lamp = World::Get().Instantiate("house/lamp", parent);
#pragma once
#include <atomic>
#include <future>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Event.h"
#include "platform/scene/SceneObject.h"

namespace platform {

// A scene on its way. Its files are read and its objects made on another thread, so constructors and
// fields of components must not reach into the world; Awake may.
class SceneLoading {
public:
    ~SceneLoading();
    float Progress() const { return done_ ? 1 : progress_.load(); }
    bool IsDone() const { return done_; }
    bool HasFailed() const { return failed_; }  // the reason is logged; the old scene stays
    bool mayEnter = true;                       // false holds it, ready, just before the change

private:
    friend class World;
    std::string name_;
    bool adding_ = false, done_ = false, failed_ = false;
    std::atomic<float> progress_ = 0;
    std::future<std::unique_ptr<SceneObject>> scene_;
};

class World {
public:
    static World& Get();

    // ---- Scenes: templates under assets/scenes/. The change happens between two frames.
    void LoadScene(std::string_view name);
    std::shared_ptr<SceneLoading> LoadSceneInBackground(std::string_view name, bool addToOpenOnes = false);
    bool loadAtOnce =
        false;  // scripted runs: a scene is there in the next frame, so that they repeat exactly
    const std::string& GetSceneName() const { return sceneName_; }
    SceneObject& GetScene() const { return *scene_; }  // its topmost object
    Event<const std::string&> sceneLoaded;
    Event<const std::string&> sceneClosing;

    // What is kept stays when the scene changes; it moves to the top of the tree.
    void KeepAcrossScenes(SceneObject& object);

    // ---- Templates: assets/PATH.xml. Without a parent the copy stands in the open scene.
    SceneObject& Instantiate(std::string_view path, SceneObject* parent = nullptr);
    SceneObject& Add(std::unique_ptr<SceneObject> object, SceneObject* parent = nullptr);

    // ---- Finding, active things only. These walk the whole tree: keep what you found.
    SceneObject* Find(std::string_view path) const;
    std::vector<SceneObject*> FindAllTagged(std::string_view tag) const;
    template <class T>
    T* FindComponent() const {
        const std::vector<T*> all = FindComponents<T>();
        return all.empty() ? nullptr : all.front();
    }
    template <class T>
    std::vector<T*> FindComponents() const {
        return top_.FindComponents<T>(false);
    }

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
    enum List { Updates, LateUpdates, FixedUpdates };
    struct DyingLater {
        Ref<SceneObject> object;
        double due;
    };
    void Enlist(Component& component, bool wanted);
    void Run(List list, void (Component::*callback)());
    void StartNewOnes();
    void RunTasks();
    void RemoveDestroyed();
    void Remove(SceneObject& object);
    static void TellDestroyed(SceneObject& object);
    void EnterLoadedScenes();
    template <class Tell>
    void TellAll(Tell tell);

    SceneObject top_;
    SceneObject* scene_ = nullptr;
    SceneObject* kept_ = nullptr;
    std::string sceneName_;
    std::vector<Component*> lists_[3];  // a gap is null
    std::vector<Ref<Component>> starting_, busy_;
    std::vector<Ref<SceneObject>> destroyed_;
    std::vector<Ref<Component>> destroyedComponents_;
    std::vector<DyingLater> dyingLater_;
    std::vector<std::shared_ptr<SceneLoading>> loading_;
    float fixedRest_ = 0;
};

}  // namespace platform
