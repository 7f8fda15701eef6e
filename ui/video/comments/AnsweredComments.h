// The comments of a video are answered: the fans notice, and for some days they like the channel more, or
// less.
#pragma once

namespace DAO {
struct Video;
}

void FinishAnswering(DAO::Video& video);  // once for each video
