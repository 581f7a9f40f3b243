namespace Cardwise.Host;

/// <summary>The regular weight is the debug tools' alone: another font, with the Chinese signs of their labels.</summary>
public enum FontWeight { Regular = 400, ExtraBold = 800, Black = 900 }
