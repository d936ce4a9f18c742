namespace Tarvenor.Engine;

/// How letters look between two tags.
/// <param name="Size">Pixels.</param>
readonly record struct TextStyle(FontStack Stack, float Size, bool IsSlanted, Color32? Color);
