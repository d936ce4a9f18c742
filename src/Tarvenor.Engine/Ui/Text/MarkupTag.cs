namespace Tarvenor.Engine;

enum MarkupKind { Bold, Italic, Size, Color }

/// One tag in a text, from its "&lt;" to behind its "&gt;".
/// <param name="Holds">It has a partner. One without is shown as text.</param>
readonly record struct MarkupTag(int Start, int End, MarkupKind Kind, bool Closes, bool Holds = false, float Size = 0, Color32 Color = default);
