using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Greets the player in a land that he has just reached, before its first level is dealt. A tap goes on.</summary>
public sealed class LandUnlock : MyBehaviour
{
    private const float LongestLook = 4;

    [Bound(".")] private readonly MyButton goOn = null!;
    [Bound] private readonly Node card = null!;
    [Bound] private readonly LandGround picture = null!;
    [Bound] private readonly MyText bgTitleTxt = null!, bgTurtleTxt = null!;
    [Bound] private readonly Shape flash = null!;

    /// <param name="ground">Shows the new land from then on.</param>
    public async Task Play(LandGround ground)
    {
        Node.Active = true;
        PageBinding.Bind(this);
        var lands = this.GetSystem<LandSystem>();
        var land = lands.GetCurBgIdByCurLevel();
        SaveDataMgr.S.GetData<LandData>().SetCurBg(land);
        picture.Land = land;
        bgTitleTxt.Value = lands.GetTitleByCurLevel();
        bgTurtleTxt.Value = lands.GetBgTurtleTxt();
        flash.Alpha = 0;
        card.Scale = new(0.5f);
        card.Rotation = 14;
        card.ScaleTo(1, 0.45f).SetEase(Ease.OutBack);
        card.RotateTo(-2.5f, 0.45f).SetEase(Ease.OutBack);
        AudioHelper.PlaySoundByName("competition_win");
        VibrateHelper.VibrateTest(1);
        var isSeen = false;
        goOn.AddListener(() => isSeen = true);
        await Wait.Until(() => isSeen, LongestLook, Node);
        await Enter(ground, land);
        Node.Active = false;
        EnumEventSystem.S.Send(EventID.RefreshBg);
    }

    /// <summary>Steps through the picture into the land.</summary>
    private async Task Enter(LandGround ground, int land)
    {
        card.RotateTo(0, 0.3f);
        card.ScaleTo(1.5f, 0.3f).SetEase(Ease.InQuad);
        await flash.FadeTo(1, 0.3f).Done;
        ground.Land = land;
        card.Active = false;
        AudioHelper.PlaySoundByName("game_enter");
        ground.Node.Scale = new(1.3f);
        ground.Node.ScaleTo(1, 1.2f).SetEase(Ease.OutCubic);
        await flash.FadeTo(0, 0.4f).Done;
    }
}
