namespace Tarvenor.Net;

/// One decoded object of a response or push.
public readonly record struct ResponseObjectData(object? ResponseObject, ServerActionType ActionType = ServerActionType.SAVE, bool IsNotification = false);
