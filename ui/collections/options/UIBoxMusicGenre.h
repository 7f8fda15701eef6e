// One style of music to choose.
#pragma once
#include <memory>

#include "platform/scene/Component.h"

namespace platform {
// The header needs this and the other types below only by name, in pointers and references, so it
// includes none of their headers.
class Picture;
}  // namespace platform
namespace DAO {
struct Music_song;
}  // namespace DAO
class UICollectionSongOptions;
// Can be declared ahead because its underlying type is given.
enum class VideoType : int;

class UIBoxMusicGenre : public platform::Component {
public:
    int genre = 0;  // MusicLibraryDAO::MusicSongGenre
    void init(int genre, std::shared_ptr<platform::Picture> picture, UICollectionSongOptions& uiBox,
              bool selected);
    void prepareUI();
    void onClickGenre();
    void setNotSelected();
    void completeInfo(VideoType type, const DAO::Music_song& song);
};
