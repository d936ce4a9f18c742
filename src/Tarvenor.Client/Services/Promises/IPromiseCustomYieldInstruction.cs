namespace Tarvenor.Services.Promises;

/// Something that a promise routine can wait for.
public interface IPromiseCustomYieldInstruction
{
    bool IsDone { get; }
}
