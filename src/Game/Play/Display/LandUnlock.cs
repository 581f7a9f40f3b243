using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Greets the player in a land that he has just reached, before its first level is dealt. A tap goes on.</summary>
public sealed class LandUnlock : MyBehaviour
{
    private const float FanfareSeconds = 0.5f;
    private const float LongestLook = 9;

    [Bound(".")] private readonly MyButton goOn = null!;
    [Bound] private readonly Node card = null!, dim = null!;
    [Bound] private readonly LandGround picture = null!;
    [Bound] private readonly MyText bgTitleTxt = null!, bgTurtleTxt = null!;
    [Bound] private readonly Shape flash = null!;

    /// <param name="ground">Shows the new land from then on.</param>
    /// <param name="keepsGround">The level is played somewhere else, so the ground stays as it is.</param>
    public async Task Play(LandGround ground, bool keepsGround)
    {
        Node.Active = true;
        try
        {
            PageBinding.Bind(this);
            var land = await Greet();
            await Enter(ground, keepsGround ? ground.Land : land);
        }
        catch (Exception problem) when (problem is not OperationCanceledException)
        {
            // The level is dealt all the same.
            HostLog.Error("The arrival in a new land failed.", problem);
        }
        Node.Active = false;
    }

    /// <returns>The new land.</returns>
    private async Task<int> Greet()
    {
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
        await Wait.Seconds(FanfareSeconds, Node);
        AudioHelper.PlaySoundByName("competition_win");
        VibrateHelper.VibrateTest(1);
        var isSeen = false;
        goOn.AddListener(() => isSeen = true);
        await Wait.Until(() => isSeen, LongestLook, Node);
        return land;
    }

    /// <summary>Steps through the picture into the land.</summary>
    private async Task Enter(LandGround ground, int land)
    {
        card.RotateTo(0, 0.3f);
        card.ScaleTo(1.5f, 0.3f).SetEase(Ease.InQuad);
        await flash.FadeTo(1, 0.3f).Done;
        EnumEventSystem.S.Send(EventID.RefreshBg);
        ground.Land = land;
        ground.Node.Scale = new(1.3f);
        card.Active = dim.Active = false;
        await flash.FadeTo(0, 0.4f).Done;
        AudioHelper.PlaySoundByName("game_enter");
        await ground.Node.ScaleTo(1, 1.2f).SetEase(Ease.OutCubic).Done;
    }
}
