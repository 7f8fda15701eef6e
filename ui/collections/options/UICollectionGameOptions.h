// The kinds of videos that one makes of a game.
#pragma once
#include "ui/collections/options/UICollectionOptions.h"

class UICollectionGameOptions : public UICollectionOptions {
protected:
    ChannelType GetChannel() const override { return ChannelType::Gaming; }
    int GetAdequation(VideoType type) const override;
    std::shared_ptr<VideoMaker> MakeVideo(std::int64_t channel, std::int64_t vidstar) override;
    bool CanBegin() const override;
    void OnOpened() override;
};
