// How well the player gets on with the friend they talk to. It stays for two seconds longer.
#pragma once
#include <cstdint>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Friend_data;
}
namespace platform {
class Icon;
class Label;
class ProgressBar;
class Widget;
}  // namespace platform
enum class EFriendRelation : int;
class PlayerStateManager;

class UIBoxRelacioStatus : public platform::Component {
public:
    void CheckData();
    void Dismiss();
    void startAnimArrows(float relDelta);
    void EnableCosmetic();
    void DisableCosmetic();

    // ---- Set by its template.
    platform::Ref<platform::Widget> content;
    platform::Ref<platform::Label> nameText, hoverText;
    platform::Ref<platform::ProgressBar> bar;
    platform::Ref<platform::Icon> rank, arrow;

    void OnDisable() override;
    void Update() override { CheckData(); }

private:
    static DAO::Friend_data* PartnerOf(const PlayerStateManager& player, bool& isChat);
    void ShowFriend(DAO::Friend_data& friendRow);
    void ShowArrow(float relDelta);
    void ShowStep(EFriendRelation from, EFriendRelation to);
    void ShowRank(const DAO::Friend_data& friendRow);
    void CheckTalkStep(float before, float now);

    std::int64_t friendId_ = -1;
    std::int64_t relation_ = -1;
    float lastLevel_ = 0, lastPart_ = 0;
    int shownPercent_ = -1;
    std::string_view shownHint_;  // the key of the sign's: two relations share a sign
    double arrowChanged_ = -1;
};
