#include "platform/render/ParticleEffect.h"

#include "platform/core/Text.h"
#include "platform/render/ParticlePictures.h"
#include "platform/render/Texture.h"

namespace platform {

namespace {

class EffectReader {
public:
    explicit EffectReader(const Resources::File& file) : file_(file) {}

    std::shared_ptr<ParticleEffect> Read() {
        auto effect = std::make_shared<ParticleEffect>();
        effect->picture = ParticlePictures::Get("spark");
        for (const std::string_view text : Split(file_.content, '\n')) {
            ++line_;
            const std::vector<std::string_view> words = Words(text.substr(0, text.find('#')));
            if (!words.empty()) ReadSetting(*effect, words[0], {words.begin() + 1, words.end()});
        }
        return effect;
    }

private:
    void ReadSetting(ParticleEffect& to, std::string_view name, std::vector<std::string_view> values) {
        values_ = std::move(values);
        name_ = name;
        if (name == "picture") {
            Need(1);
            to.picture = ParticlePictures::Get(values_[0]);
            if (!to.picture) to.picture = Texture::Load(values_[0]);
        } else if (name == "colours") {
            if (values_.empty()) Need(1);
            to.colours.clear();
            for (const std::string_view value : values_) to.colours.push_back(Colour::FromHex(value));
        } else if (name == "adds") {
            Need(1);
            if (values_[0] != "true" && values_[0] != "false") file_.Refuse("adds is true or false", line_);
            to.adds = values_[0] == "true";
        } else if (name == "burst")
            to.burst = int(One());
        else if (name == "rate")
            to.rate = One();
        else if (name == "seconds")
            to.seconds = One();
        else if (name == "spread")
            to.spread = One();
        else if (name == "drag")
            to.drag = One();
        else if (name == "grows")
            to.grows = One();
        else if (name == "life")
            to.life = Between();
        else if (name == "speed")
            to.speed = Between();
        else if (name == "size")
            to.size = Between();
        else if (name == "turn")
            to.turn = Between();
        else if (name == "spin")
            to.spin = Between();
        else if (name == "fades")
            to.fades = Between();
        else if (name == "from")
            to.from = Three();
        else if (name == "towards")
            to.towards = Three();
        else if (name == "pull")
            to.pull = Three();
        else
            file_.Refuse(Join("effects have no \"", name, "\""), line_);
    }

    void Need(std::size_t count) {
        if (values_.size() != count)
            file_.Refuse(Join(name_, " needs ", std::int64_t(count), count == 1 ? " value" : " values"),
                         line_);
    }
    float Number(std::size_t i) {
        const std::optional<double> number = ToNumber(values_.at(i));
        if (!number) file_.Refuse(Join("\"", values_[i], "\" is no number"), line_);
        return float(*number);
    }
    float One() {
        Need(1);
        return Number(0);
    }
    vec2 Between() {
        if (values_.size() != 1) Need(2);
        return {Number(0), Number(values_.size() - 1)};
    }
    vec3 Three() {
        Need(3);
        return {Number(0), Number(1), Number(2)};
    }

    const Resources::File& file_;
    int line_ = 0;
    std::string_view name_;
    std::vector<std::string_view> values_;
};

}  // namespace

std::shared_ptr<ParticleEffect> ParticleEffect::Read(const Resources::File& file) {
    return EffectReader(file).Read();
}

std::shared_ptr<ParticleEffect> ParticleEffect::Load(std::string_view path) {
    return Resources::Get<ParticleEffect>(path, {".effect"}, Read, [] {
        // If an effect is missing or can't be read, rising squares with a magenta pattern replace it.
        auto standIn = std::make_shared<ParticleEffect>();
        standIn->picture = Texture::Load("");
        standIn->rate = 4, standIn->speed = vec2(.5f);
        return standIn;
    });
}

}  // namespace platform
