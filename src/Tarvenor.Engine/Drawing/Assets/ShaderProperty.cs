namespace Tarvenor.Engine;

/// A value that a shader takes, with what it is when nobody sets it.
sealed record ShaderProperty(int Id, string Name, string Type, Value Default);
