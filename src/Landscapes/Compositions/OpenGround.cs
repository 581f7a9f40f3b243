/*
 * Paints from back to front: water if the theme has it, a bridge, then fields or headland, which
 * receive the landmark, perhaps balloons, and last two banks, the second lower and nearer.
 */
namespace Cardwise.Landscapes;

/// <summary>Composition 0: a headland in the sea or open fields, and two near banks with plants.</summary>
internal static class OpenGround
{
    public static void Draw(Land land)
    {
        var (plan, theme, random) = (land.Plan, land.Theme, land.Random);
        if (theme.Water != null) Sea.Draw(land, open: false);

        var x = land.LandmarkX(.04);
        // Both numbers are drawn even when the plan settles the matter, so later draws from the
        // same source stay the same.
        double choice = random.Next(), balloons = random.Next();
        var landmark = plan.Landmark ?? theme.Landmarks[(int)(choice * theme.Landmarks.Length)];
        if (landmark == "bridge")
            Landmark.All["bridge"].Draw(new(land.Sketch, land.Width / 2, land.Horizon + 62, land.Height * Landmark.Get(landmark).Height, land.Light, random));

        var banks = theme.Water == null ? Fields.Draw(land, x, landmark) : Headland.Draw(land, x, landmark);
        if (landmark == "balloons" || plan.Balloons && balloons < .45 && land.Light.Lamps == 0)
            Balloons.Draw(land, x < land.Width / 2 ? .3 : .7, .24, .07);
        for (var i = 0; i < 2; i++) Bank.Draw(land, banks + land.Height * (.05 + i * .115), i);
    }
}
