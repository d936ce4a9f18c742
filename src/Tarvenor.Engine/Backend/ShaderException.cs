namespace Tarvenor.Engine;

/// Thrown if a shader does not compile. Contains the compiler's message.
sealed class ShaderException(string shader, string message) : Exception($"{shader}: {message}");
