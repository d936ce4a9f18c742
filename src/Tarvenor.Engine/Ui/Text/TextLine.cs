namespace Tarvenor.Engine;

/// <param name="Start">The index of its first code unit in the source text.</param>
/// <param name="Top">Its upper edge, relative to the pivot of the box, with an upward y axis.</param>
public readonly record struct TextLine(int Start, float Top, float Height, float Width);
