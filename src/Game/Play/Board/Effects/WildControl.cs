using Cardwise.Host;

namespace MainGame;

/// <summary>The name under the wild card's rose. Like the letters around it, it is in the language of the words.</summary>
public sealed class WildControl : MyBehaviour
{
    internal static void AddTo(Node slot) => new Node("Wild", slot) { LocalPosition = new(0, -59) }.Add<WildControl>();

    protected override void OnCreate()
    {
        var name = WordLanguage.Of(PlayedLanguage.S.Current).WildName;
        new Node(name, Node) { Size = new(GlobalVar.Width, 28) }
            .Add(new Text { Value = name, FontSize = 20, Weight = FontWeight.Black, Color = Styles.Color("score"), TakesTaps = false });
    }
}
