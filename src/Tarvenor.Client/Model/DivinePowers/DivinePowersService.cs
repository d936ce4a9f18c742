using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.DivinePowers;

/// Asks for research.
public sealed class DivinePowersService() : ComingService(
    "divinepower", typeof(Resp.ActiveDivinePower), typeof(Resp.AllianceDivinePowerDonationCooldown), typeof(Resp.AllianceDivinePowerDonationOptions)),
    IDivinePowersService
{
    readonly Req.DivinePower m_request = new();

    public Promise Upgrade(string id, UiDivinePowerGroup group, int targetLevel, int ankhsCosts) => Send("upgrade", id, group, targetLevel, ankhsCosts);
    public Promise Activate(string id, UiDivinePowerGroup group, int ankhsCosts) => Send("activate", id, group, 1, ankhsCosts);
    public Promise Cancel(string id, UiDivinePowerGroup group, int targetLevel) => Send("cancel", id, group, targetLevel, 0);

    Promise Send(string method, string id, UiDivinePowerGroup group, int level, int ankhsCosts)
    {
        m_request.id = id;
        m_request.divinePowerGroup = UiEnumHelper.Convert(group);
        m_request.level = level;
        m_request.providedAnkhsCost = ankhsCosts;
        return SendRequest(method, m_request);
    }
}
