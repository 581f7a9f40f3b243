/*
 * Pairs a number with a flag; two pairs with the same values are equal.
 */
namespace MainGame;

public sealed record TupleIntBool(int intValue, bool boolValue);
