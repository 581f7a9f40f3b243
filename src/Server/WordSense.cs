namespace Cardwise.Server;

/// <param name="POS">The part of speech. Empty when it is not known.</param>
internal sealed record WordSense(string POS, string definition);
