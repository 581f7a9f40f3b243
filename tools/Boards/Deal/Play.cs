namespace Cardwise.Boards;

/// <summary>One word of the solution with the cards that spell it.</summary>
sealed record Play(Word Word, Tap[] Taps);
