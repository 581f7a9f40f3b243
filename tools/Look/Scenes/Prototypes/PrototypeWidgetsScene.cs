/*
 * Names a layout and the two component types it needs, and leaves the building to PrototypeScene.
 */
using Pennor;
using TesselUtility.Utility;

namespace Cardwise.Look;

public sealed class PrototypeWidgetsScene() : PrototypeScene("prototype-widgets", typeof(GuideMaskImage), typeof(UILink))
{
    public override string About => "prototypes: the mask with a hole, the line between two places, the turning picture";
}
