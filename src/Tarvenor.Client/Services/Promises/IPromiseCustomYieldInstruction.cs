namespace Tarvenor.Services.Promises;

public interface IPromiseCustomYieldInstruction
{
    bool IsDone { get; }
}
