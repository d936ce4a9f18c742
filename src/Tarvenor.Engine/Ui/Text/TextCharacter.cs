namespace Tarvenor.Engine;

/// <summary>The position of a UTF-16 code unit in the source text. Markup and low surrogates have no width.</summary>
/// <param name="Cursor">The upper left corner, relative to the pivot of the box, with an upward y axis.</param>
public readonly record struct TextCharacter(Vector2 Cursor, float Width);
