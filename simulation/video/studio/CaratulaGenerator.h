// Makes the covers of games, songs, recipes and outfits: 256 x 256, painted once and then kept. The callback
// comes at once for one that is kept, and otherwise soon.
//     CaratulaGenerator::Instance().GetCaratulaForGame(game, [box](auto cover) { if (box) box->picture =
//     cover; });
#pragma once
#include <functional>
#include <memory>

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Cocina_receta;
struct Gaming_game;
struct Moda_set;
struct Music_song;
}  // namespace DAO

class CaratulaGenerator {
public:
    using OnGetCaratulaCompleted = std::function<void(std::shared_ptr<platform::Picture>)>;
    static constexpr int size = 256,
                         stripHeight = 28;  // the strip names the console, the label or the cuisine

    static CaratulaGenerator& Instance();
    // `persist`: in a file, too.
    void GetCaratulaForGame(const DAO::Gaming_game& game, OnGetCaratulaCompleted callback,
                            bool persist = true);
    void GetCaratulaForSong(const DAO::Music_song* song, OnGetCaratulaCompleted callback,
                            bool persist = true);
    void GetCaratulaForReceta(const DAO::Cocina_receta& receta, OnGetCaratulaCompleted callback,
                              bool persist = true);
    // Without strip and title, for screens that name it themselves.
    void GetDish(const DAO::Cocina_receta& receta, OnGetCaratulaCompleted callback, bool persist = true);
    void GetCaratulaForSet(const DAO::Moda_set* moda, OnGetCaratulaCompleted callback, bool persist = true);
};
