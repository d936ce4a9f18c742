namespace Tarvenor.Services.SignOns;

/// <param name="NativeErrorCode">The provider's own number; -1 if it gave none.</param>
public sealed record SingleSignOnError(SingleSignOnErrorCode ErrorCode, int NativeErrorCode = -1, string Message = "Undefined");
