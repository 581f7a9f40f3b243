using Cardwise.Boards;

var shapes = Gallery.Build(Path.Combine(AppContext.BaseDirectory, "figures"));
Console.WriteLine($"{shapes.Count} shapes of {shapes.Select(s => s.Figure).Distinct().Count()} figures");
var wishes = WishList.Read();
var boards = new Workshop(shapes, seed: 1).MakeAll(wishes);
Console.WriteLine($"{boards.Count} boards of {wishes.Count}");
BoardFiles.Write(boards);
if (args is [var folder])
{
    var pictures = boards.Zip(wishes, (b, w) => Picture.Of(b, $"{w.FirstLevel} {b.Name} {b.Shape.Figure} {b.Shape.Spots.Length}/{b.Shape.Layers}")).ToList();
    foreach (var (page, part) in pictures.Chunk(48).Index())
        ContactSheet.Write(Path.Combine(folder, $"boards-{page:00}.png"), part);
}
