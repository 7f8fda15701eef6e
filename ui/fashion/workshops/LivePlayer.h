// The player's Vidstar on a screen, alive. It is a copy: what it tries on, the Vidstar doesn't wear.
//     model_.Show(*image);   model_.GetAvatar().SetClothToPiece(...);   model_.Redress();   model_.Release();
#pragma once
#include <memory>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"

namespace platform {
class Image;
}
class AvatarData;
class VidstarController;

class LivePlayer {
public:
    static constexpr platform::Rect figure{.28f, 0, .44f, 1};  // from the highest hat to the feet
    // What the template Mirror shows: from there on, so much of the height.
    static constexpr platform::Rect InMirror(float top = 0, float height = 1) {
        constexpr float shape = 264.f / 576;
        return {.5f - height * shape / 2, top, height * shape, height};
    }

    LivePlayer();
    ~LivePlayer();

    void Show(platform::Image& image, platform::Rect part);
    void Release();

    VidstarController& GetVidstar() const { return *vidstar_; }
    AvatarData& GetAvatar() const;
    void Redress();  // in what its avatar wears now

private:
    std::shared_ptr<VidstarController> vidstar_;
    int renderTextureID_ = 0;
};
