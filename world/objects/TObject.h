// The base of every thing in a scene that people use or click. It enters itself into Game::tObjects.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class CameraWebCamRealtimeRT;

class TObject : public platform::Component {
public:
    void Awake() override;
    void OnDestroy() override;

    virtual void SetStatusByFloor(bool shown) { _activeByFloor = shown; }
    bool IsActiveByFloor() const { return _activeByFloor; }
    virtual int GetUniqueID() const { return id; }
    virtual int GetGroup() const { return -1; }  // the numbered spot of the house it belongs to
    virtual void MyUpdate() {}                   // each frame while the game's clock runs, with hasUpdate
    virtual platform::Ref<CameraWebCamRealtimeRT> GetCameraWebcamController() const;

    // ---- Who waits to use it.
    virtual void AddToUseQueue(Character character);
    virtual Character NextUser();
    virtual bool IsNextUser(Character character);
    virtual void RemoveFromQueue(Character character);

    void loadPrice();  // that of the computer in its group

    int id = 0;
    bool hasUpdate = false;
    bool isBeingUsed = false;  // somebody is at it
    float price = 0;

protected:
    virtual int GetQueueKey() const { return GetGroup(); }  // things with the same key share a queue

private:
    bool _activeByFloor = true;
};
