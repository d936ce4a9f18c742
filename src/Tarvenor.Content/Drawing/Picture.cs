using SkiaSharp;

namespace Tarvenor.Content.Drawing;

/// One sprite before it has a place: how large it is, how it is drawn, and what the index says of it.
/// <param name="Gap">Empty pixels to its neighbours, for pictures that reach to their edges.</param>
public sealed record Picture(string Path, int Width, int Height, Action<SKCanvas> Draw, SpriteSettings Settings, int Gap = 0);
