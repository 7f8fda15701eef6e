/*
 * Writes the engine's money into a counter, rounded down, while the tone follows the exact amount:
 * -0.4 is written as -1 and is bad.
 */
#include "ui/widgets/ShowPurse.h"

#include <cmath>

#include "platform/ui/widgets/Counter.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"

void ShowPurse(platform::Counter& purse) {
    const float left = Engine::Get()->Money();
    purse.text = LocaleManager::formatMoney(std::floor(left), 0);
    purse.tone = left < 0 ? platform::Style::bad : platform::Style::good;
}
