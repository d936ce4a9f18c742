namespace Tarvenor.Engine;

enum MarkupKind { Bold, Italic, Size, Color }

/// <summary>A tag in a text, from its "&lt;" to the position after its "&gt;".</summary>
/// <param name="Holds">True if the tag belongs to a pair. Otherwise it is displayed as text.</param>
readonly record struct MarkupTag(int Start, int End, MarkupKind Kind, bool Closes, bool Holds = false, float Size = 0, Color32 Color = default);
