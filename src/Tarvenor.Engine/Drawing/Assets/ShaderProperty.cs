namespace Tarvenor.Engine;

/// <summary>A property of a shader with its default value.</summary>
sealed record ShaderProperty(int Id, string Name, string Type, Value Default);
