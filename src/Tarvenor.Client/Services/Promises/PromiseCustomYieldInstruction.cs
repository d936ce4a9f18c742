namespace Tarvenor.Services.Promises;

/// What a promise routine yields to report something. It goes on when the report is done; listeners get it then.
public abstract class PromiseCustomYieldInstruction : IPromiseCustomYieldInstruction
{
    public abstract bool IsDone { get; }
}
