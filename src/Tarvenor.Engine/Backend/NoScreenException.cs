namespace Tarvenor.Engine;

/// This machine can open no window with OpenGL 3.3.
sealed class NoScreenException(string? reason) : Exception($"No window with OpenGL 3.3 can be opened here: {reason}");
