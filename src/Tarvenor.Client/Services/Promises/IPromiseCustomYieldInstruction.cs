namespace Tarvenor.Services.Promises;

/// What a promise routine can wait for.
public interface IPromiseCustomYieldInstruction
{
    bool IsDone { get; }
}
