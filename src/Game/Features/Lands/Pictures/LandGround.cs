using System.Numerics;
using Cardwise.Host;
using Cardwise.Landscapes;

namespace MainGame;

/// <summary>A land of the journey, drawn over the whole of its node.</summary>
public sealed class LandGround : PictureGraphic
{
    private int land = 1;
    private LandView view = LandView.Soft;
    private string? time;

    /// <summary>The land's id.</summary>
    public int Land { get => land; set => Change(ref land, value); }

    public LandView View { get => view; set => Change(ref view, value); }

    /// <summary>Shows the land in the light of another hour than its own, such as "sunset".</summary>
    public string? Time { get => time; set => Change(ref time, value); }

    protected override bool IsOpaque => true;

    private LandPlan Plan => LandWish.GetPlan(land, time);

    protected override Picture CreatePicture(Vector2 size) => new LandscapePicture(Plan, size.X, size.Y, view);
}
