namespace Tarvenor.Services.Promises;

/// <summary>Something that a promise routine can wait for.</summary>
public interface IPromiseCustomYieldInstruction
{
    bool IsDone { get; }
}
