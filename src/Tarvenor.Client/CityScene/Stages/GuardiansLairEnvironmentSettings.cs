namespace Tarvenor.CityScene.Stages;

/// The night around the temple hall. Each of its cameras has a <see cref="GuardiansLairCamera"/>.
public sealed class GuardiansLairEnvironmentSettings : StageEnvironmentSettings;
