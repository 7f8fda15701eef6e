// Teaches the player: the main tutorial of a new game, and later lessons when their time has come.
// `tutorial` of Engine.
#pragma once
#include <memory>
#include <optional>
#include <set>
#include <vector>

#include "characters/camera/CameraView.h"
#include "platform/core/Event.h"
#include "services/interface/PostTutorial.h"
#include "ui/tutorial/TutorialState.h"

class PlayerStateManager;
enum class ChannelType : int;

class TutorialManager {
public:
    using PostTutorial = ::PostTutorial;

    static platform::Event<> OnTutorialLoaded;  // the main tutorial runs
    // What the player did, or None when a step or a tutorial begins.
    static platform::Event<EObjective> OnTutorialChange;

    TutorialManager();
    void Init(ChannelType type);
    void Update();

    void CompleteObjective(EObjective objective);  // the player did it
    bool IsActiveObjective(EObjective objective) const;
    void RemindOfTask();  // by the hint, at once
    void SkipTutorial();  // the one that runs

    bool StartPostTutorial(PostTutorial key);   // false if it has to wait; it does so in the save, too
    bool IsToCome(PostTutorial key) const;      // it waits, or runs
    void CancelPostTutorial(PostTutorial key);  // the player knows it already
    bool IsPostTutorialfinished(PostTutorial key) const { return postTutorialesDone.contains(key); }

    template <class State>
    bool IsActive() const {  // it runs now
        return istutorialActive && dynamic_cast<State*>(actualTutorial);
    }
    template <class State>
    bool IsCompleted() const {  // the main tutorial is past it
        if (!istutorialActive || isPostTutorial) return true;
        for (int i = 0; i < actualTutorialNum && i < int(tutorialsStart.size()); ++i)
            if (dynamic_cast<State*>(tutorialsStart[i].get())) return true;
        return false;
    }

    bool istutorialActive = false, isPostTutorial = false;
    PostTutorial actualPostTutorialKey = PostTutorial::None;
    TutorialState* actualTutorial = nullptr;  // the running one
    int actualTutorialNum = -1;               // in the main tutorial
    bool TrollTutorialEnabled = true;         // developers switch all of them off by the setting NO_TUTORIALS

    // ---- Called by the tutorials.
    void NextStep();  // the running one is over
    void FireOnTutorialChange(EObjective objective);
    // Whoever leaves now goes on there, in the running lesson or stage of the main tutorial.
    void NoteStep(int step);
    int NotedStep() const;
    void BorrowView();  // to show a thing or a person; afterwards it goes back
    void UpdateReferencesState() {
        areLocksStale_ = true;
    }  // things are locked and unlocked at the next update

private:
    void OnSceneLoaded();
    void StartMachine();
    void Stop();
    void GiveViewBack();

    bool ReadMainProgress();  // true: something of it is left
    void NextMainState();
    void EndMainTutorial();

    void LoadPostTutorialesState();
    void SaveEndPostTutorial(PostTutorial key);
    int Course() const;
    bool IsMomentForLesson(bool isOverAlbum) const;
    void StartWaitingLesson();
    void TeachBetweenOrders(PlayerStateManager& star);
    void PutLessonOff();
    void EndLesson();

    std::vector<std::unique_ptr<TutorialState>> tutorialsStart;
    std::vector<std::unique_ptr<TutorialState>> lessonsGiven_;  // in this scene; their callbacks may be late
    std::set<PostTutorial> postTutorialesDone;
    bool isSceneReady_ = false, isStatePending_ = false, areLocksStale_ = false;
    double timeCount = 0;  // when the waiting lessons were last tried
    struct View {
        CameraView view;
        int floor;
    };
    std::optional<View> playersView_;  // none once the player has taken it in hand again
    std::vector<platform::Subscription> subscriptions_;
    platform::Subscription orderEnded_;  // by the player's star in this scene
};
