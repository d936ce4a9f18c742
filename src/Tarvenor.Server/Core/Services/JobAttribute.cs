namespace Tarvenor.Server.Core.Services;

/// <summary>The kind of job that a method executes. The method takes the job and the push queue.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class JobAttribute(string kind) : Attribute
{
    public string Kind => kind;
}
