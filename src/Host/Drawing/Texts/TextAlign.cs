/*
 * Chooses whether a line's left end, middle or right end is held in place.
 */
namespace Cardwise.Host;

public enum TextAlign { Left, Middle, Right }
