// Trouble over copyright: pay, let the video network appeal, or delete the video. It lies over any screen.
#pragma once
#include <cstdint>
#include <functional>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Image;
class Label;
}  // namespace platform
namespace DAO {
struct Video;
}

class UIStrikeResolvePopup : public platform::Component {
public:
    using OnVideoStrikeResolved = std::function<void(bool is_fixed)>;

    void Awake() override;
    void Fill(std::int64_t id_video, int index, OnVideoStrikeResolved callback);
    void ButtonPay();
    void ButtonNetwork();
    void ButtonDelete();
    void Close();

    // ---- Set by its template.
    platform::Ref<platform::Image> photo;
    platform::Ref<platform::Label> video_title, text_info, text_multa;
    platform::Ref<platform::Button> button_delete_video, button_pay, button_network, button_close;
    platform::Ref<platform::SceneObject> text_network_fail;

private:
    DAO::Video* GetVideo() const;
    void DeleteVideo();
    void Resolved();

    std::int64_t videoId_ = 0;
    float multa = 0;  // the fine
    OnVideoStrikeResolved callback_;
};
