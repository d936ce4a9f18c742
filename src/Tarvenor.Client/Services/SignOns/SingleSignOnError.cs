namespace Tarvenor.Services.SignOns;

/// <param name="NativeErrorCode">The provider's own error code, or −1.</param>
public sealed record SingleSignOnError(SingleSignOnErrorCode ErrorCode, int NativeErrorCode = -1, string Message = "Undefined");
