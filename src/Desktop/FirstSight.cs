/*
 * Lays a landscape and a tray under the engine's root, then one face-down card for each letter of
 * Word. A click sends its card through Take, which turns it over and flies it to the tray. The
 * click handlers share one count of taken cards, so the places fill in the order of the clicks,
 * not of the letters.
 */
using System.Numerics;
using Cardwise.Host;

namespace Cardwise.Desktop;

/// <summary>Three cards over a land that can be tapped into the tray. It shows that all of the engine works together.</summary>
internal static class FirstSight
{
    private const string Word = "SUN";
    /// <summary>
    /// The step from one tray place to the next. A landed card is 126 * 0.68, about 86, wide, so
    /// neighbours do not overlap.
    /// </summary>
    private const float TrayPlace = 91.5f;

    public static void Build(Engine engine)
    {
        var land = new Node("Land", engine.Root);
        land.Fill();
        var painting = land.Add<Painting>();
        Paint();
        engine.Resized += Paint;

        var tray = new Node("Tray", engine.Root) { Size = new(1016, 152), AnchoredPosition = new(0, -500) };
        tray.Add<Shape>().StyleName = "tray";
        var taken = 0;
        for (var i = 0; i < Word.Length; i++)
        {
            // For i = 0, 1, 2 this gives x = -280, 0, 280 and y = 100, 160, 100.
            var card = CreateCard(engine.Root, Word[i], new(280 * (i - 1), 160 - 60 * Math.Abs(i - 1)));
            card.Add<PressMotion>();
            card.Add<Button>().Clicked += () =>
            {
                // Switched off at the first click, so that one card cannot use up two places.
                card.Get<Button>()!.Interactable = false;
                // The cards land at -366, -274.5 and -183 from the tray's position.
                Take(card, tray.Position + new Vector2(TrayPlace * (taken++ - 4), 0));
            };
        }

        // The picture is made for one size of the land, so each resize needs a new one.
        void Paint() => painting.Picture = new LandscapePicture(LandPlans.Get(1), land.Width, land.Height, LandView.Soft);
    }

    private static Node CreateCard(Node parent, char letter, Vector2 position)
    {
        var card = new Node("Card", parent) { Size = new(126, 170), AnchoredPosition = position, Scale = new(1.4f) };
        card.Add<Shape>().StyleName = "card-shadow";
        AddPicture(card, "Back", "card-back-normal");
        var face = new Node("Face", card) { Active = false };
        AddPicture(face, "Paper", "card-normal");
        var text = new Node("Letter", face) { Size = new(126, 120), AnchoredPosition = new(0, 12) }.Add<Text>();
        (text.Value, text.FontSize, text.Weight, text.Color) = (letter.ToString(), 102, FontWeight.Black, Styles.Color("ink"));
        return card;
    }

    private static void AddPicture(Node parent, string name, string sprite)
    {
        var image = new Node(name, parent).Add<Image>();
        image.SpriteName = sprite;
        image.UseNativeSize();
    }

    private static void Take(Node card, Vector2 place)
    {
        var sound = Engine.Current.Sound;
        sound.Play("sound_14");
        card.MoveToFront();
        new Sequence()
            .Append(card.ScaleXTo(0, 0.1f))
            .AppendCall(() =>
            {
                // The card has no width at this moment, so the change of sides is not seen. It
                // then widens to 1.4, the scale that CreateCard gave it.
                card.Find("Back")!.Active = false;
                card.Find("Face")!.Active = true;
            })
            .Append(card.ScaleXTo(1.4f, 0.1f))
            .Append(card.FollowPath([(card.Position + place) / 2 + new Vector2(120, 60), place], 0.3f))
            .Join(card.ScaleTo(0.68f, 0.3f))
            .AppendCall(() => sound.Play("sound_40"));
    }
}
