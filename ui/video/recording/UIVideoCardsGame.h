// A video is recorded clip by clip: each clip has a situation, and the player answers it with a card.
// For each clip:  dealNewCards, CheckCards (the turn), CardSelected or SelectEmptyCard, MoveToNextSituation.
#pragma once
#include <memory>
#include <string>
#include <vector>

#include "platform/ui/Style.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/video/recording/CardsRecording.h"

namespace platform {
class Button;
class Camera;
class Label;
class Panel;
class ProgressBar;
class Widget;
}  // namespace platform
namespace DAO {
struct Action_card;
}
class ClipData;
class ClipMaker;
class StarOnAir;
class UICardBox;
class UISituationBox;
class VideoMaker;

class UIVideoCardsGame : public UIGenericScreen {
public:
    UIVideoCardsGame();
    ~UIVideoCardsGame() override;
    bool WaitsForPlayer() const override;

    void ButtonNewHand();
    void ButtonNext();  // on to the editor

    std::shared_ptr<VideoMaker> videoMaker;
    std::vector<platform::Ref<UICardBox>> activeCards;  // the hand
    float time_left = 0;                                // of the turn; 0 between two

    // ---- Set by its template.
    platform::Ref<StarOnAir> star;
    platform::Ref<platform::Widget> situationsContainer, cardContainer, clipsCounterContainer, recordLight,
        stage;
    platform::Ref<ClipMaker> clipBox;
    platform::Ref<platform::Label> energyText, timeText, newHandCostText, verdict;
    platform::Ref<platform::Panel> timeBox;
    platform::Ref<platform::ProgressBar> energyBar;
    platform::Ref<platform::Button> newhandButton;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnCancel() override;
    void Awake() override;
    void Update() override;
    void OnDisable() override;

private:
    // ---- The hand
    std::uint64_t LuckOf(std::string_view what, int number) const;
    std::vector<CardsRecording::DealtCard> DealHand(int handOfClip);  // 0: the first one
    platform::Routine dealNewCards();
    void CheckCards();  // a turn begins
    void DisableCards();
    void DiscardHand(const UICardBox* except);
    void CardSelected(UICardBox& box);
    void SelectEmptyCard();  // the time ran out: a bad clip
    // ---- The clip
    platform::Routine RecordClip(platform::Ref<UICardBox> box);
    platform::Routine KeepFilm(std::shared_ptr<ClipData> clip);
    platform::Routine ShowClip(std::shared_ptr<ClipData> clip);
    void IncrementSkillMultiplier();
    void ShowVerdict(std::string_view key, platform::Tone tone);
    // ---- The row of situations, of which one is seen
    void CreateSituations();
    void ActivateSituation();
    platform::Routine TypeSituation(std::string title);
    platform::Routine MoveToNextSituation();
    // ---- Figures
    void fillBars(bool isFromCard);
    void ShowNewHands();
    void UpdateEnergy();
    void ShowEnergy(float points, float seconds);
    void ShowTimer(float left);
    void PlayMusic();
    platform::Routine DarkenHouse();

    std::unique_ptr<CardsRecording> recording_;
    int firstClip_ = 0;                                      // those before it were recorded another time
    std::vector<platform::Ref<UISituationBox>> situations_;  // from that one on
    std::vector<platform::Ref<platform::Panel>> pips_;
    platform::Ref<UISituationBox> lastSit;  // the one that is being recorded
    float Energy_start = 1;                 // of a full bar
    bool usedNewHandButton_ThisTurn = false, animate_new_hand_button = false;
    bool waitsForHand_ = false;  // who comes back to a recording may not be looking yet: the clock stands
    int shownSeconds_ = -1;
    std::string previousMusic;
    platform::Ref<platform::Camera> darkCamera_;  // nothing of the room is seen behind the screen
};
