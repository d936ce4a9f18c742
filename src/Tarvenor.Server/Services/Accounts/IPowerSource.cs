namespace Tarvenor.Server.Services.Accounts;

/// Something that makes players powerful. All classes that do are found by this.
interface IPowerSource
{
    long Power(long player);
}
