/*
 * Turns what a StatePlayer plays into joint poses and property values of a scene object. Recorded
 * clips go first: ApplyToJoints samples each layer, crosses over to the next state during a
 * transition and lays the result over the skeleton's pose, first layer first. ApplyWritten then
 * mixes the written clips for each target and sets it. What BindJoints prepares fits one rig and
 * is made again when the skeleton has another. The poses of the layers last from call to call,
 * because frozen poses and transitions build on them. The controller and the object are held by
 * reference and must outlive the mixer.
 */
#include "platform/animation/PoseMixer.h"

#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"

namespace platform {
namespace {

// Gives the time within the clip, because the time of a loop goes on beyond the end of its clip.
float InClip(const Controller::State& state, float time) {
    // Time counts in clip lengths: 2.25 in a loop is a quarter into its third round. Without a
    // loop it stays as it is.
    return state.loop ? time - std::floor(time) : time;
}

}  // namespace

PoseMixer::PoseMixer(const Controller& rules, SceneObject& object)
    : rules_(rules),
      object_(object),
      poses_(rules.layers.size()),
      mixed_(rules.targets.size()),
      targets_(rules.targets.size()) {}

void PoseMixer::Apply(const StatePlayer& player, bool rootMotion) {
    // Looked up at the first Apply rather than in the constructor. The answer is kept, even if
    // there is no Skeleton.
    if (!std::exchange(hasLooked_, true)) skeleton_ = object_.GetComponent<Skeleton>();
    if (skeleton_ && skeleton_->rig) ApplyToJoints(player, rootMotion);
    if (!targets_.empty()) ApplyWritten(player);
}

// ---------------------------------------------------------------- Joints

template <class Do>
void PoseMixer::ForJointsBelow(const std::string& name, Do&& call) const {
    const int top = rig_->Find(name);
    if (top < 0) LogWarning(rules_.path, ": ", rig_->path, " has no joint \"", name, "\"");
    for (int joint = 0; top >= 0 && joint < int(rig_->GetJoints().size()); ++joint)
        if (rig_->IsBelow(joint, top)) call(std::size_t(joint));
}

void PoseMixer::BindJoints() {
    // Comes first, because ForJointsBelow searches rig_.
    rig_ = skeleton_->rig;
    bound_.clear();
    for (const auto& file : rules_.clipFiles) bound_.push_back(file->BindTo(*rig_));
    // Emptied for each layer before filling, since an empty list has its own meaning: the layer
    // moves all joints, or spares none.
    moves_.assign(rules_.layers.size(), {});
    spares_.assign(rules_.layers.size(), {});
    const std::size_t joints = rig_->GetJoints().size();
    for (std::size_t i = 0; i < rules_.layers.size(); ++i) {
        const Controller::Layer& layer = rules_.layers[i];
        if (!layer.joints.empty()) moves_[i].assign(joints, false);
        for (const std::string& name : layer.joints)
            ForJointsBelow(name, [&](std::size_t joint) { moves_[i][joint] = true; });
        if (!layer.spared.empty()) spares_[i].assign(joints, -1);
        // If two entries reach the same joint, the later one wins.
        for (const auto& [name, parameter] : layer.spared)
            ForJointsBelow(name, [&](std::size_t joint) { spares_[i][joint] = parameter; });
    }
}

void PoseMixer::Lay(const StatePlayer& player, int layer, float weight, std::vector<JointPose>& body) const {
    const std::vector<bool>& moves = moves_[std::size_t(layer)];
    const std::vector<int>& spares = spares_[std::size_t(layer)];
    const std::vector<JointPose>& pose = poses_[std::size_t(layer)].now;
    for (std::size_t joint = 0; joint < body.size(); ++joint) {
        if (!moves.empty() && !moves[joint]) continue;
        const int spare = spares.empty() ? -1 : spares[joint];
        // The higher the parameter, the less the joint follows this layer: at 0.25 a layer of
        // weight 0.8 counts 0.6, and from 1 on the joint keeps what the layers before gave it.
        const float follows = spare < 0 ? 1 : std::clamp(1 - player.Get(spare), 0.f, 1.f);
        if (follows > 0) Blend(body[joint], pose[joint], weight * follows);
    }
}

// Fades from one state's pose to the next. A joint goes on turning in the direction in which it began, so
// that an arm doesn't jump. It changes the direction only if its way gets nearly a full turn long.
void PoseMixer::Cross(LayerPose& pose, const StatePlayer::Layer& layer) {
    // A new transition shows in another target state, in progress that falls back, or in a number
    // of joints that doesn't fit. Otherwise the ways of the last call go on.
    const bool begins =
        pose.next != layer.to.state || layer.progress < pose.progress || pose.ways.size() != pose.now.size();
    pose.next = layer.to.state;
    pose.progress = layer.progress;
    pose.ways.resize(pose.now.size());
    // A quaternion and its negative are the same turn, but glm::mix goes a different way round for
    // each. So the sign nearer to the last one is kept.
    const auto keepSide = [](quat turn, quat& last) { last = glm::dot(turn, last) < 0 ? -turn : turn; };
    for (std::size_t joint = 0; joint < pose.now.size(); ++joint) {
        JointPose& now = pose.now[joint];
        LayerPose::Way& way = pose.ways[joint];
        // Starting both ends at the current turn makes keepSide choose the shorter way for the
        // target.
        if (begins) way = {now.turn, now.turn};
        keepSide(now.turn, way.from);
        keepSide(scratch_[joint].turn, way.to);
        // The turn that this gives is replaced below by the one along the kept way.
        Blend(now, scratch_[joint], layer.progress);
        constexpr float nearlyAllRound = -.8f;
        // A dot product of -0.8 means a way of about 286 degrees. Turning the sign gives 0.8,
        // about 74 degrees the other way, and the next call goes on from there.
        if (glm::dot(way.from, way.to) < nearlyAllRound) way.to = -way.to;
        now.turn = glm::mix(way.from, way.to, std::min(layer.progress, 1.f));
    }
}

void PoseMixer::ApplyToJoints(const StatePlayer& player, bool rootMotion) {
    if (rig_ != skeleton_->rig) BindJoints();
    std::vector<JointPose>& body = skeleton_->EditPose();
    for (std::size_t i = 0; i < poses_.size(); ++i) {
        const StatePlayer::Layer& layer = player.GetLayers()[i];
        LayerPose& pose = poses_[i];
        // A changed count means that the layer was cut off. Its last pose has to be saved here,
        // before Sample writes over it.
        if (pose.cuts != layer.cuts) {
            pose.frozen = pose.now;
            pose.cuts = layer.cuts;
        }
        bool moves = true;
        if (layer.isFromFrozen)
            pose.now = pose.frozen;
        else
            moves = Sample(player, int(i), layer.from, pose.now);
        float weight = moves ? layer.weight : 0;
        // Forgets the target, so that a later transition to the same state counts as a new one.
        if (!layer.inTransition) pose.next = -1;
        if (layer.inTransition) {
            const bool nextMoves = Sample(player, int(i), layer.to, scratch_);
            if (moves && nextMoves)
                Cross(pose, layer);
            else if (nextMoves)
                std::swap(pose.now, scratch_);
            // If only one of the two states has a recorded clip, its pose is used alone and the
            // layer's weight fades instead.
            weight = layer.weight * Between(float(moves), float(nextMoves), layer.progress);
        }
        // The sizes differ when, for example, a pose was frozen before anything was sampled. Lay
        // needs one pose for each joint of the body.
        if (weight <= 0 || pose.now.size() != body.size()) continue;
        // At full weight over all joints nothing of the old body would remain, so it is simply
        // copied.
        if (i == 0 && weight == 1 && moves_[i].empty()) {
            body = pose.now;
            continue;
        }
        Lay(player, int(i), weight, body);
    }
    // Has to follow the layers, because it takes the travel back out of the pose that they have
    // just written.
    if (rootMotion) Travel(player);
    skeleton_->PoseChanged();
}

bool PoseMixer::Sample(const StatePlayer& player, int layer, const StatePlayer::Playing& playing,
                       std::vector<JointPose>& pose) {
    const Controller::State* state = player.StateOf(layer, playing);
    if (!state) return false;
    const auto rest = [&](std::vector<JointPose>& to) {
        to.resize(rig_->GetJoints().size());
        for (std::size_t joint = 0; joint < to.size(); ++joint) to[joint] = rig_->GetJoints()[joint].rest;
    };
    const float time = InClip(*state, playing.time);
    float sum = 0;
    std::vector<JointPose> other;
    for (std::size_t i = 0; i < state->motions.size(); ++i) {
        const Controller::Motion& motion = state->motions[i];
        const float weight = playing.weights.empty() ? 1 : playing.weights[i];
        if (!motion.clip || weight <= 0) continue;
        // The first clip that counts is sampled straight into pose, the later ones into other, to
        // be blended in.
        std::vector<JointPose>& to = sum > 0 ? other : pose;
        // Sets the size too. Starting at rest keeps joints that a clip leaves alone from showing
        // an earlier sample.
        rest(to);
        motion.clip->Sample(time, bound_[std::size_t(motion.file)], to);
        sum += weight;
        if (&to == &pose) continue;
        // Dividing by the sum so far gives a weighted mean: weights 0.5, 0.3 and 0.2 blend in the
        // second clip by 0.375 and the third by 0.2. The weights needn't add up to 1.
        for (std::size_t joint = 0; joint < pose.size(); ++joint)
            Blend(pose[joint], other[joint], weight / sum);
    }
    // If false, pose is untouched.
    return sum > 0;
}

// Moves the whole object over the floor as far as the first layer's clips would otherwise move only its body.
void PoseMixer::Travel(const StatePlayer& player) {
    if (player.GetLayers().empty()) return;
    const StatePlayer::Layer& layer = player.GetLayers()[0];
    const float next = layer.inTransition ? std::min(layer.progress, 1.f) : 0;
    // A frozen pose stands still and adds no travel; the next state adds its share as it comes in.
    vec3 way = layer.isFromFrozen ? vec3(0) : TakeTravel(player, layer.from, 1 - next);
    if (layer.inTransition) way += TakeTravel(player, layer.to, next);
    // The way is in the object's own axes, so it is scaled and turned before it is added to the
    // position.
    object_.SetLocalPosition(object_.GetLocalPosition() +
                             object_.GetLocalTurn() * (way * object_.GetLocalScale()));
}

vec3 PoseMixer::TakeTravel(const StatePlayer& player, const StatePlayer::Playing& playing, float amount) {
    const Controller::State* state = player.StateOf(0, playing);
    // Only the first motion of a state makes the object travel, whatever the weights of the
    // others.
    if (!state || state->motions.empty() || !state->motions[0].clip) return vec3(0);
    const Clip& clip = *state->motions[0].clip;
    const Clip::Track* track = clip.FindTravel();
    const int joint = track ? bound_[std::size_t(state->motions[0].file)][std::size_t(track->joint)] : -1;
    if (joint < 0) return vec3(0);
    const float now = InClip(*state, playing.time), before = InClip(*state, std::max(playing.lastTime, 0.f));
    const vec3 start = Clip::PositionAt(*track, 0), at = Clip::PositionAt(*track, now);
    vec3 step = at - Clip::PositionAt(*track, before);
    // The loop has started again. At an even 2 units a round, going from 0.9 to 0.1 gives 0.2 -
    // 1.8 = -1.6, and the whole round added makes it 0.4.
    if (now < before) step += Clip::PositionAt(*track, 1) - start;
    const int parent = rig_->GetJoints()[std::size_t(joint)].parent;
    // The track is relative to the joint's parent, whose matrix turns it into the axes of the
    // model.
    const glm::mat3 axes =
        parent < 0 ? glm::mat3(1) : glm::mat3(skeleton_->GetMatrices()[std::size_t(parent)]);
    // Height is dropped, so that bobbing up and down stays in the joint.
    const auto alongFloor = [&](vec3 way) {
        const vec3 turned = axes * way;
        return vec3(turned.x, 0, turned.z);
    };
    // Takes the way since the clip's start out of the joint, or the body would move twice: with
    // the object and within it. The inverse leads back to the parent's axes.
    skeleton_->EditPose()[std::size_t(joint)].position -=
        glm::inverse(axes) * alongFloor(at - start) * amount;
    return alongFloor(step) * amount;
}

// ---------------------------------------------------------------- Clips written in the controller's file

// True if the target is a morph, which changes a model's shape. Morphs are added up from 0 each time; other
// targets keep their last value while no clip sets them.
bool PoseMixer::IsMorph(int target) const {
    return rules_.targets[std::size_t(target)].property.starts_with("morph.");
}

void PoseMixer::ApplyWritten(const StatePlayer& player) {
    for (std::size_t i = 0; i < mixed_.size(); ++i) {
        mixed_[i].weight = 0;
        if (IsMorph(int(i))) mixed_[i].value = {};
    }
    for (int i = 0; i < int(poses_.size()); ++i) {
        const StatePlayer::Layer& layer = player.GetLayers()[std::size_t(i)];
        const float next = layer.inTransition ? std::min(layer.progress, 1.f) : 0;
        // The two states share the layer's weight: at weight 0.5 and progress 0.25 they get 0.375
        // and 0.125.
        if (!layer.isFromFrozen) Collect(player, i, layer.from, layer.weight * (1 - next));
        if (layer.inTransition) Collect(player, i, layer.to, layer.weight * next);
    }
    // Set only after all layers are collected, so that a target never shows a value mixed halfway.
    for (std::size_t i = 0; i < targets_.size(); ++i)
        if (mixed_[i].weight > 0 || IsMorph(int(i))) Set(targets_[i], mixed_[i].value);
}

void PoseMixer::Collect(const StatePlayer& player, int layer, const StatePlayer::Playing& playing,
                        float weight) {
    const Controller::State* state = player.StateOf(layer, playing);
    if (!state) return;
    for (std::size_t i = 0; i < state->motions.size(); ++i) {
        const WrittenClip* clip = state->motions[i].written;
        const float share = weight * (playing.weights.empty() ? 1 : playing.weights[i]);
        if (!clip || share <= 0) continue;
        for (const WrittenClip::Track& track : clip->tracks) {
            Mixed& mixed = mixed_[std::size_t(track.target)];
            // Written tracks count in seconds: halfway through a clip of 3 seconds is 1.5.
            WrittenValue value = track.At(InClip(*state, playing.time) * clip->seconds);
            if (IsMorph(track.target)) {
                // Morphs aren't divided by the total weight, so a lone clip with a share of 0.2
                // gives a fifth of its value. Other targets would get all of it.
                mixed.value.numbers += value.numbers * share;
                continue;
            }
            mixed.weight += share;
            // A running mean, in which the first clip has amount 1 and replaces the old value. 10
            // with share 0.6, then 20 with share 0.2, moves by 0.25 to 12.5.
            const float amount = share / mixed.weight;
            // Words can't be averaged, so a later one takes over if it has at least half of the
            // weight so far.
            if (value.kind == WrittenValue::Kind::Word ? amount >= .5f : amount >= 1)
                mixed.value = std::move(value);
            else
                mixed.value.numbers += (value.numbers - mixed.value.numbers) * amount;
        }
    }
}

void PoseMixer::Resolve(Target& target, const Controller::Target& rules) {
    using What = Target::What;
    const auto missing = [&](const auto&... reason) {
        // Set passes over a Missing target without resolving it again, so this is logged once and
        // not at every Apply.
        target.what = What::Missing;
        LogError(object_.Path(), ": ", reason..., ", which ", rules_.path, " moves");
    };
    SceneObject* object = rules.object == "." ? &object_ : object_.Find(rules.object);
    if (!object) return missing("there is no \"", rules.object, "\"");
    target.object = object;
    const std::string_view property = rules.property;
    const std::size_t dot = property.find('.');
    if (property == "position")
        target.what = What::Position;
    else if (property == "degrees")
        target.what = What::Degrees;
    else if (property == "scale")
        target.what = What::Scale;
    else if (property == "active")
        target.what = What::Active;
    else if (property.starts_with("morph.")) {
        target.component = object->FindComponentAbove<Skeleton>();
        target.morph = property.substr(6);
        if (!target.component) return missing("there is no Skeleton for \"", property, "\"");
        target.what = What::Morph;
    } else {
        // Anything else is a component type and a field with a dot between them. IsA lets the name
        // of a base type match too.
        for (const auto& component : object->GetComponents()) {
            const ComponentType* type = ComponentType::Find(ComponentType::NameOf(*component));
            if (!type || dot == property.npos || !type->IsA(property.substr(0, dot))) continue;
            target.component = component.get();
            target.field = type->FindField(property.substr(dot + 1));
        }
        if (!target.field) return missing(rules.object, " has no \"", property, "\"");
        target.what = What::Field;
    }
}

void PoseMixer::Set(Target& target, const WrittenValue& value) {
    using What = Target::What;
    // Resolved at first use, and again once the object is gone. The index comes from the address,
    // so target must be an element of targets_, which runs parallel to the controller's targets.
    if (target.what == What::Unknown || (target.what != What::Missing && !target.object))
        Resolve(target, rules_.targets[std::size_t(&target - targets_.data())]);
    const vec3 three(value.numbers);
    switch (target.what) {
        case What::Unknown:
        case What::Missing:
            return;
        case What::Position:
            return target.object->SetLocalPosition(three);
        case What::Degrees:
            return target.object->SetLocalDegrees(three);
        case What::Scale:
            // A single number scales all three axes alike.
            return target.object->SetLocalScale(value.count == 1 ? vec3(three.x) : three);
        case What::Active:
            // Any word other than "false" switches the object on.
            return target.object->SetActive(value.word != "false");
        case What::Morph:
            return static_cast<Skeleton&>(*target.component).SetMorph(target.morph, three.x);
        case What::Field:
            break;
    }
    std::string text = value.ToText();
    // Fields are set from text, so an unchanged value is skipped.
    if (text == target.applied) return;
    // Stored before the call, so a text that fails to be set isn't tried again until it changes.
    target.applied = std::move(text);
    Guarded([&] { target.field->set(*target.component, {target.applied, *target.object}); },
            [&] { return Join(target.object->Path(), ", moved by ", rules_.path); });
}

}  // namespace platform
