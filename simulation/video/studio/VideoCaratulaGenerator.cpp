#include "simulation/video/studio/VideoCaratulaGenerator.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(VideoCaratulaGenerator)

VideoCaratulaGenerator& VideoCaratulaGenerator::Instance() {
    UNBUILT;
    static VideoCaratulaGenerator none;
    return none;
}
void VideoCaratulaGenerator::GetCaratulaForVideo(VidstarController* vidstar, const DAO::Video& video,
                                                 OnGetCaratulaCompleted callback) {
    UNBUILT;
}
void VideoCaratulaGenerator::GetCaratulaForVideo(VidstarController* vidstar, const DAO::Gaming_game& game,
                                                 VideoType type, OnGetCaratulaCompleted callback) {
    UNBUILT;
}
void VideoCaratulaGenerator::GetCaratulaForVideo(VidstarController* vidstar, const DAO::Music_song& song,
                                                 const DAO::Instrument_data* instrument, VideoType type,
                                                 OnGetCaratulaCompleted callback) {
    UNBUILT;
}
void VideoCaratulaGenerator::GetCaratulaForVideo(VidstarController* vidstar, const DAO::Cocina_receta& receta,
                                                 VideoType type, OnGetCaratulaCompleted callback) {
    UNBUILT;
}
void VideoCaratulaGenerator::GetCaratulaForVideo(VidstarController* vidstar, const DAO::Moda_set& modaSet,
                                                 VideoType type, OnGetCaratulaCompleted callback) {
    UNBUILT;
}
std::string VideoCaratulaGenerator::getUniqueIdVideo(const VidstarController* vidstar,
                                                     const std::string& nameEntity,
                                                     const std::string& extraImage) {
    return UNBUILT;
}
