// Smoke, sparks, hearts, likes. How they look and move stands in a text file: see ParticleEffect.h.
//     <Particles effect="effects/hearts"/>
//     particles.Play();   particles.Emit(12);   particles.Stop();    // those on their way finish
#pragma once
#include <memory>
#include <vector>

#include "platform/render/ParticleEffect.h"
#include "platform/render/Renderer.h"

namespace platform {

class Particles : public Renderer {
public:
    Particles();

    std::shared_ptr<ParticleEffect> effect;
    bool playsAtOnce = true;  // whenever its object becomes active

    void Play();  // from the beginning; those on their way go on
    void Stop();
    void Clear();
    void Emit(int count);
    bool IsEmitting() const { return emitting_; }
    bool IsPlaying() const { return emitting_ || !all_.empty(); }  // some are still to be seen

    Box GetBounds() const override;
    void OnEnable() override;
    void Update() override;

private:
    struct Particle {
        vec3 place, speed;
        float age, life, size, turn, spin;
        Colour colour;
    };
    std::uint64_t GetStamp() const override { return all_.empty() ? 1 : steps_; }
    void Fill(FlatBatch& batch, const Eye& eye) const override;
    float SizeOf(const Particle& particle) const;

    std::vector<Particle> all_;
    std::uint64_t steps_ = 2;
    float time_ = 0, due_ = 0;
    bool emitting_ = false;
};

}  // namespace platform
