// Sounds and small animations for any node. The game does not call them; they are kept for future screens.
#pragma once

#include <string>

#include "core/engine_names.h"
#include "engine/pictures.h"

namespace game {

void TapSound();
void PutSound();
void playVocla(const std::string& file);
void Apprication();  // plays one of fifteen voices that praise the player
void FryOilSFX();    // loops until FryOilSFXStop()
void FryOilSFXStop();
void SFXSound(const std::string& file, float interval, int count);  // repeats a sound, unless the scene is busy

Sprite* CreatSprite(Node* parent, const std::string& file, Point at, Scale scale, int zOrder);
Sprite* CreatSprite(Node* parent, const std::string& file, Rect part, Point at, Scale scale, int zOrder);
Particles* SetPartical(Node* parent, const std::string& file, Point at, int zOrder);
Particles* SetParticl(Node* parent, const std::string& file, Point at, bool withSound);
void Particle(Node* parent, Point at);  // stars with a sound
void RoundEffect(Node* parent);         // a ring that grows over the whole screen
void PlayAnimaion(Sprite* sprite, const std::string& prefix, int first, int last, float secondsPerPicture, int rounds);
float DurationAnimaion(const Skeleton* figure, const std::string& animation);

void ComeBowlEffect(Sprite* sprite, Point to);
void JallyEffet_Add_Child(Node* node);   // wobbles a node of scale 1 like jelly
void JallyEffet(Node* node, int times);  // the same for a node of scale `minscale`
void TapEffect(Node* node);              // grows and shrinks once
void EffectMove(Node* node);             // trembles until the node's actions are stopped
void EffectUsedScale(Node* node);        // grows and shrinks when an ingredient is used
void EffectSpoon(Node* node);            // stirs until EffectSpoonStop()
void EffectSpoonStop(Node* node, bool trembles);

// These move a node off the screen or back. An unknown kind does nothing.
void CommonExitEffect(Node* node, int kind);               // at once; 1 left, 2 right, 3 down, 4 up
void CommonExitWithEffect(Node* node, int kind);           // slides; same kinds
void CommonEntryEffect(Node* node, int kind, bool pulse);  // slides; 1 right, 2 left, 3 up, 4 down, 5 right with a hop

bool CheckCoin(int price, const std::string& key);  // pays from "CoinCount" and sets the key; false if it is too little
void ShowAd(bool toggle);                           // hides the banner; with `toggle` every other call shows an ad
void Rateus();
void Moarapp();

}  // namespace game
