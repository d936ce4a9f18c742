namespace Tarvenor.CityScene.Guardians;

/// Holds the catalogue of guardian graphics, for code that gets nothing injected.
public sealed class GfxManager : Component
{
    static GfxManager? s_instance;

    static GfxManager() => Statics.OnReset(() => s_instance = null);

    public static GfxManager Instance => s_instance.OrNone() ?? new SceneObject(nameof(GfxManager)).Add<GfxManager>();

    public GuardianGfxManager m_guardianGfxManager { get; private set; }

    protected override void OnWake()
    {
        s_instance = this;
        m_guardianGfxManager = new(SceneObject);
    }
}
