// What the world shows on the screen: round menus over things, boxes over people, rewards that fly to the
// HUD, and the banner of a finished mission. All of it can be asked for from anywhere.
//     UISpawner::CreateMenu(position, {{"Sleep", 1}, {"Make the bed", 2}}, [this](int id) { ... }, this);
#pragma once
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/hud/menus/UICircularMenu.h"

namespace platform {
class SceneObject;
}  // namespace platform
namespace DAO {
struct Video;
}
class MissionBanner;
class PlayerStateManager;
class UIBoxComments;
class UIBoxRelacioStatus;
class UIExpParticlesFX;
enum class FXType : int;

class UISpawner : public platform::Component {
public:
    using Done = std::function<void()>;
    using Thing = platform::Ref<platform::SceneObject>;

    // ---- Round menus: opened at the pointer, at most two at once. They give the menu's number, or -1.
    static int CreateMenu(platform::vec3 position, const std::vector<MenuData>& items,
                          UICircularMenu::OnItemClicked callback, platform::Ref<TObject> owner,
                          std::string_view icon = {}, bool isHudPos = false);
    static int CreateMenu(platform::vec3 position, const std::vector<std::string>& titles,
                          UICircularMenu::OnItemClicked callback, platform::Ref<TObject> owner,
                          const std::vector<bool>& clickable);
    static void RemoveMenu(int slot);  // -1: all
    static bool IsMenuOpen();
    static bool IsMenuOpen(int slot);
    static UICircularMenu* GetActiveMenu();

    // ---- Boxes over people
    static void ShowRelationBox();
    static void HideRelationBox();
    static void ShowCommentsBox(DAO::Video& video, std::int64_t vidstarId);
    static void showTweetBox(std::string_view text, PlayerStateManager& character, float time);
    static void Reset();  // hides all comments boxes

    // ---- Rewards that fly to the HUD. `done` is called when they arrive.
    static void StartExpFX(platform::vec3 from, Done done, FXType type, Thing destination, bool down,
                           std::string_view text);
    static void StartGUIExpFX(Thing origin, Thing destination, FXType type, Done done);
    static void TextUpFX(Done done, FXType type, Thing destination, std::int64_t points,
                         bool ballgoToNumbers);
    static void LandGains();  // all at once

    // ---- The banner of a mission, over the player's character. Texts are keys.
    static void ShowMissionComplete(std::string_view text, Done end, bool isSuccess, Done start,
                                    std::string_view title);
    static void ForceCelebrationAnimation(PlayerStateManager* character, std::string_view text,
                                          bool isSuccess, std::string_view title);
    static void CheerForLevel();             // the player's character, at its next rest
    static void MissionCompleteAnimation();  // the banner has gone
    static bool IsBannerShown();
    static void ForgetMission();  // one of another game

    static platform::Ref<UISpawner> instance;

    // ---- Set by its template.
    std::vector<platform::Ref<UICircularMenu>> menus;
    platform::Ref<UIExpParticlesFX> uiExpParticles;
    platform::Ref<UIBoxRelacioStatus> uiBoxRelacioStatus;
    std::string commentsBox;  // the template of a UIBoxComments
    platform::Ref<MissionBanner> go_misison_complete;

    void Awake() override;
    void Update() override;

private:
    static platform::Ref<UIBoxComments> CopyCommentsBox();

    Done missionStart_, missionEnd_;
    bool isMissionWaiting_ = false, isCelebrating_ = false, isLevelWaiting_ = false;
};
