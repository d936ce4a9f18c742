namespace Tarvenor.Engine;

/// A shader's text is wrong; the message is that of the compiler.
sealed class ShaderException(string shader, string message) : Exception($"{shader}: {message}");
