namespace Cardwise.Host;

public enum FontWeight { Bold = 700, ExtraBold = 800, Black = 900 }
