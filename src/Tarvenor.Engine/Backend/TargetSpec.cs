namespace Tarvenor.Engine;

/// A picture to draw into. It always has depth and stencil. With `Color` = Shadow it holds nothing but a readable depth.
readonly record struct TargetSpec(int Width, int Height, TextureFormat Color = TextureFormat.Rgba8, int Samples = 1, bool MipMaps = false);
