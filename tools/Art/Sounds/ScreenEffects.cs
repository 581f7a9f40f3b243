/*
 * Describes the sounds of buttons, popups and flights as data for SoundBuilder. It plays the notes
 * of an effect through the sound font, adds the noises, and then applies echo, trimming and level
 * in that order. The number after the meaning is a distance in decibels from its common effect
 * level. The name becomes the file name, so two effects of one name would end up in one file.
 */
using static Cardwise.Art.Instrument;

namespace Cardwise.Art;

/// <summary>Buttons, popups and what moves across the screen.</summary>
public static class ScreenEffects
{
    /// <summary>
    /// With -7, sound_1 aims at -17 - 7 = -24 dB, about .063 of full scale. Echo is the amount
    /// handed to Room.Add; entries that don't set it keep the default of Effect. Times count in
    /// seconds from the effect's own start: in game_enter the six harp notes begin at .1 and follow
    /// .07 apart, so the last starts at .45, well inside the swish. Notes have to die away within
    /// SoundBuilder's slot of 7.04 s, as the rest would be heard at the start of the next effect.
    /// </summary>
    public static Effect[] All { get; } =
    [
        new("sound_1", "a button is pressed", -7, new Layers()
            .Knock(0, 430, .02, .35).Play(Marimba, "G4", strength: .45, length: .15)) { Echo = .1 },
        new("sound_2", "a button closes a screen", -8, new Layers()
            .Knock(0, 350, .022, .35).Play(Marimba, "D4", strength: .45, length: .15)) { Echo = .1 },
        new("sound_11", "a land is picked from the list", -5, new Layers()
            .Knock(0, 430, .02, .25).Play(Vibraphone, "C5 G5", step: .07, strength: .5)),
        new("add_one_tip", "a popup opens; points are added at the end of a level", -6, new Layers()
            .Swish(0, .22, 600, 2000, .2, .5, .7).Play(Marimba, "C5 G5", .05, .065, .5, .25)) { Echo = .2 },
        new("pop_show1", "what was collected reaches the bar of a race on the home screen", -6, new Layers()
            .Glide(0, .08, 380, 880, .35).Play(Kalimba, "C6", .05, strength: .5)) { Echo = .2 },
        new("game_enter", "the player steps into a new land", -3, new Layers()
            .Swish(0, 1, 350, 2600, .2, .6, .7).Play(Harp, "C4 G4 C5 E5 G5 C6", .1, .07, .55, 1.4)
            .Play(WarmPad, "C4+G4+E5", .1, strength: .35, length: 1.2)),
        new("sound_5", "a page of the result turns: a book, lost words", -3, new Layers()
            .Swish(0, .32, 900, 3000, .3, .4, .8).Play(Harp, "G4 C5 E5 G5", .12, .06, .6, 1)),
        new("light_fly", "light flies to its place", -5, new Layers()
            .Swish(0, .65, 900, 5200, .2, .7).Play(Celesta, "G5 C6 E6 G6", .05, .1, .4)),
        new("ad_card_trigger", "an offer slides onto the board", -5, new Layers()
            .Swish(0, .5, 500, 2200, .25, .5, .7).Play(Vibraphone, "E5 G5", .3, .09, .5)),
        new("ad_fly_effect", "the gift of an offer flies to the board", -4, new Layers()
            .Swish(0, .8, 600, 4200, .22, .7).Play(Harp, "C5 E5 G5 C6 E6", .05, .1, .5, .9)),
        new("ad_effect", "a gift arrives", -3, new Layers()
            .Play(Celesta, "C6 E6 G6", step: .05, strength: .5).Play(Glockenspiel, "C7", .15, strength: .3)
            .Play(Vibraphone, "C5+G5", .1, strength: .45)),
        new("camera_nap", "a photo is taken", -5, new Layers()
            .Knock(0, 1400, .007, .45).Swish(.01, .07, 3600, 2200, .4, .2, .8).Knock(.1, 1050, .009, .45).Metal(.1, 1900, .02, .06)) { Echo = .15 },
        new("word_find", "the win streak grows", -4, new Layers()
            .Play(Kalimba, "G5 A5 C6 E6", step: .085, strength: .6, length: .8).Play(Vibraphone, "C5+E5", .25, strength: .35)),
        new("find_error", "the win streak is lost", -6, new Layers()
            .Play(Vibraphone, "E5 D5 A4", step: .17, strength: .5, length: .7)),
    ];
}
