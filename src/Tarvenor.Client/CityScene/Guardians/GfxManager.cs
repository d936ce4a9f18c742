namespace Tarvenor.CityScene.Guardians;

/// <summary>Gives access to the catalogue of guardian graphics where nothing is injected.</summary>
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
