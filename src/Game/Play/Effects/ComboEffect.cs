using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The banner after a word: praise for its points, the lost word that it was, or the first star.</summary>
public sealed class ComboEffect : MyBehaviour
{
    internal const float PraiseSeconds = 2;
    private const float LostWordSeconds = 1.8f;
    private const int StarSound = 8;
    private const int LostWordVibration = 5;

    /// <summary>From the smallest praise to the greatest; 0 is none.</summary>
    private static readonly int[] Vibrations = [0, 0, 5, 5, 6];

    private static readonly string[] Bright = ["#FFD75E", "#FF8A70", "#6CC8F5", "#FFFFFF"];

    [Bound] private readonly Node combo = null!, lostWord = null!, starEarned = null!;
    [Bound("Combo/Word")] private readonly ComboImage image = null!;

    /// <summary>The kinds of praise that can appear over the board.</summary>
    public enum ComboType
    {
        Combo1 = 0,
        Combo2 = 1,
        Combo3 = 2,
        Combo4 = 3,
        Combo5 = 4,

        /// <summary>The word was missing in a book.</summary>
        lostWord = 5,
        Bonus = 6,

        /// <summary>The first star that a player ever earns.</summary>
        StarEarned = 7,
    }

    /// <param name="index">Which of the praise's looks, from 1 on.</param>
    public Task PlayComboEffect(ComboType comboType, int index, string word) => comboType switch
    {
        ComboType.lostWord => ShowLostWord(word),
        ComboType.StarEarned => ShowFirstStar(),
        >= ComboType.Combo1 and <= ComboType.Combo5 => ShowPraise((int)comboType, index),
        _ => ShowPraise(0, index),
    };

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        foreach (var _ in Bright) new Node("Bits", combo.Find("Burst")) { Size = Vector2.Zero }.Add<Particles>().PlaysAtOnce = false;
    }

    private static void TurnRays(Node banner, bool areSeen = true)
    {
        var rays = banner.Find("Rays")!;
        (rays.Active, rays.Rotation) = (areSeen, 0);
        rays.RotateTo(36, PraiseSeconds).SetEase(Ease.Linear);
    }

    /// <summary>The better the word, the larger the praise and the more flies around it.</summary>
    private Task ShowPraise(int rank, int index)
    {
        image.wordLength = rank + 1;
        image.SetComboImage(index);
        if (Vibrations[rank] > 0) VibrateHelper.VibrateTest(Vibrations[rank]);
        var show = Flourish.PopIn(combo, PraiseSeconds, turn: 3);
        TurnRays(combo, areSeen: rank > 0);
        foreach (var (bits, color) in combo.AllBelow<Particles>().Zip(Bright))
        {
            bits.Style = Flourish.Bits(image.Bits, 3 + 3 * rank, color);
            bits.Play();
        }
        return show;
    }

    private Task ShowLostWord(string word)
    {
        VibrateHelper.VibrateTest(LostWordVibration);
        lostWord.Find<MyText>("Word")!.Value = word;
        return Flourish.PopIn(lostWord, LostWordSeconds);
    }

    private Task ShowFirstStar()
    {
        AudioHelper.PlaySound(StarSound);
        TurnRays(starEarned);
        return Flourish.PopIn(starEarned, PraiseSeconds);
    }
}
