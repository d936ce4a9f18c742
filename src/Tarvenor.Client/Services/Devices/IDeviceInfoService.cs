namespace Tarvenor.Services.Devices;

/// Facts about the machine. They are read once, unless an update is forced.
public interface IDeviceInfoService
{
    DeviceInfoVO ReadDeviceInfo(bool forceUpdate = false);
    DeviceInfoExtrasVO GetDeviceInfoExtras(bool forceUpdate = false);
}
