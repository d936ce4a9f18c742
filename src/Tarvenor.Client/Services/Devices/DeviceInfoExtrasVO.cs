namespace Tarvenor.Services.Devices;

/// What tells which content fits the machine.
/// <param name="PixelDensity">The shorter side of the window, in points of which 160 make an inch.</param>
public sealed record DeviceInfoExtrasVO(
    string HumanReadableDeviceName, string DeviceBrand, string Platform, string DeviceTypeBaseOnPixelDensity, int PixelDensity, string OsLanguage);
