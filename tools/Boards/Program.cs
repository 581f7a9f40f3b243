using Cardwise.Boards;

var shapes = Gallery.Build(Path.Combine(AppContext.BaseDirectory, "figures"));
Console.WriteLine($"{shapes.Count} shapes of {shapes.Select(s => s.Figure).Distinct().Count()} figures");
foreach (var size in shapes.GroupBy(s => s.Spots.Length / 5 * 5).OrderBy(g => g.Key))
    Console.WriteLine($"{size.Key}: {size.Count()} of {size.Select(s => s.Figure).Distinct().Count()} figures");
var wishes = WishList.Read();
Console.WriteLine($"{wishes.Count} wishes");
var pool = new WordPool("EN");
Console.WriteLine($"{pool.All.Count} words " + string.Join(" ", pool.All.GroupBy(w => w.Length).OrderBy(g => g.Key).Select(g => $"{g.Key}:{g.Count()}")));
