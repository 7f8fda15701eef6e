// What a Vidstar has in mind while composing a song or inventing a recipe.
#pragma once
#include <cstdint>
#include <string>

struct CreateMusicInfo {
    std::string name, musicalStyle;  // the style as the screen showed it
    float melody = 0, rhythm = 0;
    int genre = 0;  // MusicLibraryDAO::MusicSongGenre
};

struct CreateRecipeInfo {
    std::string name;
    std::int64_t userCreated = 0;
    float valoration = 0;
    std::int64_t gastronomyId = 0;
    std::int64_t ingredient1Id = 0, ingredient2Id = 0, ingredient3Id = 0, ingredient4Id = 0;
};
