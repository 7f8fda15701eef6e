/*
 * Registers UIBoxMusicGenre as a component and defines its methods, whose bodies are each the
 * UNBUILT macro alone and use neither their arguments nor `genre`.
 */
#include "ui/collections/options/UIBoxMusicGenre.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIBoxMusicGenre)

void UIBoxMusicGenre::init(int genre, std::shared_ptr<platform::Picture> picture,
                           UICollectionSongOptions& uiBox, bool selected) {
    UNBUILT;
}
void UIBoxMusicGenre::prepareUI() {
    UNBUILT;
}
void UIBoxMusicGenre::onClickGenre() {
    UNBUILT;
}
void UIBoxMusicGenre::setNotSelected() {
    UNBUILT;
}
void UIBoxMusicGenre::completeInfo(VideoType type, const DAO::Music_song& song) {
    UNBUILT;
}
