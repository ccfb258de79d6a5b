using SkiaSharp;

namespace Playhouse.Stage.Play;

/// <summary>Twelve pictures of a run, evenly spread, on one sheet. It is written when it is disposed of.</summary>
/// <param name="across">Pictures in a row; none: as their shape suggests.</param>
sealed class FilmStrip(string file, int sheetWidth = 1920, int? across = null) : IDisposable
{
    const int Count = 12, Gap = 6;

    readonly List<SKImage> pictures = [];

    /// <param name="done">The part of the run that is over, 0 to 1.</param>
    public void TakeIfDue(Player player, double done)
    {
        if ((pictures.Count + 1.0) / Count <= done) Take(player);
    }

    public void Take(Player player)
    {
        var taken = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName() + ".png");
        player.Picture(taken);
        pictures.Add(SKImage.FromEncodedData(File.ReadAllBytes(taken)));
        File.Delete(taken);
    }

    public void Dispose()
    {
        if (pictures.Count == 0) return;
        var shape = pictures.Max(static picture => picture.Height / (float)picture.Width);
        var columns = across ?? (shape > 1 ? 6 : 3);
        var cell = new SKSizeI(sheetWidth / columns, (int)(sheetWidth / columns * shape));
        using var sheet = SKSurface.Create(new SKImageInfo(sheetWidth, cell.Height * ((pictures.Count + columns - 1) / columns)));
        sheet.Canvas.Clear(SKColors.White);
        foreach (var (i, picture) in pictures.Index())
        {
            var place = SKRect.Create(i % columns * cell.Width, i / columns * cell.Height, cell.Width - Gap, cell.Height - Gap);
            sheet.Canvas.DrawImage(picture, place.AspectFit(new(picture.Width, picture.Height)),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            picture.Dispose();
        }
        using var whole = sheet.Snapshot();
        File.WriteAllBytes(file, whole.Encode().ToArray());
    }
}
