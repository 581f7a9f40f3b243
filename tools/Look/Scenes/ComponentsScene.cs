/*
 * Lays out samples of the shared styles on one page, so that a change of a style can be seen at a
 * glance. Build paints the ground, makes a page of 1080 by 1920 and lets one method after the
 * other fill its own band from top to bottom. Places are written as x, y, width and height from
 * the top left corner of the parent, with y growing downwards. Nothing here reacts to a tap; the
 * pressed, disabled and switched looks are styles of their own.
 */
using Cardwise.Host;

namespace Cardwise.Look;

public sealed class ComponentsScene : Scene
{
    public override string About => "buttons, pills, bars, sheets and ribbons in all their styles";

    public override void Build(Node root, LookOptions options)
    {
        var ground = new Node("Ground", root);
        ground.Fill();
        ground.Add<Shape>().Style = new() { Fill = new(new ColorStop(0, Hex("#69BBD2")), new ColorStop(0.55f, Hex("#2F82A4")), new ColorStop(1, Hex("#215F82"))) };
        var page = root.At(0, 0, 1080, 1920, "Page");
        Buttons(page);
        SmallThings(page);
        Tiles(page);
        Messages(page);
        Sheets(page);
        Tabs(page);
    }

    private static void Buttons(Node page)
    {
        page.Button("main-button green", "Level 72", 32, 24, 500, 138, 76);
        page.Button("main-button red", "Hard", 556, 24, 240, 138, 50);
        page.Button("main-button purple", "Very hard", 820, 24, 228, 138, 40);
        page.Button("button green", "Main", 32, 200, 186, 120, 42);
        page.Button("button blue", "Normal", 240, 200, 186, 120, 42);
        page.Button("button orange", "Offer", 448, 200, 186, 120, 42);
        page.Button("button grey", "Disabled", 656, 200, 186, 120, 42);
        page.Button("pressed-button green", "Pressed", 864, 208, 184, 120, 38);
        page.Button("small-button green", "Claim", 32, 362, 196, 88, 38);
        page.Button("small-button orange", "Ad", 250, 362, 196, 88, 38);
    }

    private static void SmallThings(Node page)
    {
        page.Shape("round", 476, 358, 96, 96).Sprite("glyph-gear", 20, 18, 56, 56, "ink");
        page.Shape("round-off", 594, 358, 96, 96).Sprite("glyph-book", 20, 18, 56, 56, "#A9A391");
        // Sprite returns the node of the picture, so Parent leads back to the round button, and
        // the dot is placed relative to that.
        page.Shape("round", 712, 358, 96, 96).Sprite("glyph-close", 22, 20, 52, 52, "ink").Parent!.Shape("dot", 72, -10, 34, 34);
        var search = page.Shape("round", 830, 358, 96, 96);
        search.Sprite("glyph-search", 21, 19, 54, 54, "ink");
        search.Shape("dot", 62, -16, 48, 48).Text("3", 28);
        Switch(page, "switch-on", 356, 66);
        Switch(page, "switch-off", 420, 6);

        page.Shape("pill", 54, 496, 300, 72).Text("1,250", 42);
        page.Sprite("coin", 34, 490, 84, 84);
        page.Shape("plus green", 280, 492, 80, 76).Sprite("glyph-plus", 18, 16, 44, 44);
        var clock = page.Shape("pill", 380, 496, 256, 72);
        clock.Sprite("glyph-clock", 24, 16, 40, 40);
        // The text starts at 64, just where the clock's picture ends (24 + 40).
        clock.Text("09:41:20", 38).Node.Fill(64, 0, 10, 2);
        // The share of 0.72 is worked out by hand from the label, 18 / 25; the two have to be
        // changed together.
        Bar(page, "green", 664, 500, 384, 44, 0.72f).Text("18/25", 32, style: "bar");
        Bar(page, "orange", 664, 562, 180, 32, 0.46f);
        Bar(page, "blue", 868, 562, 180, 32, 0.64f);
    }

    /// <summary>
    /// Knob is the left edge of the knob inside the 132 wide switch. At 6 it rests on the left, and
    /// at 66 its right edge is at 126, which leaves the same 6 on the right.
    /// </summary>
    private static void Switch(Node page, string style, float y, float knob)
    {
        var node = page.At(946, y, 132, 72);
        // With the pivot in the top left corner, the scale below shrinks the switch towards that
        // corner, which stays at (946, y). The position is set again for the new pivot, with a
        // minus because anchored positions grow upwards.
        node.Pivot = new(0, 1);
        node.AnchoredPosition = new(946, -y);
        node.Scale = new(0.78f);
        node.Add<Shape>().StyleName = style;
        node.Shape("switch-knob", knob, 4, 60, 60);
    }

    /// <summary>
    /// Share runs from 0 to 1. The fill lies 3 inside the frame at the top, left and bottom, and
    /// its width is a share of the whole bar: 0.72 of 384 gives about 276. The bar is returned so
    /// that a caller can put a label on it.
    /// </summary>
    private static Node Bar(Node page, string color, float x, float y, float width, float height, float share)
    {
        var bar = page.Shape("bar", x, y, width, height);
        bar.Shape($"bar-fill {color}", 3, 3, share * width, height - 6);
        return bar;
    }

