namespace Tarvenor.Services.Promises;

/// Tells how far a routine is, without costing a frame.
public sealed class PromiseProgressYieldInstruction(float progress) : PromiseCustomYieldInstruction
{
    public float Progress => progress;
    public override bool IsDone => true;
}
