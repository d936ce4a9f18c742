using System.Collections;
using Tarvenor.Services;

namespace Tarvenor.Frame;

/// <summary>Runs coroutines for classes that are not components, or whose own object may be deactivated.</summary>
public class TvCoroutineProvider : CoroutineService, IRoutineRunner
{
    static TvCoroutineProvider() => Statics.OnReset(() => Instance = null);

    /// <summary>For code that is not injected. Each login replaces it.</summary>
    public static TvCoroutineProvider? Instance { get; set; }

    public bool CanStartCoroutine => this.Exists() && SceneObject.ActiveInHierarchy;

    public IEnumerator DelayedCall(float seconds, Action onComplete)
    {
        var routine = Wait(seconds, onComplete);
        StartCoroutine(routine);
        return routine;
    }

    protected override void OnWake() => Instance = this;

    static IEnumerator Wait(float seconds, Action onComplete)
    {
        yield return new WaitSeconds(seconds);
        onComplete();
    }
}
