#include "world/furnishing/shelves/GameShelfMusic.h"

#include "data/tables/Music_song_owned.h"
#include "platform/scene/ComponentType.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"

COMPONENT_FROM(GameShelfMusic, GameShelf)

std::vector<GameShelf::Cover> GameShelfMusic::GetCovers() const {
    std::vector<Cover> covers;
    for (const auto* owned : Sort(MusicSongsOwnedDAO::GetSongsOwned(PuchaseState::Purchased),
                                  &DAO::Music_song_owned::Id_song, &MusicSongsOwnedDAO::IsUsedByActiveStory))
        covers.push_back({owned->Id_song, [id = owned->Id_song](const Receiver& box) {
                              if (const auto song = MusicLibraryDAO::GetSongForID(id))
                                  CaratulaGenerator::Instance().GetCaratulaForSong(song, box);
                          }});
    return covers;
}
int GameShelfMusic::FreeGameSpaces() const {
    return MusicSongsOwnedDAO::FreeSongsSpace();
}
