namespace Tarvenor.Engine;

/// <summary>Thrown if a shader does not compile. Contains the compiler's message.</summary>
sealed class ShaderException(string shader, string message) : Exception($"{shader}: {message}");
