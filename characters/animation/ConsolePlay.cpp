/*
 * Moves a gamepad, tablet or handheld from its resting place into a person's hand and back, or
 * puts a lookalike in the hand instead. The gamepad's place is recorded once in Start, that of a
 * tablet or handheld at each Take, and LeaveNonPad relies on that Take. The copies touch neither
 * beingUsed nor the recorded places, and each kind has its own reference, which is emptied before
 * a new copy is made.
 */
#include "characters/animation/ConsolePlay.h"

#include "characters/animation/ChangesHands.h"
#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/consoles/TGenericConsole.h"

using namespace platform;

COMPONENT(ConsolePlay, mando, beingUsed)

static BipedBones& BonesOf(const PlayerStateManager& holder) {
    // A body without BipedBones has no bone to hang things on, so the exception names its path.
    if (BipedBones* bones = holder.GetBipedbones()) return *bones;
    throw std::runtime_error(holder.Path() + " has no hands");
}

void ConsolePlay::Start() {
    if (mando) padPlace_ = TransformCopy(*mando);
}

// ---- A gamepad.

void ConsolePlay::Grab(PlayerStateManager& holder) {
    if (!mando) return;
    beingUsed = true;
    ChangesHands::Softly({*mando}, [&] { Props::Put(*mando, *BonesOf(holder).padBone); });
}
void ConsolePlay::GrabCopy(PlayerStateManager& holder) {
    Drop(copyMando);
    if (mando) copyMando = Props::PutCopy(*mando, *BonesOf(holder).padBone);
}
void ConsolePlay::Leave() {
    beingUsed = false;
    if (!mando) return;
    ChangesHands::Softly({*mando}, [this] {
        // The gamepad goes back under the console itself, whatever it hung on at Start.
        mando->SetParent(GetObject(), false);
        padPlace_.Assign(*mando);
    });
}
void ConsolePlay::LeaveCopy() {
    Drop(copyMando);
}

// ---- A tablet or a handheld.

void ConsolePlay::Take(const Node& hand) {
    // Read before Put changes the pose. A second Take without LeaveNonPad in between would record
    // the pose in the hand as the home one.
    place_ = TransformCopy(GetObject());
    ChangesHands::Softly({GetObject()}, [&] { Props::Put(GetObject(), *hand); });
    beingUsed = true;
}
void ConsolePlay::GrabIpad(PlayerStateManager& holder) {
    Take(BonesOf(holder).bookBone);
}
void ConsolePlay::GrabPortable(PlayerStateManager& holder) {
    Take(BonesOf(holder).handheldBone);
}
void ConsolePlay::LeaveNonPad() {
    // The scene is the fallback home: for a thing without TGenericConsole, without an engine, or
    // when no owned platform or no place for it is found.
    SceneObject* home = &World::Get().GetScene();
    const Ref<Engine> engine = Engine::Get();
    if (const TGenericConsole* console = GetObject().GetComponent<TGenericConsole>(); console && engine)
        if (const auto owned = GamingPlatformDAO::GetPlatformOwned(std::int64_t(console->platform)))
            if (const Node place = engine->objectsLoader->GetConsoleDestiny(*owned)) home = place.Get();
    ChangesHands::Softly({GetObject()}, [&] {
        GetObject().SetParent(*home, false);
        place_.Assign(GetObject());
    });
    beingUsed = false;
}

void ConsolePlay::GrabIpadCopy(PlayerStateManager& holder) {
    Drop(copyTablet);
    copyTablet = Props::PutCopy(GetObject(), *BonesOf(holder).bookBone);
}
void ConsolePlay::LeaveTabletCopy() {
    Drop(copyTablet);
}
void ConsolePlay::GrabPortableCopy(PlayerStateManager& holder) {
    Drop(portableCopy);
    portableCopy = Props::PutCopy(GetObject(), *BonesOf(holder).handheldBone);
}
void ConsolePlay::LeavePortableCopy() {
    Drop(portableCopy);
}
void ConsolePlay::Drop(Node& copy) {
    if (copy) copy->Destroy();
    copy = nullptr;
}
