using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The words and pictures that differ between a race about points and one about cards.</summary>
internal static class TopTaskLooks
{
    public static string Icon => CountsPoints ? "Icon_COT_Point" : "Icon_COT_Cards";

    public static string Title => I18NMgr.GetCurStr(CountsPoints ? LanguageDefine.toptask_point_title : LanguageDefine.toptask_card_title);

    private static bool CountsPoints => PlayerArchitecture.S.GetModel<TopTaskModel>().CountsPoints;

    /// <summary>What a stage asks for.</summary>
    public static string GetGoal(int target) =>
        I18NMgr.GetCurStr(CountsPoints ? LanguageDefine.toptask_point_toast : LanguageDefine.toptask_card_toast, Figures.Write(target));

    /// <summary>What fills the bar.</summary>
    public static string GetRule(int target) =>
        I18NMgr.GetCurStr(CountsPoints ? LanguageDefine.toptask_point_guide : LanguageDefine.toptask_card_guide, Figures.Write(target));

    /// <summary>A layout holds both forms, tagged "points" and "cards"; this leaves awake those of the race that runs.</summary>
    public static void ShowMode(Node root)
    {
        foreach (var child in root.Children)
        {
            if (child.Tag is "points" or "cards") child.Active = child.Tag == (CountsPoints ? "points" : "cards");
            else ShowMode(child);
        }
    }
}
