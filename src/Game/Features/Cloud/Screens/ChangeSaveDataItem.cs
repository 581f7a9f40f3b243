/*
 * Fills one side of the choice in ChangeSaveDataPanel, which calls either Show or ShowUnreadable
 * when it opens and SetSelect whenever the choice moves.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>One of the two saves to choose from.</summary>
public sealed class ChangeSaveDataItem : MyBehaviour
{
    [Bound] private readonly Node select = null!, tick = null!, connect = null!, listItem = null!, unreadable = null!;
    [Bound] private readonly MyText levelTxt = null!, id = null!;

    public void SetSelect(bool isSelect) => select.Active = tick.Active = isSelect;

    public void SetLevel(int level) => levelTxt.SetKeyValue(LanguageDefine.LevelN, level);

    public void Show(ChangeSaveDataPanelData save)
    {
        SetLevel(save.level);
        // Replaces the single level just set. The text is filled only when the two saves together
        // have two or more languages.
        if (save.levelsByLanguage.Length > 0) levelTxt.Value = save.levelsByLanguage;
        id.Value = save.userId;
        foreach (var (item, count) in save.itemDic)
        {
            // Rows are added and none removed, so a second call on the same item would list
            // everything twice.
            var row = listItem.Copy(connect);
            row.Active = true;
            row.Find<Image>("Icon")!.SpriteName = this.GetModel<ItemModel>().GetItemIconStr(item);
            row.Find<MyText>("Txt")!.Value = Figures.Write(count);
        }
    }

    public void ShowUnreadable()
    {
        levelTxt.Node.Active = connect.Active = false;
        unreadable.Active = true;
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
