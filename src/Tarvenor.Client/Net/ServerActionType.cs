namespace Tarvenor.Net;

/// Whether a received object was saved or deleted on the server.
public enum ServerActionType
{
    SAVE = 0,
    DELETE = 1,
}
