// Plays the states of a controller (see Controller.h and assets/people/person.controller).
//     <Animator controller="people/person"/>
//     animator.SetTrigger("sit");
//     if (animator.GetState().IsTagged("seated")) ...
// It moves the Skeleton on its object; without one, the objects and component fields that the
// controller's own clips name, as doors and interface things do.
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {

class Controller;

class Animator : public Component {
public:
    struct State {               // what a layer plays
        std::string_view name;   // "idle"; empty if nothing plays
        std::string_view group;  // "Cloth", the group it stands in
        std::string_view tag;    // the first of its tags
        float time = 0;     // 0 to 1 is once through; loops count on: 2.5 is the middle of the third time
        float seconds = 0;  // how long once through takes
        float travel = 0;   // 0 to 1: how much of the way to another place the clip has gone (sitting down)
        bool IsTagged(std::string_view tag) const;

        const void* rules = nullptr;
    };

    Animator();
    ~Animator() override;

    std::shared_ptr<Controller> controller;
    float speed = 1;
    bool rootMotion = false;  // the way a clip's first joint goes moves the whole object
    bool realTime = false;    // moves on while the game stands still, as interface things do
    // How often a second it moves; 0: in every frame. What sways in the background takes few steps,
    // all in the same frames, so that the others needn't draw half the picture again.
    float steps = 0;

    // ---- Parameters. A name that the controller doesn't have is ignored, so that one call can reach many.
    bool Has(std::string_view parameter);
    void SetTrigger(std::string_view name);  // stays until a transition uses it
    void ResetTrigger(std::string_view name);
    void SetFlag(std::string_view name, bool value);
    void SetWhole(std::string_view name, int value);
    void SetNumber(std::string_view name, float value);
    bool GetFlag(std::string_view name) const;  // of a trigger: whether it waits
    int GetWhole(std::string_view name) const;
    float GetNumber(std::string_view name) const;

    // ---- States. Layer 0 is the first one. A name may be given in full: "Base Layer.Cloth.dressing".
    bool Play(std::string_view state, int layer = 0, float fromTime = 0);  // false if there is no such state
    bool FadeTo(std::string_view state, float seconds, int layer = 0, float fromTime = 0);
    bool HasState(std::string_view state, int layer = 0) const;
    State GetState(int layer = 0) const;      // during a transition: the one it comes from
    State GetNextState(int layer = 0) const;  // during a transition: the one it goes to
    bool IsInTransition(int layer = 0) const;
    bool IsIn(std::string_view state, int layer = 0) const;  // GetState has this name, full or short
    int FindLayer(std::string_view name) const;              // -1 if there is none
    void SetLayerWeight(int layer, float weight);            // 0 to 1

    // Begins anew in the start states; parameters that both controllers have keep their values.
    void SetController(std::shared_ptr<Controller> controller);
    void Restart();   // back to the start states, parameters as the controller gives them
    void Evaluate();  // moves everything to where it is now, at once, as a portrait needs it

    // Called by the main loop between Update and LateUpdate.
    static void UpdateAll();

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    struct Player;
    void Set(std::string_view parameter, float value);
    float Get(std::string_view parameter) const;
    void Tell();  // hooks and events

    std::shared_ptr<Player> player_;  // none without a controller
    float waited_ = 0;                // since its last step
};

}  // namespace platform
