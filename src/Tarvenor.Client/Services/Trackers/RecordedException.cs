namespace Tarvenor.Services.Trackers;

/// A fault that was recorded under a name. It was never thrown, and has the stack that it was given.
public sealed class RecordedException(string name, string reason, string stackTrace) : Exception(reason)
{
    public string Name => name;
    public override string StackTrace => stackTrace;

    public override string ToString() => $"Custom exception with name: {Name}, reason: {Message}, stackTrace: '{StackTrace}'";
}
