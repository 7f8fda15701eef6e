/*
 * Lets a person react to a card and makes the thing that goes with it. Of looks up a card's
 * reaction and model in a table read from the assets; Begin starts the reaction on body and face,
 * SetStrength sets how much the body's layer counts, and End takes it back. Begin leaves that
 * weight alone, so the caller has to raise it with SetStrength.
 */
#include "ui/video/cards/CardAct.h"

#include <algorithm>
#include <array>
#include <charconv>
#include <map>

#include "characters/avatar/BipedBones.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "platform/animation/Animator.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/render/Model.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/Layers.h"
#include "platform/scene/World.h"

using namespace platform;

namespace {

constexpr std::string_view file = "Cards/acts.tsv", layer = "reactions";

// Also the list of allowed reactions: ReadActs refuses others, so that faces.at in Begin finds
// each one. The reaction of the fallback in Of has to be here too.
const std::map<std::string_view, std::string_view> faces = {
    {"hello", "face_happy"},         {"gasp", "face_surprised"}, {"cheer", "face_happy"},
    {"clap", "face_happy"},          {"point", "face_smile"},    {"explain", "face_talk"},
    {"ponder", "face_neutralHAPPY"}, {"shrug", "face_sad"},      {"whisper", "face_talk"},
    {"boogie", "face_happy"},        {"bow", "face_smile"},      {"cry", "face_sad"},
    {"argue", "face_angry"},         {"peer", "face_surprised"}, {"listen", "face_smile"},
    {"present", "face_smile"},       {"sing", "face_talk"},      {"strike", "face_smile"},
    {"taste", "face_happy"},         {"blank", "face_sad"}};

std::map<std::int64_t, CardAct> ReadActs() {
    std::map<std::int64_t, CardAct> acts;
    // A file that can't be read counts as empty, and then every card gets the fallback.
    const std::string text = Files::Read(Files::Assets() / file).value_or("");
    int number = 0;
    for (const std::string_view line : Split(text, '\n')) {
        // The first line is skipped but counted all the same, so that a logged number matches the
        // line in the file.
        if (++number == 1 || line.empty()) continue;
        const auto cells = Split(line, '\t');
        std::int64_t card = 0;
        std::from_chars(cells[0].data(), cells[0].data() + cells[0].size(), card);
        // Text that isn't a number leaves card at 0 and is refused here. If a card comes twice,
        // the later line wins.
        if (card > 0 && cells.size() == 3 && faces.contains(cells[1]))
            acts[card] = {std::string(cells[1]), std::string(cells[2])};
        else
            LogError("assets/", file, ":", number,
                     ": write a card's number, a reaction and a model, with tabs between");
    }
    return acts;
}

// Whether a visible thing hangs at the joint, or a piece of a tool or an instrument (`hook_extern…`).
bool HoldsSomething(const SceneObject& joint) {
    bool full = false;
    joint.ForEach([&](const SceneObject& thing) {
        full = full || (thing.IsActive() &&
                        (thing.GetComponent<Renderer>() || thing.name.starts_with("hook_extern")));
        return !full;
    });
    return full;
}

}  // namespace

const CardAct& CardAct::Of(std::int64_t card) {
    // Read on the first call and kept until the program ends, so the returned reference stays
    // valid, but later edits to the file go unnoticed.
    static const std::map<std::int64_t, CardAct> acts = ReadActs();
    static const CardAct atALoss{"blank", "house/gag_question"};
    const auto found = acts.find(card);
    return found == acts.end() ? atALoss : found->second;
}

void CardAct::Begin(PlayerCustomizer& person) const {
    if (const Ref<Animator> body = person.CurrentAnimatorRoot(); body && body->FindLayer(layer) >= 0) {
        body->Play(Join("react_", reaction), body->FindLayer(layer));
        if (const BipedBones* hands = person.bipedBones.Get()) {
            // Act with a free hand. If both are full, the right one acts with its bow, spoon or stick. Things
            // at the trunk, such as a guitar, count as held by the left hand.
            Skeleton& joints = *hands->GetObject().FindComponentAbove<Skeleton>();
            const bool left = std::ranges::any_of(std::array{"grip_l", "chest", "hips"}, [&](auto* joint) {
                return HoldsSomething(joints.Joint(joint));
            });
            // Only asked when the left is free: with a guitar at the chest and a stick in grip_r,
            // left is 1 and right 0.
            const bool right = !left && HoldsSomething(joints.Joint("grip_r"));
            body->SetNumber("left_hand_full", left);
            body->SetNumber("right_hand_full", right);
        }
        body->SetFlag("acts", true);
    }
    if (const Ref<Animator> face = person.GetAnimatorExpression()) face->FadeTo(faces.at(reaction), .15f);
}

void CardAct::End(PlayerCustomizer& person) {
    SetStrength(person, 0);
    if (const Ref<Animator> body = person.CurrentAnimatorRoot()) body->SetFlag("acts", false);
    if (const Ref<Animator> face = person.GetAnimatorExpression()) face->FadeTo("face_neutralHAPPY", .4f);
}

void CardAct::SetStrength(PlayerCustomizer& person, float strength) {
    if (const Ref<Animator> body = person.CurrentAnimatorRoot(); body && body->FindLayer(layer) >= 0)
        body->SetLayerWeight(body->FindLayer(layer), strength);
}

// Adds a new holder to the scene with each call. The corrections below sit on the inner thing, so
// the holder can be moved, turned and scaled without undoing them.
SceneObject& CardAct::MakeProp() const {
    SceneObject& holder = World::Get().GetScene().AddChild("Gag");
    auto made = std::make_unique<SceneObject>("Thing");
    made->layer = Layers::Named("People");  // the video room's camera sees only people and backdrops
    made->AddComponent<ModelRenderer>().model = Model::Load(prop);
    SceneObject& thing = holder.AddChild(std::move(made));
    const Box bounds = thing.NeedComponent<ModelRenderer>().GetBounds();
    const vec3 size = bounds.Size();
    // The longest side becomes 1: a size of 4, 2, 1 gives .25. The .01 keeps an empty model from
    // dividing by zero.
    const float scale = 1 / std::max({size.x, size.y, size.z, .01f});
    // Tip the thing towards the camera, a flat one most, so that the player can recognise it.
    const quat tipped = TurnFromDegrees({size.y < .5f * size.z ? 55 : 8, 0, 0});
    // The centre is turned and scaled like the model itself, then negated, so that it lands on the
    // holder's origin, around which the holder turns.
    thing.SetLocalPosition(tipped * -bounds.Centre() * scale);
    thing.SetLocalTurn(tipped);
    thing.SetLocalScale(scale);
    return holder;
}
