namespace Tarvenor.Engine;

/// <summary>Creates the objects of a scene. Nothing wakes until it has finished. It can yield its progress (0 to 1) to continue in the next frame.</summary>
public interface ISceneBuilder
{
    IEnumerable<float> Build(SceneBuild b);
}
