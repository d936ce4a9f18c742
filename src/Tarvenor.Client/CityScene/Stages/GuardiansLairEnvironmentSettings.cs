namespace Tarvenor.CityScene.Stages;

/// <summary>Fog and light of the temple hall. Each of its cameras needs a <see cref="GuardiansLairCamera"/>.</summary>
public sealed class GuardiansLairEnvironmentSettings : StageEnvironmentSettings;
