namespace Tarvenor.Engine;

/// <summary>The properties of a render target. It always has a depth and a stencil buffer.
/// With the colour format `Shadow`, it has only a readable depth buffer.</summary>
readonly record struct TargetSpec(int Width, int Height, TextureFormat Color = TextureFormat.Rgba8, int Samples = 1, bool MipMaps = false);
