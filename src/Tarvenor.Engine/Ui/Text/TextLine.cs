namespace Tarvenor.Engine;

/// <param name="Start">Its first unit in the source text.</param>
/// <param name="Top">Its upper edge, from the pivot of the box; y grows upwards.</param>
public readonly record struct TextLine(int Start, float Top, float Height, float Width);
