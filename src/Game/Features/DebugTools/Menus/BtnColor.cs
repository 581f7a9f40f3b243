/*
 * Names the button tints that ABTestBase.TintOf resolves, with white as its fallback.
 */
namespace MainGame;

public enum BtnColor
{
    White = 0,
    Yellow = 1,
    Red = 2,
    Green = 3,
    Blue = 4,
    Cyan = 5,
}
