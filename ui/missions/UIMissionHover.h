// Somebody asks for something: the player accepts, declines, or hands it to one of the team.
#pragma once
#include <string_view>

#include "ui/framework/UIGenericScreen.h"

namespace DAO {
struct Mission;
struct Network;
struct Network_user;
}  // namespace DAO
class Story;
enum class EObjetivo : int;

class UIMissionHover : public UIGenericScreen {
public:
    void FillStory(Story& story, bool isAccepted);
    void AcceptStory();
    void CancelStory();
    void AssignStory();
    using UIGenericScreen::FillData;
    void FillData(DAO::Mission* mission, bool completed);
    void FillLifeObjective(std::string_view key, bool completed);
    void FilObjective(EObjetivo objective);
    void fillNetWork(const DAO::Network& net, const DAO::Network_user& member);

    Story* storyShowing = nullptr;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void OnDisable() override;
};
