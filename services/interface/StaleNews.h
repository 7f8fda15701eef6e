// News that have become untrue leave the side, and the list on the phone.
#pragma once

struct News;

namespace Ui {

void TakeBack(const News& news);  // what was told in the same words about the same person

}  // namespace Ui
