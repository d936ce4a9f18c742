using SkiaSharp;

namespace Tarvenor.Content.Drawing;

/// <summary>A sprite before it is placed in an atlas: its size, its drawing function and its import settings.</summary>
/// <param name="Gap">The distance in pixels to neighbouring pictures, for those that extend to their edges.</param>
public sealed record Picture(string Path, int Width, int Height, Action<SKCanvas> Draw, SpriteSettings Settings, int Gap = 0);
