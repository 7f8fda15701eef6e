// What the comments of a video teach the channel while they are answered: one stored hint at most, as a rule.
#pragma once
#include <cstdint>
#include <memory>
#include <optional>

#include "data/Link.h"
#include "platform/ui/Style.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Moda_set;
struct Video;
struct Video_comment;
}  // namespace DAO
enum class CommentHintType : int;

// This goes with that, so well.
struct LearnedHint {
    struct Subject {
        std::shared_ptr<platform::Picture> picture;
        platform::Tone backing = platform::Style::white;  // all there is of a colour
        std::string_view icon;                            // without a picture
        std::string name;                                 // of a colour
        bool operator==(const Subject&) const = default;
    };
    Subject first, second;
    std::optional<std::int64_t> level;  // of five; or else a thumb
    bool isGood = true;
    bool operator==(const LearnedHint&) const = default;
};

class CommentLessons {
public:
    using Hint = std::optional<LearnedHint>;

    explicit CommentLessons(const DAO::Video& video) : video_(&video) {}
    Hint Anotar(const DAO::Video_comment& comment);  // stores what it teaches; gives what there is to show

private:
    void StoreIfFirst(std::int64_t item, std::int64_t info, CommentHintType type);
    Hint OfInstrument();
    Hint OfUtensil(std::int64_t utensil);
    Hint OfOutfit(int kind, const DAO::Moda_set& set);
    // Each gives none if there is nothing of its kind to learn.
    Hint ColorHint(const DAO::Moda_set& set, bool onlyIfNew);
    Hint StyleHint(const DAO::Moda_set& set, bool onlyIfNew);
    Hint MakeUpHint(const DAO::Moda_set& set);
    Hint AtrezzoHint(const DAO::Moda_set& set);

    DAO::Link<const DAO::Video> video_;
    bool hintAdded = false;
};
