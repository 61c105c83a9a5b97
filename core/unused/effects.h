// Sounds and small animations for any node. The game does not call them; they are kept for screens to come.
#pragma once

#include <string>

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

void TapSound();
void PutSound();
void playVocla(const std::string& file);
void Apprication();  // one of fifteen voices that praise
void FryOilSFX();    // sizzles until it is stopped
void FryOilSFXStop();
void SFXSound(const std::string& file, float interval, int count);  // again and again, unless the scene is at something

Sprite* CreatSprite(Node* parent, const std::string& file, Point at, Scale scale, int zOrder);
Sprite* CreatSprite(Node* parent, const std::string& file, Rect part, Point at, Scale scale, int zOrder);
Particles* SetPartical(Node* parent, const std::string& file, Point at, int zOrder);
Particles* SetParticl(Node* parent, const std::string& file, Point at, bool withSound);
void Particle(Node* parent, Point at);  // stars and their sound
void RoundEffect(Node* parent);         // a ring that grows over the screen
void PlayAnimaion(Sprite* sprite, const std::string& prefix, int first, int last, float secondsPerPicture, int rounds);
float DurationAnimaion(const Skeleton* figure, const std::string& animation);

void ComeBowlEffect(Sprite* sprite, Point to);
void JallyEffet_Add_Child(Node* node);   // quivers like jelly; for a node at its full size
void JallyEffet(Node* node, int times);  // the same for one that is scaled to the screen
void TapEffect(Node* node);              // swells once
void EffectMove(Node* node);             // trembles until its actions are stopped
void EffectUsedScale(Node* node);        // is glad to be used
void EffectSpoon(Node* node);            // stirs until it is stopped
void EffectSpoonStop(Node* node, bool trembles);

void CommonExitEffect(Node* node, int kind);               // off the screen at once: 1 left, 2 right, 3 down, 4 up
void CommonExitWithEffect(Node* node, int kind);           // the same as a slide
void CommonEntryEffect(Node* node, int kind, bool pulse);  // back in: 1 right, 2 left, 3 up, 4 down, 5 right with a hop

bool CheckCoin(int price, const std::string& key);  // pays from "CoinCount" and notes it under the key; false: too dear
void ShowAd(bool toggle);                           // every other time it is asked for
void Rateus();
void Moarapp();

}  // namespace game
