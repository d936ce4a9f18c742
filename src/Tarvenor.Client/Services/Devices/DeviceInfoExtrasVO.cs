namespace Tarvenor.Services.Devices;

/// <summary>Device information by which servers select content.</summary>
/// <param name="PixelDensity">The shorter side of the window in density-independent pixels (160 per inch).</param>
public sealed record DeviceInfoExtrasVO(
    string HumanReadableDeviceName, string DeviceBrand, string Platform, string DeviceTypeBaseOnPixelDensity, int PixelDensity, string OsLanguage);
