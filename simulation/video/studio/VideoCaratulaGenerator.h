// Makes the pictures that stand for videos: 512 x 256, with their star posing on them. The callback comes at
// once for one that is kept, and otherwise within a few frames.
#pragma once
#include <functional>
#include <memory>
#include <string>

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Cocina_receta;
struct Gaming_game;
struct Instrument_data;
struct Moda_set;
struct Music_song;
struct Video;
}  // namespace DAO
class VidstarController;
enum class VideoType : int;

class VideoCaratulaGenerator {
public:
    using OnGetCaratulaCompleted = std::function<void(std::shared_ptr<platform::Picture>)>;
    static VideoCaratulaGenerator& Instance();

    void GetCaratulaForVideo(VidstarController* vidstar, const DAO::Video& video,
                             OnGetCaratulaCompleted callback);
    // What stands for the clothes, the hair and the language of today: a cover shows those of its own day.
    static std::string LookOf(const VidstarController& star);
    void GetCaratulaForVideo(VidstarController* vidstar, const DAO::Gaming_game& game, VideoType type,
                             OnGetCaratulaCompleted callback, const std::string& look);
    void GetCaratulaForVideo(VidstarController* vidstar, const DAO::Music_song& song,
                             const DAO::Instrument_data* instrument, VideoType type,
                             OnGetCaratulaCompleted callback, const std::string& look);
    void GetCaratulaForVideo(VidstarController* vidstar, const DAO::Cocina_receta& receta, VideoType type,
                             OnGetCaratulaCompleted callback, const std::string& look);
    void GetCaratulaForVideo(VidstarController* vidstar, const DAO::Moda_set& modaSet, VideoType type,
                             OnGetCaratulaCompleted callback, const std::string& look);
    static std::string getUniqueIdVideo(const VidstarController* vidstar, const std::string& nameEntity,
                                        const std::string& extraImage);
};
