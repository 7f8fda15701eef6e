// Smoke, sparks, hearts, likes. How they look and move stands in a text file under assets/effects/.
//     <Particles effect="effects/hearts" playsAtOnce="true"/>
//     particles.Play();   particles.Emit(12);   particles.Stop();    // those on their way finish
#pragma once
#include <memory>
#include <vector>

#include "platform/core/Random.h"
#include "platform/render/Renderer.h"

namespace platform {

class ParticleEffect;

class Particles : public Renderer {
public:
    Particles();
    ~Particles() override;

    std::shared_ptr<ParticleEffect> effect;
    bool playsAtOnce = true;
    bool endsObject = false;  // its object is made inactive after the last particle

    void Play();
    void Stop();
    void Clear();
    void Emit(int count);
    bool IsPlaying() const;  // emitting, or some are still to be seen
    bool IsEmitting() const { return emitting_; }

    Box GetBounds() const override;
    void OnEnable() override;
    void Update() override;

    struct Particle {
        vec3 position, speed;
        float age, life, size, turn, spin;
        int picture;
        Colour colour;
    };
    const std::vector<Particle>& All() const { return all_; }

private:
    void Begin(float lateBy);
    std::vector<Particle> all_;
    float time_ = 0, due_ = 0;
    bool emitting_ = false;
};

}  // namespace platform
