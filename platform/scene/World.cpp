/*
 * Owns the tree of objects and drives it through each frame. Update lets in scenes that have
 * finished loading, starts new components, and runs the fixed steps, the updates and the tasks;
 * LateUpdate then runs the late callbacks and deletes what was destroyed. Scenes are read on other
 * threads, but join the tree only in Update. Components that want a callback stand in lists of raw
 * pointers, where one that leaves becomes a null gap until Run closes it. Callbacks may add or
 * destroy things, so the loops here go by index or hold Refs.
 */
#include "platform/scene/World.h"

#include <malloc.h>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/resources/Resources.h"
#include "platform/scene/Template.h"

namespace platform {

World& World::Get() {
    static World world;
    return world;
}

World::World() {
    // The mark keeps the top itself out of Find. It must also be active, since the searches don't
    // look below inactive objects.
    top_.isRoot_ = true;
    top_.active_ = true;
    Clear();
}

World::~World() {
    // Destroy the objects while the other members still exist, because objects may use them until the end.
    top_.children_.clear();
}

void World::Clear() {
    // If this drops the last reference to a loading, it waits for the thread, because a future
    // from std::async blocks in its destructor.
    loading_.clear();
    while (!top_.children_.empty()) Remove(*top_.children_.back());
    RemoveDestroyed();
    // The old Kept and Scene have just been removed with everything else, so both pointers are
    // renewed here.
    kept_ = &top_.AddChild("Kept");
    scene_ = &top_.AddChild("Scene");
    sceneName_.clear();
}

// ---------------------------------------------------------------- Scenes

SceneLoading::~SceneLoading() = default;

void World::LoadScene(std::string_view name) {
    const auto loading = LoadSceneInBackground(name);
    // This waits only for the reading. The scene enters in the next Update, and until then
    // GetSceneName still gives the old name.
    loading->scene_.wait();
}

std::shared_ptr<SceneLoading> World::LoadSceneInBackground(std::string_view name, bool addToOpenOnes) {
    auto loading = std::make_shared<SceneLoading>();
    loading->name_ = name;
    loading->adding_ = addToOpenOnes;
    // The thread writes through a bare pointer to progress_. That holds because scene_ is the last
    // member of SceneLoading and so is destroyed first, which waits for the thread while progress_
    // still exists.
    loading->scene_ =
        std::async(std::launch::async, [path = Join("scenes/", name), progress = &loading->progress_] {
            return LoadTemplate(path, progress);
        });
    loading_.push_back(loading);
    return loading;
}

void World::EnterLoadedScenes() {
    for (std::size_t i = 0; i < loading_.size(); ++i) {
        // A copy, because the list may hold the last reference and the entry is erased below.
        const std::shared_ptr<SceneLoading> loading = loading_[i];
        if (!loading->mayEnter) continue;
        if (loadAtOnce) loading->scene_.wait();
        if (loading->scene_.wait_for(std::chrono::seconds(0)) != std::future_status::ready) continue;
        // Erased before any event is raised, since a listener may ask for another scene. The i--
        // makes the loop look at the entry that moved into this place; at 0 it wraps around and
        // ++i brings it back to 0.
        loading_.erase(loading_.begin() + i--);
        std::unique_ptr<SceneObject> scene;
        // get() throws again what was thrown on the loading thread. Then scene stays null and the
        // loading counts as done and failed.
        Guarded([&] { scene = loading->scene_.get(); }, [&] { return "scene " + loading->name_; });
        loading->done_ = true;
        loading->failed_ = !scene;
        if (!scene) continue;
        scene->name = loading->name_;
        if (!loading->adding_) {
            // Raised while the old scene still stands, and with its name.
            sceneClosing.Raise(sceneName_);
            for (std::size_t k = top_.children_.size(); k-- > 0;)
                if (top_.children_[k].get() != kept_) Remove(*top_.children_[k]);
            Time::SceneLoaded();
            sceneName_ = loading->name_;
            // Moving the unique_ptr below doesn't move the object, so this pointer stays right. A
            // scene that is added leaves scene_ alone, so new objects without a parent still go to
            // the main one.
            scene_ = scene.get();
        }
        top_.AddChild(std::move(scene));
        if (!loading->adding_) {
            // This comes after the old scene has gone and the new one has joined.
            Resources::DropUnused();
            // Give the last scene's memory back to the system, because free() may keep it.
            malloc_trim(0);
        }
        sceneLoaded.Raise(loading->name_);
    }
}

void World::KeepAcrossScenes(SceneObject& object) {
    object.SetParent(*kept_);
}

SceneObject& World::Instantiate(std::string_view path, SceneObject* parent) {
    std::unique_ptr<SceneObject> made = LoadTemplate(path);
    // The caller gets a reference in any case, so a template that can't be loaded is replaced by
    // an empty object named, for example, "missing house/lamp".
    if (!made) made = std::make_unique<SceneObject>(Join("missing ", path));
    return Add(std::move(made), parent);
}

SceneObject& World::Add(std::unique_ptr<SceneObject> object, SceneObject* parent) {
    return (parent ? *parent : *scene_).AddChild(std::move(object));
}

// ---------------------------------------------------------------- Finding objects

SceneObject* World::Find(std::string_view path) const {
    const std::size_t slash = path.find('/');
    SceneObject* found = nullptr;
    // For "Desk/Lamp", each active object called Desk is asked for "Lamp" below it. If the first
    // Desk has none, or an inactive one, the search goes on to the next Desk.
    top_.ForEach([&](const SceneObject& object) {
        if (found || !object.active_) return false;
        if (object.name == path.substr(0, slash) && !object.isRoot_) {
            if (slash == path.npos)
                found = const_cast<SceneObject*>(&object);
            else
                found = object.Find(path.substr(slash + 1));
            if (found && !found->active_) found = nullptr;
        }
        return !found;
    });
    return found;
}

std::vector<SceneObject*> World::FindAllTagged(std::string_view tag) const {
    std::vector<SceneObject*> found;
    top_.ForEach([&](const SceneObject& object) {
        if (object.active_ && object.tag == tag) found.push_back(const_cast<SceneObject*>(&object));
        return object.active_;
    });
    return found;
}

// ---------------------------------------------------------------- Running a frame

void World::Enlist(Component& component, bool wanted) {
    // A component may get in here twice before it starts; StartNewOnes skips the second entry.
    if (wanted && !component.started_) starting_.push_back(&component);
    for (int list = 0; list < 3; ++list) {
        int& place = component.places_[list];
        if (wanted && component.wants_[list] && place < 0) {
            place = int(lists_[list].size());
            lists_[list].push_back(&component);
        } else if (!wanted && place >= 0) {
            // Only emptied, not erased, because Run may be in the middle of this list and the
            // others' places must stay right.
            lists_[list][place] = nullptr;
            place = -1;
        }
    }
}

void World::Run(List list, void (Component::*callback)()) {
    std::vector<Component*>& all = lists_[list];
    std::size_t i = 0;
    const std::size_t count = all.size();  // components that are added meanwhile begin in the next frame
    while (i < count) {
        // The try surrounds the loop, so it is entered again only after an exception. If entry 2
        // of 5 throws, i becomes 3 and the outer loop goes on with entries 3 and 4.
        try {
            for (; i < count; ++i)
                if (Component* component = all[i]; component && component->started_) (component->*callback)();
        } catch (...) {
            Component* component = all[i++];
            Guarded([] { throw; }, [&] { return component ? component->Path() : "something destroyed"; });
        }
    }
    // Closes the gaps: of A, null, B, the B moves to place 1 and the size becomes 2. The stored
    // place must change with it, or Enlist would later empty the wrong entry.
    std::size_t kept = 0;
    for (Component* component : all)
        if (component) all[component->places_[list] = int(kept++)] = component;
    all.resize(kept);
}

void World::StartNewOnes() {
    // The size is asked for each time, because a Start may add components.
    for (std::size_t i = 0; i < starting_.size(); ++i) {
        Component* component = starting_[i].Get();
        // An inactive component drops out of the list here; Enlist adds it again when it is
        // wanted.
        if (!component || component->started_ || !component->active_) continue;
        // Set before the call, so that a Start that throws isn't repeated.
        component->started_ = true;
        Guarded([&] { component->Start(); }, [&] { return component->Path(); });
    }
    starting_.clear();
}

void World::RunTasks() {
    // The count is taken once, so components that become busy meanwhile wait for the next frame.
    for (std::size_t i = 0, count = busy_.size(); i < count; ++i)
        if (Component* component = busy_[i].Get()) component->RunTasks();
    std::erase_if(busy_, [](const Ref<Component>& component) { return !component; });
}

void World::Update() {
    EnterLoadedScenes();
    StartNewOnes();
    // Seconds. After a longer frame, the fixed steps cover only this much time.
    constexpr float longest = 0.1f;
    // With a fixed step of 0.03, a rest of 0.01 and a frame of 0.06 make 0.07: two steps run and
    // 0.01 is left for the next frame.
    fixedRest_ = std::min(fixedRest_ + Time::Delta(), longest);
    for (; fixedRest_ >= Time::fixedStep; fixedRest_ -= Time::fixedStep) {
        Run(FixedUpdates, &Component::FixedUpdate);
        fixedStep.Raise();
    }
    Run(Updates, &Component::Update);
    RunTasks();
    // Run skips what hasn't started, so this second pass lets components made during Update take
    // part in this frame's LateUpdate.
    StartNewOnes();
}

void World::LateUpdate() {
    Run(LateUpdates, &Component::LateUpdate);
    RemoveDestroyed();
}

void World::RemoveDestroyed() {
    for (std::size_t i = 0; i < dyingLater_.size(); ++i)
        if (dyingLater_[i].object && dyingLater_[i].due <= Time::Now()) dyingLater_[i].object->Destroy();
    std::erase_if(dyingLater_,
                  [](const DyingLater& dying) { return !dying.object || dying.object->IsDying(); });
    // The size is read each time, so a component destroyed by another's OnDestroy still goes in
    // this pass.
    for (std::size_t i = 0; i < destroyedComponents_.size(); ++i)
        if (Component* component = destroyedComponents_[i].Get()) {
            SceneObject& object = *component->object_;
            object.Activate(*component, false);
            if (component->awake_)
                Guarded([&] { component->OnDestroy(); }, [&] { return component->Path(); });
            std::erase_if(object.components_, [&](const auto& one) { return one.get() == component; });
        }
    destroyedComponents_.clear();
    for (std::size_t i = 0; i < destroyed_.size(); ++i)
        if (SceneObject* object = destroyed_[i].Get()) Remove(*object);
    destroyed_.clear();
}

void World::TellDestroyed(SceneObject& object) {
    // Marked from the top down, but OnDestroy runs from the bottom up: the children's components
    // hear of it before the object's own, while the whole tree still exists.
    object.dying_ = true;
    for (std::size_t i = 0; i < object.children_.size(); ++i) TellDestroyed(*object.children_[i]);
    for (std::size_t i = 0; i < object.components_.size(); ++i)
        if (Component& component = *object.components_[i]; component.awake_)
            Guarded([&] { component.OnDestroy(); }, [&] { return component.Path(); });
}

void World::Remove(SceneObject& object) {
    if (!object.parent_) return;
    // Inactive first, then told, then detached. The tree is freed when end goes out of scope.
    object.SetActive(false);
    TellDestroyed(object);
    const std::unique_ptr<SceneObject> end = object.Detach();
}

template <class Tell>
void World::TellAll(Tell tell) {
    // Held by Ref, because one component's answer may destroy another that is still to be told.
    std::vector<Ref<Component>> all;
    for (Component* component : FindComponents<Component>()) all.push_back(component);
    for (const Ref<Component>& component : all)
        if (component) Guarded([&] { tell(*component); }, [&] { return component->Path(); });
}

void World::TellPause(bool paused) {
    TellAll([=](Component& component) { component.OnPause(paused); });
}
void World::TellFocus(bool focused) {
    TellAll([=](Component& component) { component.OnFocus(focused); });
}
void World::TellQuit() {
    TellAll([](Component& component) { component.OnQuit(); });
}

}  // namespace platform
