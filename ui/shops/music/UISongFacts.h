// What is told of a song for sale, in a list and in the player. Its price is its button.
#pragma once
#include "data/Link.h"
#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Image;
class Label;
class Stars;
class Tag;
}  // namespace platform
namespace DAO {
struct Music_song;
}

class UISongFacts : public platform::Component {
public:
    void Awake() override;
    void OnEnable() override;

    void Show(DAO::Music_song& song);
    void UpdatePrice();

    DAO::Link<DAO::Music_song> song;

    // ---- Set by its template.
    platform::Ref<platform::Image> caratula;
    platform::Ref<platform::Label> songName, songGenre;
    platform::Ref<platform::Stars> stars;
    platform::Ref<platform::Tag> trend;
    platform::Ref<platform::Button> price;
};
