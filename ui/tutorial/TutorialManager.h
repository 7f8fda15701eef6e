// Teaches the player: the main tutorial of a new game, and later lessons when their time has come.
// `tutorial` of Engine.
#pragma once
#include <map>
#include <memory>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "services/interface/PostTutorial.h"
#include "ui/tutorial/TutorialState.h"

class TutorialButton;
enum class ChannelType : int;

class TutorialManager {
public:
    using PostTutorial = ::PostTutorial;

    static platform::Event<> OnTutorialLoaded;  // the main tutorial runs
    // What the player did, or None when a step or a tutorial begins.
    static platform::Event<EObjective> OnTutorialChange;

    TutorialManager();
    ~TutorialManager();
    void Init(ChannelType type);
    void Update();

    void CompleteObjective(EObjective objective);  // the player did it
    bool IsActiveObjective(EObjective objective) const;
    void SkipTutorial();

    bool StartPostTutorial(PostTutorial key);  // false if it has to wait
    bool CanPostTutorialStart(PostTutorial key) const;
    void CancelPostTutorial(PostTutorial key);  // the player knows it already
    bool IsPostTutorialfinished(PostTutorial key) const;

    template <class State>
    bool IsActive() const {  // it runs now
        return istutorialActive && dynamic_cast<State*>(actualTutorial);
    }
    template <class State>
    bool IsCompleted() const {  // the main tutorial is past it
        for (int i = 0; i < actualTutorialNum && i < int(tutorialsStart.size()); ++i)
            if (dynamic_cast<State*>(tutorialsStart[i].get())) return true;
        return false;
    }

    bool istutorialActive = false, isPostTutorial = false;
    PostTutorial actualPostTutorialKey = PostTutorial::None;
    TutorialState* actualTutorial = nullptr;  // the running one
    int actualTutorialNum = -1;               // in the main tutorial
    int renderTextureId = 0;                  // of the tutor's live picture
    bool TrollTutorialEnabled = true;         // developers can switch all of them off

    // ---- Called by the tutorials.
    void NextStep();       // the running one is over
    void InitNextState();  // begins again at the next update
    void FireOnTutorialChange(EObjective objective);
    void UpdateReferencesState();  // locks and unlocks buttons at the end of the frame

private:
    void StartMachine();
    void OnSceneLoaded();
    void LoadPostTutorialesState();
    void SaveEndPostTutorial(PostTutorial key);

    std::vector<std::unique_ptr<TutorialState>> tutorialsStart;
    std::map<PostTutorial, std::unique_ptr<TutorialState>> postTutoriales;
    std::map<PostTutorial, bool> postTutorialesDone;
    std::vector<platform::Ref<TutorialButton>> buttonReferences;
    platform::Subscription loaded_;
};
