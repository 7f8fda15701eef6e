#include "ui/collections/options/UICollectionSongOptions.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UICollectionSongOptions)

void UICollectionSongOptions::Init(UISongsCollection& parent, UICollectionSongInfo& info,
                                   const ChannelDAO::VideosDone& numVideosRelation,
                                   std::vector<DAO::Instrument_data*> ownedInstruments, int favouriteFamily,
                                   std::vector<DAO::Vidstar_skill*> skills) {
    UNBUILT;
}
void UICollectionSongOptions::initialize() {
    UNBUILT;
}
void UICollectionSongOptions::ButtonSelectSong() {
    UNBUILT;
}
void UICollectionSongOptions::CheckUnlockeds() {
    UNBUILT;
}
void UICollectionSongOptions::ForceMultiplayer() {
    UNBUILT;
}
void UICollectionSongOptions::checkenableCreateButton() {
    UNBUILT;
}
void UICollectionSongOptions::prepareUISong() {
    UNBUILT;
}
void UICollectionSongOptions::OpenBox() {
    UNBUILT;
}
void UICollectionSongOptions::CloseBox() {
    UNBUILT;
}
void UICollectionSongOptions::SelectVideoType(int index) {
    UNBUILT;
}
void UICollectionSongOptions::videoTypeEnabling(int index, bool enabled) {
    UNBUILT;
}
void UICollectionSongOptions::setBoxColor(int index) {
    UNBUILT;
}
void UICollectionSongOptions::OpenInstrumentBox() {
    UNBUILT;
}
void UICollectionSongOptions::CloseInstrumentBox() {
    UNBUILT;
}
void UICollectionSongOptions::SelectInstrument(int index, int numVideos) {
    UNBUILT;
}
void UICollectionSongOptions::ChangeTitleInstrument(platform::Ref<platform::Label> label) {
    UNBUILT;
}
void UICollectionSongOptions::OpenGenreBox() {
    UNBUILT;
}
void UICollectionSongOptions::CloseGenreBox() {
    UNBUILT;
}
void UICollectionSongOptions::SelectGenre(int genre, int numVideos) {
    UNBUILT;
}
void UICollectionSongOptions::ChangeTitleGenre(platform::Ref<platform::Label> label) {
    UNBUILT;
}
void UICollectionSongOptions::ShowColabPanel() {
    UNBUILT;
}
void UICollectionSongOptions::HideColabPanel() {
    UNBUILT;
}
void UICollectionSongOptions::OpenInstrumentColabBox() {
    UNBUILT;
}
void UICollectionSongOptions::CloseColabBox() {
    UNBUILT;
}
void UICollectionSongOptions::SelectColabInstrument(int index) {
    UNBUILT;
}
void UICollectionSongOptions::ChangeTitleColab(platform::Ref<platform::Label> label) {
    UNBUILT;
}
