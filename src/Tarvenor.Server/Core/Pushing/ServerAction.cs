namespace Tarvenor.Server.Core.Pushing;

/// <summary>The kind of change that a push describes.</summary>
public enum ServerAction
{
    Save,
    Delete,
}
