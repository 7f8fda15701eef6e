#include "ui/fashion/workshops/LivePlayer.h"

#include "characters/avatar/AvatarData.h"
#include "platform/render/RenderTexture.h"
#include "platform/ui/widgets/Image.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/studio/RealtimeCharacterGenerator.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

LivePlayer::LivePlayer() = default;
LivePlayer::~LivePlayer() {
    Release();
}

AvatarData& LivePlayer::GetAvatar() const {
    return *vidstar_->avatar;
}

void LivePlayer::Show(Image& image, Rect part) {
    Release();
    vidstar_ = std::make_shared<VidstarController>();
    vidstar_->Init();
    vidstar_->avatar = std::make_shared<AvatarData>(Engine::Get()->vidstar->avatar->GetCopy());
    const auto studio = RealtimeCharacterGenerator::Instance();
    if (!studio) return;
    image.texture = std::shared_ptr<Texture>();
    renderTextureID_ = studio->GetRT(vidstar_.get(), [on = Ref(image), part](auto texture, int id) {
        // Give the picture back if the image that should show it no longer exists.
        if (!on) return RealtimeCharacterGenerator::Instance()->Release(id);
        on->texture = std::move(texture);
        on->part = part;
    });
}

void LivePlayer::Release() {
    const int id = std::exchange(renderTextureID_, 0);
    if (const auto studio = RealtimeCharacterGenerator::Instance(); studio && id) studio->Release(id);
}

void LivePlayer::Redress() {
    if (const auto studio = RealtimeCharacterGenerator::Instance()) studio->Redress(renderTextureID_);
}
