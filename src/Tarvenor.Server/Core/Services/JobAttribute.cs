namespace Tarvenor.Server.Core.Services;

/// The kind of job that a method carries out; it takes the job and the pushes of this change.
[AttributeUsage(AttributeTargets.Method)]
public sealed class JobAttribute(string kind) : Attribute
{
    public string Kind => kind;
}
