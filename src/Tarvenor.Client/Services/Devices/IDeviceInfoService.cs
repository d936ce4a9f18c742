namespace Tarvenor.Services.Devices;

/// <summary>Device information, cached unless an update is forced.</summary>
public interface IDeviceInfoService
{
    DeviceInfoVO ReadDeviceInfo(bool forceUpdate = false);
    DeviceInfoExtrasVO GetDeviceInfoExtras(bool forceUpdate = false);
}
