using Cardwise.Host;

namespace ZendaFramework;

public static class UICenterHelper
{
    /// <summary>Puts a picture and the text that begins at its own left edge beside each other, together in the middle.</summary>
    public static void CenterImageWithText(Image image, Text text, float offset)
    {
        var imageWidth = image.PreferredSizeFor(float.PositiveInfinity).X;
        var left = -(text.PreferredSize.X + imageWidth + offset) / 2;
        image.Node.LocalPosition = image.Node.LocalPosition with { X = left + imageWidth / 2 };
        text.Node.LocalPosition = text.Node.LocalPosition with { X = left + imageWidth + offset };
    }
}
