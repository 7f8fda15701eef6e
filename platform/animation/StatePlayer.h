// Decides what the layers of a controller play: time, transitions, events. It moves nothing itself.
#pragma once
#include <memory>
#include <string_view>
#include <vector>

#include "platform/animation/Controller.h"

namespace platform {

class StatePlayer {
public:
    struct Playing {
        int state = -1;              // in the layer's states
        float time = 0;              // 1 is once through
        float lastTime = -1;         // a frame ago; below 0: it has just begun
        std::vector<float> weights;  // of the state's motions; empty if there is only one
        float seconds = 0;           // once through
    };
    struct Layer {
        Playing from, to;    // `to` plays only during a transition
        float progress = 0;  // of the transition
        float fadeSeconds = 0;
        float weight = 1;
        bool inTransition = false;
        bool isFromFrozen = false;  // a transition was cut short: the pose of that moment stands for `from`
        int cuts = 0;               // how often that happened
    };
    struct Happening {  // what others must be told once everything stands
        enum class Kind { Enter, Update, Exit, Event };
        Kind kind;
        int layer, state;
        const Controller::FrameEvent* event = nullptr;
    };

    explicit StatePlayer(std::shared_ptr<const Controller> controller);
    const Controller& Rules() const { return *controller_; }
    const std::vector<Layer>& GetLayers() const { return layers_; }
    const Layer* FindLayer(int layer) const;  // none if there is no such
    const Controller::State* StateOf(int layer, const Playing& playing) const;
    int FindState(int layer, std::string_view name) const;  // -1 if there is none

    float* Find(std::string_view parameter);  // none if there is no such
    float Get(int parameter) const { return parameters_[std::size_t(parameter)]; }

    void Play(int layer, int state, float fadeSeconds, float fromTime);
    void SetWeight(int layer, float weight);
    bool Advance(float seconds);  // false if nothing moved
    std::vector<Happening> TakeHappenings() { return std::exchange(happenings_, {}); }
    bool HasHappenings() const { return !happenings_.empty(); }

private:
    void Begin(int layer, Playing& playing, int state, float fromTime);
    void Move(int layer, Playing& playing, float seconds);
    void Weigh(const Controller::State& state, Playing& playing) const;
    bool Follow(int layer);
    bool MayFollow(const Controller::Transition& transition, const Controller::State& state,
                   const Playing& playing) const;
    bool IsUsed(int parameter) const;
    void UseTriggers(const Controller::Transition& transition);

    std::shared_ptr<const Controller> controller_;
    std::vector<float> parameters_;
    std::vector<int> usedTriggers_;    // reset when all layers have seen them
    std::ptrdiff_t usedByOthers_ = 0;  // the first so many, by the layers before this one
    std::vector<Layer> layers_;
    std::vector<Happening> happenings_;
    bool changed_ = true;
};

}  // namespace platform
