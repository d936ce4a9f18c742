namespace Tarvenor.Services.Promises;

/// <summary>Yield this to end a routine as failed.</summary>
public sealed class PromiseFailureYieldInstruction(string error, Exception? originalException = null) : PromiseCustomYieldInstruction
{
    public string Error => error;
    public Exception? OriginalException => originalException;
    public override bool IsDone => true;
}
