using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The name under the wild card's rose. Like the letters around it, it is in the language of the words.</summary>
public sealed class WildControl : MyBehaviour
{
    private Node ENImg = null!, ESImg = null!, PTImg = null!;

    internal static void AddTo(Node slot) => new Node("Wild", slot) { LocalPosition = new(0, -59) }.Add<WildControl>();

    protected override void OnCreate()
    {
        (ENImg, ESImg, PTImg) = (AddName("WILD"), AddName("COMODÍN"), AddName("CURINGA"));
        var language = PlayedLanguage.S.Current;
        ESImg.Active = language == AllLanguage.Spanish;
        PTImg.Active = language == AllLanguage.Portuguese;
        ENImg.Active = !ESImg.Active && !PTImg.Active;
    }

    private Node AddName(string name)
    {
        var node = new Node(name, Node) { Size = new(GlobalVar.Width, 28) };
        node.Add(new Text { Value = name, FontSize = 20, Weight = FontWeight.Black, Color = Styles.Color("score"), TakesTaps = false });
        return node;
    }
}
