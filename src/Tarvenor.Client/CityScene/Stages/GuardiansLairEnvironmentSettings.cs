namespace Tarvenor.CityScene.Stages;

/// Fog and light of the temple hall. Each of its cameras needs a <see cref="GuardiansLairCamera"/>.
public sealed class GuardiansLairEnvironmentSettings : StageEnvironmentSettings;
