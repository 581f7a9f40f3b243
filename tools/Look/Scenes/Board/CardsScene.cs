/*
 * Draws a single still page with the looks of the cards, each with its name below, on a gradient
 * ground. Build makes the looks, most of them through one CardDeal and the backs through CardLook,
 * and hands them in three groups to Row, which places them in a grid. The scene overrides no list
 * of states, and Build does not read its options.
 */
using Cardwise.Host;
using MainGame;

namespace Cardwise.Look;

public sealed class CardsScene : Scene
{
    public override string About => "every kind of card in every state";

    public override void Build(Node root, LookOptions options)
    {
        var ground = new Node("Ground", root);
        ground.Fill();
        ground.Add<Shape>().Style = new() { Fill = Gradient.Down(Styles.Color("#5FB3CC"), Styles.Color("#1F5F80")) };
        var page = new Node("Page", root) { Size = CanvasScaler.Reference };
        var deal = new CardDeal();

        // The second argument of Row is the distance from the top of the page. This group has
        // seven cards in seven columns, so it takes one line.
        Row(page, 88, 1, 7,
            ("Free", deal.Look("R")), ("QU", deal.Look("QU")), ("Pointed at", deal.Look("E") with { IsMarked = true }), ("Covered", CardLook.Back("normal")),
            ("Deeper", CardLook.Back("normal", 2)), ("Extra pile", CardLook.Back("extra")), ("Extra", deal.Extra("H")));
        // Twenty-five cards, five to a line, take five lines that start at 396, 646, 896, 1146 and
        // 1396. The last cards end near 1576, which leaves room for their names above the next
        // group at 1700; a sixth line would start at 1646 and run into it.
        Row(page, 396, 1.06f, 5,
            ("Wild", deal.Look("$")), ("Lock 1", deal.Look("T", CardType.Lock, "1")), ("Key 1", deal.Key("K", "1")),
            ("Lock 2", deal.Look("B", CardType.Lock, "2")), ("Key 2", deal.Key("O", "2")),
            ("Enchanted 3", deal.Look("E", CardType.Enchanted, "3")), ("Sorcery 2/4", deal.Look("Y", CardType.Sorcery, "2")),
            ("Slot", deal.Look("M", CardType.Slot, "M_A")), ("Multiplier ×2", deal.Look("D", CardType.Multiplier, "2")),
            ("Multiplier ×3", deal.Look("N", CardType.Multiplier, "3")),
            ("Shutter", deal.Look("S", CardType.Shutter, "1")), ("Shut", deal.Look("S", CardType.Shutter, "0")),
            ("Seal, 5+ cards", deal.Look("H", CardType.Seal, "5")), ("Magnet 1", deal.Look("I", CardType.Magnet, "1")),
            ("Magnet 2", deal.Look("T", CardType.Magnet, "2")),
            ("Golden", deal.Look("G", CardType.Golden)), ("Silver", deal.Look("V", CardType.Silver)),
            ("Wild key", deal.Key("$", "1")), ("Head", deal.Look("QU", CardType.Head)), ("Gloves", deal.Look("P", CardType.Gloves)),
            ("Mirror", deal.Look("", CardType.Mirror)), ("In the tray", deal.Taken("A", CardType.Mirror)),
            ("ShutterMirror", deal.Look("", CardType.ShutterMirror, "1")), ("Shut", deal.Look("", CardType.ShutterMirror, "0")),
            ("Heart", deal.Look("U", CardType.Heart)));
        Row(page, 1700, 0.9f, 6,
            ("Golden", CardLook.Back("golden")), ("Silver", CardLook.Back("silver")), ("Heart", CardLook.Back("heart")),
            ("Magnet 1", CardLook.Back("magnet-1")), ("Magnet 2", CardLook.Back("magnet-2")), ("Heart pair", deal.Look("U", CardType.Heart) with { Sprite = "card-heart-whole" }));
    }

    private static void Row(Node page, float top, float scale, int inRow, params (string Name, CardLook Look)[] cards)
    {
        var width = 1012f / inRow;
        for (var i = 0; i < cards.Length; i++)
        {
            var (x, y) = (34 + (i % inRow + 0.5f) * width - 540, 960 - top - i / inRow * 250);
            var card = new Node("Card", page) { Size = new(126, 170), Scale = new(scale), AnchoredPosition = new(x, y - 85 * scale) };
            card.Add<LetterCard>().Look = cards[i].Look;
            var name = new Node("Name", page) { Size = new(width, 40), AnchoredPosition = new(x, y - 170 * scale - 34) }.Add<Text>();
            (name.Value, name.FontSize, name.Weight, name.Color) = (cards[i].Name, 27, FontWeight.Black, Color.White);
        }
    }
}
