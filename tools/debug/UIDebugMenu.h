// The developers' menu: figures of the running game, and a button for each thing one wants to try at once.
// It opens only after the hidden button of a house was shown: see DebugInfoManager.
#pragma once
#include <string_view>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "tools/debug/FrameRate.h"

namespace platform {
class Label;
class SceneObject;
}  // namespace platform

class UIDebugMenu : public platform::Component {
public:
    static platform::Ref<UIDebugMenu> instance;
    bool debug_gui = false;  // its panels may open
    void Lock();             // they don't, any more

    void OnDebug10();  // figures
    void OnDebug11();  // buttons
    void OnDebug12();

    // ---- The player and the clock
    void OnSpeed(int factor);
    void OnHunger(int value);  // 1: more
    void OnEnergy(int value);
    void OnAddXP();
    void OnAddMoney();
    void OnTalents();
    void OnCancelOrders();
    // ---- The channel
    void OnmodAddSubs();
    void OnContextStats();
    void OnPublishStats();
    void OnExposureStats();
    void OnGeneraCancion();
    void OnGenerate200Recipes();
    // ---- Stories
    void OnCasa();  // the next house
    void OnMiniHistoria();
    void OnStory();
    void OnLifeObjective();
    void OnTutoDeco();
    // ---- People
    void OnInvParty();
    void OnTalk();
    void OnEngageSomeone();
    void OnColaborator();
    void OnArrow();
    void OnPC30();  // a computer breaks
    // ---- Places outside, at once
    void OnCine();
    void OnDisco();
    void OnModaStudio();
    void OnEvento();
    void OnAgendaCine();
    void OnBarco();
    void OnActes();
    void OnFeria(int id);
    void OnConcierto(int id);
    void OnMyConcert(int id);
    void OnRestaurante(int idRest);
    void OnEndDesafioCocina();
    void OnGotoPasarela(int id);

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> panelCheats, panelStatistics, panelEmpty;
    platform::Ref<platform::Label> textFPS;

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;

private:
    void Do(std::string_view name);
    bool MayToggle(platform::SceneObject& panel) const;
    void ShowCheats(bool shown);

    FrameRate frames_;
    std::vector<platform::Subscription> heard_, keys_;
};
