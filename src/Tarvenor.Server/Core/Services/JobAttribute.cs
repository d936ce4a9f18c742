namespace Tarvenor.Server.Core.Services;

/// The kind of job that a method executes. The method takes the job and the push queue.
[AttributeUsage(AttributeTargets.Method)]
public sealed class JobAttribute(string kind) : Attribute
{
    public string Kind => kind;
}
