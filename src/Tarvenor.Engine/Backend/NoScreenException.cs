namespace Tarvenor.Engine;

/// Thrown if no window with OpenGL 3.3 can be opened.
sealed class NoScreenException(string? reason) : Exception($"No window with OpenGL 3.3 can be opened here: {reason}");
