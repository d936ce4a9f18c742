namespace Tarvenor.Services.Promises;

/// Yield a subclass to report something to listeners. They are called when `IsDone` is true, and then the routine continues.
public abstract class PromiseCustomYieldInstruction : IPromiseCustomYieldInstruction
{
    public abstract bool IsDone { get; }
}
