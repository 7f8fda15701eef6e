// Songs of the player's own: how good one is, and what becomes of it.
#pragma once
#include <string>

struct CreateMusicInfo;
class VidstarController;
namespace DAO {
struct Music_song;
}

namespace Composing {

constexpr int bestRating = 10;

int Rate(const CreateMusicInfo& song);  // half stars: each step from what the genre likes costs one
DAO::Music_song& Keep(const CreateMusicInfo& song, const std::string& clip);

// ---- While it is thought over, and until the player has decided about it. Saves keep the idea.
void Begin(const CreateMusicInfo& song);
bool IsThinking();
void TakeUpIdea(VidstarController& composer);  // after loading
void Finish();                                 // it is written: the player keeps it or throws it away
void AskAgain();                               // the game was left before that
void DropIdea();                               // it has become a song, or never will

}  // namespace Composing
