// The story line of the channel. Everything that matters to it is told here. `narrativa` of Engine.
#pragma once
#include "platform/core/Ref.h"

class VidstarController;
enum class ChannelType : int;

class Narrativa {
public:
    void Init(ChannelType type);
    bool IsPasoCompleted(int paso) const;  // an EPaso of the channel's story line
    bool CanAccessFerias() const;
    static platform::Ref<VidstarController> GetOldMeController();  // the player's future self
    platform::Ref<VidstarController> GetVidstarController();

    // ---- What happened.
    void OnNewHourEvent();
    void OnNewDayEvent();
    void OnLoadSceneEvent();
    void OnChangeHouseEvent(int house);
    void OnAddMoneyEvent(float money);
    void OnChangeExperienceEvent();
    void OnChannelStatsUpdateEvent();
    void OnConfigureMobileEvent(int model);
    void OnNewPCPurchasedEvent();
    void OnMoreThanOneCollaboratorEvent();
    void OnJoinedNetworkEvent();
    void OnSelfieMade();
    void OnSocialMediaMyMessage();
};
