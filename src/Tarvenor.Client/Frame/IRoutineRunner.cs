using System.Collections;

namespace Tarvenor.Frame;

/// <summary>Calls back later on the main thread.</summary>
public interface IRoutineRunner
{
    /// <summary>False while the runner's object is inactive.</summary>
    bool CanStartCoroutine { get; }

    /// <summary>Calls back after some seconds of game time, never synchronously. The returned enumerator can be used to stop it.</summary>
    IEnumerator DelayedCall(float seconds, Action onComplete);

    /// <summary>Runs a routine that outlives scene switches.</summary>
    Routine StartCoroutine(IEnumerator steps);
}
