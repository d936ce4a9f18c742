namespace Tarvenor.CityScene;

/// Nothing at all. The game passes through it when it leaves a scene without knowing the next one yet.
[SceneBuilder("empty")]
sealed class EmptySceneBuilder : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b)
    {
        b.Object("Root");
        yield return 1;
    }
}
