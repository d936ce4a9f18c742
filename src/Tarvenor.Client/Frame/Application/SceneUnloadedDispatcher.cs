/*
 * Turns the destruction of its object into a SceneUnloadedSignal with the name of the Orbit or
 * Worldmap scene; any other m_sceneName stays silent.
 */
namespace Tarvenor.Frame.Application;

/// <summary>Stands in a game scene and tells when that is gone.</summary>
public sealed class SceneUnloadedDispatcher : View, IPostConstruct
{
    [Authored] public GameConfig.Scene m_sceneName;
    bool m_isInitialized;

    [Inject] public SceneUnloadedSignal SceneUnloadedSignal { get; set; }

    public void PostConstruct() => m_isInitialized = true;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Without an earlier PostConstruct nothing is sent, and the injected signal is not
        // touched.
        if (!m_isInitialized) return;
        if (m_sceneName == GameConfig.Scene.Orbit) SceneUnloadedSignal.Dispatch(GameConfig.SCENE_ORBIT);
        if (m_sceneName == GameConfig.Scene.Worldmap) SceneUnloadedSignal.Dispatch(GameConfig.SCENE_WORLDMAP);
    }
}
