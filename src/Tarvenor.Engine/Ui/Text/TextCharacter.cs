namespace Tarvenor.Engine;

/// Where a unit of the source text stands. Markup, and the second half of a pair, has no width.
/// <param name="Cursor">Left end, at the upper edge of the line, from the pivot of the box; y grows upwards.</param>
public readonly record struct TextCharacter(Vector2 Cursor, float Width);
