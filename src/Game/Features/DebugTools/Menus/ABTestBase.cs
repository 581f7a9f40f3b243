using System.Numerics;
using System.Reflection;
using System.Text;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The frame of a developer menu: above all screens a button that shows and hides a sheet with a text, a field to type into and
/// one button for each of the menu's entries.
/// </summary>
public abstract class ABTestBase : Component
{
    private const string LayoutName = "DebugMenu";

    private readonly OrderedDictionary<string, string> _variableText = [];
    private Button? abTestBtn;
    private Node abTestObj = null!;
    private Node? btnGo;
    private bool m_Show;

    public Text abText { get; private set; } = null!;

    public Text? debugText { get; private set; }

    public InputField inputField { get; private set; } = null!;

    /// <summary>
    /// The marked methods in the order of their buttons, since reflection promises none. They take nothing and may return a task.
    /// </summary>
    protected abstract IReadOnlyList<Delegate> Entries { get; }

    /// <summary>Puts a menu over the game, where it stays until the program ends.</summary>
    public static T Create<T>() where T : ABTestBase, new()
    {
        // The first menu comes before the resource manager is there.
        using var bundle = Bundles.Open("layouts/debug-tools")!;
        var file = bundle.Files.Single(file => Path.GetFileNameWithoutExtension(file.Name) == LayoutName);
        var node = Layouts.Library.Create(file.Name, Encoding.UTF8.GetString(file.Read()));
        node.Name = NameOf<T>();
        var menu = node.Add<T>();
        node.SetParent(Engine.Current.Root, keepPlace: false);
        return menu;
    }

    public static T? Find<T>() where T : ABTestBase => Engine.Current.Root.Find<T>(NameOf<T>());

    public void RefreshAllText()
    {
        RefreshABText();
        RefreshReportDebugText();
        AddText();
    }

    protected override void OnStart()
    {
        if (abTestBtn == null) AutoFindComponent();
        CreateBtns();
        // The text waits for the first look: while the game starts, the records are not to be read yet.
        abTestObj.Active = m_Show;
        abTestBtn!.Clicked += () =>
        {
            m_Show = !m_Show;
            RefreshABObjShow();
        };
    }

    /// <summary>Writes the menu's own text into <see cref="abText"/>.</summary>
    protected virtual void RefreshABText()
    {
    }

    /// <summary>The same for <see cref="debugText"/>.</summary>
    protected virtual void RefreshReportDebugText()
    {
    }

    private static string NameOf<T>() => $"{typeof(T).Name}(Clone)";

    private static Color TintOf(BtnColor color) => color switch
    {
        BtnColor.Yellow => new(1, 0.92156863f, 0.015686275f),
        BtnColor.Red => new(1, 0, 0),
        BtnColor.Green => new(0, 1, 0),
        BtnColor.Blue => new(0, 0, 1),
        BtnColor.Cyan => new(0, 1, 1),
        _ => Color.White,
    };

    private void AutoFindComponent()
    {
        abTestBtn = Node.Find<Button>("Canvas/adTestBtn");
        abTestObj = Node.Find("Canvas/ABObj")!;
        btnGo = abTestObj.Find("btnGo");
        abText = abTestObj.Find<Text>("AbText")!;
        debugText = abTestObj.Find<Text>("DebugText");
        inputField = abTestObj.Find<InputField>("InputField")!;
    }

    private void CreateBtns()
    {
        if (btnGo == null) return;
        foreach (var entry in Entries)
        {
            foreach (var line in entry.Method.GetCustomAttributes<ABTestTextAttribute>()) _variableText.TryAdd(line.variableName, line.text);
            if (entry.Method.GetCustomAttributes<ABTestBtnAttribute>().FirstOrDefault() is not { } mark) continue;
            var button = CreateBtn(string.IsNullOrEmpty(mark.btnName) ? entry.Method.Name : mark.btnName);
            button.Get<Shape>()!.Tint = TintOf(mark.color);
            if (mark.color is BtnColor.Red or BtnColor.Blue) button.Node.GetBelow<Text>(includeInactive: true)!.Color = Color.White;
            button.Clicked += () => Run(entry).Forget();
        }
    }

    private Button CreateBtn(string name)
    {
        var copy = abTestBtn!.Node.Copy(btnGo, name);
        (copy.Scale, copy.LocalPosition, copy.Rotation) = (Vector2.One, Vector2.Zero, 0);
        copy.GetBelow<Text>(includeInactive: true)!.Value = name;
        return copy.Get<Button>()!;
    }

    private async Task Run(Delegate entry)
    {
        if (entry is Func<Task> longer) longer().Forget();
        else ((Action)entry)();
        await Wait.NextFrame(Node);
        if (!Engine.Current.IsQuitting) RefreshAllText();
    }

    private void RefreshABObjShow()
    {
        abTestObj.Active = m_Show;
        RefreshAllText();
    }

    private void AddText()
    {
        if (SaveDataMgr.S.GetGameData() is not { } player) return;
        var lines = new StringBuilder("\r\n");
        foreach (var (name, caption) in _variableText)
            if (typeof(GameData).GetProperty(name) is { } member) lines.Append($"{caption} : {member.GetValue(player)}\r\n");
        abText.Value += lines;
    }
}
