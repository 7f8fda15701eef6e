// Photos that many ask for, and that are taken one after the other.
#pragma once
#include <functional>
#include <queue>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class PhotoQueue : public platform::Component {
public:
    bool isGenerating() const { return IsRunning(photo_); }
    void Update() override;

protected:
    using Taking = std::function<platform::Routine()>;
    void Enqueue(Taking photo) { waiting_.push(std::move(photo)); }

private:
    std::queue<Taking> waiting_;
    platform::Routines::Id photo_{};
};
