#include "ui/phone/UIMobileWallBox.h"

#include "data/DAOExcel.h"
#include "data/tables/Company_data.h"
#include "data/tables/Network.h"
#include "data/tables/Social_network.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/interface/Ui.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/phone/PhoneWall.h"
#include "ui/phone/UIMobileDevice.h"
#include "ui/widgets/Faces.h"

using namespace platform;
using Kind = Socialmedia_Type;

COMPONENT(UIMobileWallBox, avatar, logo, messagePhoto, userName, timeAgo, message, kindIcon, boxLikesDislikes,
          numLikes, numDislikes)

namespace {

constexpr float spinTime = 5;  // seconds

std::pair<std::string_view, Tone> SignOf(Kind kind) {
    switch (kind) {
        case Kind::brand:
            return {"sponsor", Style::sunTint};
        case Kind::network:
            return {"network", Style::infoTint};
        case Kind::fan:
            return {"love", Style::redTint};
        case Kind::Unknown:
            return {"comment", Style::accentTint};
        default:
            return {"video", Style::accentTint};
    }
}

std::string Age(const DAO::Social_network& post) {
    const auto days = std::int64_t(Engine::Get()->current_day) - std::int64_t(post.Date);
    return LocaleManager::getLiteral(days < 1    ? "today"
                                     : days == 1 ? "wall_yesterday"
                                                 : "_days_ago",
                                     "n", LocaleManager::formatNumber(days));
}

}  // namespace

void UIMobileWallBox::Awake() {
    Listen(GetObject().NeedComponent<ListRow>().clicked, [this] { ButtonOpenProfile(); });
}

void UIMobileWallBox::Init(const DAO::Social_network& post, bool countsLikesUp) {
    postId_ = post.Id;
    ShowAuthor(post);
    timeAgo->text = Age(post);
    message->text = post.Message;
    messagePhoto->picture = SocialNetworkDAO::GetPhoto(post);
    Show(messagePhoto, messagePhoto->picture.Get() != nullptr);
    const auto [sign, tint] = SignOf(Kind(post.Type));
    kindIcon->icon = std::string(sign);
    kindIcon->backing = tint;
    Show(boxLikesDislikes, post.Likes > 0 || post.Dislikes > 0);
    UpgradeNumber(post.Likes, post.Dislikes, countsLikesUp ? spinTime : 0);
}

void UIMobileWallBox::ShowAuthor(const DAO::Social_network& post) {
    const auto kind = Kind(post.Type);
    const bool isPerson = kind != Kind::brand && kind != Kind::network;
    Show(avatar, isPerson);
    Show(logo, !isPerson);
    if (isPerson) {
        const Ref<VidstarController> author = VidstarDAO::GetVidstarController(post.Vidstar_id);
        userName->text = author ? author->name() : "";
        ShowFace(*avatar, author.Get());
    } else if (kind == Kind::brand) {
        userName->text = CompanyDAO::GetCompanyName(post.Company_id);
        logo->picture = CompanyDAO::GetCompanyImage(post.Company_id);
    } else {
        const auto network = NetworkDAO::GetNetwork(post.Company_id);
        userName->text = NetworkDAO::GetNetworkName(network);
        logo->picture = NetworkDAO::GetNetworkSprite(network);
    }
}

void UIMobileWallBox::UpgradeNumber(std::int64_t likes, std::int64_t dislikes, float seconds) {
    const auto show = [=, this](float part) {
        numLikes->text = ShortNumber(double(likes) * part);
        numDislikes->text = ShortNumber(double(dislikes) * part);
    };
    GetTweens().Stop(counting_);
    show(seconds > 0 ? 0 : 1);
    if (seconds > 0) counting_ = GetTweens().Start(seconds, Ease::Linear, show);
}

void UIMobileWallBox::ButtonOpenProfile() {
    const DAO::Social_network* post = DAO::DAOExcel::Social_network->getByid(postId_);
    if (!post) return;
    UIMobileDevice& phone = UIMobileDevice::Of(*this);
    if (phone.wall->ShowsHighlights()) phone.wall->tab = 0;
    const auto company =
        Kind(post->Type) == Kind::brand ? CompanyDAO::GetCompanyById(post->Company_id) : nullptr;
    const Ref<VidstarController> author = VidstarDAO::GetVidstarController(post->Vidstar_id);
    const bool isNetwork = Kind(post->Type) == Kind::network && NetworkDAO::GetNetwork(post->Company_id);
    phone.isFromPipper = author || company || isNetwork;
    if (author)
        phone.ShowFriend(*author);
    else if (phone.isFromPipper)
        Ui::ShowScreen(NetworksPage{company ? company->Name : ""});
}
