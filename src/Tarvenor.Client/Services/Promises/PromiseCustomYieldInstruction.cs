namespace Tarvenor.Services.Promises;

/// <summary>Yield a subclass to report something to listeners. They are called when `IsDone` is true, and then the routine continues.</summary>
public abstract class PromiseCustomYieldInstruction : IPromiseCustomYieldInstruction
{
    public abstract bool IsDone { get; }
}
