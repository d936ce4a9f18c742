namespace Tarvenor.Services.Promises;

/// <summary>Yield this to report progress. The routine continues in the same frame.</summary>
public sealed class PromiseProgressYieldInstruction(float progress) : PromiseCustomYieldInstruction
{
    public float Progress => progress;
    public override bool IsDone => true;
}
