/*
 * Implements the scene tree: ownership of children, the active state that flows down from the
 * root, and places relative to the parent. Changes to the tree or to an active flag end in
 * RefreshActive, which walks down and has Activate run the component callbacks. Changes of place
 * end in Moved, which marks the matrices of the whole subtree stale; GetMatrix rebuilds them when
 * asked. Callbacks may change the tree while it is being walked, so flags are stored before
 * callbacks run and checked again afterwards. Destruction is only queued here, in the World's
 * lists.
 */
#include "platform/scene/SceneObject.h"

#include <glm/gtc/matrix_inverse.hpp>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/World.h"

namespace platform {

// One counter for all objects, raised by SetParent and SetIndex; AddChild alone leaves it as it
// is.
std::uint32_t SceneObject::rearrangements_ = 0;

SceneObject::SceneObject(std::string name) : name(std::move(name)) {}
SceneObject::~SceneObject() = default;

// ---------------------------------------------------------------- Parents and children

SceneObject& SceneObject::AddChild(std::string childName) {
    return AddChild(std::make_unique<SceneObject>(std::move(childName)));
}

SceneObject& SceneObject::AddChild(std::unique_ptr<SceneObject> child, int index) {
    SceneObject& added = *child;
    // A negative index, or one past the end, puts the child last.
    const std::size_t place = index < 0 ? children_.size() : std::min(std::size_t(index), children_.size());
    children_.insert(children_.begin() + place, std::move(child));
    added.parent_ = this;
    // Must come before RefreshActive, whose callbacks may ask for the place in the world and would
    // otherwise get a matrix computed without this parent.
    added.Moved();
    added.RefreshActive();
    return added;
}

// Needs a parent. The active flag stays as it was, so moving between two active parents triggers
// no OnDisable or OnEnable.
std::unique_ptr<SceneObject> SceneObject::Detach() {
    const int index = GetIndex();
    std::unique_ptr<SceneObject> self = std::move(parent_->children_[index]);
    parent_->children_.erase(parent_->children_.begin() + index);
    parent_ = nullptr;
    return self;
}

void SceneObject::SetParent(SceneObject& parent, bool keepPlaceInWorld) {
    // Putting an object below itself would make a cycle of owners cut off from the tree.
    for (const SceneObject* above = &parent; above; above = above->parent_)
        if (above == this) throw std::logic_error(Path() + " can't be put into itself");
    if (!parent_) throw std::logic_error(Path() + " has no owner to take it from; use AddChild");
    if (parent_ == &parent) return;
    // Read before the move, since these values depend on the old parent.
    const vec3 position = GetPosition(), scale = GetScale();
    const quat turn = GetTurn();
    parent.AddChild(Detach());
    ++rearrangements_;
    if (!keepPlaceInWorld) return;
    SetPosition(position);
    SetTurn(turn);
    // A world scale of 2 under a parent of scale 4 becomes a local scale of 0.5.
    SetLocalScale(scale / parent.GetScale());
}

int SceneObject::GetIndex() const {
    if (!parent_) return 0;
    const auto at = std::find_if(parent_->children_.begin(), parent_->children_.end(),
                                 [&](const auto& child) { return child.get() == this; });
    return int(at - parent_->children_.begin());
}

void SceneObject::SetIndex(int index) {
    if (!parent_) return;
    auto& siblings = parent_->children_;
    const auto from = siblings.begin() + GetIndex();
    const auto to = siblings.begin() + std::clamp(index, 0, int(siblings.size()) - 1);
    // Rotating shifts the siblings in between by one and keeps their order. In A B C D, moving A
    // to 2 gives B C A D; moving D to 1 gives A D B C.
    if (from < to)
        std::rotate(from, from + 1, to + 1);
    else
        std::rotate(to, from, from + 1);
    ++rearrangements_;
    Moved();
}

SceneObject* SceneObject::Find(std::string_view path) const {
    const std::size_t slash = path.find('/');
    const std::string_view first = path.substr(0, slash);
    for (const auto& child : children_) {  // own children first, then those farther below
        // A dying child is passed over with everything below it, although it is still in the list.
        if (child->name != first || child->dying_) continue;
        if (slash == path.npos) return child.get();
        // If the rest of the path isn't below this child, the search goes on, so a second sibling
        // of the same name gets its chance.
        if (SceneObject* found = child->Find(path.substr(slash + 1))) return found;
    }
    for (const auto& child : children_)
        if (SceneObject* found = child->dying_ ? nullptr : child->Find(path)) return found;
    return nullptr;
}

SceneObject& SceneObject::Need(std::string_view path) const {
    if (SceneObject* found = Find(path)) return *found;
    throw std::runtime_error(Join(Path(), " has no \"", path, "\" in it"));
}

std::string SceneObject::Path() const {
    if (!parent_ || parent_->isRoot_) return name;
    return parent_->Path() + "/" + name;
}

void SceneObject::Destroy(float afterSeconds) {
    // Until the time comes the object isn't marked as dying, so Find still returns it.
    if (afterSeconds > 0) {
        World::Get().dyingLater_.push_back({this, Time::Now() + afterSeconds});
        return;
    }
    // The exchange lets an object into the destroyed list only once, however often this is called.
    if (std::exchange(dying_, true)) return;
    World::Get().destroyed_.push_back(this);
}

// ---------------------------------------------------------------- Switching on and off

void SceneObject::SetActive(bool active) {
    if (activeSelf_ == active) return;
    activeSelf_ = active;
    RefreshActive();
}

void SceneObject::RefreshActive() {
    // An object with no parent that isn't the root counts as inactive, so a tree built on its own
    // stays asleep until it is added to an active one.
    const bool active = activeSelf_ && (isRoot_ || (parent_ && parent_->active_));
    if (active == active_) return;
    active_ = active;
    const Ref<SceneObject> self = this;
    // Callbacks may add components and children. Skip these, because `AddComponent` and `AddChild` have
    // already switched them on or off.
    for (std::size_t i = 0, count = components_.size(); i < count && i < components_.size(); ++i) {
        if (active_ != active) return;  // a callback has switched the object back
        Activate(*components_[i], active && components_[i]->enabled_);
    }
    for (std::size_t i = 0, count = children_.size(); i < count && i < children_.size(); ++i) {
        if (!self || active_ != active) return;
        const SceneObject* const child = children_[i].get();
        children_[i]->RefreshActive();
        const bool hasLeft = i >= children_.size() || children_[i].get() != child;
        // The next child has slid into this slot, so it must be visited again. If A leaves A B C
        // at i = 0, i wraps below zero, the loop's ++i brings it back to 0, where B now is, and
        // count drops to 2.
        if (hasLeft) --i, --count;
    }
}

void SceneObject::Activate(Component& component, bool active) {
    if (component.active_ == active) return;
    const auto where = [&] { return component.Path(); };
    // Set before any callback, so that a nested call for the same state returns at once and a
    // nested switch back shows up in the checks below.
    component.active_ = active;
    if (active) {
        if (!std::exchange(component.awake_, true)) Guarded([&] { component.Awake(); }, where);
        if (!component.active_) return;  // Awake has disabled the component
        Guarded([&] { component.OnEnable(); }, where);
        // OnEnable may have disabled the component again; enlisting it then would have it updated
        // while inactive.
        if (component.active_) World::Get().Enlist(component, true);
    } else {
        World::Get().Enlist(component, false);
        // This is the object's flag, not the component's: a component disabled by itself keeps its
        // routines.
        if (!active_) component.StopAllRoutines();
        component.heardWhileEnabled_.clear();
        Guarded([&] { component.OnDisable(); }, where);
    }
}

Component& SceneObject::AddComponent(std::unique_ptr<Component> component) {
    Component& added = *component;
    added.object_ = this;
    components_.push_back(std::move(component));
    // Owner and list entry are set by now, so Awake can use GetObject and find its siblings. On an
    // inactive object this does nothing, and Awake waits until the object becomes active.
    Activate(added, active_ && added.enabled_);
    return added;
}

// ---------------------------------------------------------------- Place and size

void SceneObject::Moved() {
    ++moves_;
    matrixIsStale_ = true;
    // Goes on even below children that are already stale, because each one's move count must grow
    // too.
    for (const auto& child : children_) child->Moved();
}

void SceneObject::SetLocalPosition(vec3 position) {
    if (position == position_) return;
    position_ = position;
    Moved();
}

void SceneObject::SetLocalTurn(quat turn) {
    if (turn == turn_) return;
    turn_ = turn;
    Moved();
}

void SceneObject::SetLocalScale(vec3 scale) {
    if (scale == scale_) return;
    scale_ = scale;
    Moved();
}

const mat4& SceneObject::GetMatrix() const {
    if (matrixIsStale_) {
        const glm::mat3 turn = glm::mat3_cast(turn_);
        // The columns are the turned axes stretched by the scale, then the position: scale first,
        // then turn, then shift. Unturned, with x scale 2 and position x 5, a local x of 1 lands
        // at 7.
        const mat4 local(vec4(turn[0] * scale_.x, 0), vec4(turn[1] * scale_.y, 0),
                         vec4(turn[2] * scale_.z, 0), vec4(position_, 1));
        matrix_ = parent_ ? parent_->GetMatrix() * local : local;
        matrixIsStale_ = false;
    }
    return matrix_;
}

quat SceneObject::GetTurn() const {
    // Normalised so that rounding errors don't build up along a chain of parents.
    return parent_ ? glm::normalize(parent_->GetTurn() * turn_) : turn_;
}
vec3 SceneObject::GetScale() const {
    // Multiplied axis by axis, without regard to turns between parent and child.
    return parent_ ? parent_->GetScale() * scale_ : scale_;
}
vec3 SceneObject::ToLocal(vec3 world) const {
    return vec3(glm::inverse(GetMatrix()) * vec4(world, 1));
}
void SceneObject::SetPosition(vec3 position) {
    // Undoes the parent's whole matrix: under an unturned parent at x 10 with scale 2, world x 14
    // becomes local x 2.
    SetLocalPosition(parent_ ? parent_->ToLocal(position) : position);
}
void SceneObject::SetTurn(quat turn) {
    // The world turn is parent times local, so the parent's inverse must stand on the left.
    SetLocalTurn(parent_ ? glm::normalize(glm::inverse(parent_->GetTurn()) * turn) : turn);
}
void SceneObject::LookAt(vec3 point) {
    SetTurn(TurnTowards(point - GetPosition()));
}

}  // namespace platform
