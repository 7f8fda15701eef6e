// What the screens of channel, profile and phone open with.
//     Ui::ShowScreen(ChannelPage{.findInfraction = true});
#pragma once
#include <memory>
#include <string>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "services/interface/EPopup.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Cocina_desafio_data;
struct Moda_catwalk_data;
struct Video;
}  // namespace DAO
class VideoMaker;
class VidstarController;

// Without it, the channel opens on the tab that was open last.
struct ChannelPage {
    static constexpr EPopup screen = EPopup::Channel;
    bool findInfraction = false;  // goes on to the videos, where strikes stand first
};

struct NetworksPage {
    static constexpr EPopup screen = EPopup::Networks;
    std::string companyNameToOpen;  // empty: the networks
};

struct VideoToShow {
    static constexpr EPopup screen = EPopup::VdeoDetail;
    DAO::Link<DAO::Video> video;
    bool commentsb = false;  // on its comments
};

struct VideoToPromote {
    static constexpr EPopup screen = EPopup::Promocionar;
    std::shared_ptr<VideoMaker> promoted_video;
};

struct ProfileToShow {
    static constexpr EPopup screen = EPopup::Stats;
    platform::Ref<VidstarController> vidstar;
    bool openFromBoxMenu = true;
};

struct FriendOnPhone {
    static constexpr EPopup screen = EPopup::Mobile;
    platform::Ref<VidstarController> vidstar;
};

// A post that is ready on the phone; the player sends it, or doesn't.
struct PreparedPost {
    static constexpr EPopup screen = EPopup::Mobile;
    std::string text;
    std::shared_ptr<platform::Picture> picture;
    bool is_selfie = false;
    std::shared_ptr<VideoMaker> videoToPromote;  // sending it promotes this one,
    int promotePrice = 0;                        // for so much
};

// ---- From the agenda: a show that somebody else has planned, for the player to prepare.

struct PlannedDesafio {
    static constexpr EPopup screen = EPopup::DesafioCocina;
    DAO::Link<DAO::Cocina_desafio_data> predefinedDesafio;
};

struct PlannedCatwalk {
    static constexpr EPopup screen = EPopup::ModaCatwalk;
    DAO::Link<DAO::Moda_catwalk_data> predefinedCatwalk;
};
