using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.StartupData;
using Tarvenor.Ui.Framework.Converters;

namespace Tarvenor.Model.DivinePowers;

/// The powers that the player and the alliance have researched.
public sealed class DivinePowersModel : TvModel
{
    readonly ProtobufDictionary<string, Resp.ActiveDivinePower> m_activeDivinePowers;
    readonly ProtobufDictionary<string, Resp.ActiveAllianceDivinePower> m_activeAllianceDivinePowers;

    readonly Dictionary<UiTroopId, string> m_unlockingDivinePowers = [];

    public DivinePowersModel() => (m_activeDivinePowers, m_activeAllianceDivinePowers) = (new(this), new(this));

    [Inject] public DivinePowersModelUpdatedSignal UpdateSignal { get; set; }

    public void Initialize(
        List<Resp.ActiveDivinePower> activeDivinePowers, Resp.ActiveAllianceDivinePowerList? activeAllianceDivinePowers, StartupDataModel startupData,
        Resp.AllianceDivinePowerDonationCooldown? donationCooldown)
    {
        InitializeStaticData(startupData);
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

    /// What has to be researched before the troop can be trained, or null.
    public string? GetUnlockingDivinePower(UiTroopId troopType) => m_unlockingDivinePowers.GetValueOrDefault(troopType);

    void InitializeStaticData(StartupDataModel startupData)
    {
        m_unlockingDivinePowers.Clear();
        foreach (var power in startupData.GetTempleDivinePowers().Values)
            if (power.divinePowerType == Resp.DivinePowerType.DivinePowerType_UNLOCK && EnumValuesCache.Instance.Contains<UiTroopId>(power.targetId))
                m_unlockingDivinePowers[UiEnumHelper.GetEnumForTroopName(power.targetId)] = power.id;
    }
}
