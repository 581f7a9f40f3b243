using System.Diagnostics;
using Cardwise.Boards;

var shapes = Gallery.Build(Path.Combine(AppContext.BaseDirectory, "figures"));
Console.WriteLine($"{shapes.Count} shapes of {shapes.Select(s => s.Figure).Distinct().Count()} figures");
if (args is ["all", var names, var path])
{
    foreach (var (page, part) in shapes.Where(s => names.Split(',').Contains(s.Figure)).Select(s => Picture.Of(s, $"{s.Figure} {s.Variant} {s.Spots.Length}/{s.Layers}/{s.Open}")).Chunk(48).Index())
        ContactSheet.Write($"{path}-{page}.png", part);
    return;
}
if (args is ["figures", var where])
{
    var all = FigureFile.ReadAll(Path.Combine(AppContext.BaseDirectory, "figures")).Select(f => f.Name).Distinct().ToList();
    Console.WriteLine("none: " + string.Join(", ", all.Except(shapes.Select(s => s.Figure))));
    foreach (var size in shapes.GroupBy(s => s.Spots.Length / 5 * 5).OrderBy(g => g.Key))
        Console.WriteLine($"{size.Key}: {size.Count()} of {size.Select(s => s.Figure).Distinct().Count()} figures");
    foreach (var (page, part) in shapes.GroupBy(s => s.Figure).Select(g => g.First()).Select(s => Picture.Of(s, $"{s.Figure} {s.Variant} {s.Spots.Length}/{s.Layers}/{s.Open}")).Chunk(48).Index())
        ContactSheet.Write($"{where}-{page}.png", part);
    return;
}
foreach (var language in (string[])["EN", "ES", "PT"])
    Console.WriteLine(language + " " + string.Join(" ", new WordPool(language).All.GroupBy(w => w.Length).OrderBy(g => g.Key).Select(g => $"{g.Key}:{g.Count()}")));
var wishes = WishList.Read();
if (args is ["only", var some])
    wishes = wishes.FindAll(w => some.Split(',').Contains(w.Name));
var watch = Stopwatch.StartNew();
var made = new Workshop(shapes, seed: 1, cores: 4).MakeAll(wishes);
Console.WriteLine($"{made.Count} boards of {wishes.Count} in {watch.Elapsed.TotalSeconds:0} s");
Console.WriteLine($"{made.Select(m => m.Board.Shape.Figure).Distinct().Count()} figures, {made.Select(m => (m.Board.Shape.Figure, m.Board.Shape.Variant)).Distinct().Count()} shapes");
if (args is ["write", ..])
    BoardFiles.Write(made.ConvertAll(m => m.Board));
foreach (var group in made.GroupBy(b => (b.Wish.Language, b.Wish.FirstLevel / 20 * 20, b.Wish.Grade)))
    Console.WriteLine($"{group.Key}  {group.Count(),3} boards  wins {group.Average(g => g.Trial.Wins):0.00} least {group.Min(g => g.Trial.Wins):0.00}  stars {group.Average(g => g.Trial.Stars):0.00}  length {group.Average(g => g.Trial.Length):0.00}");
if (args is ["write" or "sheets", var folder])
{
    foreach (var (page, part) in made.Select(m => Picture.Of(m.Board, $"{m.Wish.FirstLevel} {m.Board.Name} {m.Board.Shape.Figure} {m.Board.Shape.Spots.Length}/{m.Board.Shape.Layers}")).Chunk(48).Index())
        ContactSheet.Write(Path.Combine(folder, $"boards-{page:00}.png"), part);
}
