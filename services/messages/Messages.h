// Every message that travels over the EventMessagingManager, by who cares for it.
#pragma once
#include <cstdint>
#include <memory>
#include <string>

#include "platform/core/Math.h"
#include "services/messages/EventMessagingManager.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Moda_set;
struct Music_song;
}  // namespace DAO
class Story;
class UIGenericScreen;
class VideoMaker;
class VidstarController;

using GameEvent = EventMessagingManager::GameEvent;

// ---- The running game
struct EventOnSceneLoaded : GameEvent {};  // a scene is set up, the loading bar is full
struct EventMoneyChange : GameEvent {
    explicit EventMoneyChange(float deltaMoney) : deltaMoney(deltaMoney) {}
    float deltaMoney;  // negative: spent
};
struct EventSpeedFactorChange : GameEvent {
    explicit EventSpeedFactorChange(float newSpeed) : newSpeed(newSpeed) {}
    float newSpeed;  // 0: paused
};
struct EventEndTimeEvent : GameEvent {};  // the time of a party ran out

// ---- Screens and the HUD
struct EventScreen_IN : GameEvent {
    explicit EventScreen_IN(UIGenericScreen* screen) : screen(screen) {}
    UIGenericScreen* screen;
};
struct EventScreen_OUT : GameEvent {
    explicit EventScreen_OUT(UIGenericScreen* screen) : screen(screen) {}
    UIGenericScreen* screen;
};
struct EventDisableNotification : GameEvent {
    explicit EventDisableNotification(int type) : type(type) {}
    int type;  // a UINotification::EType
};
struct EventHideBar : GameEvent {};
struct Event_DragStart : GameEvent {};
struct Event_DragEnd : GameEvent {};

// ---- Videos and the channel
struct EventVideoStateChanged : GameEvent {
    explicit EventVideoStateChanged(VideoMaker* vm) : vm(vm) {}
    VideoMaker* vm;
};
struct EventVideoScoreUpdate : GameEvent {
    std::int64_t script = 0, recording = 0, acting = 0, audio = 0, edit = 0;
    std::int64_t script_target = 0, recording_target = 0, acting_target = 0, audio_target = 0,
                 edit_target = 0;
    float absolute_score = 0;
    float render_points = -1, render_points_total = -1;  // below 0: not given
    bool waitTimeBeforeShow = false;
};
struct EventChannelSubsChange : GameEvent {
    explicit EventChannelSubsChange(std::int64_t deltaSubs) : deltaSubs(deltaSubs) {}
    std::int64_t deltaSubs;
};
struct EventChannelViewsChange : GameEvent {
    explicit EventChannelViewsChange(std::int64_t deltaViews) : deltaViews(deltaViews) {}
    std::int64_t deltaViews;
};
struct EventBufChange : GameEvent {
    EventBufChange(float duration, float mod) : duration(duration), mod(mod) {}
    float duration;  // game days; not above 0: no boost
    float mod;       // above 0 helps, otherwise it hurts
};
struct EventChangeChannelStatus : GameEvent {
    EventChangeChannelStatus(float content, float publications, float events, platform::vec3 position,
                             float totalcontent, float totalpublications, float totalevents, bool fx)
        : content(content),
          publications(publications),
          events(events),
          totalcontent(totalcontent),
          totalpublications(totalpublications),
          totalevents(totalevents),
          fx(fx),
          object3Position(position) {}
    float content, publications, events;                 // changes
    float totalcontent, totalpublications, totalevents;  // what they are now, 0 to 100
    bool fx;                                             // something flies from the place to the bar
    platform::vec3 object3Position;
};
struct EventUpdateNewNetwork : GameEvent {};  // what a video network counts changed
struct EventSongLicenceRenew : GameEvent {
    explicit EventSongLicenceRenew(DAO::Music_song* song) : song(song) {}
    DAO::Music_song* song;
};

// ---- People
struct EventVidstarPhotoUpdate : GameEvent {
    explicit EventVidstarPhotoUpdate(VidstarController* vidstar) : vidstar(vidstar) {}
    VidstarController* vidstar;
};
struct Event_CollaboratorContractChange : GameEvent {
    explicit Event_CollaboratorContractChange(std::int64_t vidstarId) : vidstarId(vidstarId) {}
    std::int64_t vidstarId;
};

// ---- Stories and missions
struct EventNetworkStory : GameEvent {
    EventNetworkStory(Story* story, std::string textTitle, std::string textcontent,
                      std::shared_ptr<platform::Picture> sp)
        : story(story),
          textTitle(std::move(textTitle)),
          textcontent(std::move(textcontent)),
          sp(std::move(sp)) {}
    Story* story;
    std::string textTitle, textcontent;
    std::shared_ptr<platform::Picture> sp;
};
struct EventStoryRefresh : GameEvent {};
struct EventStoryEnded : GameEvent {
    explicit EventStoryEnded(std::int64_t storyID) : storyID(storyID) {}
    std::int64_t storyID;
};
struct EventMissionComplete : GameEvent {  // one of the two
    explicit EventMissionComplete(std::int64_t id_mission) : id_mission(id_mission) {}
    explicit EventMissionComplete(std::string lifeObjectiveId)
        : lifeObjectiveId(std::move(lifeObjectiveId)) {}
    std::int64_t id_mission = 0;
    std::string lifeObjectiveId;
};
struct EventMissionRefresh : GameEvent {
    explicit EventMissionRefresh(bool weekrefresh) : weekrefresh(weekrefresh) {}
    bool weekrefresh;
};
struct EventNarrativaObjectivesRefresh : GameEvent {
    explicit EventNarrativaObjectivesRefresh(bool assist) : assist(assist) {}
    bool assist;  // objectives that are gone count as reached
};

// ---- Things and fashion
struct EventOpenBox : GameEvent {};
struct EventCreateModaSet_Think : GameEvent {
    explicit EventCreateModaSet_Think(DAO::Moda_set* modaSet) : modaSet(modaSet) {}
    DAO::Moda_set* modaSet;
};
struct EventCreateModaSet_ThinkDirect : GameEvent {};
