namespace Cardwise.Host;

public enum FontWeight { ExtraBold = 800, Black = 900 }
