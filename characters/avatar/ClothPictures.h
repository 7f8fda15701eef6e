// Pictures of garments, in the colours that they are worn in. Each is taken of the model when it is first
// asked for, so that a new garment needs none drawn. One comes each frame, and the last hundred are kept.
//     ClothPictures::Instance().Get(hat, "color_red_hex", "", [image](auto picture) { image->picture =
//     picture; });
#pragma once
#include <deque>
#include <functional>
#include <map>
#include <memory>
#include <string>

#include "data/OfThisGame.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
class Picture;
class Skeleton;
class SkinnedModel;
}  // namespace platform
namespace DAO {
struct Cloth_item;
}

enum class ClothType : int;

class ClothPictures : public platform::Component {
public:
    using Picture = std::shared_ptr<platform::Picture>;
    using OnPicture = std::function<void(Picture)>;
    static constexpr int size = 256;  // pixels

    static ClothPictures& Instance();
    // At once if it was taken before. Empty colours: the garment's own. Nothing comes for one without a
    // model, or after another game has begun.
    void Get(const DAO::Cloth_item& cloth, const std::string& color1, const std::string& color2,
             OnPicture callback);

    void Awake() override;
    void Update() override;

private:
    struct Request {
        const DAO::Cloth_item* cloth;
        std::string color1, color2, key;
        OnPicture callback;
    };
    Picture Take(const Request& request);
    void Stand(ClothType type);

    DAO::OfThisGame<std::deque<Request>> queue_;  // a request holds a row
    std::map<std::string, Picture> taken_;
    platform::Ref<platform::Skeleton> dummy_;
    platform::Ref<platform::SkinnedModel> piece_, head_;
    platform::Ref<platform::Camera> camera_;
};
