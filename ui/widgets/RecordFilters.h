// What the ticked entries of a UIPopupList leave of a list. With none ticked everything stays.
#pragma once
#include <vector>

#include "ui/widgets/UIPopupList.h"

namespace DAO {
struct Friend_data;
struct Gaming_game;
}  // namespace DAO
class VidstarController;

using Ticked = const std::vector<UIPopupItem>&;
// The result is a new vector of the same raw pointers the input holds, so it owns no records and
// is of use only while they live.
struct GameGenereFilter {
    static std::vector<DAO::Gaming_game*> FilterData(const std::vector<DAO::Gaming_game*>& input,
                                                     Ticked selected);
};
// It takes and returns the same type as GameGenereFilter, so the output of one can be the input of
// the other.
struct GamePlatformFilter {
    static std::vector<DAO::Gaming_game*> FilterData(const std::vector<DAO::Gaming_game*>& input,
                                                     Ticked selected);
};
// The element type of the input picks the overload, as friends come either as Friend_data or as
// VidstarController.
struct FriendRelationFilter {
    static std::vector<DAO::Friend_data*> FilterData(const std::vector<DAO::Friend_data*>& input,
                                                     Ticked selected);
    static std::vector<VidstarController*> FilterData(const std::vector<VidstarController*>& input,
                                                      Ticked selected);
};
struct VidstarChannelFilter {
    static std::vector<VidstarController*> FilterData(const std::vector<VidstarController*>& input,
                                                      Ticked selected);
};
