/*
 * Runs controllers on objects. A Player ties a StatePlayer, which keeps the states and parameters,
 * to a PoseMixer, which applies them to the object, and adds the hooks that the states ask for.
 * UpdateAll goes over the enabled animators twice: first they advance and move their objects, then
 * Tell passes on what happened. The Player is made in Awake, or earlier if a call needs it. Flags,
 * whole numbers and triggers are all kept as floats, so they share Set and Get.
 */
#include "platform/animation/Animator.h"

#include "platform/animation/Clip.h"
#include "platform/animation/PoseMixer.h"
#include "platform/animation/StateHook.h"
#include "platform/animation/StatePlayer.h"
#include "platform/core/Log.h"
#include "platform/core/Missing.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"

namespace platform {

COMPONENT(Animator, controller, speed, rootMotion, realTime, steps)

namespace {

std::vector<Animator*>& Running() {  // in the order in which they were enabled
    static std::vector<Animator*> all;
    return all;
}

// True if an animation with this number of steps a second moves in the frame that ends at `now`. With 0
// steps, it moves in every frame.
bool IsStep(float steps, double now, float frame) {
    // Moves when the count of whole steps changes within the frame. With 4 steps, a frame from
    // 1.24 to 1.26 goes from 4.96 to 5.04 and moves; the next one, to 1.28, stays within 5 and
    // doesn't. The count hangs on the clock alone, so animators with the same steps and clock move
    // together.
    return steps <= 0 || std::floor(now * steps) != std::floor((now - frame) * steps);
}

using Happening = StatePlayer::Happening;

}  // namespace

struct Animator::Player {
    Player(std::shared_ptr<Controller> rules, SceneObject& object) : states(rules), mixer(*rules, object) {
        for (const Controller::Layer& layer : rules->layers)
            for (const Controller::State& state : layer.states)
                for (const Controller::Hook& hook : state.hooks) AddHook(state, hook, object);
    }
    // The hooks are components of the object and would outlive the Player, so it removes them
    // itself. Some may be gone already, which the Ref shows.
    ~Player() {
        for (const auto& [state, hook] : hooks)
            if (hook) hook->Destroy();
    }

    void AddHook(const Controller::State& state, const Controller::Hook& rules, SceneObject& object) {
        const ComponentType* type = ComponentType::Find(rules.type);
        std::unique_ptr<Component> made = type ? type->make() : nullptr;
        StateHook* hook = dynamic_cast<StateHook*>(made.get());
        // Covers both an unknown type and a component that isn't a StateHook; the latter is
        // deleted with `made`.
        if (!hook) return LogError(rules.where, ": there is no StateHook \"", rules.type, "\"");
        // The object owns the hook from here on, and the list below keeps only a Ref to it.
        object.AddComponent(std::move(made));
        hooks.emplace_back(&state, hook);
        for (const auto& [name, text] : rules.fields)
            Guarded(
                [&] {
                    const ComponentField* field = type->FindField(name);
                    // Thrown so that Guarded treats an unknown name like a failure inside set, and
                    // reports the same place for both.
                    if (!field) throw std::runtime_error(Join("it has no \"", name, "\""));
                    field->set(*hook, {text, object});
                },
                [&] { return Join(rules.where, ": ", rules.type); });
    }

    State Describe(int layer, const StatePlayer::Playing& playing) const {
        const Controller::State* state = states.StateOf(layer, playing);
        if (!state) return {};
        // Only the first motion's clip counts for the travel. Without a clip, the travel runs over
        // the whole length.
        const Clip* clip = state->motions.empty() ? nullptr : state->motions.front().clip;
        const vec2 travel = clip ? clip->travel : vec2(0, 1);
        State told;
        told.name = state->name;
        told.group = state->group;
        if (!state->tags.empty()) told.tag = state->tags.front();
        told.time = playing.time;
        told.seconds = playing.seconds;
        // With travel from .2 to .6, a time of .3 gives .1 / .4 = .25. The lower limit of .001
        // prevents a division by zero when both ends are equal, and a loop stays at 1 once it has
        // passed the end.
        told.travel = std::clamp((playing.time - travel.x) / std::max(travel.y - travel.x, .001f), 0.f, 1.f);
        told.rules = state;
        return told;
    }

