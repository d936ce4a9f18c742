using SkiaSharp;
using Tarvenor.Content.Commands;
using Tarvenor.Content.Icons;
using Tarvenor.Frame;

namespace Tarvenor.Content.Parts;

/// <summary>Draws the window's icon: the logo's lotus on a plate. It is a separate file, because the window opens before any asset has been loaded.</summary>
sealed class WindowIconCommand : Command
{
    public override string Name => "appicon";
    public override string Does => "draws the icon of the game's window";
    public override IReadOnlyList<string> Sources => ["src/Tarvenor.Content/Icons/*.cs"];

    public override void Run(Workshop workshop)
    {
        using var surface = SKSurface.Create(new SKImageInfo(IconPainter.Size, IconPainter.Size));
        IconPainter.Draw(surface.Canvas, new Icon("", "", "Gold", Festive.Lotus, "", ""), plate: true);
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        workshop.Write(GameConfig.WINDOW_ICON, png.ToArray());
    }
}
