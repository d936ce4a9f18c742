namespace Tarvenor.Services.Promises;

/// Yield this to end a routine as failed.
public sealed class PromiseFailureYieldInstruction(string error, Exception? originalException = null) : PromiseCustomYieldInstruction
{
    public string Error => error;
    public Exception? OriginalException => originalException;
    public override bool IsDone => true;
}