    StatePlayer states;
    PoseMixer mixer;
    std::vector<std::pair<const Controller::State*, Ref<StateHook>>> hooks;
};

Animator::Animator() = default;
Animator::~Animator() = default;

bool Animator::State::IsTagged(std::string_view wanted) const {
    // Asks the controller's state, because `tag` holds only the first of its tags.
    return rules && static_cast<const Controller::State*>(rules)->HasTag(wanted);
}

void Animator::Awake() {
    // A Player may exist already if somebody set parameters before; a restart would lose them.
    if (!player_) Restart();
}
void Animator::OnEnable() {
    Running().push_back(this);
}
void Animator::OnDisable() {
    // The Player stays, so an animator that is enabled again goes on from where it stopped.
    std::erase(Running(), this);
}

void Animator::SetController(std::shared_ptr<Controller> next) {
    // Setting the controller that already plays doesn't send it back to its start states.
    if (next == controller && player_) return;
    // Copies the names too, because the old controller may be deleted together with them.
    std::vector<std::pair<std::string, float>> kept;
    if (player_)
        for (const Controller::Parameter& parameter : player_->states.Rules().parameters)
            kept.emplace_back(parameter.name, *player_->states.Find(parameter.name));
    controller = std::move(next);
    Restart();
    // Comes after Restart, which gives the parameters their start values. Names that the new
    // controller lacks are dropped.
    for (const auto& [name, value] : kept)
        if (float* parameter = player_ ? player_->states.Find(name) : nullptr) *parameter = value;
}

void Animator::Restart() {
    // The new Player is built before the old one is released, so for a moment the hooks of both
    // can be on the object.
    player_ = controller ? std::make_shared<Player>(controller, GetObject()) : nullptr;
}

// ---------------------------------------------------------------- parameters

bool Animator::Has(std::string_view parameter) {
    if (!player_) Restart();
    return player_ && player_->states.Find(parameter);
}
void Animator::Set(std::string_view name, float value) {
    if (!player_) Restart();  // other code may set parameters before the animator is first active
    if (float* parameter = player_ ? player_->states.Find(name) : nullptr) *parameter = value;
}
float Animator::Get(std::string_view name) const {
    // Being const, this doesn't make a Player; before there is one, every parameter reads as 0.
    const float* parameter = player_ ? player_->states.Find(name) : nullptr;
    return parameter ? *parameter : 0;
}
void Animator::SetTrigger(std::string_view name) {
    // A missing trigger is reported, unlike other missing parameters, but not if there is no
    // controller at all.
    if (controller && !Has(name)) ReportMissing(Join(Path(), ": its controller has no trigger ", name));
    Set(name, 1);
}
void Animator::ResetTrigger(std::string_view name) {
    Set(name, 0);
}
void Animator::SetFlag(std::string_view name, bool value) {
    Set(name, value);
}
void Animator::SetWhole(std::string_view name, int value) {
    Set(name, float(value));
}
void Animator::SetNumber(std::string_view name, float value) {
    Set(name, value);
}
bool Animator::GetFlag(std::string_view name) const {
    return Get(name) != 0;
}
int Animator::GetWhole(std::string_view name) const {
    return int(Get(name));
}
float Animator::GetNumber(std::string_view name) const {
    return Get(name);
}

// ---------------------------------------------------------------- states

bool Animator::Play(std::string_view state, int layer, float fromTime) {
    return FadeTo(state, 0, layer, fromTime);
}

bool Animator::FadeTo(std::string_view state, float seconds, int layer, float fromTime) {
    if (!player_) Restart();
    // -1 stands for a missing Player as well as for an unknown state; both leave what plays
    // unchanged.
    const int index = player_ ? player_->states.FindState(layer, state) : -1;
    if (index < 0) return false;
    player_->states.Play(layer, index, seconds, fromTime);
    return true;
}

bool Animator::HasState(std::string_view state, int layer) const {
    return player_ && player_->states.FindState(layer, state) >= 0;
}

Animator::State Animator::GetState(int index) const {
    const StatePlayer::Layer* layer = player_ ? player_->states.FindLayer(index) : nullptr;
    return layer ? player_->Describe(index, layer->from) : State();
}
Animator::State Animator::GetNextState(int index) const {
    const StatePlayer::Layer* layer = player_ ? player_->states.FindLayer(index) : nullptr;
    return layer && layer->inTransition ? player_->Describe(index, layer->to) : State();
}
bool Animator::IsInTransition(int index) const {
    const StatePlayer::Layer* layer = player_ ? player_->states.FindLayer(index) : nullptr;
    return layer && layer->inTransition;
}
bool Animator::IsIn(std::string_view state, int index) const {
    const StatePlayer::Layer* layer = player_ ? player_->states.FindLayer(index) : nullptr;
    // Compares indices, so that a full and a short name both match. The check for >= 0 keeps an
    // unknown name, which gives a negative index, from matching a layer that plays nothing.
    return layer && layer->from.state >= 0 && player_->states.FindState(index, state) == layer->from.state;
}
int Animator::FindLayer(std::string_view name) const {
    // Reads the controller itself, so it works even before there is a Player.
    if (controller)
        for (std::size_t i = 0; i < controller->layers.size(); ++i)
            if (controller->layers[i].name == name) return int(i);
    return -1;
}
void Animator::SetLayerWeight(int layer, float weight) {
    if (player_) player_->states.SetWeight(layer, weight);
}

// ---------------------------------------------------------------- the frame

void Animator::Evaluate() {
    if (!player_) return;
    // No time passes here, and root motion is off in the next line, so the object gets its pose
    // without travelling. Nothing is told from here; that is left to UpdateAll.
    player_->states.Advance(0);
    player_->mixer.Apply(player_->states, false);
}

void Animator::Tell() {
    // Keep this `player_` until the end, because a listener may change the controller and so replace it.
    const std::shared_ptr<Player> player = player_;
    for (const Happening& happening : player->states.TakeHappenings()) {
        if (happening.kind == Happening::Kind::Event) {
            // Collects Refs first, because a listener may add or remove components while the event
            // goes round. One that has been destroyed in the meantime is skipped.
            std::vector<Ref<Component>> listeners;
            for (const auto& component : GetObject().GetComponents()) listeners.push_back(component.get());
            for (const Ref<Component>& listener : listeners)
                if (listener)
                    Guarded(
                        [&] { listener->OnAnimationEvent(happening.event->name, happening.event->value); },
                        [&] { return listener->Path(); });
            continue;
        }
        const StatePlayer::Layer& layer = player->states.GetLayers()[std::size_t(happening.layer)];
        // Finds the times that belong to the happening's state. The state being faded in is tried
        // first, which matters when a state changes to itself. If the layer has already left the
        // state, it is described as played once through, with time 1.
        const State state = player->Describe(
            happening.layer, layer.inTransition && layer.to.state == happening.state ? layer.to
                             : layer.from.state == happening.state
                                 ? layer.from
                                 : StatePlayer::Playing{.state = happening.state, .time = 1});
        for (const auto& [owner, hook] : player->hooks) {
            // Hooks hear only of the state they were declared in, and a hook may have been
            // destroyed by an earlier one.
            if (owner != state.rules || !hook) continue;
            Guarded(
                [&] {
                    if (happening.kind == Happening::Kind::Enter)
                        hook->OnStateEnter(*this, state, happening.layer);
                    if (happening.kind == Happening::Kind::Update)
                        hook->OnStateUpdate(*this, state, happening.layer);
                    if (happening.kind == Happening::Kind::Exit)
                        hook->OnStateExit(*this, state, happening.layer);
                },
                [&] { return hook->Path(); });
        }
    }
}

void Animator::UpdateAll() {
    // Works on a copy, because hooks and listeners may enable, disable or destroy animators, which
    // changes Running.
    std::vector<Ref<Animator>> all(Running().begin(), Running().end());
    for (const Ref<Animator>& animator : all) {
        if (!animator || !animator->IsActive() || !animator->player_) continue;
        Player& player = *animator->player_;
        const bool real = animator->realTime;
        const float frame = real ? Time::RealDelta() : Time::Delta();
        // Collects time in skipped frames too, so none is lost: with 4 steps a second and 60
        // frames, about 15 frames add up to one move of .25 seconds. The speed is applied as the
        // time comes in, so a change of speed doesn't affect time already collected.
        animator->waited_ += frame * animator->speed;
        if (!IsStep(animator->steps, real ? Time::RealNow() : Time::Now(), frame)) continue;
        // Hands over the collected time and sets it back to 0. If Advance returns false, the pose
        // isn't applied again.
        if (player.states.Advance(std::exchange(animator->waited_, 0.f)))
            player.mixer.Apply(player.states, animator->rootMotion);
    }
    // Tell listeners only after all animators have moved their objects, so that listeners see the new places.
    for (const Ref<Animator>& animator : all)
        if (animator && animator->player_ && animator->player_->states.HasHappenings()) animator->Tell();
}

}  // namespace platform
