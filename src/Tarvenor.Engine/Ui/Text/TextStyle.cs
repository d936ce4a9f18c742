namespace Tarvenor.Engine;

/// <summary>The style of the characters between two tags.</summary>
/// <param name="Size">In pixels.</param>
readonly record struct TextStyle(FontStack Stack, float Size, bool IsSlanted, Color32? Color);
