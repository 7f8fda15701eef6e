#include "simulation/stories/StoryFactory.h"

#include "platform/core/Unbuilt.h"

void StoryFactory::InitFactory(ChannelType type) {
    channelType = type;
    LoadStories();
}
void StoryFactory::LoadStories() {
    UNBUILT;
}
void StoryFactory::LoadOldStories() {
    UNBUILT;
}
Story* StoryFactory::NewStory(const DAO::Story_data* kind) {
    return UNBUILT;
}
Story* StoryFactory::createStory(const DAO::Story_data& story_type, float duration,
                                 VidstarController* forcedVidstar, bool cheatMode) {
    return UNBUILT;
}
Story* StoryFactory::createNetworkStory(DAO::Story& row, float duration) {
    return UNBUILT;
}
void StoryFactory::AcceptStory(Story& story) {
    UNBUILT;
}
void StoryFactory::CheckCreateStories(Story::StoryEvent trigger) {
    UNBUILT;
}
void StoryFactory::CheckStories(Story::StoryEvent trigger, const Reference& reference, bool force) {
    UNBUILT;
}
bool StoryFactory::CheckSomeStories(Story::StoryEvent trigger, const Reference& reference) {
    return UNBUILT;
}
StoryFactory::Rows StoryFactory::GetPendingNetworkStories() const {
    return UNBUILT;
}
int StoryFactory::GetPendingNetworkStoriesCount() const {
    return UNBUILT;
}
void StoryFactory::CheckMaxNetworkStories() {
    UNBUILT;
}
void StoryFactory::RemovePendingNetworkStories(bool force) {
    UNBUILT;
}
std::vector<const DAO::Story_data*> StoryFactory::GetAllStoriesOfType(
    std::span<const EStoryType> kinds) const {
    return UNBUILT;
}
Story* StoryFactory::GetStory(const DAO::Story& row) const {
    return UNBUILT;
}
bool StoryFactory::HasStoryCollab(std::int64_t vidstarId) const {
    return UNBUILT;
}
std::vector<Story*> StoryFactory::GetActiveStoiesyWithEntity(std::int64_t id) const {
    return UNBUILT;
}
void StoryFactory::RemoveCollaboratorFromStories(std::int64_t vidstarId) {
    UNBUILT;
}
DAO::Link<DAO::Event> StoryFactory::CreateReferenceEvent(EventDAO::EType type, float day,
                                                         std::string_view friendsString, std::int64_t refId,
                                                         bool isGame, std::int64_t companyId) {
    return UNBUILT;
}
StoryFactory::Texts StoryFactory::FillStoryMakeVideoGaming(const DAO::Story& row) {
    return UNBUILT;
}
StoryFactory::Texts StoryFactory::FillStoryEventPresentation(const DAO::Story& row,
                                                             const DAO::Story_data& kind) {
    return UNBUILT;
}
StoryFactory::Texts StoryFactory::FillStoryMakeVideoOutside() {
    return UNBUILT;
}
StoryFactory::Texts StoryFactory::FillStoryConcertTelonero() {
    return UNBUILT;
}
StoryFactory::Texts StoryFactory::FillStoryConcertPublico(const DAO::Story& row,
                                                          const DAO::Story_data& kind) {
    return UNBUILT;
}
StoryFactory::Texts StoryFactory::FillStoryMakeVideoMusic(const DAO::Story* row) {
    return UNBUILT;
}
StoryFactory::Texts StoryFactory::FillStoryMakeVideoCocina(const DAO::Story& row) {
    return UNBUILT;
}
StoryFactory::Texts StoryFactory::FillStoryMakeVideoCocinaOutside() {
    return UNBUILT;
}
StoryFactory::Texts StoryFactory::FillStoryDesafioCocina(const DAO::Story& row) {
    return UNBUILT;
}
StoryFactory::Texts StoryFactory::FillStoryMakeVideoModaSet(const DAO::Story* row) {
    return UNBUILT;
}
StoryFactory::Texts StoryFactory::FillStoryModaStudio(const DAO::Story& row) {
    return UNBUILT;
}
