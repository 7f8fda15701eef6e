// What stands on the picture of a game, a song, a recipe or an outfit. Covers and videos' pictures arrange it
// each in their own way. It holds no row, so it can wait for its turn to be painted.
#pragma once
#include <cstdint>
#include <functional>
#include <string>
#include <vector>

#include "platform/ui/draw/Collage.h"
#include "simulation/shops/cooking/ServedFood.h"

namespace DAO {
struct Cocina_receta;
struct Gaming_game;
struct Moda_set;
struct Music_song;
}  // namespace DAO

struct CoverDesign {
    using Collage = platform::Collage;
    using Sprite = Collage::Sprite;
    using Receiver = std::function<void(Sprite)>;
    enum Shape { Square, Wide };
    // A picture that is read only when it is painted with.
    class Art {
    public:
        Art(Sprite sprite = {}) : sprite_(std::move(sprite)) {}
        explicit Art(std::string path) : path_(std::move(path)) {}
        operator Sprite() const;  // none if there is no such picture
        bool Exists() const;
        const std::string& GetPath() const { return path_; }

    private:
        Sprite sprite_;
        std::string path_;
    };

    static CoverDesign Of(const DAO::Gaming_game& game, Shape shape);
    static CoverDesign Of(const DAO::Music_song& song, Shape shape);
    static CoverDesign Of(const DAO::Cocina_receta& recipe, Shape shape);
    static CoverDesign Of(const DAO::Moda_set& outfit, Shape shape);

    std::string title;
    Art background;
    float hue = 0, tilt = 0;  // degrees; with `mirrored` they tell two of one genre apart
    bool mirrored = false;
    std::vector<Art> figures;  // the first is the largest
    std::vector<ServedFood> food;
    Art strip, logo;    // along the upper edge: a picture of its own, or a logo
    std::string maker;  // and a name

    Collage Begin(platform::ivec2 size, float density = 1) const;            // the background
    void Serve(Collage& picture, platform::vec2 plate, float radius) const;  // the food
    static Collage::TitleStyle TitleStyleOfChannel();
    static Art Backdrop(const std::string& name);  // from the folder of backgrounds
    static std::uint32_t LuckOf(std::string_view name);
    // The key of a kept picture with words on it, which each language has for itself.
    static std::string InThisLanguage(std::string key);

    // Paints and keeps a picture. When several are asked for in one frame, the later ones come in the next.
    static void Deliver(std::string section, std::string key, bool persist, std::function<Sprite()> paint,
                        Receiver receiver);
};
