#include "simulation/video/makers/VideoComments.h"

#include "platform/core/Unbuilt.h"

VideoComments::VideoComments(DAO::Video* data) : data(data) {
    UNBUILT;
}
void VideoComments::LoadComments() {
    UNBUILT;
}
VideoComments::Comments VideoComments::GetVideoComments(std::int64_t id_video) {
    return UNBUILT;
}
void VideoComments::saveComment(const std::string& key, int min, int max, const std::string& param1,
                                const std::string& param2, const std::string& param3, int karma,
                                std::int64_t id_user, CommentExtraInfoType extraInfo) {
    UNBUILT;
}
int VideoComments::generateComments() {
    return UNBUILT;
}
void VideoComments::GenerateHaterComments() {
    UNBUILT;
}
void VideoComments::GenerateRandomComments() {
    UNBUILT;
}
void VideoComments::ShuffleAndOrganizeComments() {
    UNBUILT;
}
