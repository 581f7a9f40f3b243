/*
 * Carries the text of one floating message to its plate.
 */
namespace ZendaFramework;

public sealed record FloatMsg(string message);
