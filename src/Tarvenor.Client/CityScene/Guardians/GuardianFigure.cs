/*
 * Hands out a figure through one interface, whether it was waiting in the catalogue or has to be
 * loaded. The constructor sets either m_reused or m_loading, and the other members branch on that.
 * Release takes effect once: it gives a loaded figure back to the catalogue, or marks an
 * unfinished load for deletion.
 */
using Tarvenor.Services.Assets.Properties;
using Tarvenor.Services.Assets.Records;

namespace Tarvenor.CityScene.Guardians;

/// <summary>The figure of one guardian: a released one of the same model, or one that is being loaded.</summary>
sealed class GuardianFigure : IAsync<SceneObject>
{
    readonly GuardianGfxManager m_catalogue;
    readonly AsyncScenode? m_loading;
    SceneObject? m_reused;
    bool m_released;

    public GuardianFigure(GuardianGfxManager catalogue, AssetLocation location)
    {
        (m_catalogue, AssetPath, AssetBundle) = (catalogue, location.AssetPath, location.AssetBundle);
        m_reused = catalogue.TakeReleased(AssetPath);
        if (m_reused == null) m_loading = new(location);
        else m_reused.SetActive(true);
    }

    public string AssetPath { get; }
    public string AssetBundle { get; }
    public SceneObject? Asset => m_reused ?? m_loading?.Asset;
    public bool IsLoaded => !m_released && (m_loading?.IsLoaded ?? m_reused.Exists());

    /// <summary>Never called after the release.</summary>
    public void WhenLoaded(Action<IAsync<SceneObject>> callback)
    {
        // A reused figure calls back before this method returns. A load passes on this object, not
        // the loader, so the caller sees the released state too.
        if (m_loading == null) callback(this);
        else m_loading.WhenLoaded(_ =>
        {
            if (!m_released) callback(this);
        });
    }

    public void Release()
    {
        if (m_released) return;
        // Has to come before m_released is set: IsLoaded is false from then on, and the figure
        // would not be kept.
        if (IsLoaded && Asset.OrNone() is { } figure) m_catalogue.Keep(AssetPath, figure);
        else m_loading?.ToBeDeleted = true;
        m_released = true;
        m_reused = null;
    }
}
