using System.Collections;

namespace Tarvenor.Frame;

/// Calls back later on the main thread.
public interface IRoutineRunner
{
    /// False while the runner's object is inactive.
    bool CanStartCoroutine { get; }

    /// Calls back after some seconds of game time, never synchronously. The returned enumerator can be used to stop it.
    IEnumerator DelayedCall(float seconds, Action onComplete);

    /// Runs a routine that outlives scene switches.
    Routine StartCoroutine(IEnumerator steps);
}
