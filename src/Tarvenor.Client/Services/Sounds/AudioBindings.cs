namespace Tarvenor.Services.Sounds;

/// Sounds and music.
public sealed class AudioBindings : IComponentMapping;
