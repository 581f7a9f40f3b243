namespace Cardwise.Boards;

/// <summary>One word of the solution with the cards that spell it.</summary>
internal sealed record Play(Word Word, Tap[] Taps);
