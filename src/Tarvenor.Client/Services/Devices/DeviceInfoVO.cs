namespace Tarvenor.Services.Devices;

/// What the game says of the machine in its requests.
public sealed record DeviceInfoVO(string UserAgent, string DeviceModelIdentifier, string OSType, string OSVersion);
