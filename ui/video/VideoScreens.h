// What the screens on a video's way open with.
//     Ui::ShowScreen(VideoToPublish{maker});
#pragma once
#include <memory>
#include <vector>

#include "data/Link.h"
#include "services/interface/EPopup.h"

namespace DAO {
struct Action_card;
struct Video;
}  // namespace DAO
class VideoMaker;

struct VideoToPublish {
    static constexpr EPopup screen = EPopup::VideoResult;
    std::shared_ptr<VideoMaker> video;
};

struct CommentsToRead {
    static constexpr EPopup screen = EPopup::VideoComments;
    DAO::Link<DAO::Video> video;
};

struct CardsOnOffer {
    static constexpr EPopup screen = EPopup::NewCard;
    std::vector<const DAO::Action_card*> cards;
};
