namespace Tarvenor.Services.Devices;

/// <summary>Device information that is sent with every request.</summary>
public sealed record DeviceInfoVO(string UserAgent, string DeviceModelIdentifier, string OSType, string OSVersion);
