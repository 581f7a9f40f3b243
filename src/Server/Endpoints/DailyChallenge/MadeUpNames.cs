/*
 * Builds a fixed stock of names from short word lists and deals out a random choice of them.
 * People are joined with endings and moods with animals when the class is first used; Choose then
 * shuffles a copy with the caller's dice. The same seed gives the same names only while the lists
 * and their order stay as they are.
 */
namespace Cardwise.Server;

/// <summary>Names as players give them to themselves.</summary>
internal static class MadeUpNames
{
    private static readonly string[] People = Split("""
        Ada Aiko Alba Alex Amara Amir Ana Anders Anika Arjun Astrid Bea Ben Bianca Bruno Camila Carlos Carmen Chloe Clara Dana Dario Dev Diego
        Dora Eli Elena Emil Emma Esther Farah Felix Finn Freya Gabi Gloria Grace Hana Hassan Helen Hugo Ida Imani Ines Iris Ivan Jade Jamal
        Joan Jonas Jorge Joy Julia Kai Karin Kenji Kofi Lara Leila Leo Lina Lucas Lucy Luis Mara Marco Marta Mateo Maya Mei Milo Nadia Nina
        Noah Nora Olga Omar Oscar Paula Pedro Priya Rafa Ravi Rita Rosa Ruth Sam Sara Sofia Tariq Tess Theo Tom Vera Yara Yusuf Zoe
        """);

    private static readonly string[] Endings = ["", " B.", " C.", " D.", " G.", " K.", " L.", " M.", " R.", " S.", " T.", "7", "22", "58", "64", "71"];

    private static readonly string[] Moods = Split("Brave Busy Calm Clever Cosy Happy Jolly Lucky Merry Misty Quick Quiet Salty Sandy Sleepy Sunny Tiny Witty");

    private static readonly string[] Animals = Split("Badger Bear Bee Crab Finch Fox Gull Hare Heron Koala Lion Lynx Otter Owl Panda Puffin Robin Seal Turtle Whale Wren");

    /// <summary>
    /// Must stand below the four lists, as static fields are filled from top to bottom. 97 people
    /// with 16 endings and 18 moods with 21 animals make 1930 names, such as "Ada B." and
    /// "BraveBadger"; a higher count makes Choose throw.
    /// </summary>
    private static readonly string[] All =
        [.. People.SelectMany(_ => Endings, string.Concat), .. Moods.SelectMany(_ => Animals, string.Concat)];

    /// <summary>No name comes twice.</summary>
    public static string[] Choose(int count, Random dice)
    {
        // Shuffle works in place: without the copy, a result would depend on earlier calls and not
        // on the dice alone.
        string[] names = [.. All];
        dice.Shuffle(names);
        return names[..count];
    }

    /// <summary>
    /// A null separator splits at any white space, line breaks included.
    /// </summary>
    private static string[] Split(string words) => words.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
}
