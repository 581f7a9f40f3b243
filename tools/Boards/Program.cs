using Cardwise.Boards;

var figures = FigureFile.ReadAll(Path.Combine(AppContext.BaseDirectory, "figures")).ToList();
var per = int.Parse(args[1]);
var only = args.Length > 2 ? args[2] : "";
var pictures = new List<Picture>();
foreach (var figure in figures.Where(f => only == "" || only.Split(',').Contains(f.Name)))
{
    var step = figure.FittingRowStep(112);
    var good = new List<Shape>();
    var why = new Dictionary<string, int>();
    foreach (var valleys in Relief.Valleys(figure.Rows))
    {
        var shape = figure.Lay(string.Join(",", valleys), figure.Columns <= 15 ? 140 : 128, step, (row, _) => Relief.Height(row, valleys));
        var problem = ShapeRules.Problem(shape);
        if (problem == null)
            good.Add(shape);
        else
            why[problem] = why.GetValueOrDefault(problem) + 1;
    }
    if (good.Count == 0 || !ShapeRules.IsMirrored(good[0]))
        Console.WriteLine($"{figure.Name,-12} {good.Count} good {string.Join("; ", why.OrderByDescending(w => w.Value).Take(2))}");
    var chosen = good.OrderBy(s => s.Variant.Length).ToList();
    for (var i = 0; i < Math.Min(per, chosen.Count); i++)
    {
        var shape = chosen[i * chosen.Count / Math.Min(per, chosen.Count)];
        pictures.Add(Picture.Of(shape, $"{shape.Figure} {shape.Variant}  {shape.Spots.Length}/{shape.Layers}/{shape.Open}"));
    }
}
Console.WriteLine($"{figures.Count} figures");
for (var page = 0; page * 48 < pictures.Count; page++)
    ContactSheet.Write($"{args[0]}-{page}.png", pictures.Skip(page * 48).Take(48).ToList());
