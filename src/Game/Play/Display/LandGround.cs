using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>A land of the journey, drawn over the whole of its node.</summary>
public sealed class LandGround : PictureGraphic
{
    private int land = 1;
    private LandView view = LandView.Soft;

    /// <summary>The land's id.</summary>
    public int Land { get => land; set => Change(ref land, value); }

    public LandView View { get => view; set => Change(ref view, value); }

    protected override Picture CreatePicture(Vector2 size) => new LandscapePicture(LandPlans.Get(land), size.X, size.Y, view);
}
