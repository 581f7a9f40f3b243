namespace MainGame;

/// <summary>A heart is whole only beside its match in the tray, and beats when their word is valid.</summary>
public enum HeartState { Broken, Whole, Beating }
