namespace Tarvenor.Services.Devices;

/// Device information, cached unless an update is forced.
public interface IDeviceInfoService
{
    DeviceInfoVO ReadDeviceInfo(bool forceUpdate = false);
    DeviceInfoExtrasVO GetDeviceInfoExtras(bool forceUpdate = false);
}
