using Tarvenor.Core;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Services.Assets.Properties;

/// A scene object that is made as soon as its template is loaded. Without a template it holds nothing and counts as done.
public sealed class AsyncScenode : AsyncBase<SceneObject>
{
    bool m_isActive, m_toBeDeleted;

    public AsyncScenode(AssetLocation location, bool active = true,
        Action<IAsync<SceneObject>>? callback = null, int priority = int.MaxValue, bool blockLoadingScreen = false) =>
        Load(null, location, active, callback, priority, blockLoadingScreen);

    AsyncScenode() { }

    /// No longer once somebody has destroyed the object; never while it is to be deleted.
    public override bool IsLoaded
    {
        get => base.IsLoaded && (Asset == null || Asset.Exists());
        protected set => base.IsLoaded = value && !m_toBeDeleted;
    }

    /// Holds from now on, for what is there and for what is on its way.
    public bool Active
    {
        get => m_isActive;
        set
        {
            if (m_isActive == value) return;
            m_isActive = value;
            Asset.SetSafeActive(value);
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

    /// <param name="property">Used again if there is one.</param>
    public static AsyncScenode Initialize(AsyncScenode? property, SceneObject? placeholder, AssetLocation location, bool active,
        Action<IAsync<SceneObject>>? callback = null, int priority = int.MaxValue, bool blockLoadingScreen = false)
    {
        (property ??= new()).Load(placeholder, location, active, callback, priority, blockLoadingScreen);
        return property;
    }

    public void Load(SceneObject? placeholder, AssetLocation location, bool active,
        Action<IAsync<SceneObject>>? callback = null, int priority = int.MaxValue, bool blockLoadingScreen = false)
    {
        (Asset, m_isActive) = (placeholder, active);
        LoadInternal(location, callback, priority, blockLoadingScreen);
    }

    protected override SceneObject? OnAssetLoaded(SceneObject? template)
    {
        Life.Destroy(Asset);
        if (template == null) ErrorTracking.Log($"[AsyncScenode.Instantiate]: Failed to load asset '{AssetPath}' from Asset-Bundle '{AssetBundle}'");
        if (template == null || m_toBeDeleted) return null;
        var made = Life.Clone(template);
        made.SetActive(m_isActive);
        return made;
    }
}
