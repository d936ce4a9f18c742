namespace Tarvenor.Net;

/// <summary>One decoded object of a response or push.</summary>
public readonly record struct ResponseObjectData(object? ResponseObject, ServerActionType ActionType = ServerActionType.SAVE, bool IsNotification = false);
