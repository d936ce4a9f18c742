using Tarvenor.Core;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Services.Assets.Properties;

/// <summary>An instance of a template that is created once the template is loaded. If the template is missing, it counts as loaded without an object.</summary>
public sealed class AsyncScenode : AsyncBase<SceneObject>
{
    bool m_isActive, m_toBeDeleted;

    public AsyncScenode(AssetLocation location, bool active = true,
        Action<IAsync<SceneObject>>? callback = null, int priority = int.MaxValue, bool blockLoadingScreen = false) =>
        Load(null, location, active, callback, priority, blockLoadingScreen);

    AsyncScenode() { }

    /// <summary>False once the object has been destroyed, and while it is marked for deletion.</summary>
    public override bool IsLoaded
    {
        get => base.IsLoaded && (Asset == null || Asset.Exists());
        protected set => base.IsLoaded = value && !m_toBeDeleted;
    }

    /// <summary>Applies to the current object and to the one that is loading.</summary>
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

    /// <summary>Destroys the object, or prevents its creation.</summary>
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

    /// <param name="property">An existing property to reuse, or null.</param>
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
