namespace Cardwise.Host;

/// <summary>Whether the game believes in a network: what the device says where one is needed, or a fixed answer.</summary>
public enum Reachability { Auto, On, Off }
