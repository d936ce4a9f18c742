using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.StartupData;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.DivinePowers;

/// All powers, and which of them the player and the alliance have researched.
public sealed class DivinePowersModel : TvModel
{
    readonly ProtobufDictionary<string, Resp.ActiveDivinePower> m_activeDivinePowers;
    readonly ProtobufDictionary<string, Resp.ActiveAllianceDivinePower> m_activeAllianceDivinePowers;

    public DivinePowersModel() => (m_activeDivinePowers, m_activeAllianceDivinePowers) = (new(this), new(this));

    [Inject] public DivinePowersModelUpdatedSignal UpdateSignal { get; set; }

    public DivinePowerTree Tree { get; private set; } = new(new());
    /// Until when the player cannot give anything for the alliance's research. Null if he could always.
    public Resp.AllianceDivinePowerDonationCooldown? DonationCooldown { get; private set; }

    public void Initialize(
        List<Resp.ActiveDivinePower> activeDivinePowers, Resp.ActiveAllianceDivinePowerList? activeAllianceDivinePowers, StartupDataModel startupData,
        Resp.AllianceDivinePowerDonationCooldown? donationCooldown)
    {
        Tree = new(startupData);
        DonationCooldown = donationCooldown;
        m_activeDivinePowers.Clear();
        m_activeAllianceDivinePowers.Clear();
        Records.Apply(this, activeDivinePowers, power => m_activeDivinePowers[power.id] = power);
        Records.Apply(this, activeAllianceDivinePowers?.divinePowers ?? [], power => m_activeAllianceDivinePowers[power.divinePower!.id] = power);
        UpdateSignal.Dispatch();
    }

    public void ClearAllianceDivinePowers(bool notify)
    {
        m_activeAllianceDivinePowers.Clear();
        if (notify) UpdateSignal.Dispatch();
    }

    public Resp.ActiveDivinePower? GetActiveDivinePower(string id) =>
        m_activeDivinePowers.GetValueOrNull(id) ?? m_activeAllianceDivinePowers.GetValueOrNull(id)?.divinePower;
    public Resp.ActiveAllianceDivinePower? GetAllianceDivinePower(string id) => m_activeAllianceDivinePowers.GetValueOrNull(id);
    public IEnumerable<Resp.ActiveDivinePower> GetActiveDivinePowers() => m_activeDivinePowers.Values;

    /// Only one of a group can be under research.
    public Resp.ActiveDivinePower? GetResearchingDivinePower(UiDivinePowerGroup group)
    {
        foreach (var power in m_activeDivinePowers.Values)
            if (IsResearching(power, group)) return power;
        foreach (var power in m_activeAllianceDivinePowers.Values)
            if (IsResearching(power.divinePower!, group)) return power.divinePower;
        return null;
    }

    static bool IsResearching(Resp.ActiveDivinePower power, UiDivinePowerGroup group) => power.levelChange is { doneAt: > 0 } && UiEnumHelper.Convert(power.divinePowerGroup) == group;
}
