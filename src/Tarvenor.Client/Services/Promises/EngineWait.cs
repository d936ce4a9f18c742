using System.Collections;

namespace Tarvenor.Services.Promises;

/// <summary>Wraps an engine operation or wait instruction that a promise routine has yielded.</summary>
sealed class EngineWait(Func<bool> isDone) : PromiseCustomYieldInstruction
{
    public override bool IsDone => isDone();

    /// <summary>Returns null for any other value. Timed waits run as a coroutine of the host.</summary>
    public static EngineWait? For(object? value, Component host)
    {
        switch (value)
        {
            case AsyncOperation operation: return new(() => operation.IsDone);
            case CustomWait wait: return new(() => !wait.KeepWaiting);
            case WaitInstruction instruction:
                var routine = host.StartCoroutine(Once(instruction));
                return new(() => !routine.IsRunning);
            default: return null;
        }
    }

    static IEnumerator Once(WaitInstruction instruction)
    {
        yield return instruction;
    }
}
