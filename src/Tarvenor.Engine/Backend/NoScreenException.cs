namespace Tarvenor.Engine;

/// <summary>Thrown if no window with OpenGL 3.3 can be opened.</summary>
sealed class NoScreenException(string? reason) : Exception($"No window with OpenGL 3.3 can be opened here: {reason}");
