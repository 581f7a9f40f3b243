/*
 * Names the three vertical placements a TextSpec can ask for.
 */
namespace Cardwise.Host;

public enum TextVerticalAlign { Top, Middle, Bottom }
