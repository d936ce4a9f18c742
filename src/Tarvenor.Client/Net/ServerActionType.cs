namespace Tarvenor.Net;

/// Whether the server tells of something that is there now, or that is gone.
public enum ServerActionType
{
    SAVE = 0,
    DELETE = 1,
}
