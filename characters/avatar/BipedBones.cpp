/*
 * Gives a body its places for held things and the capsules by which it can be clicked. FindBones
 * looks up the joints of the Skeleton above and hangs five fixed places at the grips; HoldAt adds
 * further places when asked and remembers them by joint. ShowHeld switches both kinds together.
 * AddColliders works on the Skeleton's own object: it makes capsules if there are none, then
 * equips each collider with an outline and a menu.
 */
#include "characters/avatar/BipedBones.h"

#include "characters/camera/OutlineObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/animation/Skeleton.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/people/TPlayer.h"

using namespace platform;

COMPONENT(BipedBones)

namespace {

// The places where hands hold things, each with its own position and turn at a joint of the skeleton.
struct Palm {
    // Names the member to fill, so that FindBones and ShowHeld can go through all the places in
    // one loop.
    BipedBones::Bone BipedBones::* bone;
    const char *joint, *name;
    vec3 position, degrees;
};
constexpr Palm palms[] = {
    {&BipedBones::handBoneL, "grip_l", "HandL", {0, 0, 0}, {8, 12, 34}},
    {&BipedBones::handBoneR, "grip_r", "HandR", {0, 0, 0}, {8, -12, -34}},
    {&BipedBones::padBone, "grip_r", "Pad", {.002f, -.024f, .009f}, {29, -91, -62}},
    {&BipedBones::handheldBone, "grip_r", "Handheld", {.015f, -.034f, -.031f}, {41, -69, -122}},
    {&BipedBones::bookBone, "grip_l", "Book", {-.011f, -.019f, -.05f}, {60, 54, 127}},
};

}  // namespace

void BipedBones::Awake() {
    FindBones();
}
void BipedBones::FindBones() {
    // A set headBone means that all is done. Without this, Awake would hang a second set of places
    // after an early call.
    if (headBone) return;
    Skeleton* skeleton = GetObject().FindComponentAbove<Skeleton>();
    if (!skeleton) throw std::runtime_error("there is no Skeleton above");
    headBone = skeleton->Joint("head");
    eyeBone = skeleton->Joint("eyes");
    for (const Palm& palm : palms) {
        SceneObject& place = skeleton->Joint(palm.joint).AddChild(palm.name);
        place.SetLocalPosition(palm.position);
        place.SetLocalDegrees(palm.degrees);
        this->*palm.bone = place;
    }
    if (!eyeBone->GetComponent<Animator>()) eyeBone->AddComponent<Animator>();
}

SceneObject& BipedBones::HoldAt(std::string_view joint) {
    const auto known = holds_.find(joint);
    if (known != holds_.end()) return *known->second;
    SceneObject& place = GetObject().FindComponentAbove<Skeleton>()->Joint(joint).AddChild("Held");
    // A new place takes the state of the left hand, so that a thing hung up while the hands are
    // hidden stays hidden too. FindBones must have run before.
    place.SetActive(handBoneL->IsActiveSelf());
    holds_.emplace(joint, place);
    return place;
}

void BipedBones::ShowHeld(bool shown) {
    for (const Palm& palm : palms) (this->*palm.bone)->SetActive(shown);
    for (const auto& [joint, place] : holds_) place->SetActive(shown);
}

// ---- The colliders by which a person can be clicked.

namespace {

struct Part {
    const char* joint;
    // For example, the hips' radius of .21 makes a capsule .42 m wide, its centre .1 m below the
    // joint.
    float middle, radius, height;  // an upright capsule in metres; `middle` is its height above the joint
};
constexpr Part parts[] = {{"head", .16f, .25f, .56f},  // includes the hair
                          {"spine", 0, .17f, .62f},
                          {"hips", -.1f, .21f, .66f},  // wide enough for a skirt
                          {"shin_l", -.12f, .09f, .5f},
                          {"shin_r", -.12f, .09f, .5f}};

}  // namespace

void BipedBones::MakeColliders(Skeleton& skeleton) {
    for (const Part& part : parts) {
        SceneObject& joint = skeleton.Joint(part.joint);
        joint.layer = skeleton.GetObject().layer;
        Collider& collider = joint.AddComponent<Collider>();
        collider.shape = Collider::Shape::Capsule;
        collider.centre = {0, part.middle, 0};
        collider.radius = part.radius;
        collider.height = part.height;
        collider.blocksWay = false;
        collider.Changed();
    }
}

const std::vector<Ref<Collider>>& BipedBones::AddColliders(bool) {
    Skeleton& skeleton = *GetObject().FindComponentAbove<Skeleton>();
    // A single collider at or below the skeleton is enough to skip this, so a repeated call
    // doesn't double the capsules.
    if (!skeleton.GetObject().FindComponent<Collider>()) MakeColliders(skeleton);
    PlayerStateManager* character = GetObject().FindComponentAbove<PlayerStateManager>();
    // The list is filled anew by each call, so the returned reference shows the latest state,
    // while outlines and menus are reused.
    colliders.clear();
    for (Collider* collider : skeleton.GetObject().FindComponents<Collider>(false)) {
        SceneObject& part = collider->GetObject();
        OutlineObject* outline = part.GetComponent<OutlineObject>();
        if (!outline) outline = &part.AddComponent<OutlineObject>();
        outline->player = character;
        outline->isPlayer = true;
        outline->GrabPlayerRenderers();

        TPlayer* menu = part.GetComponent<TPlayer>();
        if (!menu) menu = &part.AddComponent<TPlayer>();
        // Without a character, or before it has a vidstar, the menu keeps the name it had.
        if (character && character->vidstar) menu->literalName = character->vidstar->name();
        menu->targetPlayer = character;
        if (character) menu->trStart = character->GetObject();
        colliders.emplace_back(collider);
    }
    return colliders;
}
