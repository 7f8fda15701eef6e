// What somebody says at home stays open until it has been read: whoever leaves the game or the house before
// finds it again afterwards. So does who couldn't hear it during the wedding. Questions aren't kept here, but
// by who asks them: see Pending.h.
#pragma once
#include <cstdint>
#include <functional>
#include <string>

class VidstarController;
namespace DAO {
struct Video;
}

namespace OpenWords {

enum class Kind : int { Said, AboutAds, Mark, Comments };
struct Words {
    Kind kind = Kind::Said;
    std::string title, text, button, picture;  // the picture's path
    std::int64_t face = 0, speaker = 0;        // ids of Vidstars
    std::int64_t number = 0;                   // the mark of an exam, or the id of a video
    bool operator==(const Words&) const = default;
};
std::int64_t IdOf(const VidstarController* speaker);
Words CommentsOn(const DAO::Video& video);
// The call that says they were read.
std::function<void(bool)> Keep(Words words);
void WereRead(const Words& words);
bool AreOpen(const Words& words);

void Note();         // into the rows of a save
void Interrupted();  // all that was shown or waited is gone from the screen
void SayAgain();

}  // namespace OpenWords
