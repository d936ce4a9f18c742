namespace Tarvenor.Net;

/// One object that a server sent.
public readonly record struct ResponseObjectData(object? ResponseObject, ServerActionType ActionType = ServerActionType.SAVE, bool IsNotification = false);
