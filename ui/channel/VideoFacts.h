// What the details of a video tell that depends on the kind of channel.
#pragma once
#include <array>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace platform {
class Picture;
}
namespace DAO {
struct Video;
}

struct VideoChoice {         // the kind of video, a genre, an instrument, a tool
    std::string_view title;  // a text's key
    std::string name;
    std::shared_ptr<platform::Picture> icon;
};
std::vector<VideoChoice> ChoicesOf(const DAO::Video& video);  // four at most

struct VideoTrend {
    std::string_view title;  // a text's key; empty: there is none
    int value = 0;
};
std::array<VideoTrend, 2> TrendsOf(const DAO::Video& video);
