namespace Tarvenor.Server.Core.Pushing;

/// The kind of change that a push describes.
public enum ServerAction
{
    Save,
    Delete,
}
