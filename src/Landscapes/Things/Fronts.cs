/*
 * Holds the looks of a row of houses as fixed values, looked up by name through Find. House picks
 * a wall and a roof colour from the lists and chooses its roof drawing by Form; it takes its
 * actual size from its caller, not from Width and Height. The lists are shared by all houses of a
 * style, so writing to one would recolour them all.
 */
namespace Cardwise.Landscapes;

/// <summary>A style of houses in a row.</summary>
internal sealed record Fronts(Tone[] Walls, Tone[] Roofs, RoofForm Form, double Width, double Height)
{
    /// <summary>All styles by the names that a plan may ask for.</summary>
    public static Fronts? Find(string? name) => name switch
    {
        "gable" => Gable,
        "pastel" => Pastel,
        "chalet" => Chalet,
        "wood" => Wood,
        "adobe" => Adobe,
        "white" => White,
        "brick" => Brick,
        "clay" => Clay,
        _ => null,
    };

    /// <summary>
    /// House builds this roof in the wall colour, so the roof colours show just on the door.
    /// </summary>
    public static readonly Fronts Gable = new(
        [0xC9705A, 0xE8B27C, 0x7E8FA8, 0xF1D9B4, 0xA95F55, 0x6FA39A, 0xE9A08A], [0x7A4444, 0x5B5670, 0x8E5140], RoofForm.Gable, 62, 150);

    public static readonly Fronts Pastel = new(
        [0xFBE3C0, 0xF6C79A, 0xF3A98B, 0xFFF2DE, 0xEFC0B0, 0xBFDCD6, 0xF9D98A], [0xC65B46, 0xA9483F, 0xD07A4C], RoofForm.Hip, 74, 128);

    public static readonly Fronts Chalet = new([0xB97C52, 0xA0643F, 0xF3E3C8, 0xC98F5E], [0x5A4450, 0x6E4A40], RoofForm.Chalet, 112, 84);

    public static readonly Fronts Wood = new([0xF4E6CB, 0xB5764F, 0x8F5640, 0xF7EEDC], [0x48536B, 0x3F4659], RoofForm.Curved, 104, 76);

    public static readonly Fronts Adobe = new(
        [0xF1C994, 0xE5AE78, 0xF7DDB0, 0xDB9A69, 0xFBE9CB], [0xC98A5C, 0xB57348], RoofForm.Flat, 92, 92);

    /// <summary>Town houses under slate.</summary>
    public static readonly Fronts Brick = new([0xB57B66, 0xEFE6DA, 0xC79A80, 0xF7F1E6, 0xA86C5C], [0x5E6478, 0x6E7286], RoofForm.Hip, 78, 118);

    /// <summary>Red earth, low and plain.</summary>
    public static readonly Fronts Clay = new([0xD9795A, 0xC9664A, 0xE59070, 0xD2704F], [0xB85A40, 0xA94F38], RoofForm.Flat, 98, 84);

    /// <summary>
    /// On a flat roof, these blues appear on the door and on the dome that some houses get.
    /// </summary>
    public static readonly Fronts White = new([0xFFFFFF, 0xFFF6E8, 0xF3F7FB, 0xFFE9D2], [0x2F7FD0, 0x3B8FD8], RoofForm.Flat, 84, 96);
}
