using Tarvenor.Net;

namespace Tarvenor.Model.DailyLogins;

/// <summary>Rewards for logins, and those for VIPs.</summary>
public interface IDailyLoginService : IService
{
    Promise<Resp.DailyLogin> Status();
    Promise<Resp.DailyLogin> Claim(int day);
    Promise<Resp.DailyLogin> VipStatus();
}
