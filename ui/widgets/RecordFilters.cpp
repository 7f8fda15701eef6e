#include "ui/widgets/RecordFilters.h"

#include "platform/core/Unbuilt.h"

std::vector<DAO::Gaming_game*> GameGenereFilter::FilterData(const std::vector<DAO::Gaming_game*>& input,
                                                            Ticked selected) {
    return UNBUILT;
}
std::vector<DAO::Gaming_game*> GamePlatformFilter::FilterData(const std::vector<DAO::Gaming_game*>& input,
                                                              Ticked selected) {
    return UNBUILT;
}
std::vector<DAO::Friend_data*> FriendRelationFilter::FilterData(const std::vector<DAO::Friend_data*>& input,
                                                                Ticked selected) {
    return UNBUILT;
}
std::vector<VidstarController*> FriendRelationFilter::FilterData(const std::vector<VidstarController*>& input,
                                                                 Ticked selected) {
    return UNBUILT;
}
std::vector<VidstarController*> VidstarChannelFilter::FilterData(const std::vector<VidstarController*>& input,
                                                                 Ticked selected) {
    return UNBUILT;
}