    private static void Tiles(Node page)
    {
        Tile(page, "booster", "booster-multiplier", 48, "badge blue", "2", "owned");
        Tile(page, "booster", "booster-shuffle", 240, "badge green", "100", "buy");
        Tile(page, "booster", "magic-wand", 432, "badge blue", "1", "not now", isOff: true);
        Tile(page, "booster", "hammer", 624, "lock-label", "21", "locked", isOff: true);
        Tile(page, "offer-tile", "luggage", 858, "badge green", "Free", "");
    }

    private static void Tile(Node page, string style, string icon, float x, string badge, string count, string caption, bool isOff = false)
    {
        var tile = page.Shape(style, x, 602, 144, 138);
        var image = tile.Sprite(icon, 23, 9, 98, 98).Get<Image>()!;
        image.IsGrey = isOff;
        image.Alpha = isOff ? 0.5f : 1;
        // More than two characters need the wide badge. Both widths are centred on the 144 wide
        // tile: 12 + 120 + 12 for "100" or "Free", and 36 + 72 + 36 for "2" or "21". The badge
        // hangs 26 below the tile, whose height is 138.
        tile.Shape(badge, count.Length > 2 ? 12 : 36, 114, count.Length > 2 ? 120 : 72, 50).Text(count, 34);
        // The caption is 16 wider than the tile on either side, so it stays centred under it, and
        // it belongs to the page rather than the tile.
        page.At(x - 16, 780, 176, 32).Text(caption, 25, weight: FontWeight.ExtraBold);
    }

    private static void Messages(Node page)
    {
        page.Shape("pile", 32, 824, 1016, 176);
        page.Button("small-button green", "+5", 62, 856, 286, 108, 46);
        page.Shape("round", 374, 860, 96, 96).Sprite("glyph-restart", 20, 18, 56, 56, "ink");
        page.Button("small-button blue", "10", 654, 868, 200, 84, 38);

        var praise = page.At(40, 1014, 540, 130);
        praise.Rotation = 3;
        praise.Text("Wonderful!", 96, style: "praise");
        page.Shape("toast", 40, 1150, 330, 80).Text("The tray is full", 36, weight: FontWeight.ExtraBold);
        var tip = page.Shape("tip", 648, 1030, 400, 126);
        tip.Text("Clear all cards to finish the level.", 33, "ink", weight: FontWeight.ExtraBold).Node.Fill(32, 6, 32, 4);
        // The beak is centred (174 + 26 = 200, half of 400) and starts 9 above the lower edge of
        // the tip, so that the two overlap without a gap.
        tip.Shape("tip-beak", 174, 117, 52, 30);
    }

    private static void Sheets(Node page)
    {
        var sheet = page.Shape("small-sheet", 32, 1322, 620, 366);
        var message = sheet.At(40, 70, 540, 130).Text("Your win streak of 2 will be lost.", 36, "ink", weight: FontWeight.ExtraBold);
        // A longer message first wraps and then shrinks, which keeps it inside its box; that ends
        // at 200, above the buttons at 212.
        message.Fit = TextFit.WrapThenShrink;
        // The ribbon starts 62 above the sheet and ends 50 below its edge, clear of the message at
        // 70.
        sheet.Shape("ribbon red", 100, -62, 420, 112).Text("Leave level?", 50, style: "ribbon red").Node.Fill(40, 6, 40, 0);
        sheet.Button("button blue", "Leave", 36, 212, 262, 120, 44);
        sheet.Button("button green", "Play on", 322, 212, 262, 120, 44);
        Ribbon(page, "green", "Success", 1270);
        Ribbon(page, "orange", "Offer", 1358);
        Ribbon(page, "purple", "Very hard", 1446);
        page.Sprite("star", 722, 1558, 84, 84);
        page.Sprite("star", 820, 1558, 84, 84);
        page.Sprite("star-empty", 918, 1558, 84, 84);
    }

    private static void Ribbon(Node page, string color, string label, float y)
    {
        // The scale of 0.56 takes about 49 from the height of 112. Half of that is the 24
        // subtracted here, so a ribbon that shrinks around its middle has its visible top near y.
        var ribbon = page.At(642, y - 24, 440, 112);
        ribbon.Scale = new(0.56f);
        ribbon.Add<Shape>().StyleName = $"ribbon {color}";
        ribbon.Text(label, 60, style: $"ribbon {color}").Node.Fill(30, 6, 30, 0);
    }

    private static void Tabs(Node page)
    {
        var bar = page.Shape("tab-bar", 0, 1740, 1080, 180);
        string[] icons = ["books", "identification-card", "house-with-garden", "shopping-bags", "world-map"];
        for (var i = 0; i < icons.Length; i++)
        {
            // The shop is the chosen tab, which is drawn larger after the loop.
            if (i == 3) continue;
            // Icons stand 176 apart, and those after the chosen tab move 200 further right to make
            // room for it. The icon at index 2 ends at 492, the tab covers 538 to 894, and the
            // icon at index 4 starts at 940.
            bar.Sprite(icons[i], i * 176 + (i > 3 ? 200 : 0) + 36, 38, 104, 104);
        }
        var tab = bar.Shape("tab", 538, -34, 356, 196);
        tab.Sprite("shopping-bags", 110, -28, 136, 136);
        tab.At(10, 122, 336, 56).Text("Shop", 42, style: "button blue");
    }

    /// <summary>
    /// Meant for the literals above: a text that Parse turns into null makes Value throw.
    /// </summary>
    private static Color Hex(string text) => Color.Parse(text)!.Value;
}
