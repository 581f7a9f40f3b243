namespace Cardwise.Server;

/// <param name="POS">The part of speech.</param>
internal sealed record WordSense(string POS, string definition);
