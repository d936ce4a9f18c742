namespace Tarvenor.Services.Devices;

/// Device information that is sent with every request.
public sealed record DeviceInfoVO(string UserAgent, string DeviceModelIdentifier, string OSType, string OSVersion);
