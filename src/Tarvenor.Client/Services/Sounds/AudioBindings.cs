namespace Tarvenor.Services.Sounds;

/// <summary>Sounds and music.</summary>
public sealed class AudioBindings : IComponentMapping;
