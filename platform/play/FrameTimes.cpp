#include "platform/play/FrameTimes.h"

#include "platform/core/Text.h"

namespace platform {

void FrameTimes::Add(float seconds, bool openedScene) {
    (openedScene ? openings_ : frames_).push_back(seconds);
}

float FrameTimes::Median() const {
    std::vector<float> sorted = frames_;
    std::ranges::sort(sorted);
    return sorted.empty() ? 0 : sorted[sorted.size() / 2];
}

std::string FrameTimes::Report() const {
    if (frames_.empty()) return "no frames";
    std::vector<float> sorted = frames_;
    std::ranges::sort(sorted);
    const auto at = [&](double part) {
        return Fixed(sorted[std::size_t(part * double(sorted.size() - 1))] * 1000, 1);
    };
    std::string text = Join(sorted.size(), " frames: median ", at(.5), " ms, 95% within ", at(.95),
                            " ms, worst ", at(1), " ms");
    if (!openings_.empty())
        text +=
            Join("; slowest change of scene ", Fixed(*std::ranges::max_element(openings_) * 1000, 0), " ms");
    return text;
}

}  // namespace platform
