/*
 * Moves the layers of a controller through their states and collects what happened on the way, for
 * others to take afterwards. Advance goes through the layers in order: it moves what plays, ends a
 * finished fade and then lets Follow look for transitions, which start through Play and Begin.
 * `from` holds the state a layer is in, `to` the one it is fading to. Triggers used in a step are
 * reset after the last layer, so that one trigger can move several layers.
 */
#include "platform/animation/StatePlayer.h"

#include <glm/geometric.hpp>

#include "platform/core/Random.h"

namespace platform {

StatePlayer::StatePlayer(std::shared_ptr<const Controller> controller)
    : controller_(std::move(controller)), layers_(controller_->layers.size()) {
    // The parameters have to be there before the first Begin, because Weigh reads them. A layer
    // without states keeps state -1, and Move and Follow then leave it alone.
    for (const Controller::Parameter& parameter : controller_->parameters)
        parameters_.push_back(parameter.start);
    for (std::size_t i = 0; i < layers_.size(); ++i) {
        layers_[i].weight = controller_->layers[i].weight;
        if (!controller_->layers[i].states.empty())
            Begin(int(i), layers_[i].from, controller_->layers[i].start, 0);
    }
}

const Controller::State* StatePlayer::StateOf(int layer, const Playing& playing) const {
    return playing.state < 0 ? nullptr
                             : &controller_->layers[std::size_t(layer)].states[std::size_t(playing.state)];
}

const StatePlayer::Layer* StatePlayer::FindLayer(int layer) const {
    return layer >= 0 && layer < int(layers_.size()) ? &layers_[std::size_t(layer)] : nullptr;
}

int StatePlayer::FindState(int layer, std::string_view name) const {
    if (!FindLayer(layer)) return -1;
    const IndexByName& byName = controller_->layers[std::size_t(layer)].byName;
    const auto found = byName.find(name);
    return found == byName.end() ? -1 : found->second;
}

// The pointer leads into parameters_, which doesn't change its size after the constructor. Writing
// through it doesn't set changed_; Move notices the effect when it weighs the motions again.
float* StatePlayer::Find(std::string_view parameter) {
    const auto found = controller_->parameterByName.find(parameter);
    return found == controller_->parameterByName.end() ? nullptr : &parameters_[std::size_t(found->second)];
}

void StatePlayer::SetWeight(int layer, float weight) {
    if (!FindLayer(layer)) return;
    layers_[std::size_t(layer)].weight = std::clamp(weight, 0.f, 1.f);
    changed_ = true;
}

void StatePlayer::Begin(int layer, Playing& playing, int state, float fromTime) {
    const Controller::State& rules = controller_->layers[std::size_t(layer)].states[std::size_t(state)];
    if (rules.scatters && fromTime == 0) fromTime = Random::Looks().Value();
    // A lastTime of -1 lets an event at time 0 still happen in the first Move. With a start at
    // 0.3, the events before 0.3 count as past. The assignment also clears the weights and the
    // length, so Weigh has to come after it.
    playing = {.state = state, .time = fromTime, .lastTime = fromTime > 0 ? fromTime : -1};
    Weigh(*StateOf(layer, playing), playing);
    happenings_.push_back({Happening::Kind::Enter, layer, state});
    changed_ = true;
}

void StatePlayer::Play(int index, int state, float fadeSeconds, float fromTime) {
    Layer& layer = layers_[std::size_t(index)];
    // Cutting a fade short: if A is fading to B and C is played with a fade, A exits, B becomes
    // the frozen `from` and C enters as `to`. B exits when that fade ends. Without a fade, B exits
    // at once. So what has entered also exits, in order.
    if (layer.inTransition) {
        happenings_.push_back({Happening::Kind::Exit, index, layer.from.state});
        layer.from = std::move(layer.to);
        layer.isFromFrozen = true;
        ++layer.cuts;
    }
    // A layer that plays nothing yet has nothing to fade from and starts at once. Advance divides
    // by fadeSeconds, which is above 0 whenever inTransition is set.
    layer.inTransition = fadeSeconds > 0 && layer.from.state >= 0;
    layer.progress = 0;
    layer.fadeSeconds = fadeSeconds;
    if (layer.inTransition) return Begin(index, layer.to, state, fromTime);
    if (layer.from.state >= 0) happenings_.push_back({Happening::Kind::Exit, index, layer.from.state});
    layer.isFromFrozen = false;
    Begin(index, layer.from, state, fromTime);
}

// Works out how much each clip of a state counts, and how long the mix of them takes. If the parameters have
// exactly the values that belong to a clip (`Motion::at`), only this clip counts.
void StatePlayer::Weigh(const Controller::State& state, Playing& playing) const {
    const std::vector<Controller::Motion>& motions = state.motions;
    playing.seconds = motions.empty() ? 0 : motions.front().Seconds();
    if (motions.size() < 2) return;
    vec2 now(0);
    for (int i = 0; i < 2; ++i)
        if (state.blendBy[i] >= 0) now[i] = parameters_[std::size_t(state.blendBy[i])];
    // Each motion's weight falls from 1 at its own place to 0 at the place of another motion, and
    // the smallest result counts. With motions at 0, 1 and 3 and a parameter of 2, the first gets
    // -1, clamped to 0, and the others get 0.5 each.
    playing.weights.assign(motions.size(), 0);
    float sum = 0;
    for (std::size_t i = 0; i < motions.size(); ++i) {
        float weight = 1;
        for (const Controller::Motion& other : motions) {
            const vec2 way = other.at - motions[i].at;
            const float length = glm::dot(way, way);
            // A length of 0 is the motion itself or another at the same place. Such twins don't
            // push each other out but share the weight.
            if (length > 0) weight = std::min(weight, 1 - glm::dot(now - motions[i].at, way) / length);
        }
        sum += playing.weights[i] = std::clamp(weight, 0.f, 1.f);
    }
    playing.seconds = 0;
    for (std::size_t i = 0; i < motions.size(); ++i) {
        // Makes the weights add up to 1. If there is nothing to share out, the first motion counts
        // alone, which also avoids dividing by 0.
        playing.weights[i] = sum > 0 ? playing.weights[i] / sum : i == 0;
        playing.seconds += playing.weights[i] * motions[i].Seconds();
    }
}

void StatePlayer::Move(int layer, Playing& playing, float seconds) {
    const Controller::State* state = StateOf(layer, playing);
    if (!state) return;
    // The parameters may have changed since the last step, so a blend is weighed again. Its
    // length, by which the time below advances, changes with it.
    if (state->motions.size() > 1) {
        const std::vector<float> before = playing.weights;
        Weigh(*state, playing);
        changed_ = changed_ || before != playing.weights;
    }
    // The state plays faster or slower with a parameter: at 3 with a paceFits of 1.5, it runs
    // twice as fast. The lower limit avoids dividing by 0.
    const float pace =
        state->pace < 0 ? 1 : parameters_[std::size_t(state->pace)] / std::max(state->paceFits, .001f);
    const float before = playing.lastTime < 0 ? -1 : playing.time;
    // Time counts rounds, not seconds: 0.1 seconds of a state that lasts 2 seconds add 0.05. A
    // state without length is through at once.
    if (playing.seconds > 0)
        playing.time += seconds * state->speed * pace / playing.seconds;
    else
        playing.time = 1;
    if (!state->loop) playing.time = std::clamp(playing.time, 0.f, 1.f);
    changed_ = changed_ || playing.time != before;
    // Counts how often the event's moment had been passed before and has been passed now, and
    // reports the difference. In a loop with an event at 0.25, going from 0.9 to 2.3 takes the
    // count from 0 to 2, so the event happens twice, for 1.25 and 2.25. Without a loop it goes
    // from -1 to 0 once.
    for (const Controller::FrameEvent& event : state->events) {
        const float turns = state->loop                  ? std::floor(playing.time - event.time)
                            : playing.time >= event.time ? 0
                                                         : -1;
        const float turnsBefore = before < 0             ? -1
                                  : state->loop          ? std::floor(before - event.time)
                                  : before >= event.time ? 0
                                                         : -1;
        for (float turn = std::max(turnsBefore, -1.f); turn < turns; ++turn)
            happenings_.push_back({Happening::Kind::Event, layer, playing.state, &event});
    }
    // Turns the -1 of a state that has just begun into 0, so that an event at time 0 doesn't
    // happen again in the next step.
    playing.lastTime = std::max(before, 0.f);
}

bool StatePlayer::MayFollow(const Controller::Transition& transition, const Controller::State& state,
                            const Playing& playing) const {
    for (const Controller::Condition& condition : transition.conditions)
        if (!condition.Holds(IsUsed(condition.parameter) ? 0 : parameters_[std::size_t(condition.parameter)]))
            return false;
    if (transition.at <= 0) return true;
    // Without a loop, or after more than one round, it is enough that the moment has passed.
    // Otherwise the step has to cross it: with `at` 0.8, going from 0.7 to 0.85 does, but going on
    // to 0.9 doesn't, and the next chance is at 1.8.
    if (!state.loop || transition.at > 1) return playing.time >= transition.at;
    return std::floor(playing.time - transition.at) > std::floor(playing.lastTime - transition.at);
}

// True if this layer has already used the trigger in this step. The layers after it can still use it.
bool StatePlayer::IsUsed(int parameter) const {
    // Entries before usedByOthers_ come from earlier layers and are skipped. If layer 0 used
    // trigger 3, layer 1 starts its search behind that entry and still finds the trigger unused.
    return std::find(usedTriggers_.begin() + usedByOthers_, usedTriggers_.end(), parameter) !=
           usedTriggers_.end();
}

// Only notes the triggers; their values stay until Advance has gone through all layers. Parameters
// of other kinds aren't used up.
void StatePlayer::UseTriggers(const Controller::Transition& transition) {
    for (const Controller::Condition& condition : transition.conditions)
        if (controller_->parameters[std::size_t(condition.parameter)].kind ==
            Controller::Parameter::Kind::Trigger)
            usedTriggers_.push_back(condition.parameter);
}

static bool AskForTheSame(const Controller::Transition& one, const Controller::Transition& other) {
    for (const Controller::Condition& condition : one.conditions)
        for (const Controller::Condition& another : other.conditions)
            if (condition.parameter == another.parameter) return true;
    return false;
}

bool StatePlayer::Follow(int index) {
    const Layer& layer = layers_[std::size_t(index)];
    const Controller::Layer& rules = controller_->layers[std::size_t(index)];
    const Controller::State* state = StateOf(index, layer.from);
    // A fade isn't left by a transition. A trigger set meanwhile keeps its value if no other layer
    // uses it, because only used triggers are reset.
    if (!state || layer.inTransition) return false;
    // True if the layer is already in the target state, or in a state that has the target's first tag.
    const auto isThere = [&](const Controller::Transition& transition) {
        const Controller::State& to = rules.states[std::size_t(transition.to)];
        return transition.to == layer.from.state || (!to.tags.empty() && state->HasTag(to.tags.front()));
    };
    const Controller::Transition* next = nullptr;
    for (const Controller::Transition& transition : rules.fromAny)
        if (!next && MayFollow(transition, *state, layer.from) && !isThere(transition)) next = &transition;
    // Prefer a transition of the state itself to one from any state, if both ask for the same parameter.
    for (const Controller::Transition& transition : state->transitions) {
        // Once a transition from any state is found, one of the state's own can replace it only if
        // they share a parameter. Without such a find, the first own one that may be followed
        // wins.
        if ((next && !AskForTheSame(*next, transition)) || !MayFollow(transition, *state, layer.from))
            continue;
        next = &transition;
        break;
    }
    // Also use up the triggers of transitions that aren't needed, because the layer is already there.
    for (const Controller::Transition& transition : rules.fromAny)
        if (MayFollow(transition, *state, layer.from) && isThere(transition)) UseTriggers(transition);
    if (!next) return false;
    UseTriggers(*next);
    Play(index, next->to, next->seconds, next->from);
    return true;
}

bool StatePlayer::Advance(float seconds) {
    for (int index = 0; index < int(layers_.size()); ++index) {
        Layer& layer = layers_[std::size_t(index)];
        if (!layer.isFromFrozen) Move(index, layer.from, seconds);
        if (layer.inTransition) {
            Move(index, layer.to, seconds);
            layer.progress += seconds / layer.fadeSeconds;
            changed_ = changed_ || seconds > 0;
            // `to` has been moving during the fade, so it becomes `from` with its time kept and
            // doesn't start again. Follow can then already leave it in this same step.
            if (layer.progress >= 1) {
                happenings_.push_back({Happening::Kind::Exit, index, layer.from.state});
                layer.from = std::move(layer.to);
                layer.to = {};
                layer.inTransition = layer.isFromFrozen = false;
            }
        }
        usedByOthers_ = std::ptrdiff_t(usedTriggers_.size());
        // Transitions without a fade can follow one another within a step. The limit of 4 keeps
        // states that lead to each other from going round forever.
        for (int i = 0; i < 4 && Follow(index); ++i) {
        }
        // During a fade this is still the state being left.
        if (const Controller::State* state = StateOf(index, layer.from); state && !state->hooks.empty())
            happenings_.push_back({Happening::Kind::Update, index, layer.from.state});
    }
    for (const int trigger : usedTriggers_) parameters_[std::size_t(trigger)] = 0;
    usedTriggers_.clear();
    usedByOthers_ = 0;
    // changed_ starts as true, so the first call reports a change even if no time has passed.
    return std::exchange(changed_, false);
}

}  // namespace platform
