/*
 * Answers the platform's low memory event through one component that survives scene loads. Handle
 * tells the listeners of OnLowMemory first, so that what they let go of can be unloaded by the
 * CleanUp coroutine that follows. Initialize has to run once before any of this works; further
 * calls do nothing while the instance exists.
 */
using System.Collections;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Devices;

/// <summary>When memory runs short: lets everybody drop what can be had again, then clears up. It lives as long as the program.</summary>
public sealed class LowMemoryManager : Component
{
    const float CLEANUP_INTERVAL_SECONDS = 60;

    static LowMemoryManager? s_instance;

    /// <summary>
    /// Minus infinity lets the very first warning pass the interval check.
    /// </summary>
    double m_lastCleanup = double.NegativeInfinity;

    static LowMemoryManager() => Statics.OnReset(Reset);

    public delegate void LowMemoryHandler();

    public static event LowMemoryHandler? OnLowMemory;

    /// <summary>While it clears up, nothing new is loaded.</summary>
    public static bool IsActive { get; private set; }

    public static void Initialize()
    {
        if (s_instance.Exists()) return;
        var thing = new SceneObject(nameof(LowMemoryManager));
        thing.SurviveLoads();
        s_instance = thing.Add<LowMemoryManager>();
    }

    protected override void OnWake() => App.LowMemory += Handle;
    protected override void OnDestroyed() => App.LowMemory -= Handle;

    void Handle()
    {
        if (Time.UnscaledNow - m_lastCleanup < CLEANUP_INTERVAL_SECONDS) return;
        // Set before the listeners run, so the 60 seconds also count when no cleanup follows.
        m_lastCleanup = Time.UnscaledNow;
        OnLowMemory?.Invoke();
        // Listeners are told in any case, but unloading waits for a later warning while a scene or
        // bundle is loading.
        if (!IsActive && !SceneManagerEx.IsSceneLoading && !AssetLoader.Instance.IsAssetBundleLoading) StartCoroutine(CleanUp());
    }

    static IEnumerator CleanUp()
    {
        ErrorTracking.Log("Starting Low-Memory handling");
        IsActive = true;
        try
        {
            yield return App.UnloadUnused();
        }
        finally
        {
            // Left at true, the flag would keep Handle from starting another cleanup.
            IsActive = false;
        }
        ErrorTracking.Log("Finished Low-Memory handling");
    }

    static void Reset()
    {
        s_instance = null;
        OnLowMemory = null;
        IsActive = false;
    }
}
