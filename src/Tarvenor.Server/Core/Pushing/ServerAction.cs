namespace Tarvenor.Server.Core.Pushing;

/// What a push says of the object in it.
public enum ServerAction
{
    Save,
    Delete,
}
