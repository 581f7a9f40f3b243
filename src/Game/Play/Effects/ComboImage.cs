using ZendaFramework;

namespace MainGame;

/// <summary>The lettering of a praise. It is text, so that each language has its own.</summary>
public sealed class ComboImage : MyBehaviour
{
    private static readonly LanguageDefine[][] Praises =
    [
        [LanguageDefine.Game_GoodWord_5, LanguageDefine.combo_12, LanguageDefine.combo_13, LanguageDefine.combo_14, LanguageDefine.combo_15],
        [LanguageDefine.Game_GoodWord_6, LanguageDefine.combo_22, LanguageDefine.combo_23, LanguageDefine.combo_24],
        [LanguageDefine.Game_GoodWord_7, LanguageDefine.combo_32, LanguageDefine.combo_33],
        [LanguageDefine.Game_GoodWord_8, LanguageDefine.combo_42],
        [LanguageDefine.Game_GoodWord_9, LanguageDefine.combo_52],
    ];

    private static readonly (string Style, string Bits)[] Looks =
    [
        ("praise-over-cards", "twinkle"), ("praise-violet", "confetti-1"), ("praise-rose", "petal"), ("praise-mint", "confetti-4"), ("praise-sky", "spark"),
    ];

    /// <summary>From 1 for the smallest praise to 5 for the greatest.</summary>
    public int wordLength { get; set; } = 1;

    /// <summary>The sprite of what flies around it.</summary>
    public string Bits { get; private set; } = Looks[0].Bits;

    /// <param name="index">Which praise of that size, from 1 on.</param>
    public void SetComboImage(int index)
    {
        var label = Node.Get<MyText>()!;
        var choices = Praises[wordLength - 1];
        var choice = Math.Clamp(index, 1, choices.Length) - 1;
        (label.StyleName, Bits) = Looks[choice];
        (label.Value, label.FontSize) = (I18NMgr.GetCurStr(choices[choice]), 92 + 12 * wordLength);
    }
}
