using System.Collections;

namespace Tarvenor.Services.Promises;

/// Something of the engine that a promise routine waits for.
sealed class EngineWait(Func<bool> isDone) : PromiseCustomYieldInstruction
{
    public override bool IsDone => isDone();

    /// None if the value is nothing to wait for. Timed waits run as a routine of the host.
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
