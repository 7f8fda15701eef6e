// Trouble over copyright: pay, let the video network appeal, or delete the video.
#pragma once
#include <cstdint>
#include <functional>

#include "data/Link.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Video;
}

class UIStrikeResolvePopup : public platform::Component {
public:
    using OnVideoStrikeResolved = std::function<void(bool is_fixed)>;

    void Fill(std::int64_t id_video, int index, OnVideoStrikeResolved callback);
    void ButtonPay();
    void ButtonNetwork();
    void ButtonDelete();
    void Close();

    DAO::Link<DAO::Video> video;
    int multa = 0;  // the fine

    void OnEnable() override;
    void OnDisable() override;
};
