namespace Tarvenor.Net;

/// <summary>Whether a received object was saved or deleted on the server.</summary>
public enum ServerActionType
{
    SAVE = 0,
    DELETE = 1,
}
