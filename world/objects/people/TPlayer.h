// The clickable part of a character: its menu is the player's own, a friend's, a seller's or a company's.
#pragma once
#include <map>
#include <vector>

#include "world/objects/TActionObject.h"

enum class EFriendActions : int;
enum class EOrderActions : int;
enum class ETalkSubject : int;
struct Workload;
namespace DAO {
struct Friend_data;
}

class TPlayer : public TActionObject {
public:
    void Start() override;
    void OnDestroy() override;
    std::vector<MenuData> Offer() override;
    bool CheckOutline() const override;
    void OnActionClicked(int action) override;  // on somebody else's menu
    void ClickedPlayerChar(int action);         // on the player's own
    platform::Ref<CameraWebCamRealtimeRT> GetCameraWebcamController() const override;

    void CreateSellerMenu();
    void CreateCompanyNPCMenu();
    void CreateNormalVidstarMenu();
    static EOrderActions GetOrderForFriendAction(EFriendActions action);
    void RecordInterview();
    void RecordVLog();
    void NoteAsked(ETalkSubject subject);  // if it is a gift that a company's person gives only once

    Character targetPlayer;                                       // whose it is
    DAO::Friend_data* friendRow = nullptr;                        // none for strangers
    std::map<ETalkSubject, int> subjectValues;                    // how much each subject suits
    bool ask_game = false, ask_song = false, ask_receta = false;  // asked this company's person already

private:
    static constexpr int startTalk = 111007, talkToStoryNpc = 123001,
                         interview = 995;  // options; the others: CharacterMenus.cpp

    std::vector<MenuData> OwnOptions() const;  // of the player's own character
    void Choose(int action);
    bool ChooseInFriendMenu(int action);  // false: it is none of that menu's own options or subjects
    void AddFriendActions(const Refusal& whyNot);
    void AddSubjects(const Refusal& whyNot);
    void ChooseSubject(int option);
    TPlayer& First() const;  // of a body's parts: it remembers for all of them
    void AddTeamOptions(const Workload& work);
    bool ChooseInTeamMenu(int action);
    void DoWithFriend(EFriendActions action);
    void TalkForCompany();
    bool IsFromCompany() const;
    static Refusal WhyNotFilm();
    void AddInterview(const Refusal& refusal);  // says if it takes all the time that is left here
    void Add(std::string_view key, int action, bool enabled = true, const Refusal& refusal = {});
    void TalkAbout(ETalkSubject subject, int adequacy = 1);
    bool IsOwn() const;

    std::vector<MenuData> items_;  // of the last menu

protected:
    bool HasOutline() const override { return false; }  // the whole body has one
};
