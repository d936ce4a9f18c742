namespace Tarvenor.Services.Trackers;

/// <summary>An error that was recorded with a name, a reason and a stack trace instead of being thrown.</summary>
public sealed class RecordedException(string name, string reason, string stackTrace) : Exception(reason)
{
    public string Name => name;
    public override string StackTrace => stackTrace;

    public override string ToString() => $"Custom exception with name: {Name}, reason: {Message}, stackTrace: '{StackTrace}'";
}
