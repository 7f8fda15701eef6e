// Makes the covers of games, songs, recipes and outfits: 256 x 256, rendered once and then kept.
//     CaratulaGenerator::Instance().GetCaratulaForGame(game, [box](auto cover) { box->picture = cover; });
#pragma once
#include <functional>
#include <memory>
#include <string>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Cocina_receta;
struct Gaming_game;
struct Moda_set;
struct Music_song;
}  // namespace DAO

class CaratulaGenerator : public platform::Component {
public:
    using OnGetCaratulaCompleted = std::function<void(std::shared_ptr<platform::Picture>)>;
    struct TitleFieldConfiguration {
        platform::Colour textColor, outlineColor;
        int textSize = 0;
        platform::vec2 outlineSize{0};
        bool upperCase = false;
    };

    static CaratulaGenerator& Instance();
    // `persist`: in a file, too.
    void GetCaratulaForGame(const DAO::Gaming_game& game, OnGetCaratulaCompleted callback,
                            bool persist = true);
    void GetCaratulaForSong(const DAO::Music_song* song, OnGetCaratulaCompleted callback,
                            bool persist = true);
    void GetCaratulaForReceta(const DAO::Cocina_receta& receta, OnGetCaratulaCompleted callback,
                              bool persist = true);
    void GetCaratulaForSet(const DAO::Moda_set* moda, OnGetCaratulaCompleted callback, bool persist = true);
    void SetCaratulaTitle(const std::string& title);
    void CheckChannelTextFont();
    void Awake() override;
};
