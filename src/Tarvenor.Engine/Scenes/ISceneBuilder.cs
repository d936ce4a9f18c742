namespace Tarvenor.Engine;

/// Makes the objects of a scene. Nothing wakes while it runs; it may yield its progress (0..1) to go on in the next frame.
public interface ISceneBuilder
{
    IEnumerable<float> Build(SceneBuild b);
}
