/*
 * Keeps a set of people who are filmed live, each known to callers by a number. GetRT hands out
 * the number while cGetRT still creates the object and waits for its setup; the texture comes
 * through the callback. The other calls look the number up with Find and pass the work to that
 * instance, and they do nothing if it is unknown or released. Start releases everybody and begins
 * the numbers anew.
 */
#include "simulation/video/studio/RealtimeCharacterGenerator.h"

#include "platform/render/Camera.h"
#include "platform/render/RenderTexture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "simulation/video/studio/RealtimeCharacterInstance.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT(RealtimeCharacterGenerator, instanceTemplate)

Ref<RealtimeCharacterGenerator> RealtimeCharacterGenerator::_instance;

Ref<RealtimeCharacterGenerator> RealtimeCharacterGenerator::Instance() {
    return _instance;
}

// Keeps only one generator. If it isn't part of another object, it stays when the scene changes.
void RealtimeCharacterGenerator::Awake() {
    if (_instance && _instance.Get() != this) return GetObject().Destroy();
    _instance = this;
    if (GetObject().GetParent() == &World::Get().GetScene()) World::Get().KeepAcrossScenes(GetObject());
}

void RealtimeCharacterGenerator::Start() {
    // Calls the instances directly, because Release(int) would erase from the list while this loop
    // walks through it.
    for (const Ref<RealtimeCharacterInstance>& one : instances)
        if (one) one->Release();
    instances.clear();
    id = 0;
    startingPos = GetObject().GetPosition();
}

int RealtimeCharacterGenerator::GetRT(Ref<VidstarController> vidstar, OnComplete callback) {
    // The number is raised before it is passed on, so the caller and the routine have the same
    // one: 1 for the first person after Start, then 2.
    StartRoutine(cGetRT(std::move(vidstar), ++id, std::move(callback)));
    return id;
}

Routine RealtimeCharacterGenerator::cGetRT(Ref<VidstarController> vidstar, int number, OnComplete callback) {
    SceneObject& object = World::Get().Instantiate(instanceTemplate, &GetObject());
    object.SetPosition(startingPos);
    // The next person stands 10 further along x, so no two share a place: from x = 0 they stand at
    // 0, 10 and 20. Places of released people aren't used again.
    startingPos.x += 10;
    const Ref<RealtimeCharacterInstance> one = &object.NeedComponent<RealtimeCharacterInstance>();
    // Number and list entry are set before the setup runs, so that a Release during the setup
    // already finds the object.
    one->id = number;
    instances.push_back(one);
    // The new object runs the setup itself, so that the setup ends if the object is destroyed.
    const Routines::Id setup = one->StartRoutine(one->cSetup(std::move(vidstar), number, callback));
    co_await Until([one, setup] { return !one || !one->IsRunning(setup); });
    // The setup only asks for a texture; the instance makes it in its next Update, which this
    // frame leaves time for. That Update calls the callback too, so it may be told twice. It is
    // also called here if the setup gave up early.
    co_await NextFrame();
    if (one && callback) callback(one->GetRT(), number);
}

RealtimeCharacterInstance* RealtimeCharacterGenerator::Find(int number) const {
    for (const Ref<RealtimeCharacterInstance>& one : instances)
        if (one && one->id == number) return one.Get();
    return nullptr;
}

void RealtimeCharacterGenerator::Release(int number) {
    RealtimeCharacterInstance* const one = Find(number);
    if (!one) return;
    std::erase(instances, Ref<RealtimeCharacterInstance>(one));
    one->Release();
}

void RealtimeCharacterGenerator::SetTrigger(eAnimTrigger trigger, int number) {
    if (RealtimeCharacterInstance* const one = Find(number)) one->SetTrigger(trigger);
}

void RealtimeCharacterGenerator::SetCloth(int number, const DAO::Cloth_item* cloth,
                                          const DAO::Cloth_owned* owned) {
    if (RealtimeCharacterInstance* const one = Find(number)) one->SetCloth(cloth, owned);
}

void RealtimeCharacterGenerator::Film(int number, bool goesOn) {
    RealtimeCharacterInstance* const one = Find(number);
    // Before there is a texture nothing is switched, as the instance turns its camera on itself
    // when it makes one.
    if (one && one->GetRT()) one->GetObject().FindComponent<Camera>()->SetEnabled(goesOn);
}

void RealtimeCharacterGenerator::Redress(int number) {
    if (RealtimeCharacterInstance* const one = Find(number)) one->Redress();
}
