using Tarvenor.Net;

namespace Tarvenor.Model.DailyLogins;

/// Rewards for logins, and those for VIPs.
public interface IDailyLoginService : IService
{
    Promise<Resp.DailyLogin> Status();
    Promise<Resp.DailyLogin> Claim(int day);
    Promise<Resp.DailyLogin> VipStatus();
}
