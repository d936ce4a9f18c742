using System.Collections;

namespace Tarvenor.Frame;

/// Calls back later on the main thread.
public interface IRoutineRunner
{
    /// False while nothing could run, because the runner's object is inactive.
    bool CanStartCoroutine { get; }

    /// Calls after some seconds of game time, never inside this call. The answer is for whoever wants to stop it.
    IEnumerator DelayedCall(float seconds, Action onComplete);

    /// Runs a routine that outlives scene switches.
    Routine StartCoroutine(IEnumerator steps);
}
