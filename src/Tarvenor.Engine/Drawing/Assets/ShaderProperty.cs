namespace Tarvenor.Engine;

/// A property of a shader with its default value.
sealed record ShaderProperty(int Id, string Name, string Type, Value Default);
