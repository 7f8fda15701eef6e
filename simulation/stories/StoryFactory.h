// Makes stories, looks how they go and ends them. `storyFactory` of Engine. It owns every story that it made,
// until that is over or another scene is loaded; others keep a Ref. The texts stand in StoryTexts.cpp.
#pragma once
#include <cstdint>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "simulation/stories/EStoryType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Story.h"

class VideoCommission;
enum class ChannelType : int;

class StoryFactory {
public:
    using Reference = Story::Reference;
    using Rows = std::vector<DAO::Story*>;
    struct Texts {
        std::string title, description;
    };

    std::vector<Story*> activeStories;  // accepted, in that order
    std::vector<Story*> oldStories;     // finished; read when somebody asks
    bool hasInited = false, hasOldInited = false;

    void InitFactory(ChannelType type);
    void LoadStories();
    void LoadOldStories();
    void ResetFactory() { hasInited = false; }  // the next screen loads the stories again

    Story* NewStory(const DAO::Story_data* kind);  // none if it isn't for this kind of channel
    Story* createStory(const DAO::Story_data& story_type, float duration, VidstarController* forcedVidstar,
                       bool cheatMode);  // makes an offer; none if nobody or nothing suits it now
    Story* createNetworkStory(DAO::Story& row, float duration);  // the player picks one from the board
    void AcceptStory(Story& story);
    void AskAgain();  // whatever the player has been asked at home, and hasn't answered

    void CheckCreateStories(Story::StoryEvent trigger);
    // `force` also ends those that a video network asked for.
    void CheckStories(Story::StoryEvent trigger, const Reference& reference, bool force);

    // ---- What a video network offers on the board.
    Rows GetPendingNetworkStories() const;
    int GetPendingNetworkStoriesCount() const;
    void CheckMaxNetworkStories();
    void RemovePendingNetworkStories(bool force);

    std::vector<const DAO::Story_data*> GetAllStoriesOfType(
        std::span<const EStoryType> kinds) const;  // can come now
    Story* GetStory(const DAO::Story& row) const;
    // About that game, song, recipe or outfit, without those whose video is published or can be.
    std::vector<VideoCommission*> GetActiveStoiesyWithEntity(std::int64_t id) const;
    void RemoveCollaboratorFromStories(std::int64_t vidstarId);

    // Books the event that the player has accepted.
    DAO::Link<DAO::Event> CreateReferenceEvent(EventDAO::EType type, float day,
                                               std::string_view friendsString, std::int64_t refId,
                                               bool isGame, std::int64_t companyId);

    // ---- Texts for the screens: of any story, and a function for each kind.
    static Texts TextsOf(const DAO::Story& row);
    static Texts FillStoryMakeVideoGaming(const DAO::Story& row);
    static Texts FillStoryEventPresentation(const DAO::Story& row);
    static Texts FillStoryMakeVideoOutside();
    static Texts FillStoryConcertTelonero(const DAO::Story& row);
    static Texts FillStoryConcertPublico(const DAO::Story& row);
    static Texts FillStoryMakeVideoMusic(const DAO::Story& row);
    static Texts FillStoryMakeVideoCocina(const DAO::Story& row);
    static Texts FillStoryMakeVideoCocinaOutside();
    static Texts FillStoryDesafioCocina(const DAO::Story& row);
    static Texts FillStoryMakeVideoModaSet(const DAO::Story& row);
    static Texts FillStoryModaStudio(const DAO::Story& row);

private:
    std::vector<Story*> Rebuild(const std::function<bool(const DAO::Story&)>& wanted);
    bool HasEnded(Story& story, Story::StoryEvent trigger, const Reference& reference);
    void AnnounceEnd(Story& story);
    void Drop(const std::vector<Story*>& ended);
    void ForgetWhatIsOver();

    ChannelType channelType{};
    std::vector<std::unique_ptr<Story>> made_;
};
