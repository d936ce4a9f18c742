/*
 * Keeps coroutines in one shared list, which Start fills, Stop and StopAll search and Step works
 * through. Stopping only ends a routine; its entry stays until the end-of-frame pass of Step, so
 * indices remain valid while a running routine starts or stops others.
 */
using System.Collections;

namespace Tarvenor.Engine;

/// <summary>All running coroutines in the order in which they were started.</summary>
static class Routines
{
    static readonly List<Routine> s_all = [];

    static Routines() => Statics.OnReset(s_all.Clear);

    internal static Routine Start(Component owner, IEnumerator steps)
    {
        bool sleeps = owner.SceneObject.IsAsleep, runs = (sleeps || owner.SceneObject.ActiveInHierarchy) && !owner.Is(ObjectState.Dying);
        var routine = new Routine(owner, steps, runs);
        if (!runs)
        {
            EngineLog.Write(LogLevel.Debug, owner, "A routine of the inactive object \"{0}\" does not start", owner.Name);
            return routine;
        }
        // Added before its first step, so that this step can already stop it through the owner. If
        // the owner sleeps, a later Step makes the first step.
        s_all.Add(routine);
        owner.State |= ObjectState.HasRoutines;
        if (!sleeps) routine.GoOn();
        return routine;
    }

    internal static void Stop(Component owner, IEnumerator steps)
    {
        for (int i = 0; i < s_all.Count; i++)
            if (s_all[i].Owner == owner && s_all[i].Steps == steps) s_all[i].Stop();
    }

    internal static void StopAll(Component owner)
    {
        if (!owner.Is(ObjectState.HasRoutines)) return;
        for (int i = 0; i < s_all.Count; i++)
            if (s_all[i].Owner == owner) s_all[i].Stop();
    }

    internal static void Step(bool endOfFrame)
    {
        // Routines started during this pass are appended behind the count and wait for the next
        // pass.
        for (int i = 0, count = s_all.Count; i < count; i++) s_all[i].GoOnIfDue(endOfFrame);
        if (endOfFrame) s_all.RemoveAll(static r => !r.IsRunning);
    }
}
