using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Services.Assets.Properties;

/// A scene object that is made as soon as its template is loaded.
public sealed class AsyncScenode : AsyncBase<SceneObject>
{
    bool m_isActive, m_toBeDeleted;

    public AsyncScenode(AssetLocation location, bool active = true, Action<IAsync<SceneObject>>? callback = null) : base(location)
    {
        m_isActive = active;
        LoadInternal(location, callback);
    }

    public bool Active
    {
        get => m_isActive;
        set
        {
            if (m_isActive == value) return;
            m_isActive = value;
            Asset.OrNone()?.SetActive(value);
        }
    }

    /// Ends the object, now or as soon as it is made.
    public bool ToBeDeleted
    {
        get => m_toBeDeleted;
        set
        {
            if (value && IsLoaded)
            {
                Life.Destroy(Asset);
                IsLoaded = false;
            }
            m_toBeDeleted = value;
        }
    }

    public override bool IsLoaded => base.IsLoaded && Asset.Exists();

    protected override SceneObject? OnAssetLoaded(SceneObject? template)
    {
        Life.Destroy(Asset);
        if (m_toBeDeleted || template == null) return null;
        var made = Life.Clone(template);
        made.SetActive(m_isActive);
        return made;
    }
}
