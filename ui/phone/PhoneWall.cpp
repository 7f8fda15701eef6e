#include "ui/phone/PhoneWall.h"

#include "data/DAOExcel.h"
#include "data/tables/Social_network.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/PageDots.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/phone/UIMobileDevice.h"
#include "ui/phone/UIMobileWallBox.h"

using namespace platform;

COMPONENT(PhoneWall, wallContainer, filterText, emptyText, dots, leftTab, rightTab, otherFace, writeButton)

namespace {

struct Filter {
    Socialmedia_Type kind;
    std::string_view title;
};
constexpr Filter filters[] = {
    {Socialmedia_Type::all, "_uiAll"},        {Socialmedia_Type::own, "_uiPlayerPips"},
    {Socialmedia_Type::fan, "_uiFans"},       {Socialmedia_Type::brand, "_uiBrand"},
    {Socialmedia_Type::network, "_networks"}, {Socialmedia_Type::influencer, "_uiInfluencers"}};
constexpr int lastTab = std::ssize(filters) - 1;

}  // namespace

void PhoneWall::Awake() {
    UIMobileDevice& phone = UIMobileDevice::Of(*this);
    Listen(leftTab->clicked, [this] { StepTab(-1); });
    Listen(rightTab->clicked, [this] { StepTab(1); });
    Listen(writeButton->clicked, [&phone] {
        Pointer::EndClicks();  // so that a double click doesn't also hit "Post it", which appears there
        phone.OnClickOpenPostScreen();
    });
    Listen(otherFace->clicked,
           [this, &phone] { showsHighlights_ ? phone.ShowWall(tab) : phone.OpenDestacados(); });
}

void PhoneWall::StepTab(int by) {
    if (tab + by >= 0 && tab + by <= lastTab) loadTab(tab + by);
}

void PhoneWall::loadTab(int index) {
    tab = index;
    showsHighlights_ = false;
    const Filter& filter = filters[tab];
    filterText->text = LocaleManager::getLiteral(filter.title);
    dots->current = tab;
    leftTab->interactable = tab > 0;
    rightTab->interactable = tab < lastTab;
    SocialNetworkDAO::Posts posts = Engine::Get()->socialNetworkDAO->GetMessages(filter.kind);
    if (filter.kind == Socialmedia_Type::brand)
        std::erase_if(posts, [](const DAO::Social_network* post) {
            return !CompanyDAO::GetCompanyById(post->Company_id);
        });
    List(posts);
}

void PhoneWall::LoadHighlights() {
    constexpr std::size_t mostHighlights = 3;
    const Engine& engine = *Engine::Get();
    showsHighlights_ = true;
    filterText->text = LocaleManager::getLiteral("wall_highlights_for", "name", engine.vidstar->name());
    SocialNetworkDAO::Posts posts = engine.socialNetworkDAO->getDestacados();
    posts.resize(std::min(posts.size(), mostHighlights));
    List(posts);
}

void PhoneWall::List(const std::vector<DAO::Social_network*>& posts) {
    Show(leftTab, !showsHighlights_);
    Show(rightTab, !showsHighlights_);
    Show(dots, !showsHighlights_);
    otherFace->text = LocaleManager::getLiteral(showsHighlights_ ? "wall_all_posts" : "wall_highlights");
    emptyText->text =
        LocaleManager::getLiteral(tab == ownPosts && !showsHighlights_ ? "wall_empty_own" : "wall_empty");
    emptyText->GetObject().GetParent()->SetActive(posts.empty());

    posts_.clear();
    for (const DAO::Social_network* post : posts) posts_.push_back(post->Id);
    wallContainer->ScrollTo(0);
    wallContainer->Show(int(posts_.size()), [this](int index, SceneObject& row) {
        const DAO::Social_network* post = DAO::DAOExcel::Social_network->getByid(posts_[std::size_t(index)]);
        row.NeedComponent<Widget>().alpha = post ? 1 : 0;  // the post may have been deleted meanwhile
        if (!post) return;
        const bool hasLikes = post->Likes > 0 || post->Dislikes > 0;
        row.NeedComponent<UIMobileWallBox>().Init(*post,
                                                  hasLikes && std::exchange(upgradeLikeDislikesAsync, false));
    });
    GamepadGUIController::instance->ResetPanel();
}
