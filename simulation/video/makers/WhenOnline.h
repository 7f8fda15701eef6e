// When a published video, or one that is published now, will be online.
#pragma once
#include <string>

namespace DAO {
struct Video;
}

float WhenOnline(const DAO::Video& video);  // game days
std::string TellWhenOnline(const DAO::Video& video);
