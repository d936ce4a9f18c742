namespace Tarvenor.CityScene;

/// <summary>An empty scene. The game loads it when it leaves a scene before the next one is known.</summary>
[SceneBuilder("empty")]
sealed class EmptySceneBuilder : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b)
    {
        b.Object("Root");
        yield return 1;
    }
}
