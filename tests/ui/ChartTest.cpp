#include <doctest/doctest.h>

#include "platform/ui/widgets/Chart.h"

using namespace platform;

TEST_CASE("a chart's axis holds its highest value without wasting its height") {
    for (const float highest : {0.f, 1.f, 7.f, 10.f, 11.f, 99.f, 438.f, 64'000.f, 1.98e9f}) {
        CAPTURE(highest);
        const Chart::Scale scale = Chart::Scale::For(highest);
        CHECK(scale.Top() >= highest);
        CHECK(scale.Top() <= std::max(highest * 2, 10.f));
        CHECK(scale.step >= 1);
        CHECK(scale.steps <= 6);
    }
}
